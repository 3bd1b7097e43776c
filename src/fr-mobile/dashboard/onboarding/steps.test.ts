import type { InsuranceProfile } from '@/api-sdk/fr/records/insuranceProfile'
import type { Address, User, UserState } from '@/api-sdk/fr/records/user'
import { findInvitedState, fullName, getRoutesHistory, hasName, type ResumeState } from './steps'

type Answers = Partial<Omit<User, 'address'>> & { ssn?: string; address?: object }

const state = (fields: Partial<UserState>) => fields as UserState
const currentInvitedState = state({ type: 'invited', startDate: '2024-09-01', employmentId: 930 })

const resume = ({ ssn, address, ...user }: Answers, more: Partial<ResumeState> = {}): ResumeState => ({
  user: user as User,
  insuranceProfile: { ssn: ssn ?? null } as InsuranceProfile,
  address: (address as Address) ?? null,
  userStates: [currentInvitedState],
  currentInvitedState,
  isUnpaidLeave: false,
  hasAgreed: false,
  ...more,
})
const names = (resumeState: ResumeState) =>
  getRoutesHistory(resumeState).map(({ name }) => name.replace('EmployeeOnboarding', ''))

const number = { ssn: '291027505678997' }
const named = { ...number, lastName: 'Faure' }
const born = { ...named, birthDate: '1991-02-11' }
const housed = { ...born, address: {} }
const agreed = { ...housed, viewedTermsAt: '2024-08-01T10:00:00' }
const former = { userStates: [state({ type: 'employee', isEnded: true })] }

test.each<[string, Answers, Partial<ResumeState>, number]>([
  ['SSNScan', {}, {}, 2],
  ['SSNScan', { lastName: 'Faure', birthDate: '1991-02-11' }, { insuranceProfile: null }, 2],
  ['Name', { ...number, firstName: ' ', lastName: '' }, {}, 3],
  ['Name', agreed, former, 3],
  ['Reimbursement', agreed, { ...former, hasAgreed: true }, 8],
  ['Birthday', named, {}, 5],
  ['Address', born, {}, 6],
  ['Terms', housed, {}, 7],
  ['Reimbursement', agreed, {}, 8],
  ['BillingIban', agreed, { isUnpaidLeave: true }, 8],
])('the employee goes on with %s after the answers %j', (last, answers, more, length) => {
  const routes = names(resume(answers, more))
  expect([routes.at(-1), routes.length]).toEqual([last, length])
})

test('whoever joins with an older account still gives their address, and reads the new terms', () => {
  const routes = getRoutesHistory(resume(agreed, former), true)
  expect(routes.at(-1)?.name).toBe('EmployeeOnboardingAddress')
})

const employed = (employeeTerminationDate?: string) => ({
  activeEmployeeState: state({ employeeTerminationDate }),
})
const exempted = (endDate: string | null) => ({ activeExemptedState: state({ endDate }) })
const covered = (endDate: string | null) => ({ activeBeneficiaryState: state({ endDate }) })
const [INSURED, EXEMPTED, COVERED] = [
  'EmployeeStillInsuredInPreviousCompany',
  'EmployeeStillExemptedInPreviousCompany',
  'BeneficiaryAndInvitedSumUp',
]

test.each<[Partial<ResumeState>, string | undefined]>([
  [employed('2024-08-31'), undefined],
  [employed('2024-09-01'), INSURED],
  [{ ...employed(), ...exempted(null), ...covered(null) }, INSURED],
  [{ ...employed('2024-08-31'), ...exempted(null), ...covered(null) }, EXEMPTED],
  [{ ...exempted('2024-08-31'), ...covered('2024-12-31') }, COVERED],
  [{ activeExemptedState: state({ employmentId: 930, endDate: null }) }, undefined],
  [{ ...covered(null), hasAgreed: true }, undefined],
  [{ ...employed(), currentInvitedState: undefined }, undefined],
  [{ ...employed('2030-01-01'), currentInvitedState: state({ startDate: null }) }, undefined],
])('the cover elsewhere %j leads to %s', (more, route) => {
  const routes = getRoutesHistory(resume({}, more))
  expect(routes).toEqual(route ? [{ name: route }] : getRoutesHistory(resume({})))
})

test('the invitation counts only for the job that is being joined', () => {
  const job = { employmentId: 930, companyId: 1, contractId: 1, isUnpaidLeave: false }
  const pending = { pendingEmployeeOnboarding: job, pendingExemptionOnboarding: null }
  const other = state({ type: 'invited', employmentId: 931 })
  expect(findInvitedState([other, currentInvitedState], pending)).toBe(currentInvitedState)
  const pendingExemptionOnboarding = { employmentId: 931, exemptionId: 1 }
  expect(findInvitedState([other, currentInvitedState], { ...pending, pendingExemptionOnboarding })).toBe(
    currentInvitedState,
  )
  expect(findInvitedState([other, state({ type: 'invited' })], pending)).toBeUndefined()
})

test('half a name is a name', () => {
  expect([
    fullName({ firstName: 'Inès', lastName: null }),
    hasName({ firstName: null, lastName: 'Faure' }),
  ]).toEqual(['Inès', true])
})
