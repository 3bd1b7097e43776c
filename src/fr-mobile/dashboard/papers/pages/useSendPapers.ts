import { SessionEndedError, useApiSdk, type Id, type RequestError } from '@/api-sdk/core'
import { createTools } from '@/api-sdk/core/tools'
import { showToast } from '@/design-system'
import { isDuplicate } from '@/shared/common-mobile/papers/sending/duplicate'
import { useTypedDispatch } from '../../../store/hooks'
import { useT } from '../../../typed'
import { dropGroupIfEmptyAction } from '../uploads/emptyGroups'
import { latestFrom, pagesOf, type SharedRequest } from '../uploads/fileUploads'
import { asPaper } from '../uploads/prepareUpload'
import { forgetGroup, groupMadeFor } from '../uploads/queue'
import { refreshWhenOnFile } from '../uploads/useRetryUpload'
import { useStartUpload, type UploadSettings } from '../uploads/useStartUpload'
import type { Paper } from './paper'

interface Outcome {
  /** In the order of the papers: why one isn't with the server. */
  refusals: (RequestError | undefined)[]
  /** None when no paper has got into it: we had them all already, or the server couldn't be reached. */
  documentGroupId: Id | undefined
}

/** Not all of a request has arrived. */
class IncompleteRequestError extends Error {
  constructor(readonly outcome: Outcome) {
    super('Some papers of a request were not sent')
  }
}

/** For a page that tells the member itself how each paper went: `sendTogether(…).catch(outcomeOf)`. */
export function outcomeOf(error: unknown) {
  if (error instanceof IncompleteRequestError) return error.outcome
  throw error
}

/** Sends what a page has gathered. Whatever doesn't arrive is told, unless the page takes that upon itself. */
export function useSendPapers() {
  const t = useT()
  const sdk = useApiSdk()
  const dispatch = useTypedDispatch()
  const startUpload = useStartUpload()

  /** Gives why the paper isn't with the server. */
  const sendPaper = ({ pages, file, slot, category }: Paper, settings: UploadSettings) =>
    new Promise<RequestError | undefined>((resolve) => {
      // The last try has kept copies, which may be all that is left by now.
      const former = dispatch((_, getState) => latestFrom(slot, getState().fileUploads))
      const paper = asPaper(former ? pagesOf(former) : file ? [file] : pages)
      function onComplete({ error }: { error: RequestError | null }) {
        refreshWhenOnFile(sdk, error)
        resolve(error ?? undefined)
      }
      void startUpload({
        override: { ...settings, ...paper, slot, selectedDocumentCategory: category, onComplete },
      })
    })

  /** One by one. Toasts tell how it went, and the answer why each of them isn't with the server. */
  async function sendEach(papers: readonly Paper[], settings: UploadSettings) {
    const refusals = await Promise.all(papers.map((paper) => sendPaper(paper, settings)))
    if (refusals.some(isDuplicate))
      showToast({
        variant: 'negative',
        message: t('frShared:missingCareDocumentsUpload.documentError.duplicate'),
      })
    return refusals
  }

  /**
   * As one request. Each try takes only what hasn't arrived: it goes where the others lie. Fails unless all of it is there,
   * and when the session has ended.
   */
  async function sendTogether(
    papers: readonly Paper[],
    request: SharedRequest,
    settings?: UploadSettings,
  ): Promise<Outcome> {
    const tools = createTools(sdk)
    forgetGroup(request, { ifFailed: true })
    const former = await groupMadeFor(request)
    // A try from the list of documents may have made it. That try gives way to this one, which keeps the group.
    const target = { ...settings, request, documentGroupId: former, showToaster: false }
    const refusals = await Promise.all(papers.map((paper) => sendPaper(paper, target)))
    const groupId = await groupMadeFor(request)
    const areAllKnown = papers.length > 0 && refusals.every(isDuplicate)
    const isDropped = areAllKnown && groupId && (await dispatch(dropGroupIfEmptyAction(groupId, tools)))
    if (tools.hasSessionEnded()) throw new SessionEndedError()
    // A new group holds none of them, also when it couldn't be deleted.
    const isMade = !isDropped && (former || !areAllKnown)
    if (!isMade) forgetGroup(request)
    const outcome = { refusals, documentGroupId: isMade ? groupId : undefined }
    if (refusals.some(Boolean)) throw new IncompleteRequestError(outcome)
    return outcome
  }

  return { sendEach, sendTogether }
}
