import { DocumentSigner } from './DocumentSigner'
import { useSepaDocumentToSignContext } from './SepaDocumentToSign'
import { noteSignature } from './signed'

interface Props {
  handleSuccess(): void
  handleCancel(): void
}

/** Signs the mandate whose address the step before has stored. An address serves once. */
export function SepaDocumentSigner({ handleSuccess, handleCancel }: Props) {
  const { sepaDocumentToSignUrl, settles, resetSepaDocumentToSignUrl } = useSepaDocumentToSignContext()

  function succeed() {
    noteSignature(settles)
    resetSepaDocumentToSignUrl()
    handleSuccess()
  }
  function cancel() {
    resetSepaDocumentToSignUrl()
    handleCancel()
  }
  return <DocumentSigner helloSignUrl={sepaDocumentToSignUrl} onSuccess={succeed} onCancel={cancel} />
}
