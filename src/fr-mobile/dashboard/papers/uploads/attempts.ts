// One paper has one entry in the list, however often it is sent.
import type { Tools } from '@/api-sdk/core'
import { checkedData } from '@/api-sdk/core/cache/checks'
import { useVisibleInsuranceDocumentsQuery } from '@/api-sdk/fr/insurance/documents'
import { removeCopy } from '@/shared/common-mobile/uploads/copies'
import { haveSameContent } from '@/shared/common-mobile/uploads/haveSameContent'
import { dropGroupIfEmptyAction } from './emptyGroups'
import { fileUploadRemoveAction, isClaimDocument, isNotSent, type FileUpload } from './fileUploads'
import { isRunning } from './running'
import type { Operation } from './sending'

const isSameSlot = (one: FileUpload, other: FileUpload) =>
  one.slot !== undefined &&
  one.slot === other.slot &&
  one.postData?.related_care_event_id === other.postData?.related_care_event_id &&
  one.postData?.document_group_id === other.postData?.document_group_id

/** The entries that a new one replaces: that of its slot, and those that failed to send the same file. */
export async function earlierAttemptsOf(entry: FileUpload, list: FileUpload[]) {
  const earlier: FileUpload[] = []
  for (const other of list) {
    if (!isClaimDocument(entry) || !isClaimDocument(other) || isRunning(other)) continue
    if (
      isSameSlot(entry, other) ||
      (isNotSent(other) && (await haveSameContent(entry.fileUri, other.fileUri)))
    )
      earlier.push(other)
  }
  return earlier
}

/** A later attempt keeps what the first one knew: the documents of today may include the first one's own. */
export function withEarlierDocuments(entry: FileUpload, [first]: FileUpload[], { cache, userId }: Tools) {
  if (!isClaimDocument(entry)) return entry
  const onFile = checkedData<{ id: number }[]>(cache, useVisibleInsuranceDocumentsQuery.getKey(userId))
  return { ...entry, earlierDocumentIds: first?.earlierDocumentIds ?? onFile?.map(({ id }) => id) }
}

export const insuranceDocumentUploadRemoveAction =
  (entry: FileUpload): Operation<Promise<void>> =>
  async (dispatch) => {
    dispatch(fileUploadRemoveAction(entry))
    await removeCopy(entry.fileUri)
  }

/** For an attempt that no flow goes on with: its group goes too, if nothing else is in it or on its way. */
export const abandonAttemptAction =
  (entry: FileUpload, tools: Tools): Operation<Promise<void>> =>
  async (dispatch) => {
    void dispatch(insuranceDocumentUploadRemoveAction(entry))
    const groupId = entry.postData?.document_group_id
    if (groupId) await dispatch(dropGroupIfEmptyAction(String(groupId), tools))
  }
