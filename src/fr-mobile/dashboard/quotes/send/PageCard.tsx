import { RefusedFileError } from '@/shared/common-mobile/papers/sending/checkFile'
import { useAppSelector } from '../../../store/hooks'
import { useT } from '../../../typed'
import { notStartedText } from '../../papers/uploads/claimDocuments'
import { CustomDocumentUpload } from '../../papers/custom-upload/CustomDocumentUpload'
import { UploadStatus } from '../../papers/custom-upload/loadedDocuments'
import type { DocumentPageEntry } from './pages'
import { selectUpload } from '../../papers/uploads/fileUploads'

interface Props {
  page: DocumentPageEntry
  title: string
  onShow(): void
  onRemove?(): void
}

export function PageCard({ page: { fileUri, status, attempt, error }, title, onShow, onRemove }: Props) {
  const t = useT()
  const progress = useAppSelector((state) => attempt && selectUpload(state, attempt.id)?.progress)
  const state = error ? 'failed' : status === 'pending' ? 'chosen' : 'sending'
  return (
    <CustomDocumentUpload
      isDocumentLoaded
      title={title}
      subtitle={
        error instanceof RefusedFileError
          ? notStartedText(error, t)
          : t(`frShared:missingCareDocumentsUpload.paper.${state}`)
      }
      imageURL={fileUri}
      uploadStatus={error ? UploadStatus.Error : UploadStatus.NotUploaded}
      progress={state === 'sending' ? (progress ?? 0) : undefined}
      onPress={onShow}
      onClose={onRemove}
    />
  )
}
