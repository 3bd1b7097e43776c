// Administrators' web pages change the day on which an employee's cover begins, call it off, or skip the onboarding.
import { createDate } from '@/foundation/dates'
import { mutation, url, type Id } from '../../core'
import { isValidSsn } from '../ssn'

export const useInsuredEmployeeStartDateMutation = mutation({
  ifLost: 'again',
  send: ({ employeeId, startDate }: { employeeId: Id; startDate: string }, { api }) =>
    api.post(url`/policies/${employeeId}/modify_start_date`, { new_start_date: startDate, dry_run: false }),
  refresh: 'all',
  waits: true,
})

export const useInsuredEmployeeCancelEmploymentMutation = mutation({
  ifLost: 'unknown',
  send: ({ policyId }: { policyId: Id }, { api }) =>
    api.post(url`/policies/${policyId}/cancel_arrival`, { dry_run: false }),
  refresh: 'all',
  waits: true,
})

interface InvitedStart {
  employmentId: Id
  startDate: string
  /** Only asks what the change would do. */
  dryRun?: boolean
}

export const useInvitedEmployeeStartDateMutation = mutation({
  ifLost: 'again',
  send: ({ employmentId, startDate, dryRun }: InvitedStart, { api }) =>
    api.post(url`/employments/${employmentId}/modify_invited_member_start_date`, {
      start_date: startDate,
      dry_run: dryRun,
    }),
  refresh: ({ dryRun }) => (dryRun ? [] : [[]]),
  waits: true,
})

interface SoftOnboarding {
  userId: Id
  firstName?: string
  lastName?: string
  /** The social-security number or, for whoever has none yet, the provisional one. */
  ssnOrNtt?: string
  /** Until then, employees may still do the onboarding themselves. */
  onboardingDeadline?: string
  disableResetExemption?: boolean
  afterExemptionOverride?: boolean
  rejectionReason?: string
}

/** Covers an employee without their own onboarding: at once, or when their time for it is over. */
export const useSoftOnboardEmployeeMutation = mutation({
  ifLost: 'unknown',
  send(employee: SoftOnboarding, { api }) {
    const { userId, ssnOrNtt, onboardingDeadline: deadline } = employee
    const isLater = deadline && createDate(deadline) > new Date() && !employee.disableResetExemption
    const path = isLater
      ? url`/users/${userId}/scheduled-soft-onboarding`
      : url`/users/${userId}/soft-onboarded`
    return api.post(path, {
      first_name: employee.firstName,
      last_name: employee.lastName,
      ...(isValidSsn(ssnOrNtt) ? { ssn: ssnOrNtt, ntt: null } : { ssn: null, ntt: ssnOrNtt }),
      invalidate_exemption_justifications: employee.afterExemptionOverride || undefined,
      rejection_reason: employee.rejectionReason || undefined,
    })
  },
  refresh: 'all',
})
