import { DocumentSigner } from './DocumentSigner'
import { useSepaDocumentToSignContext } from './SepaDocumentToSign'

interface Props {
  handleSuccess(): void
  handleCancel(): void
}

/** Signs the mandate whose address the step before has stored. An address serves once. */
export function SepaDocumentSigner({ handleSuccess, handleCancel }: Props) {
  const { sepaDocumentToSignUrl, resetSepaDocumentToSignUrl } = useSepaDocumentToSignContext()
  const endWith = (handle: () => void) => () => {
    resetSepaDocumentToSignUrl()
    handle()
  }
  return (
    <DocumentSigner
      helloSignUrl={sepaDocumentToSignUrl}
      onSuccess={endWith(handleSuccess)}
      onCancel={endWith(handleCancel)}
    />
  )
}
