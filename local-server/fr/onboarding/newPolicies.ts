/*
 * Opens the policy for the job that a member was invited to, and closes the invitation when the
 * onboarding is done. Opening comes first, as completing looks up the policy by employment. A
 * policy becomes the current one at once unless an older cover still protects the member today; in
 * that case the older cover only gets its last day.
 */
import type { Policy } from '../../../src/api-sdk/fr/records/policy'
import { found } from '../../http'
import type { World } from '../../world'
import { frTeletransmission } from '../claims/otherPayers'
import { flagsOn } from '../flags'
import { newPolicy, period, type Member } from '../member'

/**
 * Once the capability is gone an invited state no longer counts, which is what makes a second
 * completion harmless.
 */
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

/**
 * Date-only text is read as UTC and written back as UTC, so the time zone can't shift the day:
 * 2026-03-01 gives 2026-02-28.
 */
const dayBefore = (date: string) => new Date(Date.parse(date) - 86_400_000).toISOString().slice(0, 10)

/** An older cover protects the member until the new one begins. Tells whether it does so today. */
function endOlderCover({ states }: Member, start: string) {
  const older = states.filter(({ policyId }) => policyId)
  const lastDay = dayBefore(start)
  // Covers that end earlier keep their date. ISO dates compare correctly as text.
  for (const state of older)
    if (!state.endDate || state.endDate > lastDay) Object.assign(state, period(state.startDate, lastDay))
  return older.some(({ isActive }) => isActive)
}

/** The policies of new employees: one for each employment. */
export function frNewPolicies(world: World) {
  const all: NewPolicy[] = []
  const links = world.state(frTeletransmission)

  function takeOver(policy: Policy, member: Member) {
    const profile = found(member.profile)
    const former = profile.currentPolicy
    // The former policy is kept as a copy that ends the day before the new one starts.
    if (former && former !== policy)
      member.formerPolicies.push({
        ...former,
        ...period(former.startDate, dayBefore(found(policy.startDate))),
      })
    const enrollment = { currentEnrollmentType: 'primary', lastEnrollmentType: 'primary' }
    Object.assign(profile, { currentPolicy: policy, ...enrollment })
    if (profile.ssn) links.set(profile.id, 'pending')
    member.features = flagsOn(policy)
    member.user.tpCardIdentifier = String(104_551_917 + policy.id)
  }

  return {
    all,

    isOf: ({ user }: Member, policyId: string) =>
      all.some(({ owner, policy }) => owner === user.id && String(policy.id) === policyId),

    /** Whoever asks again, since an answer was lost, gets the same one. */
    open(member: Member) {
      const { employmentId } = found(jobToJoin(member))
      // The employment id is the key, so there is never a second policy for one job.
      const made = all.find((one) => one.employmentId === employmentId)
      if (made) return made.policy

      const start = found(invitationOf(member)?.startDate)
      const policy = newPolicy(4100 + all.length, found(member.employer), period(start))
      all.push({ owner: member.user.id, employmentId, policy })
      // The call does two things: it shortens the older covers and tells whether one is active
      // today.
      if (!endOlderCover(member, start)) takeOver(policy, member)
      return policy
    },

    /** The invitation has become a job with a policy. A second time changes nothing. */
    complete(member: Member) {
      const invitation = invitationOf(member)
      if (!invitation) return
      const { policy } = found(all.find(({ employmentId }) => employmentId === invitation.employmentId))
      // The state is changed in place and so keeps its employment id and its dates.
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
