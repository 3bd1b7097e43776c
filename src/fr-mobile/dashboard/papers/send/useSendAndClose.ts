import type { LocalFile } from '@/platform/files'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { callbacksOf } from '@/shared/common-mobile/navigation/callbacks'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import type { DuplicateError } from '@/shared/common-mobile/papers/sending/duplicate'
import { useT } from '../../../typed'
import { tellKnown } from '../uploads/tellKnown'
import { useStartUpload } from '../uploads/useStartUpload'
import type { UploadDocumentParams } from './feature'

/** Starts the upload, and closes the upload screens once the file is safe in the list. */
export function useSendAndClose(purpose: UploadDocumentParams) {
  const t = useT()
  const startUpload = useStartUpload()
  const close = useCloseScreen('UploadDocument')
  const { guard, isSending, isDone } = useSendGuard()

  async function start({ fileUri, fileName, mimeType }: LocalFile) {
    const callbacks = {
      handleDuplicate: ({ error }: { error: DuplicateError }) => tellKnown(error, purpose, t),
      ...callbacksOf(purpose.callbacks),
    }
    const override = { ...purpose, ...callbacks, fileUri, fileName, mimeType }
    return (await startUpload({ override })) && close() && DONE
  }

  return { send: (file: LocalFile) => guard(() => start(file)), isSending: isSending || isDone }
}
