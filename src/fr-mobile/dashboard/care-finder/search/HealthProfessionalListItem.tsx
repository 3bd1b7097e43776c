/*
 * Draws one professional as a row: emoji, name, optional badge, free subtitle and a grey line of
 * facts. Callers switch the facts on or off through the flags, and those that are off or unknown
 * vanish together with their separator. The place is the first one of the record, for the address
 * and the profession as well as for the emoji. The press handler and the other row options pass
 * straight through to the list item.
 */
import type { ReactNode } from 'react'
import type { HealthProfessional } from '@/api-sdk/fr/records/healthProfessional'
import { HStack, ListItem, Text, type ListItemProps } from '@/design-system'
import { formatDistance } from '@/foundation/money'
import { useT } from '../../../typed'
import { RecommendedBadge } from '../details/RecommendedBadge'
import { getLocalizedSpecialityLabel } from '../labels'
import {
  getPlaceOfPracticeAddress,
  getPlaceOfPracticeCityWithPostalCode,
  getPlaceOfPracticeProfession,
} from '../placeRules'
import { getHealthProfessionalDisplayName, getHealthProfessionalEmoji } from '../professionalRules'

export interface HealthProfessionalListItemProps extends Pick<
  ListItemProps,
  'onPress' | 'optionProps' | 'hideCaret'
> {
  healthProfessional: HealthProfessional
  withRecommendation?: boolean
  withProfession?: boolean
  /** The whole address where no profession stands before it, else the town. */
  withAddress?: boolean
  /**
   * Needs distance as well: the flag alone shows nothing.
   */
  withDistance?: boolean
  /** In metres. Absent where one of the places isn't known. */
  distance?: number
  /** Lines of its own, under the name. */
  subtitle?: ReactNode
  /** How often the member has been there. */
  numOfConsultations?: number
}

/** A professional, at their first place. */
export function HealthProfessionalListItem({
  healthProfessional,
  withRecommendation,
  withProfession = true,
  withAddress = true,
  withDistance,
  distance,
  subtitle,
  numOfConsultations,
  ...row
}: HealthProfessionalListItemProps) {
  const t = useT()
  const [place] = healthProfessional.placeOfPractices
  // False when the caller wants no profession, which the list below drops like any missing value.
  const profession = withProfession && getPlaceOfPracticeProfession(place)
  // The order here is the order on screen. Distance is compared with undefined because 0 metres is
  // a valid value, whereas a count of 0 consultations is meant to disappear. The withProfession
  // flag alone picks the form of the address, even where the profession turns out to be unknown.
  const parts = [
    withDistance && distance !== undefined && formatDistance(distance),
    profession && getLocalizedSpecialityLabel(profession, t),
    withAddress &&
      (withProfession
        ? getPlaceOfPracticeCityWithPostalCode(place, 'after')
        : getPlaceOfPracticeAddress(place)),
    numOfConsultations &&
      t('app:healthProfessionalListItem.consultation', { count: numOfConsultations, numOfConsultations }),
  ]
  // Falsy parts go before joining, so no bullet is left dangling. With no part at all the line is
  // empty and its text isn't rendered.
  const line = parts.filter(Boolean).join(' • ')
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
          {subtitle}
          {line ? (
            <Text size="size14" color="grey700">
              {line}
            </Text>
          ) : null}
        </>
      }
    />
  )
}
