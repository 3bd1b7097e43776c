import type { LocalFile } from '@/platform/files'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { callbacksOf } from '@/shared/common-mobile/navigation/callbacks'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import type { DuplicateError } from '@/shared/common-mobile/papers/sending/duplicate'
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

  async function start({ fileUri, fileName, mimeType }: LocalFile) {
    const callbacks = { handleDuplicate: explainDuplicate, ...callbacksOf(params.callbacks) }
    const override = { ...params, ...callbacks, fileUri, fileName, mimeType }
    return (await startUpload({ override })) && close() && DONE
  }

  return { send: (file: LocalFile) => guard(() => start(file)), isSending: isSending || isDone }
}
