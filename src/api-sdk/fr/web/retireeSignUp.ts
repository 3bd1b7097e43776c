// Somebody who retires is invited to keep their company's cover alone: only members' web pages sign them up.
import { convertObjectKeysToSnakeCase, mutation, query, search, url, type Id } from '../../core'
import { QueryKeyTag } from '../keys'

export const useCollectiveRetireeInvitationInfoQuery = query((token: string | null | undefined) => ({
  key: [QueryKeyTag.IndividualApi, 'collectiveRetiree', token],
  get: search<{ id: Id }>('/retiree_invitations', { token }),
  shape: { id: 'id' },
  ready: Boolean(token),
  rule: 'fixed',
  saved: false,
}))

export const useRetireeSignUpQuery = query((retireeSignUpId: Id) => ({
  key: ['retiree_sign_up', retireeSignUpId],
  get: url`/retiree_sign_ups/${retireeSignUpId}`,
  rule: 'fixed',
}))

export const useCreateRetireeSignUpMutation = mutation({
  ifLost: 'unknown',
  send: ({ retireeInvitationId }: { retireeInvitationId: Id }, { api }) =>
    api.post(url<{ id: Id }>`/retiree_invitations/${retireeInvitationId}/retiree_sign_up`),
  refresh: 'all',
  yields: true,
})

export const useRetireeSignUpMutation = mutation({
  ifLost: 'again',
  send: ({ retireeSignUpId, data }: { retireeSignUpId: Id; data: object }, { api }) =>
    api.patch(url`/retiree_sign_ups/${retireeSignUpId}`, convertObjectKeysToSnakeCase(data)),
  refresh: 'all',
  yields: true,
})

/** Asks for the signature. */
export const useRetireeSignUpGenerateApprovalRequestMutation = mutation({
  ifLost: 'unknown',
  send: ({ retireeSignUpId }: { retireeSignUpId: Id }, { api }) =>
    api.post(url`/retiree_sign_ups/${retireeSignUpId}/proposal_builder_approval_request`),
  refresh: 'all',
  yields: true,
})
