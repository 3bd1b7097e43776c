import { DocumentPreview } from '@/shared/common-mobile/document-preview/DocumentPreview'
import { ScreenShareDocumentButton } from '@/shared/common-mobile/document-preview/ScreenShareDocumentButton'
import { useT } from '../typed'
import { HeaderModal } from './HeaderModal'
import type { DecryptedFile } from './useDecryptedAttachment'

interface Props {
  file: DecryptedFile
  title: string
  onClose(): void
}

export function AttachmentViewer({ file: { uri, mimeType }, title, onClose }: Props) {
  const t = useT()
  return (
    <HeaderModal
      visible
      title={title}
      handleDismissal={onClose}
      rightItem={<ScreenShareDocumentButton fileUri={uri} mimeType={mimeType} fileName={title} />}
    >
      <DocumentPreview
        fileUri={uri}
        documentType={mimeType}
        unsupportedDocTypeErrorMessage={t('medicalChat:attachment.shareToOpen')}
      />
    </HeaderModal>
  )
}
