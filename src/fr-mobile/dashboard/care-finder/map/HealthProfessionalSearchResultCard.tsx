import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { HealthCoverage } from '@/api-sdk/fr/insurance/healthCoverage'
import { BaseText, colors, Emoji, PressArea, shadows, Tag } from '@/design-system'
import { useHasLargeLetters } from '@/design-system/typography/useHasLargeLetters'
import { useT } from '../../../typed'
import { HealthProfessionalSubText } from '../details/HealthProfessionalSubText'
import { RecommendedBadge } from '../details/RecommendedBadge'
import { getHealthProfessionalDisplayName, getHealthProfessionalEmoji } from '../professionalRules'
import { useOpticalNetwork } from '../useOpticalNetwork'
import { isRecommended, mapToHealthProfessional, type HealthProfessionalSearchResult } from './searchResults'

interface Props {
  result: HealthProfessionalSearchResult
  healthCoverage?: HealthCoverage
  isSelected: boolean
  onPress(): void
}

export function HealthProfessionalSearchResultCard({ result, healthCoverage, isSelected, onPress }: Props) {
  const t = useT()
  const professional = useMemo(() => mapToHealthProfessional(result), [result])
  const isPartner = useOpticalNetwork().isPartOfOpticalNetwork(result.displayName)
  // Beside the tag, large letters would leave the name no room.
  const isStacked = useHasLargeLetters()
  const partnerTag = isPartner && (
    <Tag color="blue" highContrast>
      {t('app:healthProfessionalSearchResultCard.tag')}
    </Tag>
  )
  return (
    <PressArea
      aria-current={isSelected}
      onPress={onPress}
      style={({ pressed }) => [cardStyles.card, isSelected && styles.selected, pressed && styles.pressed]}
    >
      <Emoji visual={getHealthProfessionalEmoji(professional)} size="size32" />
      <View style={styles.words}>
        <BaseText weight="medium" numberOfLines={isStacked ? 2 : 1}>
          {getHealthProfessionalDisplayName(professional)}
        </BaseText>
        <HealthProfessionalSubText
          healthProfessional={professional}
          healthCoverage={healthCoverage}
          healthProfessionalSearchResult={result}
        />
        {isStacked && partnerTag}
      </View>
      {!isStacked && partnerTag}
      {!isPartner && isRecommended(result) && (
        <RecommendedBadge label={t('app:healthProfessionalListItem.recommended')} />
      )}
    </PressArea>
  )
}

/** What stands at the foot of the map in place of the results looks like one of them. */
export const cardStyles = StyleSheet.create({
  card: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 90,
    padding: 12,
    borderWidth: 2,
    borderRadius: 16,
    borderColor: colors.white,
    backgroundColor: colors.white,
    ...shadows.md,
  },
})

const styles = StyleSheet.create({
  selected: { borderColor: colors.action500 },
  pressed: { opacity: 0.8 },
  words: { flex: 1 },
})
