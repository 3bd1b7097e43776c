import { isMedicalDocument } from '@/api-sdk/be/records/document'
import { Box, Button, ProgressBar, Strong, Tag, Text, VStack } from '@/design-system'
import { PagesPreview } from '@/shared/common-mobile/papers/looking/PagesPreview'
import { isFileLost } from '@/shared/common-mobile/papers/sending/checkFile'
import { mayHaveArrived } from '@/shared/common-mobile/papers/sending/queue/attempts'
import { useRequests } from '@/shared/common-mobile/papers/sending/queue/useRequests'
import { useAskToDelete } from '@/shared/common-mobile/papers/sending/useAskToDelete'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { Logger } from '@/foundation/logger'
import { documentDate } from '../../../formats/documentLabels'
import { documentTag } from '../../../formats/statuses'
import { ContactUsLink } from '../../../support/ContactUsLink'
import { useT } from '../../../typed'
import { uploadTitle, type FileUpload } from './pendingUploads'
import { requestQueue } from './queue'

interface Props {
  upload: FileUpload
  /** Opens the form that its paper completes. Absent once the request needs nothing more. */
  onOpenRequest?: () => void
  onDismissed(): void
}

/** The page of a request that the server didn't hold when the app last asked. */
export function FileUploadDetails({ upload, onOpenRequest, onDismissed }: Props) {
  const { id, userId, type, status, progress, createdAt, papers, description, completes } = upload
  const t = useT()
  const { retry, remove } = useRequests(requestQueue)
  const askToDelete = useAskToDelete()
  const tag = documentTag(upload, t)
  const isUploading = status === 'uploading'
  const hasArrived = status === 'in_progress'

  function explanation() {
    if (completes)
      return t(onOpenRequest ? 'app:userDocument.forBlockedRequest.text' : 'app:uploadSlot.settled')
    if (status === 'uploading') return undefined
    // On a restored phone no further try can help.
    if (isFileLost(upload.entry.error)) {
      const lost = t('commonMobile:unsentRequest.fileLost')
      return mayHaveArrived(upload.entry) ? `${t('commonMobile:unconfirmed')} ${lost}` : lost
    }
    if (status === 'unconfirmed') {
      const { isUnlisted, isMissing } = upload.entry
      // Where the list has settled nothing, a second try can arrive beside the first.
      return t(isUnlisted || isMissing === false ? 'commonMobile:unconfirmed' : 'commonMobile:noAnswer')
    }
    // It has reached the server, so the connection isn't to blame.
    if (upload.entry.error?.status) return t('app:errorGeneric')
    return hasArrived && type === 'stay'
      ? t('app:hospitalization.timeline.received.text')
      : t(`app:userDocument.documentStatus.${status}.subLabel`)
  }

  const sendAgain = () =>
    retry(upload.entry).catch((error) =>
      Logger.error('A second try while uploading a document failed', { error }),
    )

  const dismiss = () =>
    askToDelete(uploadTitle(upload, t), () => {
      onDismissed()
      remove(upload.entry)
    })

  return (
    <ScreenContainer navProps={{ title: uploadTitle(upload, t) }}>
      <VStack gap="$px12" sx={{ paddingTop: '$px16' }}>
        <Strong>{documentDate(createdAt, t)}</Strong>
        <Box aria-live="polite" sx={{ alignItems: tag ? 'flex-start' : 'stretch' }}>
          {tag ? <Tag highContrast {...tag} /> : <ProgressBar progress={progress} />}
        </Box>
        {(completes || !isUploading) && <Text>{explanation()}</Text>}
        {onOpenRequest && (
          <Button onPress={onOpenRequest}>{t('app:userDocument.forBlockedRequest.open')}</Button>
        )}
        {!completes && !hasArrived && (
          <Button progress={isUploading} onPress={sendAgain}>
            {t('app:userDocument.documentStatus.upload_failed.primaryButton')}
          </Button>
        )}
        {!hasArrived && (
          <Button variant="secondary" disabled={isUploading} onPress={dismiss}>
            {t('app:userDocument.documentStatus.upload_failed.secondaryButton')}
          </Button>
        )}
      </VStack>
      {/* Once the server has the request, what it was made from is gone. */}
      <Box sx={{ flexGrow: 1, minHeight: 350, marginVertical: '$px16' }}>
        {description && <Text>{description}</Text>}
        {papers.length > 0 && !hasArrived && <PagesPreview pages={papers} />}
      </Box>
      <ContactUsLink
        title={t('app:contactUs.questionAboutADocument')}
        careContext={{ document_id: id, dependent_id: userId, is_medical_document: isMedicalDocument(type) }}
      />
    </ScreenContainer>
  )
}
