import type { LocalFile } from '@/platform/files'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { callbacksOf } from '@/shared/common-mobile/navigation/callbacks'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import type { DuplicateError } from '@/shared/common-mobile/papers/sending/duplicate'
import { toOneFile } from '@/shared/common-mobile/papers/sending/toOneFile'
import { useT } from '../../../typed'
import { notStartedText } from '../uploads/claimDocuments'
import { tellKnown } from '../uploads/tellKnown'
import { useStartUpload } from '../uploads/useStartUpload'
import type { UploadDocumentParams } from './feature'

/** Makes one file of the pages, starts its upload, and closes the upload screens once the file is safe in the list. */
export function useSendAndClose(purpose: UploadDocumentParams) {
  const t = useT()
  const startUpload = useStartUpload()
  const close = useCloseScreen('UploadDocument')
  const { guard, isSending, isDone } = useSendGuard()

  async function start(pages: readonly LocalFile[]) {
    const file = await toOneFile(pages).catch((error: Error) => {
      tellFailure(error, notStartedText(error, t))
    })
    if (!file) return undefined
    const { fileUri, fileName, mimeType } = file
    const callbacks = {
      handleDuplicate: ({ error }: { error: DuplicateError }) => tellKnown(error, purpose, t),
      ...callbacksOf(purpose.callbacks),
    }
    const override = { ...purpose, ...callbacks, fileUri, fileName, mimeType }
    return (await startUpload({ override })) && close() && DONE
  }

  return { send: (pages: readonly LocalFile[]) => guard(() => start(pages)), isSending: isSending || isDone }
}
