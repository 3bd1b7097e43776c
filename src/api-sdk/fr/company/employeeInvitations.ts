// Administrators' web pages invite employees and former employees here, and correct, repeat or withdraw an invitation.
import { formatDate, type DateValue } from '@/foundation/dates'
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id, type Tools } from '../../core'
import { deleteOnce } from '../../core/deleteOnce'
import { numbered } from '../../core/sendAndCheck'
import { employeesPage } from './employees'

interface Invited {
  companyId: Id
  userId: Id
}

interface EmployeeInvitation {
  companyId: Id
  inviteEmail?: string
  startDate?: string
  /** Of the collective labour agreement. */
  ccnCode?: string
  professionalCategory?: string
  firstName?: string
  lastName?: string
  /** The social-security number or, for whoever has none yet, the provisional one. */
  ssnOrNtt?: string
  /** The company's own reference. */
  externalId?: string
  nic?: string
  entityCode?: string
}

/** The server only counts them, by status, and a change of status makes nobody new. */
async function numberEmployees(companyId: Id, { api }: Tools) {
  const { counts } = (await api.get(employeesPage(companyId))).meta
  return numbered(...Object.values(counts ?? {}).map(Number))
}

export const useInviteEmployeeByEmailMutation = mutation({
  send: ({ companyId, ...invitation }: EmployeeInvitation, { api }) =>
    api.post(url`/companies/${companyId}/invite_employee`, convertObjectKeysToSnakeCase(invitation)),
  ifLost: { compare: ({ companyId }, tools) => numberEmployees(companyId, tools) },
  refresh: 'all',
  yields: true,
})

/** For an invitation that was made without an address. */
export const useAttachEmailToEmailLessInvitationMutation = mutation({
  ifLost: 'again',
  send: ({ companyId, userId, inviteEmail }: Invited & { inviteEmail: string }, { api }) =>
    api.patch(url`/companies/${companyId}/attach_email_to_invitation/${userId}`, {
      invite_email: inviteEmail,
    }),
  refresh: 'all',
  waits: true,
})

export const useUpdateInvitedEmployeeEmailMutation = mutation({
  ifLost: 'again',
  send: ({ companyId, userId, email }: Invited & { email: string }, { api }) =>
    api.patch(url`/companies/${companyId}/invite_email/${userId}`, { invite_email: email }),
  refresh: 'all',
  waits: true,
})

interface InvitedNumbers extends Invited {
  inviteSsn?: string | null
  inviteNtt?: string | null
}

export const useUpdateInvitedEmployeeInviteSsnAndNttMutation = mutation({
  ifLost: 'again',
  send: ({ companyId, userId, inviteSsn, inviteNtt }: InvitedNumbers, { api }) =>
    api.patch(url`/companies/${companyId}/invite_ssn_and_ntt/${userId}`, {
      invite_ssn: inviteSsn,
      invite_ntt: inviteNtt,
    }),
  refresh: 'all',
})

const useResend = mutation({
  ifLost: 'again',
  send: ({ companyId, userId }: Invited, { api }) =>
    api.post(url`/companies/${companyId}/resend_employee_invite_email/${userId}`, {}),
  refresh: 'all',
  waits: true,
})

/** It completes once all is refreshed, without waiting for the caller's `onSettled`. */
export const useResendEmployeeInviteEmailMutation = (options?: Parameters<typeof useResend>[0]) =>
  useResend({ ...options, onSettled: (...outcome) => void options?.onSettled?.(...outcome) })

export const useRemoveInviteMutation = mutation({
  ifLost: 'settled',
  send: ({ companyId, inviteeId }: { companyId: Id; inviteeId: Id }, tools) =>
    deleteOnce(tools, url`/companies/${companyId}/invitee/${inviteeId}`, {}),
  refresh: 'all',
  waits: true,
})

interface ExEmployees {
  companyId: Id
  emailList: string[]
  ccnCode?: string | null
  professionalCategory?: string | null
}

export const useInviteExEmployeesMutation = mutation({
  ifLost: 'unknown',
  send: ({ companyId, emailList, ccnCode, professionalCategory }: ExEmployees, { api }) =>
    api.post('/ex_employee_invitations', {
      company_id: companyId,
      email_list: emailList,
      ccn_code: ccnCode,
      professional_category: professionalCategory,
    }),
  refresh: 'all',
  waits: true,
  yields: true,
})

/** The older way to invite them, with the day on which they had begun. */
export const useLegacyInviteExEmployeesMutation = mutation({
  ifLost: 'unknown',
  send: (invited: ExEmployees & { employeesStartDate?: DateValue | null }, { api }) =>
    api.post(url`/companies/${invited.companyId}/add_email_invites`, {
      email_list: invited.emailList,
      employees_start_date: formatDate(invited.employeesStartDate, 'yyyy-mm-dd') || null,
      invited_as_ex_employee: true,
      ccn_code: invited.ccnCode,
      professional_category: invited.professionalCategory,
    }),
  refresh: 'all',
  waits: true,
  yields: true,
})

/** Invitations that have been waiting for too long, and what becomes of them. */
export const useStaleInvitationsQuery = query(() => ({
  key: ['staleInvitations'],
  get: url`/stale_invitations`,
}))

export const useStaleInvitationsResolutionMutation = mutation({
  ifLost: 'unknown',
  send: ({ resolutionParameters }: { resolutionParameters: object }, { api }) =>
    api.post('/stale_invitations/resolution', {
      resolution_parameters: { values: convertObjectKeysToSnakeCase(resolutionParameters) },
    }),
  refresh: 'all',
})

/** What the company's payroll declarations say of an employee. */
export const useImputeEmployeeDataFromDsnQuery = query(
  (email?: string, firstName?: string, lastName?: string) => ({
    key: ['dsn_employee', [email, firstName, lastName]],
    // All three are sent, even when empty.
    get: url`/dsn_employee/autofill?email=${email}&first_name=${firstName}&last_name=${lastName}`.text,
    ready: Boolean(email),
    rule: 'caller',
  }),
)
