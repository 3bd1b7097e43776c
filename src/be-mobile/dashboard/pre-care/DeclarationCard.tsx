import { DocumentUpload } from '@/design-system'
import { useT } from '../../typed'
import type { LocalFile } from '../documents/upload/documentState'
import { usePickDocument } from '../documents/upload/usePickDocument'

interface Props {
  title: string
  localFile: LocalFile | undefined
  onPick(file: LocalFile): void
}

export function DeclarationCard({ title, localFile, onPick }: Props) {
  const t = useT()
  const pickDocument = usePickDocument()
  const action = localFile ? 'replace' : 'upload'
  return (
    <DocumentUpload
      title={title}
      subtitle={t(
        `app:coverage.reimbursementFlow.requestApproval.uploadDeclarationButton.subtitle.${action}`,
      )}
      imageURL={localFile?.documentUri}
      onPress={() => pickDocument(title, onPick)}
    />
  )
}
