// How the queue makes Spain's requests, and finds one whose answer was lost.
import { url, type Id, type Tools } from '@/api-sdk/core'
import type { ReimbursementRequest } from '@/api-sdk/es/claims'
import { createQueue } from '@/shared/common-mobile/papers/sending/queue/createQueue'
import type { HeldRequest } from '@/shared/common-mobile/papers/sending/queue/heldRequest'
import { requestRules } from '@/shared/common-mobile/papers/sending/queue/requests'
import type { RequestQueue } from '@/shared/common-mobile/papers/sending/queue/useRequests'

/** What the server tells of a request that it holds. */
type Made = { id: Id } & Partial<Pick<ReimbursementRequest, 'specialty' | 'dependent'>>

/** Of authorisations the API tells only whether the member has ever asked for one: this stands for them all. */
const AUTHORISATION: Made = { id: 'authorisation' }

const fetchMade = {
  claim: ({ api, userId }: Tools) => api.get(url<Made[]>`/users/${userId}/reimbursement_requests`),
  async authorisation({ api, userId }: Tools) {
    const path = url<{
      hasMadeAuthorizationRequest: boolean
    }>`/users/${userId}/has_made_authorization_request`
    return (await api.get(path)).hasMadeAuthorizationRequest ? [AUTHORISATION] : []
  },
}
type Kind = keyof typeof fetchMade

const queue = createQueue<HeldRequest, Made>({
  ...requestRules,
  async send(entry, request) {
    const answer = await requestRules.send(entry, request)
    return entry.kind === 'claim' ? answer : AUTHORISATION
  },
  fetchAnswers: (tools, kind) => fetchMade[kind as Kind](tools),
  idOf: ({ id }) => id,
  /** A claim's subject is the first name of whom it is for: its row in the list has no more. */
  isAbout: ({ kind, subject, fields }, { specialty, dependent }) =>
    kind !== 'claim' ||
    (specialty === fields.specialty_name && (dependent?.firstName ?? subject) === subject),
  onFound: refreshLists,
})

function refreshLists({ cache }: Tools) {
  for (const name of ['useReimbursementRequestsQuery', 'hasMadeAuthorizationRequest'])
    void cache.invalidateQueries({ queryKey: [name] })
}

export const requestQueue: RequestQueue = { ...queue, onSent: refreshLists }
