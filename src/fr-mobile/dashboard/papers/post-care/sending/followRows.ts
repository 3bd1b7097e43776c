import type { Store } from '@reduxjs/toolkit'
import type { Id } from '@/api-sdk/core'
import type { FrState } from '../../../../store/frStore'
import { paperState } from '../../pages/paper'
import { latestFrom } from '../../uploads/fileUploads'
import type { CareRequest, RequestPaper } from '../request'

/**
 * A paper that wasn't sent has a row among the documents, where the member can send it or give it up. Gives the request
 * as those rows have left it, and tells when nothing of it waits any more.
 */
export function followRows(
  request: CareRequest,
  store: Pick<Store<FrState>, 'getState' | 'subscribe'>,
  onNothingLeft: () => void,
) {
  const uploads = () => store.getState().fileUploads
  const rowOf = ({ slot }: RequestPaper) => latestFrom(slot, uploads())
  const listed = request.papers.filter(rowOf)
  const isWaiting = () => listed.some((paper) => rowOf(paper)?.response === null)

  /** A row may have made the group itself, if no try from the request got as far. */
  const latest = (): CareRequest => ({
    ...request,
    papers: request.papers.filter((paper) => !listed.includes(paper) || rowOf(paper)),
    documentGroupId:
      request.documentGroupId ??
      (listed.map((paper) => rowOf(paper)?.postData?.document_group_id).find(Boolean) as Id | undefined),
  })

  const stop = store.subscribe(() => {
    if (isWaiting()) return
    stop()
    if (latest().papers.every((paper) => paperState(paper, uploads()) === 'sent')) onNothingLeft()
  })
  if (!isWaiting()) stop()
  return latest
}
