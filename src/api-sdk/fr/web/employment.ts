// An employee's job, as they see it on their way into or out of a company's cover: only members' web pages ask for it.
import { mutation, query, url, type Id } from '../../core'
import { QueryKeyTag } from '../keys'

export const useEmploymentQuery = query((employmentId: Id) => ({
  key: [{ employmentId }, 'employment'],
  get: url`/employments/${employmentId}`,
}))

export const useEmploymentContractQuery = query((employmentId: Id) => ({
  key: ['useEmploymentContractQuery', { employmentId }, 'employmentContract'],
  get: url`/employments/${employmentId}/contract`,
  rule: 'caller',
}))

/** What the employee still has to put right. */
export const useEmploymentDetailErrorsQuery = query((employmentId: Id) => ({
  key: ['useEmploymentDetailErrorsQuery', { employmentId }, 'userEmploymentDetailErrors'],
  get: url<unknown[]>`/employments/${employmentId}/employment_detail_errors`,
  shape: ['unknown'],
  rule: 'fixed',
  saved: false,
}))

export const useSetTermsViewedMutation = mutation({
  ifLost: 'again',
  send: ({ employmentId }: { employmentId: Id }, { api }) =>
    api.patch(url`/employments/${employmentId}/terms_viewed`),
  refresh: 'all',
})

export const usePauseOnboardingMutation = mutation({
  ifLost: 'again',
  send: ({ employmentId, unpause }: { employmentId: Id; unpause?: boolean }, { api }) =>
    api.post(url`/employments/${employmentId}/pause_onboarding`, { unpause: unpause || null }),
  refresh: 'all',
  waits: true,
})

// Nobody can join a company while an earlier one still covers them. Its administrator is asked to end that, and told
// of the new job.

interface EarlierJob {
  employmentId: Id
  invitationEmploymentId: Id
}

export const useRequestAdminToEndEmploymentMutation = mutation({
  ifLost: 'unknown',
  send: ({ employmentId, invitationEmploymentId }: EarlierJob, { api }) =>
    api.post(url`/employments/${employmentId}/request_admin_to_end_employment`, {
      invitation_employment_id: invitationEmploymentId,
    }),
  refresh: 'all',
})

/** `employmentId` is the new job's. */
export const useRequestAdminToEndPolicyMutation = mutation({
  ifLost: 'unknown',
  send: ({ policyId, employmentId }: { policyId: Id; employmentId: Id }, { api }) =>
    api.post(url`/policies/${policyId}/request_admin_to_end_coverage`, {
      invitation_employment_id: employmentId,
    }),
  refresh: () => [[QueryKeyTag.InsuranceApi], [QueryKeyTag.ProfileApi]],
})
