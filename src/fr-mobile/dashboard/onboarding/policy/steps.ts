import type { PendingOnboardings } from '@/api-sdk/fr/insurance/userStates'
import type { InsuranceProfile } from '@/api-sdk/fr/records/insuranceProfile'
import type { Policy } from '@/api-sdk/fr/records/policy'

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

type Numbered = Pick<InsuranceProfile, 'ssn'> | null

/** Relatives can join only once the member has a social-security number. */
export const afterPermission = (profile: Numbered) =>
  profile?.ssn ? 'AddBeneficiary' : 'EmployeeOnboardingFinished'

export const afterPolicy = (profile: Numbered, canAskForNotifications?: boolean) =>
  canAskForNotifications ? 'EmployeeOnboardingNotificationPermission' : afterPermission(profile)
