// A file may have arrived although its answer didn't. Only the server can tell.
import { url, type RequestError, type Tools } from '@/api-sdk/core'
import { QueryKeyTag } from '@/api-sdk/fr/keys'
import { localCopy } from '@/shared/common-mobile/document-preview/localCopy'
import { removeCopy } from '@/shared/common-mobile/uploads/copies'
import { isDuplicate } from '@/shared/common-mobile/uploads/duplicate'
import { haveSameContent } from '@/shared/common-mobile/uploads/haveSameContent'
import {
  isForClaim,
  isForGroup,
  isNotSent,
  selectPendingUploads,
  selectUpload,
  selectUploadOfDocument,
  steps,
  type CreatedDocument,
  type FileUpload,
} from './fileUploads'
import { isRunning } from './running'
import type { Operation } from './sending'

/** With the server's keys, since it stands in for the answer that was lost. */
interface DocumentOnFile extends CreatedDocument {
  document_group_id: number | null
  care_events: { id: number }[]
  public_uri: string
  content_type: string | null
}

/** Never from the cache, which may be older than the attempt. */
const fetchDocuments = ({ rawApi, userId }: Tools) =>
  rawApi.get(url<DocumentOnFile[]>`/users/${userId}/visible_insurance_documents`)

function isFiledAs(entry: FileUpload, { type, document_group_id, care_events }: DocumentOnFile) {
  const { postData } = entry
  if (postData?.related_care_event_id) return care_events.some(({ id }) => isForClaim(entry, id))
  if (document_group_id) return isForGroup(entry, document_group_id)
  return !postData?.document_group_id && type === postData?.document_type
}

/** The documents that an attempt may have made: new ones under its subject, for which no other attempt answers. */
const suspectsOf =
  (entry: FileUpload, documents: DocumentOnFile[]): Operation<DocumentOnFile[]> =>
  (_, getState) =>
    documents.filter(
      (document) =>
        !entry.earlierDocumentIds?.includes(document.id) &&
        !selectUploadOfDocument(getState(), document.id) &&
        isFiledAs(entry, document),
    )

/** The content decides: of two papers for one claim, the wrong one must not lose its only copy. */
async function findByContent(entry: FileUpload, suspects: DocumentOnFile[], { rawApi }: Tools) {
  for (const document of suspects) {
    const download = await localCopy(rawApi, document.public_uri, document.content_type)
    if (await haveSameContent(entry.fileUri, download)) return document
  }
  return undefined
}

const isRefusal = (error: FileUpload['error']) => !!error?.status && error.status < 500

/**
 * The document that a failed request has made after all. A duplicate may be the attempt's own: a connection that
 * is reset after the last byte gets its request repeated. Fails when the server can't be asked about one.
 */
export const findArrivalAction =
  (entry: FileUpload, error: RequestError, tools: Tools): Operation<Promise<CreatedDocument | undefined>> =>
  async (dispatch) => {
    const suspects = async () => dispatch(suspectsOf(entry, await fetchDocuments(tools)))
    if (isDuplicate(error)) {
      if (entry.earlierDocumentIds?.includes(error.document_id)) return undefined
      return (await suspects()).find(({ id }) => id === error.document_id)
    }
    if (isRefusal(error)) return undefined
    return suspects()
      .then((documents) => findByContent(entry, documents, tools))
      .catch(() => undefined)
  }

/** Turns each paper that shows as not sent, but that the server holds, into a sent one. It sends nothing. */
export const settleUploadsAction =
  (tools: Tools): Operation<Promise<void>> =>
  async (dispatch, getState) => {
    const isOpen = (entry?: FileUpload) =>
      !!entry && isNotSent(entry) && !isRefusal(entry.error) && !isRunning(entry)
    const entries = selectPendingUploads(getState()).filter(isOpen)
    if (!entries.length) return

    // Without an answer they stay as not sent, which a retry or the next check puts right.
    const documents = fetchDocuments(tools)
    for (const entry of entries) {
      const { id, fileUri } = entry
      const document = await documents
        .then((all) => findByContent(entry, dispatch(suspectsOf(entry, all)), tools))
        .catch(() => undefined)
      if (tools.hasSessionEnded()) return
      if (document && isOpen(selectUpload(getState(), id))) {
        dispatch(steps.succeed({ id, response: [document] }))
        void tools.cache.invalidateQueries({ queryKey: [QueryKeyTag.InsuranceApi] })
        await removeCopy(fileUri)
      } else dispatch(steps.endDoubt({ id }))
    }
  }
