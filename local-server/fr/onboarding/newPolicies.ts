import type { Policy } from '../../../src/api-sdk/fr/records/policy'
import { day, found, refuse } from '../../http'
import { newPolicy, period, type Member } from '../member'

const invitationOf = ({ capabilities, states }: Member) =>
  capabilities.employeeOnboarding ? states.find(({ type }) => type === 'invited') : undefined

/** The job whose contract an invited employee is about to join. */
export function jobToJoin(member: Member) {
  const employmentId = invitationOf(member)?.employmentId
  const { employer } = member
  return employer && employmentId !== undefined
    ? { employmentId, companyId: employer.company.id, contractId: employer.contract.id }
    : null
}

interface NewPolicy {
  owner: number
  employmentId: number
  policy: Policy
}

/** The policies of new employees: one for each employment. */
export function frNewPolicies() {
  const all: NewPolicy[] = []

  return {
    all,

    open(member: Member) {
      const { employmentId } = found(jobToJoin(member))
      const profile = found(member.profile)
      if (all.some((one) => one.employmentId === employmentId)) refuse(400, 400, 'EMPLOYMENT_HAS_POLICY')
      // It takes over at once, so that nobody has two.
      for (const state of member.states)
        if (state.policyId) Object.assign(state, period(state.startDate, day(-1)))
      const start = found(invitationOf(member)).startDate
      const policy = newPolicy(4100 + all.length, found(member.employer), period(start))
      all.push({ owner: member.user.id, employmentId, policy })
      Object.assign(profile, {
        currentPolicy: policy,
        currentEnrollmentType: 'primary',
        lastEnrollmentType: 'primary',
      })
      member.user.tpCardIdentifier = String(104_551_917 + policy.id)
      return policy
    },

    /** The invitation has become a job with a policy. A second time changes nothing. */
    complete(member: Member) {
      const invitation = invitationOf(member)
      if (!invitation) return
      const { policy } = found(all.find(({ employmentId }) => employmentId === invitation.employmentId))
      Object.assign(invitation, {
        type: 'employee',
        policyId: policy.id,
        isAni: false,
        employeeTerminationDate: null,
      })
      Object.assign(member.capabilities, { employeeOnboarding: false, dashboard: true })
      member.user.employeeOnboardingStatus = 'completed'
    },
  }
}
