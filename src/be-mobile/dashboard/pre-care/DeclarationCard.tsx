import type { LocalFile } from '@/platform/files'
import { useT } from '../../typed'
import { EMPTY_SLOT } from '../documents/upload/documentState'
import { DocumentUploadButton } from '../documents/upload/DocumentUploadButton'

interface Props {
  title: string
  localFile: LocalFile | undefined
  onPick(file: LocalFile | undefined): void
}

export function DeclarationCard({ title, localFile, onPick }: Props) {
  const t = useT()
  const action = localFile ? 'replace' : 'upload'
  return (
    <DocumentUploadButton
      title={title}
      subtitle={t(
        `app:coverage.reimbursementFlow.requestApproval.uploadDeclarationButton.subtitle.${action}`,
      )}
      documentState={localFile ? { status: 'picked', localFile } : EMPTY_SLOT}
      documentStateAction={(state) => onPick(state.localFile)}
    />
  )
}
