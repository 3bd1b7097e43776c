import type { PendingOnboardings } from '@/api-sdk/fr/insurance/userStates'
import type { InsuranceProfile } from '@/api-sdk/fr/records/insuranceProfile'
import type { Policy } from '@/api-sdk/fr/records/policy'
import type { UserState } from '@/api-sdk/fr/records/user'
import { isPrimary } from '../../../policy/enrollment'
import { findLaterCover } from '../../../policy/jobToCome'
import { findInvitedState, type ResumeState } from '../steps'

interface Records {
  policy: Policy | null
  profile: InsuranceProfile | null
  states: UserState[]
  pending: PendingOnboardings
}

/**
 * The policy that an earlier try has made for this job. With one, no other is created. On the same contract, there
 * may also be a partner's policy, or one of the member's own that ends before this job begins.
 */
export function findPolicyToKeep({ policy, profile, states, pending }: Records, today: string) {
  if (!policy || policy.aniStartOn) return undefined
  const isRunning = policy.isActive || (policy.startDate ?? '') > today
  const job = pending.pendingEmployeeOnboarding
  if (!isRunning || !job) return isRunning ? policy : undefined

  const start = findInvitedState(states, pending)?.startDate ?? today
  const isOwn = profile !== null && isPrimary(profile)
  const lastsIntoJob = !policy.endDate || policy.endDate >= start
  return isOwn && lastsIntoJob && job.contractId === policy.contractId ? policy : undefined
}

type Answers = Pick<ResumeState, 'insuranceProfile' | 'userStates' | 'currentInvitedState'>

/** Relatives need the member's social-security number. */
export function afterPermission({ insuranceProfile, userStates }: Answers) {
  return insuranceProfile?.ssn && !findLaterCover(userStates)
    ? 'AddBeneficiary'
    : 'EmployeeOnboardingFinished'
}

/** The answers are those of the last question, when the job was still an invitation. */
export function afterPolicy(answers: Answers, canAskForNotifications?: boolean) {
  if (canAskForNotifications) return 'EmployeeOnboardingNotificationPermission'
  const userStates = answers.userStates.map((state): UserState =>
    state === answers.currentInvitedState ? { ...state, type: 'employee' } : state,
  )
  return afterPermission({ ...answers, userStates })
}
