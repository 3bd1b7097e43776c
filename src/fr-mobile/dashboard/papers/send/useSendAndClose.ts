import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import type { PickedDocument } from '@/shared/common-mobile/document-picker/pickedFile'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import type { DuplicateError } from '@/shared/common-mobile/uploads/duplicate'
import { useStartUpload } from '../uploads/useStartUpload'
import type { FrRoutes } from '../../../typed'
import type { UploadDocumentParams } from './feature'

/** Starts the upload, and closes the upload screens once the file is safe in the list. */
export function useSendAndClose(
  params: UploadDocumentParams,
  showDuplicate: (params: FrRoutes['UploadedDuplicate']) => void,
) {
  const { documentType, showDocumentTypeChooser } = params
  const startUpload = useStartUpload()
  const close = useCloseScreen('UploadDocument')
  const { guard, isSending, isDone } = useSendGuard()

  // A duplicate leaves neither a toast nor a row: unless the caller speaks of it, nobody would.
  const explainDuplicate = ({ error }: { error: DuplicateError }) =>
    showDuplicate({ originalDocumentId: error.document_id, documentType, showDocumentTypeChooser })

  async function start({ imageUrl, fileName, mimeType }: PickedDocument) {
    const handleDuplicate = params.handleDuplicate ?? explainDuplicate
    const override = { fileUri: imageUrl, fileName, mimeType, documentType, handleDuplicate }
    return (await startUpload({ override })) && close() && DONE
  }

  return { send: (file: PickedDocument) => guard(() => start(file)), isSending: isSending || isDone }
}
