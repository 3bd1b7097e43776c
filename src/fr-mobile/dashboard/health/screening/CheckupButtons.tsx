import { useT } from '../../../typed'
import { MapButton } from '../care-buttons/ProfessionalButtons'
import type { MedicalAppointmentRecommendation } from './survey/types'

/** As the map's search words them. */
const MAP_TAGS = { dentist: 'Dentiste', ophtalmologist: 'Ophtalmo' }

interface Props {
  /** Those that are due. */
  checkups: readonly Pick<MedicalAppointmentRecommendation, 'type'>[]
}

/** For each check-up, who does it near the member. */
export function CheckupButtons({ checkups }: Props) {
  const t = useT()
  return checkups.map(({ type }) => (
    <MapButton
      key={type}
      tag={MAP_TAGS[type]}
      title={t(`app:lifestyleScreeningActionPlanScreen.${type}.title`)}
      subtitle={t(`app:lifestyleScreeningActionPlanScreen.${type}.subtitle`)}
    />
  ))
}
