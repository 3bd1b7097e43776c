import { useState } from 'react'
import type { ExecutantSpeciality } from '@/api-sdk/fr/records/healthProfessional'
import { HStack, ListHeader, Pill, PressArea } from '@/design-system'
import { useT } from '../../../typed'
import { getLocalizedSpecialityLabel } from '../labels'
import { tagOf } from './tags'

interface Props {
  specialities: ExecutantSpeciality[]
  /** Their ids. Left out, nothing can be chosen and a tag is a plain button. */
  selectedSpecialities?: string[]
  /** The list starts folded, with what is chosen alone, and its title unfolds it. */
  showToggle?: boolean
  onTagsToggle?: (isExpanded: boolean) => void
  onPress: (speciality: ExecutantSpeciality) => void
}

export function ExecutantSpecialityTagList(props: Props) {
  const { specialities, selectedSpecialities, showToggle = false, onTagsToggle, onPress } = props
  const t = useT()
  const [isExpanded, setIsExpanded] = useState(!showToggle)
  if (!specialities.length) return null
  // The optical network's label is the app's own, and already in the member's language.
  const labelOf = (one: ExecutantSpeciality) =>
    one.searchOpticalNetwork ? one.label : getLocalizedSpecialityLabel(tagOf(one), t, true)
  const isSelected = ({ id }: ExecutantSpeciality) => selectedSpecialities?.includes(id)
  function toggle() {
    setIsExpanded(!isExpanded)
    onTagsToggle?.(!isExpanded)
  }
  const header = (
    <ListHeader title={t(`app:executantSpecialtyTagList.header.${isExpanded ? 'showTags' : 'hideTags'}`)} />
  )
  return (
    <>
      {showToggle ? (
        <PressArea aria-expanded={isExpanded} onPress={toggle}>
          {header}
        </PressArea>
      ) : (
        header
      )}
      <HStack gap="$px8" sx={{ flexWrap: 'wrap', marginBottom: '$px8' }}>
        {specialities
          .filter((one) => isExpanded || isSelected(one))
          .map((one) => (
            <Pill
              key={one.id}
              size="md"
              label={labelOf(one)}
              selected={isSelected(one)}
              onPress={() => onPress(one)}
            />
          ))}
      </HStack>
    </>
  )
}
