import { useDispatch } from 'react-redux'
import { isMedicalDocument } from '@/api-sdk/be/records/document'
import { Box, Button, ProgressBar, Strong, Tag, Text, VStack } from '@/design-system'
import { DocumentPreview } from '@/shared/common-mobile/papers/looking/DocumentPreview'
import { documentDate, documentStatusTag, documentTitle } from '../../../formats/documentLabels'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { fileUploadsActions, isPendingUpload, type FileUpload } from '../../../store/fileUploads'
import { ContactUsLink } from '../../../support/ContactUsLink'
import { useT } from '../../../typed'
import { useStartUpload } from './useStartUpload'

/** The page of a document that the server doesn't list yet. */
export function FileUploadDetails({ upload, onDismissed }: { upload: FileUpload; onDismissed(): void }) {
  const { id, userId, type, status, progress, createdAt } = upload
  const t = useT()
  const dispatch = useDispatch()
  const startUpload = useStartUpload()
  const tag = documentStatusTag(status, t)
  const isUploading = status === 'uploading'

  function dismiss() {
    onDismissed()
    dispatch(fileUploadsActions.cancelUpload(id))
  }

  return (
    <ScreenContainer navProps={{ title: documentTitle(upload, t) }}>
      <VStack gap="$px12" sx={{ paddingTop: '$px16' }}>
        <Strong>{documentDate(createdAt, t)}</Strong>
        <Box aria-live="polite" sx={{ alignItems: tag ? 'flex-start' : 'stretch' }}>
          {tag ? <Tag highContrast {...tag} /> : <ProgressBar progress={progress} />}
        </Box>
        {status === 'upload_failed' && (
          <Text>{t('app:userDocument.documentStatus.upload_failed.subLabel')}</Text>
        )}
        {isPendingUpload(upload) && (
          <>
            <Button progress={isUploading} onPress={() => startUpload({ fileUploadId: id })}>
              {t('app:userDocument.documentStatus.upload_failed.primaryButton')}
            </Button>
            <Button variant="secondary" disabled={isUploading} onPress={dismiss}>
              {t('app:userDocument.documentStatus.upload_failed.secondaryButton')}
            </Button>
          </>
        )}
      </VStack>
      <Box sx={{ flexGrow: 1, minHeight: 350, marginVertical: '$px16' }}>
        <DocumentPreview fileUri={upload.uri} documentType={upload.mimeType} />
      </Box>
      <ContactUsLink
        title={t('app:contactUs.questionAboutADocument')}
        careContext={{ document_id: id, dependent_id: userId, is_medical_document: isMedicalDocument(type) }}
      />
    </ScreenContainer>
  )
}
