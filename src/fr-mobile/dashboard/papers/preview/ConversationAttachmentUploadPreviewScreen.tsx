import { Button, Screen } from '@/design-system'
import { DocumentPreview } from '@/shared/common-mobile/papers/looking/DocumentPreview'
import { callbacksOf } from '@/shared/common-mobile/navigation/callbacks'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useT, type FrScreen } from '../../../typed'

export default function ConversationAttachmentUploadPreviewScreen({
  route,
}: FrScreen<'ConversationAttachmentUploadPreview'>) {
  const { uri, type, name, callbacks } = route.params
  const t = useT()
  const close = useCloseScreen('ConversationAttachmentUploadPicker')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        alwaysShowTitle
        title={t('app:conversationAttachment.documentPreview.title')}
        leftItem={<Screen.BackButton />}
      />
      <DocumentPreview fileUri={uri} documentType={type} />
      <Screen.FixedActionArea>
        <Button size="lg" onPress={() => close() && callbacksOf(callbacks)?.onSelectedFile(uri, type, name)}>
          {t('app:conversationAttachment.documentPreview.confirm')}
        </Button>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
