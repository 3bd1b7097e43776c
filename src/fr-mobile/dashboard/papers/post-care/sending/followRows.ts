import type { Store } from '@reduxjs/toolkit'
import type { FrState } from '../../../../store/frStore'
import { selectUpload } from '../../uploads/fileUploads'
import { documentsOf, isSent, withoutDocument, type CareRequest } from '../request'
import { withArrival } from './outcome'

/**
 * A paper that wasn't sent has a row among the documents, where the member can send it or give it up. Gives the request
 * as those rows have left it, and tells when nothing of it waits any more.
 */
export function followRows(
  request: CareRequest,
  store: Pick<Store<FrState>, 'getState' | 'subscribe'>,
  onNothingLeft: () => void,
) {
  let latest = request
  const rowOf = (fileUri: string) => selectUpload(store.getState(), request.uploadIds[fileUri] ?? '')
  let waiting = documentsOf(request).filter((one) => !isSent(one) && rowOf(one.fileUri))

  function follow() {
    waiting = waiting.filter(({ fileUri, title }) => {
      const row = rowOf(fileUri)
      if (row && !row.response) return true
      latest = row ? withArrival(latest, fileUri, row) : withoutDocument(latest, title)
      return false
    })
    if (waiting.length) return
    stop()
    if (documentsOf(latest).every(isSent)) onNothingLeft()
  }
  const stop = waiting.length ? store.subscribe(follow) : () => {}
  return () => latest
}
