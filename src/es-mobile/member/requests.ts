// How the queue makes Spain's requests, and finds one whose answer was lost.
import { url, type Tools } from '@/api-sdk/core'
import type { ReimbursementRequest } from '@/api-sdk/es/claims'
import { readToday } from '@/foundation/dates'
import type { LocalFile } from '@/platform/files'
import { localCopy } from '@/shared/common-mobile/papers/looking/localCopy'
import { haveSameContent } from '@/shared/common-mobile/papers/sending/haveSameContent'
import { createQueue } from '@/shared/common-mobile/papers/sending/queue/createQueue'
import type { HeldRequest } from '@/shared/common-mobile/papers/sending/queue/heldRequest'
import { requestRules } from '@/shared/common-mobile/papers/sending/queue/requests'
import type { RequestQueue } from '@/shared/common-mobile/papers/sending/queue/useRequests'

/** What the server tells of a claim that it holds. Of authorisations it tells nothing that names one. */
type Made = Partial<Pick<ReimbursementRequest, 'id' | 'specialty' | 'dependent' | 'documents'>>

async function isOnFile({ fileUri }: LocalFile, { documents = [] }: Made, { rawApi }: Tools) {
  for (const { publicUri, contentType } of documents)
    if (publicUri && (await haveSameContent(fileUri, await localCopy(rawApi, publicUri, contentType))))
      return true
  return false
}

const queue = createQueue<HeldRequest, Made>({
  ...requestRules,
  /** An authorisation that has waited here beyond the day of admission would be refused for ever. */
  async complete({ fields }) {
    const day = fields.hospitalization_date
    const isOver = typeof day === 'string' && day < readToday()
    return isOver ? { fields: { ...fields, hospitalization_date: null } } : {}
  },
  async fetchAnswers({ api, userId }, kind) {
    if (kind === 'claim') return api.get(url<Made[]>`/users/${userId}/reimbursement_requests`)
    // It names no request, but shows that there is a line: without one nothing leaves, so none can have arrived.
    await api.get(url`/users/${userId}/has_made_authorization_request`)
    return []
  },
  idOf: ({ id }) => id,
  /** A claim's subject is the first name of whom it is for: its row in the list has no more. */
  isAbout: ({ subject, fields }, { specialty, dependent }) =>
    specialty === fields.specialty_name && (dependent?.firstName ?? subject) === subject,
  async hasContentOf({ papers }, made, tools) {
    const areThere = await Promise.all(papers.map((paper) => isOnFile(paper, made, tools)))
    return areThere.length > 0 && areThere.every(Boolean)
  },
  onFound: refreshLists,
})

function refreshLists({ cache }: Tools) {
  for (const name of ['useReimbursementRequestsQuery', 'hasMadeAuthorizationRequest'])
    void cache.invalidateQueries({ queryKey: [name] })
}

export const requestQueue: RequestQueue = { ...queue, onSent: refreshLists }
