import type { SpecialtyTag } from '@/api-sdk/es/medicalNetwork'
import { ListItem } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { SPECIALTY_TO_DECOR_PROPS } from './specialties'
import { usePickSpecialty } from './usePickSpecialty'

export function SearchSpecialtyResult({ specialtiesList }: { specialtiesList: SpecialtyTag[] }) {
  const { trackEvent } = useTracking()
  const pick = usePickSpecialty()
  return specialtiesList.map(({ code, name }) => (
    <ListItem
      key={code}
      size="md"
      title={name}
      decorProps={{
        type: 'icon',
        size: 'size32',
        visual: 'Stethoscope',
        variant: 'grey600',
        ...SPECIALTY_TO_DECOR_PROPS[code],
      }}
      onPress={() => {
        trackEvent({ name: 'search_result_clicked', properties: { name: `Specialty: ${code}` } })
        pick({ code, name })
      }}
    />
  ))
}
