import type { ExecutantSpeciality } from '@/api-sdk/fr/records/healthProfessional'
import { HStack, ListHeader, Pill } from '@/design-system'
import { useT } from '../../../typed'
import { getLocalizedSpecialityLabel } from '../labels'
import { tagOf } from './tags'

interface Props {
  specialities: ExecutantSpeciality[]
  onPress: (speciality: ExecutantSpeciality) => void
}

export function ExecutantSpecialityTagList({ specialities, onPress }: Props) {
  const t = useT()
  if (!specialities.length) return null
  // The optical network's label is the app's own, and already in the member's language.
  const labelOf = (one: ExecutantSpeciality) =>
    one.searchOpticalNetwork ? one.label : getLocalizedSpecialityLabel(tagOf(one), t, true)
  return (
    <>
      <ListHeader title={t('app:executantSpecialtyTagList.header.showTags')} />
      <HStack gap="$px8" sx={{ flexWrap: 'wrap', marginBottom: '$px8' }}>
        {specialities.map((one) => (
          <Pill key={one.id} size="md" label={labelOf(one)} onPress={() => onPress(one)} />
        ))}
      </HStack>
    </>
  )
}
