import { Emoji, Text, VStack } from '@/design-system'
import { RetryButton } from '@/shared/common-mobile/screens/RetryButton'
import { useT } from '../../typed'

/** Stands in place of guarantees. */
export function CoverageNotice({ emoji, text }: { emoji: string; text: string }) {
  return (
    <VStack gap="$px12" sx={{ alignItems: 'center', paddingVertical: '$px32' }}>
      <Emoji visual={emoji} />
      <Text color="grey700" textAlign="center">
        {text}
      </Text>
    </VStack>
  )
}

export function CoverageError({ onRetry }: { onRetry(): unknown }) {
  const t = useT()
  return (
    <VStack
      gap="$px16"
      sx={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: '$px32' }}
    >
      <Emoji visual="😵" />
      <Text role="alert" weight="bold" color="warning700HighContrast" textAlign="center">
        {t('coverageTable:coverageCategoryListScreen.error')}
      </Text>
      <RetryButton variant="secondary" onRetry={onRetry} />
    </VStack>
  )
}
