import { SessionEndedError, type Api, type RequestError, type Tools } from '@/api-sdk/core'
import { checkFile } from '@/shared/common-mobile/uploads/checkFile'
import { copyForUpload, removeCopy, type PickedFile } from '@/shared/common-mobile/uploads/copies'
import { isDuplicate } from '@/shared/common-mobile/uploads/duplicate'
import { Logger } from '@/foundation/logger'
import { abandonAttemptAction, earlierAttemptsOf, withEarlierDocuments } from './attempts'
import { FileUpload, fileUploadAddAction } from './fileUploads'
import { doFileUploadAction, type Operation } from './sending'

export type Target = Pick<FileUpload, 'fileCategory' | 'postUrl' | 'postData' | 'slot'>
export type OnComplete<Answer> = (error: RequestError | null, answer?: Answer) => unknown

/** A screen's callback must not change what becomes of an upload. */
export function guarded(run: () => unknown) {
  void (async () => run())().catch((error) => Logger.error('A step after an upload crashed', { error }))
}

/** The entry for a copy of the picked file. It isn't in the list yet. */
export async function prepareUpload(file: PickedFile, target?: Target) {
  await checkFile(file, { anyKind: !target })
  return FileUpload({ ...target, ...(await copyForUpload(file)), mimeType: file.mimeType })
}

/** A copy that is finished after the sign-out has emptied the folders would be left to the next member. */
export async function checkSession({ hasSessionEnded }: Tools, { fileUri }: FileUpload) {
  if (!hasSessionEnded()) return
  await removeCopy(fileUri)
  throw new SessionEndedError()
}

interface Sending<Answer> {
  entry: FileUpload
  tools: Tools
  /** The raw client when not given. */
  api?: Pick<Api, 'post'>
  onComplete?: OnComplete<Answer> | null
}

/** Reports once, and not at all to the next member. The copy stays until the server is known to hold the file. */
export const sendAndReport =
  <Answer>({ entry, tools, api = tools.rawApi, onComplete }: Sending<Answer>): Operation<Promise<void>> =>
  async (dispatch) => {
    const { error, answer } = await dispatch(doFileUploadAction<Answer>({ id: entry.id, tools, api })).then(
      (answer) => ({ error: null, answer }),
      (error: RequestError) => ({ error, answer: undefined }),
    )
    if (tools.hasSessionEnded() || error instanceof SessionEndedError) return
    guarded(() => (error ? onComplete?.(error) : onComplete?.(null, answer)))
    if (!error || isDuplicate(error)) await removeCopy(entry.fileUri)
  }

interface Start<Answer> extends Omit<Sending<Answer>, 'entry'> {
  prepare: () => Promise<FileUpload>
  /** Hears of a failure before the entry is in the list, in place of `onComplete`. */
  onNotStarted?: (error: RequestError) => unknown
  onQueued?: (entry: FileUpload) => unknown
}

/** Gives true as soon as the upload is in the list, where it survives the end of the app. Never fails. */
export const uploadFile =
  <Answer>({ prepare, onNotStarted, onQueued, ...sending }: Start<Answer>): Operation<Promise<boolean>> =>
  async (dispatch, getState) => {
    try {
      const prepared = await prepare()
      const earlier = await earlierAttemptsOf(prepared, getState().fileUploads)
      await checkSession(sending.tools, prepared)
      const entry = withEarlierDocuments(prepared, earlier, sending.tools)
      dispatch(fileUploadAddAction(entry))
      for (const attempt of earlier) void dispatch(abandonAttemptAction(attempt, sending.tools))
      guarded(() => onQueued?.(entry))
      void dispatch(sendAndReport({ ...sending, entry }))
      return true
    } catch (error) {
      if (sending.tools.hasSessionEnded()) return false
      Logger.info('Error while trying to upload a file', { error })
      guarded(() => (onNotStarted ?? sending.onComplete)?.(error as RequestError))
      return false
    }
  }
