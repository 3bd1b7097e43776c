// Who is invited to administer a company with the others: only administrators' web pages read and change it.
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id } from '../../core'
import { QueryKeyTag } from '../keys'
import type { EntityChanges, Responsibilities } from './administrators'

export const useUserVisiblePendingAdminInvitationsQuery = query((userId: Id) => ({
  key: [QueryKeyTag.CompanyApi, { userId }, 'visiblePendingAdminInvitations'],
  get: url`/admined_entities/${userId}/invitations`,
}))

interface Invitation {
  userId: Id
  invitationId: Id
}

export const useEditAdminInvitationEntitiesMutation = mutation({
  ifLost: 'unknown',
  send: ({ userId, invitationId, ...changes }: Invitation & EntityChanges, { api }) =>
    api.patch(
      url`/admined_entities/${userId}/invitations/${invitationId}/entities`,
      convertObjectKeysToSnakeCase(changes),
    ),
  refresh: () => [[QueryKeyTag.CompanyApi]],
})

export const useEditAdminInvitationResponsibilitiesMutation = mutation({
  ifLost: 'again',
  send: (
    { userId, invitationId, responsibilities }: Invitation & { responsibilities: Responsibilities },
    { api },
  ) =>
    api.patch(url`/admined_entities/${userId}/invitations/${invitationId}/responsibilities`, {
      responsibilities: convertObjectKeysToSnakeCase(responsibilities),
    }),
  refresh: 'all',
})

export const useResendAdminInvitationMutation = mutation({
  ifLost: 'again',
  send: ({ invitationId }: Pick<Invitation, 'invitationId'>, { api }) =>
    api.post(url`/admined_entities/invitations/${invitationId}/resend_email`),
})
