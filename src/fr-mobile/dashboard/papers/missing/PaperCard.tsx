import type { PickedFile } from '@/shared/common-mobile/uploads/copies'
import { useAppSelector } from '../../../store/hooks'
import { useT } from '../../../typed'
import { selectUpload } from '../uploads/fileUploads'
import { CustomDocumentUpload } from '../custom-upload/CustomDocumentUpload'
import { UploadStatus } from '../custom-upload/loadedDocuments'
import type { Paper } from './useMissingPapers'

const STATUSES: Record<Paper['state'], UploadStatus> = {
  chosen: UploadStatus.NotUploaded,
  sending: UploadStatus.NotUploaded,
  sent: UploadStatus.Success,
  failed: UploadStatus.Error,
  duplicate: UploadStatus.Error,
}

interface Props {
  title: string
  subtitle?: string
  paper?: Paper
  onPicked(file: PickedFile): void
  onShow(file: PickedFile): void
  onRemove?(): void
}

export function PaperCard({ title, subtitle, paper, onPicked, onShow, onRemove }: Props) {
  const t = useT()
  const progress = useAppSelector((state) => paper?.entry && selectUpload(state, paper.entry.id)?.progress)
  if (!paper) {
    const hint = subtitle ?? t('frShared:missingCareDocumentsUpload.paper.empty')
    return (
      <CustomDocumentUpload isDocumentLoaded={false} title={title} subtitle={hint} onDocUploaded={onPicked} />
    )
  }
  return (
    <CustomDocumentUpload
      isDocumentLoaded
      title={title}
      subtitle={t(`frShared:missingCareDocumentsUpload.paper.${paper.state}`)}
      imageURL={paper.file.fileUri}
      uploadStatus={STATUSES[paper.state]}
      progress={paper.state === 'sending' ? (progress ?? 0) : undefined}
      onPress={() => onShow(paper.file)}
      onClose={paper.state === 'sent' ? undefined : onRemove}
    />
  )
}
