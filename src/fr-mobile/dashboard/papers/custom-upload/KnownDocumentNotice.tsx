import { Alert, BaseText, Button, VStack } from '@/design-system'
import { useT } from '../../../typed'
import { ContactUsLink } from '../../help/support-chat/ContactUsLink'

/** We have the file from elsewhere, and no request. `onRetake` leads to another photo where the page has no card for it. */
export function KnownDocumentNotice({ onRetake }: { onRetake?(): void }) {
  const t = useT()
  return (
    <Alert variant="negative" title={t('frShared:customDocumentUpload.known.title')}>
      <VStack gap="$px12">
        <BaseText color="grey800">{t('frShared:customDocumentUpload.known.text')}</BaseText>
        {onRetake && (
          <Button size="sm" onPress={onRetake}>
            {t('frShared:customDocumentUpload.known.retake')}
          </Button>
        )}
        <ContactUsLink page="document_details" display="list" />
      </VStack>
    </Alert>
  )
}
