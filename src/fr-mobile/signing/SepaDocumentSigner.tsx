import { useEffect } from 'react'
import { useFrNavigation } from '../typed'
import { DocumentSigner } from './DocumentSigner'
import { useSepaDocumentToSignContext } from './SepaDocumentToSign'
import { noteSignature } from './signed'

interface Props {
  handleSuccess(): void
  handleCancel(): void
}

/** Signs the mandate whose address the step before has stored. */
export function SepaDocumentSigner({ handleSuccess, handleCancel }: Props) {
  const {
    sepaDocumentToSignUrl,
    settles,
    resetSepaDocumentToSignUrl: forget,
  } = useSepaDocumentToSignContext()
  const navigation = useFrNavigation()
  // The address serves once, also for whoever leaves the page without an answer: the next press asks for another.
  useEffect(() => navigation.addListener('beforeRemove', () => forget()), [navigation, forget])

  function succeed() {
    noteSignature(settles)
    forget()
    handleSuccess()
  }
  return <DocumentSigner helloSignUrl={sepaDocumentToSignUrl} onSuccess={succeed} onCancel={handleCancel} />
}
