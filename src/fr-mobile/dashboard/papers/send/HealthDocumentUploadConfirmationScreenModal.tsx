import { Alert, Button, Emoji, HeadingNext, HStack, Text, VStack } from '@/design-system'
import { useT } from '../../../typed'
import { FullPageModal } from './FullPageModal'

const LINES = [
  ['first', '❌'],
  ['second', '❌'],
  ['third', '✅'],
  ['fourth', '✅'],
] as const

interface Props {
  isVisible: boolean
  onDismiss(): void
}

export function HealthDocumentUploadConfirmationScreenModal({ isVisible, onDismiss }: Props) {
  const t = useT()
  const header = t('app:healthDocumentUploadConfirmationModal.body.header')
  return (
    <FullPageModal
      isVisible={isVisible}
      label={header}
      emoji="🤗"
      navIconLeft="ArrowLeft"
      onPressNavLeft={onDismiss}
    >
      <VStack gap="$px16">
        <HeadingNext level="h1" size="md">
          {header}
        </HeadingNext>
        <Text color="grey700">{t('app:healthDocumentUploadConfirmationModal.body.paragraph.first')}</Text>
        <Alert
          variant="informative"
          icon={null}
          title={t('app:healthDocumentUploadConfirmationModal.body.list.title')}
        >
          <VStack role="list" gap="$px8" sx={{ marginTop: '$px8' }}>
            {LINES.map(([line, emoji]) => (
              <HStack key={line} role="listitem" gap="$px8">
                <Emoji visual={emoji} size="size24" />
                <Text sx={{ flex: 1 }}>
                  {t(`app:healthDocumentUploadConfirmationModal.body.list.${line}`)}
                </Text>
              </HStack>
            ))}
          </VStack>
        </Alert>
        <Button size="lg" onPress={onDismiss}>
          {t('app:healthDocumentUploadConfirmationModal.cta')}
        </Button>
      </VStack>
    </FullPageModal>
  )
}
