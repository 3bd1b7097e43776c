import type { InsuranceProfile } from '@/api-sdk/fr/records/insuranceProfile'
import type { Policy } from '@/api-sdk/fr/records/policy'
import type { UserState } from '@/api-sdk/fr/records/user'
import { afterPolicy, findPolicyToKeep } from './steps'

const TODAY = '2026-05-12'
const job = { employmentId: 930, companyId: 801, contractId: 501, isUnpaidLeave: false }

const START = '2026-05-20'
const invited = { type: 'invited', employmentId: 930, startDate: START } as UserState

test.each<[boolean, string, Partial<Policy> & { type?: 'partner' }, typeof job | null]>([
  [true, 'that runs', {}, job],
  [true, 'that starts tomorrow', { isActive: false, startDate: '2026-05-13' }, job],
  [true, 'after the onboarding', {}, null],
  [false, 'that has ended', { isActive: false }, job],
  [false, 'in portability', { aniStartOn: '2026-05-01' }, job],
  [false, 'of a former employer', { contractId: 502 }, job],
  [false, 'of a partner with the same employer', { type: 'partner' }, job],
  [false, 'of a former job with the same employer', { endDate: '2026-05-19' }, job],
  [true, 'that ends later', { endDate: START }, job],
])(
  '"%s": a policy %s is kept instead of a new one',
  (isKept, _, { type, ...fields }, pendingEmployeeOnboarding) => {
    const policy = { id: 1, contractId: 501, isActive: true, startDate: '2026-05-01', ...fields } as Policy
    const pending = { pendingEmployeeOnboarding, pendingExemptionOnboarding: null }
    const profile = { currentEnrollmentType: type ?? 'primary' } as InsuranceProfile
    const records = { policy, profile, states: [invited], pending }
    expect(findPolicyToKeep(records, TODAY)).toBe(isKept ? policy : undefined)
  },
)

const toCome = { type: 'invited', isStarted: false, isEnded: false, isActive: false } as UserState
const elsewhere = { ...toCome }
const covered = { type: 'beneficiary', isStarted: true, isEnded: false, isActive: true }

test.each([
  ['291027505678997', [toCome], true, 'EmployeeOnboardingNotificationPermission'],
  ['291027505678997', [toCome], false, 'AddBeneficiary'],
  ['291027505678997', [covered], false, 'AddBeneficiary'],
  ['291027505678997', [covered, toCome], false, 'EmployeeOnboardingFinished'],
  ['291027505678997', [covered, elsewhere], false, 'AddBeneficiary'],
  [null, [toCome], false, 'EmployeeOnboardingFinished'],
])(
  'after the policy, the number %s, the covers %j and permission to ask "%s" lead to %s',
  (ssn, states, canAsk, next) => {
    const answers = {
      insuranceProfile: { ssn } as InsuranceProfile,
      userStates: states as UserState[],
      currentInvitedState: toCome,
    }
    expect(afterPolicy(answers, canAsk)).toBe(next)
  },
)
