import type { LocalFile } from '@/platform/files'
import { useT } from '../../../typed'
import { CustomDocumentUpload } from '../custom-upload/CustomDocumentUpload'
import { UploadStatus } from '../custom-upload/loadedDocuments'
import type { Paper } from './useMissingPapers'

const STATUSES: Record<Paper['state'], UploadStatus> = {
  chosen: UploadStatus.NotUploaded,
  sending: UploadStatus.NotUploaded,
  sent: UploadStatus.Success,
  failed: UploadStatus.Error,
  known: UploadStatus.Error,
}

interface Props {
  title: string
  subtitle?: string
  paper?: Paper
  onPicked(file: LocalFile): void
  onShow(file: LocalFile): void
  onRemove?(): void
}

export function PaperCard({ title, subtitle, paper, onPicked, onShow, onRemove }: Props) {
  const t = useT()
  if (!paper) {
    const hint = subtitle ?? t('frShared:missingCareDocumentsUpload.paper.empty')
    return (
      <CustomDocumentUpload isDocumentLoaded={false} title={title} subtitle={hint} onDocUploaded={onPicked} />
    )
  }
  const { file, entry } = paper
  return (
    <CustomDocumentUpload
      isDocumentLoaded
      title={title}
      subtitle={t(`frShared:missingCareDocumentsUpload.paper.${paper.state}`)}
      imageURL={file?.fileUri}
      uploadStatus={STATUSES[paper.state]}
      progress={paper.state === 'sending' ? (entry?.progress ?? 0) : undefined}
      onPress={file && (() => onShow(file))}
      onClose={paper.state === 'sent' ? undefined : onRemove}
    />
  )
}
