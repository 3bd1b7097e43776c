import { insuredUserStates } from '@/api-sdk/fr/insurance/userStateRules'
import type { PendingOnboardings } from '@/api-sdk/fr/insurance/userStates'
import type { Policy } from '@/api-sdk/fr/records/policy'
import type { UserState } from '@/api-sdk/fr/records/user'
import type { ResumeState } from '../steps'

/** The policy that an earlier try has made for this job. With one, no other is created. */
export function findPolicyToKeep(
  policy: Policy | null,
  { pendingEmployeeOnboarding: job }: PendingOnboardings,
  today: string,
) {
  if (!policy || policy.aniStartOn) return undefined
  const isRunning = policy.isActive || (policy.startDate ?? '') > today
  return isRunning && (!job || job.contractId === policy.contractId) ? policy : undefined
}

/** The new job, while its cover hasn't begun. Until the onboarding is over, it is an invitation. */
export const findJobToCome = (states: UserState[]) =>
  states.find(
    ({ type, isStarted, isEnded }) => ['invited', 'employee'].includes(type) && !isStarted && !isEnded,
  )

const isCoverOfToday = ({ type, isActive }: UserState) => isActive && insuredUserStates.includes(type)

type Answers = Pick<ResumeState, 'insuranceProfile' | 'userStates'>

/** Relatives need the member's social-security number. They join the cover of today, so not while that is an older one. */
export function afterPermission({ insuranceProfile, userStates }: Answers) {
  const hasOlderCover = findJobToCome(userStates) && userStates.some(isCoverOfToday)
  return insuranceProfile?.ssn && !hasOlderCover ? 'AddBeneficiary' : 'EmployeeOnboardingFinished'
}

export const afterPolicy = (answers: Answers, canAskForNotifications?: boolean) =>
  canAskForNotifications ? 'EmployeeOnboardingNotificationPermission' : afterPermission(answers)
