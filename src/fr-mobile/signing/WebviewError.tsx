import { Button, Emoji, Text, VStack } from '@/design-system'
import { useT } from '../typed'

interface Props {
  /** In place of the words about a page that can't be loaded. */
  message?: string
  onRefresh?(): void
  onBack?(): void
}

export function WebviewError({ message, onRefresh, onBack }: Props) {
  const t = useT()
  return (
    <VStack gap="$px16" sx={{ flex: 1, alignItems: 'center', padding: '$px24' }}>
      <Emoji visual="😵" />
      <Text role="alert" sx={{ textAlign: 'center' }}>
        {message ?? t('app:webviewErrorScreen.body.paragraph.first')}
      </Text>
      {onRefresh ? (
        <Button variant="secondary" onPress={onRefresh}>
          {t('app:cta.refresh')}
        </Button>
      ) : null}
      {onBack ? (
        <Button variant="plain" onPress={onBack}>
          {t('app:cta.return')}
        </Button>
      ) : null}
    </VStack>
  )
}
