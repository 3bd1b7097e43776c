// Administrators' web pages invite a company's employees here, and change, repeat or withdraw an invitation.
import { convertObjectKeysToSnakeCase, mutation, query, url, type CallerOptions, type Id } from '../../core'

interface Addresses {
  companyId: Id | null | undefined
  inviteEmails: readonly string[]
}

const checkOf = (companyId: Id | null | undefined) => url`/companies/${companyId}/check_employee_onboardings`

const useEmailChecks = query(({ companyId, inviteEmails }: Addresses) => ({
  key: ['inviteEmailChecks', { companyId, inviteEmails }],
  get: checkOf(companyId),
  body: { invite_emails: inviteEmails },
  ready: inviteEmails.length > 0,
}))

/** What speaks against inviting these people, such as another invitation. Asked once, unless the caller says otherwise. */
export const useCheckEmployeeOnboardingsQuery = <Out = unknown>(
  addresses: Addresses,
  options?: CallerOptions<unknown, Out>,
) => useEmailChecks<Out>(addresses, { staleTime: Infinity, ...options })

interface Invitations {
  companyId: Id
  healthContractId: Id
  /** `payrollId` is the reference under which the company's payroll knows the employee. */
  invitations: { email: string; payrollId?: string }[]
  /** Of the mails. */
  lang: string
  startDate: string
}

export const useSendInvitationsMutation = mutation({
  send: ({ companyId, healthContractId, invitations, lang, startDate }: Invitations, { api }) =>
    api.post(url`/companies/${companyId}/employee_onboardings`, {
      health_contract_id: healthContractId,
      invitations: invitations.map(({ email, payrollId }) => ({ email, payroll_id: payrollId })),
      lang,
      start_date: startDate,
    }),
  ifLost: {
    async compare({ companyId, invitations }, { api }) {
      const emails = invitations.map(({ email }) => email)
      return [JSON.stringify(await api.post(checkOf(companyId), { invite_emails: emails }))]
    },
  },
  refresh: 'all',
  waits: true,
  yields: true,
})

interface Invitation {
  companyId: Id
  employeeOnboardingId: Id
}

export const useResendInvitationMutation = mutation({
  ifLost: 'again',
  async send({ companyId, employeeOnboardingId }: Invitation, { api }) {
    await api.post(
      url`/companies/${companyId}/employee_onboardings/${employeeOnboardingId}/resend_email_invite`,
      {},
    )
  },
  refresh: 'all',
  waits: true,
})

export const useResendAllPendingInvitationsMutation = mutation({
  ifLost: 'unknown',
  async send(companyId: Id, { api }) {
    await api.post(url`/companies/${companyId}/employee_onboardings/resend_email_invites`, {})
  },
  refresh: 'all',
  waits: true,
})

export const useUpdateInvitationMutation = mutation({
  ifLost: 'again',
  send: (change: Invitation & { inviteEmail: string; lang: string }, { api }) =>
    api.patch(url`/companies/${change.companyId}/employee_onboardings/${change.employeeOnboardingId}`, {
      invite_email: change.inviteEmail,
      lang: change.lang,
    }),
  refresh: 'all',
  waits: true,
})

export const useUpdateInvitationPayrollIdMutation = mutation({
  ifLost: 'again',
  send: ({ companyId, employeeOnboardingId, payrollId }: Invitation & { payrollId: string }, { api }) =>
    api.patch(url`/companies/${companyId}/employee_onboardings/${employeeOnboardingId}`, {
      payroll_id: payrollId,
    }),
  refresh: 'all',
  waits: true,
})

/** Withdraws it. */
export const useTerminateInvitationMutation = mutation({
  ifLost: 'unknown',
  async send({ companyId, ...fields }: { companyId: Id; [field: string]: unknown }, { api }) {
    await api.post(url`/companies/${companyId}/terminate_invitation`, convertObjectKeysToSnakeCase(fields))
  },
  refresh: 'all',
  waits: true,
})
