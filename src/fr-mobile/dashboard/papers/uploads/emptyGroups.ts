/*
 * Asks the local list first and the server second, so a group that still awaits a paper costs no
 * request, and answers true only once the deletion has gone through.
 */
import { url, type Id, type Tools } from '@/api-sdk/core'
import { groupsKey } from '@/api-sdk/fr/insurance/documentGroups'
import type { InsuranceDocumentGroup } from '@/api-sdk/fr/records/document'
import { Logger } from '@/foundation/logger'
import { isForGroup, selectPendingUploads, type FileUpload } from './fileUploads'
import type { Operation } from '@/shared/common-mobile/papers/sending/queue/rules'

/** A group is made before its first paper. Deletes one that holds none and awaits none. Never fails. */
export const dropGroupIfEmptyAction =
  (groupId: Id, { api, cache, userId, hasSessionEnded }: Tools): Operation<FileUpload, Promise<boolean>> =>
  async (_, getState) => {
    // Failed papers count too: without a response they can still be sent again to this group.
    if (selectPendingUploads(getState()).some((entry) => isForGroup(entry, groupId))) return false
    const path = url<InsuranceDocumentGroup>`/insurance_document_groups/${groupId}`
    try {
      if ((await api.get(path)).documents.length) return false
      await api.del(path)
      void cache.invalidateQueries({ queryKey: groupsKey(userId) })
      return true
    } catch (error) {
      // Once the session has ended, a failed request says nothing about the group.
      if (!hasSessionEnded()) Logger.info('Could not delete an empty group of documents', { error })
      return false
    }
  }
