import { Icon, Text, VStack } from '@/design-system'
import { RetryButton } from '@/shared/common-mobile/screens/RetryButton'
import { useT } from '../typed'

interface Props {
  description?: string
  onPress(): unknown
}

/** Stands in for the part of a page that couldn't be loaded. */
export function InlineError({ description, onPress }: Props) {
  const t = useT()
  return (
    <VStack gap="$px12" sx={{ alignItems: 'center', padding: '$px24' }}>
      <Icon visual="KivoZoraOpenMouth" variant="orange-to-pink" size="size32" />
      <VStack role="alert" gap="$px4">
        <Text weight="medium" textAlign="center">
          {t('app:inlineErrorGeneric.title')}
        </Text>
        <Text color="grey800" textAlign="center">
          {description ?? t('app:inlineErrorGeneric.description')}
        </Text>
      </VStack>
      <RetryButton variant="secondary" size="sm" onRetry={onPress} />
    </VStack>
  )
}
