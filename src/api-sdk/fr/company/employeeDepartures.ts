// Administrators' web pages record here that an employee leaves, moves to another company or is on unpaid leave.
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id } from '../../core'

interface Departure {
  /** The id of the employee's policy. */
  employeeId: Id
  companyId: Id
  endDate?: string | null
  requestedEndDate?: string | null
  /** What else the server takes. */
  [field: string]: unknown
}

/** Without any last day, a planned departure is called off. */
export const useInsuredEmployeeDepartureMutation = mutation({
  ifLost: 'unknown',
  send({ employeeId, ...departure }: Departure, { api }) {
    if (!departure.endDate && !departure.requestedEndDate)
      return api.post(url`/policies/${employeeId}/cancel_departure`, { dry_run: false })
    const body = convertObjectKeysToSnakeCase({ ...departure, companyId: undefined, dryRun: false })
    return api.post(url`/policies/${employeeId}/modify_departure`, body)
  },
  refresh: 'all',
  waits: true,
})

interface Removal {
  employmentId: Id
  employeeType?: string
  endDate?: string
  requestedEndDate?: string
  /** The first day of the cover that goes on after the job. */
  aniStartOn?: string
  terminationType?: string
  isCoveredInUnpaidLeave?: boolean
  unpaidLeaveStartDate?: string
  unpaidLeaveReturnDate?: string
  unpaidLeaveMandatoryCoverage?: boolean
}

export const useRemoveEmployeeMutation = mutation({
  ifLost: 'unknown',
  send: ({ employmentId, ...removal }: Removal, { api }) =>
    api.patch(url`/employments/${employmentId}/remove_employee`, convertObjectKeysToSnakeCase(removal)),
  refresh: 'all',
  waits: true,
})

/** Where an employee can move to, and why not elsewhere (`TransferDisabledReason`). */
export const useEmployeeTransferDestinationsQuery = query((employmentId: Id) => ({
  key: ['employeeTransfers', { employmentId }],
  get: url`/employments/${employmentId}/transfers`,
}))

interface Move {
  sourceCompanyId: Id
  userId: Id
  destinationCompanyId: Id
  /** Of the collective labour agreement. */
  destinationCCNCode?: string | null
  destinationProfessionalCategory?: string | null
  startDate: string
}

export const useMoveEmployeeMutation = mutation({
  ifLost: 'unknown',
  send: (move: Move, { api }) =>
    api.post(url`/companies/${move.sourceCompanyId}/employees/${move.userId}`, {
      destination_company_id: move.destinationCompanyId,
      ccn_code: move.destinationCCNCode,
      professional_category: move.destinationProfessionalCategory,
      start_date: move.startDate,
    }),
  refresh: 'all',
  waits: true,
})

interface LeaveUpdate {
  unpaidLeaveId: Id
  updates?: { returnDate?: string | null }
}

export const useUpdateUnpaidLeaveMutation = mutation({
  ifLost: 'again',
  send: ({ unpaidLeaveId, updates }: LeaveUpdate, { api }) =>
    api.patch(url`/unpaid_leaves/${unpaidLeaveId}`, { return_date: updates?.returnDate }),
  refresh: 'all',
  waits: true,
})

interface LeaveExtension {
  unpaidLeaveId: Id
  extendedOnboardingLimitDate: string
}

export const useExtendUnpaidLeaveOnboardingLimitDate = mutation({
  ifLost: 'again',
  send: ({ unpaidLeaveId, extendedOnboardingLimitDate }: LeaveExtension, { api }) =>
    api.post(url`/unpaid_leaves/${unpaidLeaveId}/extend_onboarding_limit_date`, {
      extended_onboarding_limit_date: extendedOnboardingLimitDate,
    }),
  refresh: 'all',
  yields: true,
})
