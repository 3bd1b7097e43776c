import type { LocalFile } from '@/platform/files'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { callbacksOf } from '@/shared/common-mobile/navigation/callbacks'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import type { DuplicateError } from '@/shared/common-mobile/papers/sending/duplicate'
import { useT } from '../../../typed'
import { asPaper } from '../uploads/prepareUpload'
import { tellKnown } from '../uploads/tellKnown'
import { useStartUpload } from '../uploads/useStartUpload'
import type { UploadDocumentParams } from './feature'

/** Starts the upload of a paper, and closes the upload screens once its pages are safe in the list. */
export function useSendAndClose(purpose: UploadDocumentParams) {
  const t = useT()
  const startUpload = useStartUpload()
  const close = useCloseScreen('UploadDocument')
  const { guard, isSending, isDone } = useSendGuard()

  async function start(pages: readonly LocalFile[]) {
    const callbacks = {
      handleDuplicate: ({ error }: { error: DuplicateError }) => tellKnown(error, purpose, t),
      ...callbacksOf(purpose.callbacks),
    }
    const override = { ...purpose, ...callbacks, ...asPaper(pages) }
    return (await startUpload({ override })) && close() && DONE
  }

  return { send: (pages: readonly LocalFile[]) => guard(() => start(pages)), isSending: isSending || isDone }
}
