import { Box, Button } from '@/design-system'
import { DocumentPreview } from '@/shared/common-mobile/papers/looking/DocumentPreview'
import { ScreenShareDocumentButton } from '@/shared/common-mobile/papers/looking/ScreenShareDocumentButton'
import { useT } from '../typed'
import { HeaderModal } from './HeaderModal'
import type { DecryptedFile } from './useDecryptedAttachment'

interface Props {
  file: DecryptedFile
  title: string
  onClose(): void
  /** Leads where a long press on the bubble does, which a keyboard can't give. */
  onShowOptions?(): void
}

export function AttachmentViewer({ file: { uri, mimeType }, title, onClose, onShowOptions }: Props) {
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
      {onShowOptions && (
        <Box sx={{ padding: '$px16' }}>
          <Button variant="secondary" onPress={onShowOptions}>
            {t('medicalChat:attachment.options')}
          </Button>
        </Box>
      )}
    </HeaderModal>
  )
}
