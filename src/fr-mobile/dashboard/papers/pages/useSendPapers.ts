import { SessionEndedError, useApiSdk, type Id, type RequestError } from '@/api-sdk/core'
import { createTools } from '@/api-sdk/core/tools'
import { isDuplicate } from '@/shared/common-mobile/papers/sending/duplicate'
import { toOneFile } from '@/shared/common-mobile/papers/sending/toOneFile'
import { useTypedDispatch } from '../../../store/hooks'
import { dropGroupIfEmptyAction } from '../uploads/emptyGroups'
import { latestFrom, type SharedRequest } from '../uploads/fileUploads'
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

/** Sends what a page has gathered. No toast is shown: the caller tells the member how it went. */
export function useSendPapers() {
  const sdk = useApiSdk()
  const dispatch = useTypedDispatch()
  const startUpload = useStartUpload()

  /** Gives why the paper isn't with the server. A page that can't be read holds back its own paper alone. */
  async function sendPaper({ pages, file, slot, category }: Paper, settings: UploadSettings) {
    try {
      // The last try has kept a copy, which may be the only one by now.
      const copy = dispatch((_, getState) => latestFrom(slot, getState().fileUploads))
      const { fileUri, fileName, mimeType } = copy ?? file ?? (await toOneFile(pages))
      return await new Promise<RequestError | undefined>((resolve) => {
        const paper = { fileUri, fileName, mimeType, slot, selectedDocumentCategory: category }
        function onComplete({ error }: { error: RequestError | null }) {
          refreshWhenOnFile(sdk, error)
          resolve(error ?? undefined)
        }
        void startUpload({ override: { ...settings, ...paper, showToaster: false, onComplete } })
      })
    } catch (error) {
      return error as RequestError
    }
  }

  /** As one request. Each try takes only what hasn't arrived: it goes where the others lie. Fails when the session has ended. */
  async function sendTogether(
    papers: readonly Paper[],
    request: SharedRequest,
    settings?: UploadSettings,
  ): Promise<Outcome> {
    const tools = createTools(sdk)
    forgetGroup(request, { ifFailed: true })
    const former = await groupMadeFor(request)
    // A try from the list of documents may have made it. That try gives way to this one, which keeps the group.
    const target = { ...settings, request, documentGroupId: former }
    const refusals = await Promise.all(papers.map((paper) => sendPaper(paper, target)))
    const groupId = await groupMadeFor(request)
    const areAllKnown = papers.length > 0 && refusals.every(isDuplicate)
    const isDropped = areAllKnown && groupId && (await dispatch(dropGroupIfEmptyAction(groupId, tools)))
    if (tools.hasSessionEnded()) throw new SessionEndedError()
    // A new group holds none of them, also when it couldn't be deleted.
    if (!isDropped && (former || !areAllKnown)) return { refusals, documentGroupId: groupId }
    forgetGroup(request)
    return { refusals, documentGroupId: undefined }
  }

  return { sendPaper, sendTogether }
}
