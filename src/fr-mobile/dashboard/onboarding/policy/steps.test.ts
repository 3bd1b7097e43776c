import type { Policy } from '@/api-sdk/fr/records/policy'
import { afterPolicy, findPolicyToKeep } from './steps'

const TODAY = '2026-05-12'
const job = { employmentId: 930, companyId: 801, contractId: 501, isUnpaidLeave: false }

test.each<[boolean, string, Partial<Policy>, typeof job | null]>([
  [true, 'that runs', {}, job],
  [true, 'that starts tomorrow', { isActive: false, startDate: '2026-05-13' }, job],
  [true, 'after the onboarding', {}, null],
  [false, 'that has ended', { isActive: false }, job],
  [false, 'in portability', { aniStartOn: '2026-05-01' }, job],
  [false, 'of a former employer', { contractId: 502 }, job],
])('"%s": a policy %s is kept instead of a new one', (isKept, _, fields, pendingEmployeeOnboarding) => {
  const policy = { id: 1, contractId: 501, isActive: true, startDate: '2026-05-01', ...fields } as Policy
  const pending = { pendingEmployeeOnboarding, pendingExemptionOnboarding: null }
  expect(findPolicyToKeep(policy, pending, TODAY)).toBe(isKept ? policy : undefined)
})

test.each([
  [{ ssn: '291027505678997' }, true, 'EmployeeOnboardingNotificationPermission'],
  [{ ssn: '291027505678997' }, false, 'AddBeneficiary'],
  [{ ssn: null }, false, 'EmployeeOnboardingFinished'],
])('after the policy, %j and permission to ask "%s" lead to %s', (profile, canAsk, next) =>
  expect(afterPolicy(profile, canAsk)).toBe(next),
)
