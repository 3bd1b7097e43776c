import type { HealthProfessional } from '@/api-sdk/fr/records/healthProfessional'
import { HStack, ListItem, Text, type ListItemProps } from '@/design-system'
import { useT } from '../../../typed'
import { RecommendedBadge } from '../details/RecommendedBadge'
import { getLocalizedSpecialityLabel } from '../labels'
import { getPlaceOfPracticeCityWithPostalCode, getPlaceOfPracticeProfession } from '../placeRules'
import { getHealthProfessionalDisplayName, getHealthProfessionalEmoji } from '../professionalRules'

interface Props extends Pick<ListItemProps, 'onPress' | 'optionProps'> {
  healthProfessional: HealthProfessional
  withRecommendation?: boolean
  /** How often the member has been there. */
  numOfConsultations?: number
}

/** A professional, at their first place. */
export function HealthProfessionalListItem({
  healthProfessional,
  withRecommendation,
  numOfConsultations,
  ...row
}: Props) {
  const t = useT()
  const [place] = healthProfessional.placeOfPractices
  const profession = getPlaceOfPracticeProfession(place)
  const parts = [
    profession && getLocalizedSpecialityLabel(profession, t),
    getPlaceOfPracticeCityWithPostalCode(place, 'after'),
    numOfConsultations &&
      t('app:healthProfessionalListItem.consultation', { count: numOfConsultations, numOfConsultations }),
  ]
  return (
    <ListItem
      {...row}
      decorProps={{ type: 'emoji', visual: getHealthProfessionalEmoji(healthProfessional) }}
      subtitleView={
        <>
          <HStack gap="$px8" sx={{ alignItems: 'center' }}>
            <Text weight="medium" sx={{ flexShrink: 1 }}>
              {getHealthProfessionalDisplayName(healthProfessional)}
            </Text>
            {withRecommendation && (
              <RecommendedBadge label={t('app:healthProfessionalListItem.recommended')} />
            )}
          </HStack>
          <Text size="size14" color="grey700">
            {parts.filter(Boolean).join(' • ')}
          </Text>
        </>
      }
    />
  )
}
