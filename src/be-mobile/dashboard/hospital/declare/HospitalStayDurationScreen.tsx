/*
 * Offers two lengths of stay and marks the earlier answer. A press stores the length and opens the
 * next step at once, without a button to confirm.
 */
import { SelectOptionItem } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../../typed'
import { useHospitalStep } from './context'

/**
 * The first entry is both the stored answer and the end of a translation key that descriptionOf
 * reads too.
 */
const DURATIONS = [
  ['day', '☀️'],
  ['night', '🌙'],
] as const

export default function HospitalStayDurationScreen() {
  const t = useT()
  const { answers, goOn } = useHospitalStep()
  return (
    <StepPage title={t('app:hospitalStayDuration.title')}>
      {DURATIONS.map(([stayDuration, visual]) => (
        <SelectOptionItem
          key={stayDuration}
          title={t(`app:hospitalStayDuration.choice.${stayDuration}`)}
          decorProps={{ type: 'emoji', visual }}
          selected={stayDuration === answers.stayDuration}
          onPress={() => goOn({ stayDuration })}
        />
      ))}
    </StepPage>
  )
}
