// Somebody who is invited to run a company accepts on a web page. The token of the mail names the invitation.
import { mutation, query, url } from '../../core'

export const useCompanyAdminInvitationQuery = query(({ token }: { token: string | null | undefined }) => ({
  key: ['companyAdminInvitation', { token }],
  get: url`/company_admin_invitation?token=${token}`,
}))

export const useValidateAdminInvitationMutation = mutation({
  ifLost: 'unknown',
  send: ({ token }: { token: string }, { rawApi }) =>
    rawApi.post('/company_admin_invitation/validate', { token }),
  refresh: 'all',
  waits: true,
})

/** The language in which the insurer writes to them. */
export const useUpdateAdminInvitationEmailLangMutation = mutation({
  ifLost: 'again',
  send: ({ lang, token }: { lang: string; token: string }, { api }) =>
    api.post('/company_admin_invitation/update_email_lang', { lang, token }),
  refresh: 'all',
  waits: true,
})
