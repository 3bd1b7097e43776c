import { useAppSelector } from '../../../store/hooks'
import { useT } from '../../../typed'
import { CustomDocumentUpload } from '../custom-upload/CustomDocumentUpload'
import { UploadStatus, type LoadedDocument } from '../custom-upload/loadedDocuments'
import { usePostCareActionsV2Context } from './context'
import type { CareRequest, Paper } from './request'
import { isNotSent } from '@/shared/common-mobile/papers/sending/queue/attempts'
import { type FileUpload, selectUpload } from '../uploads/fileUploads'

interface Props {
  document: Paper & Pick<LoadedDocument, 'title'> & Partial<LoadedDocument>
  onRemove?(): void
}

/** While the others are still on their way, the list of uploads knows more than the request. */
function stateOf({ fileUri, uploadStatus }: Props['document'], request: CareRequest, upload?: FileUpload) {
  if (uploadStatus === UploadStatus.Success) return 'sent'
  if (request.isSending && upload?.response) return 'sent'
  if (request.isSending) return upload && isNotSent(upload) ? 'failed' : 'sending'
  if (request.duplicateUris.includes(fileUri)) return 'duplicate'
  return uploadStatus === UploadStatus.Error ? 'failed' : 'ready'
}

const LOOKS = {
  ready: UploadStatus.NotUploaded,
  sending: UploadStatus.NotUploaded,
  sent: UploadStatus.Success,
  failed: UploadStatus.Error,
  duplicate: UploadStatus.Error,
}

export function DocumentCard({ document, onRemove }: Props) {
  const t = useT()
  const { request } = usePostCareActionsV2Context()
  const upload = useAppSelector((store) => selectUpload(store, request.uploadIds[document.fileUri] ?? ''))
  const state = stateOf(document, request, upload)
  const { pages, fileName, mimeType } = document
  // We don't count the pages of a PDF that the member picked.
  const isCounted = pages.length > 1 || mimeType !== 'application/pdf'
  const content = isCounted
    ? t('frShared:postCareActionsScreenV2.card.pages', { count: pages.length })
    : fileName

  return (
    <CustomDocumentUpload
      isDocumentLoaded
      title={document.title}
      subtitle={t(`frShared:postCareActionsScreenV2.card.${state}`, { content })}
      pages={pages}
      uploadStatus={LOOKS[state]}
      progress={state === 'sending' ? (upload?.progress ?? 0) : undefined}
      onClose={state === 'sent' || request.isSending ? undefined : onRemove}
    />
  )
}
