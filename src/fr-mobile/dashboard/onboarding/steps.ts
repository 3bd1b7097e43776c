// Where a new employee goes on. The server holds every answer, so what it lacks is what to ask next.
import { insuredUserStates } from '@/api-sdk/fr/insurance/userStateRules'
import type { PendingOnboardings } from '@/api-sdk/fr/insurance/userStates'
import type { InsuranceProfile } from '@/api-sdk/fr/records/insuranceProfile'
import type { Address, User, UserState } from '@/api-sdk/fr/records/user'
import type { FrRouteName } from '../../typed'

type Named = Partial<Pick<User, 'firstName' | 'lastName'>> | null

export interface ResumeState {
  user: User
  insuranceProfile: InsuranceProfile | null
  address: Address | null
  userStates: UserState[]
  /** The state of the job that the onboarding is about. */
  currentInvitedState?: UserState
  activeEmployeeState?: UserState
  activeExemptedState?: UserState
  activeBeneficiaryState?: UserState
  isUnpaidLeave: boolean
  /** The member has agreed to the terms of this job's contract, on this phone. */
  hasAgreed: boolean
}

export const fullName = (user?: Named) =>
  [user?.firstName?.trim(), user?.lastName?.trim()].filter(Boolean).join(' ')

export const hasName = (user?: Named) => fullName(user) !== ''

/** An exemption from another job's cover waits until this onboarding is over. */
export function findInvitedState(states: UserState[], pending: PendingOnboardings) {
  const job = pending.pendingEmployeeOnboarding ?? pending.pendingExemptionOnboarding
  if (!job) return undefined
  return states.find(({ type, employmentId }) => type === 'invited' && employmentId === job.employmentId)
}

/** For an employee whom another cover still protects when the new one would begin. */
function stepAboutOtherCover(state: ResumeState) {
  const { activeEmployeeState, activeExemptedState, activeBeneficiaryState } = state
  const { startDate: start, employmentId } = state.currentInvitedState ?? {}
  const overlaps = (end?: string | null) => !end || (!!start && end >= start)

  if (!state.currentInvitedState) return undefined
  if (activeEmployeeState && overlaps(activeEmployeeState.employeeTerminationDate))
    return 'EmployeeStillInsuredInPreviousCompany'
  // Joining ends the exemption from this very job's cover.
  const isFromThisJob = employmentId !== undefined && activeExemptedState?.employmentId === employmentId
  if (activeExemptedState && !isFromThisJob && overlaps(activeExemptedState.endDate))
    return 'EmployeeStillExemptedInPreviousCompany'
  // Whoever has agreed to the new terms has chosen to join.
  if (!state.hasAgreed && activeBeneficiaryState && overlaps(activeBeneficiaryState.endDate))
    return 'BeneficiaryAndInvitedSumUp'
  return undefined
}

/**
 * The steps from the introduction to the first that isn't answered. `isProven`: the member has just joined an older
 * account of theirs. Its address may be that of their parents, and its terms are those of a former cover.
 */
export function getAnsweredSteps(state: ResumeState, isProven = false) {
  const { user, insuranceProfile, address, userStates, isUnpaidLeave, hasAgreed } = state
  // Who was insured before confirms the name, and what follows it, once.
  const isKnown = !isProven && !hasAgreed && userStates.some(({ type }) => insuredUserStates.includes(type))
  const steps: [route: FrRouteName, isAnswered: boolean][] = [
    ['EmployeeOnboardingIntroduction', true],
    ['EmployeeOnboardingSSNScan', Boolean(insuranceProfile?.ssn || insuranceProfile?.ntt)],
    ['EmployeeOnboardingName', hasName(user) && !isKnown],
    ['EmployeeOnboardingSSN', true],
    ['EmployeeOnboardingBirthday', Boolean(user.birthDate)],
    ['EmployeeOnboardingAddress', Boolean(address) && !isProven],
    ['EmployeeOnboardingTerms', Boolean(user.viewedTermsAt)],
    [isUnpaidLeave ? 'EmployeeOnboardingBillingIban' : 'EmployeeOnboardingReimbursement', false],
  ]
  const resumed = steps.findIndex(([, isAnswered]) => !isAnswered)
  return steps.slice(0, resumed + 1).map(([name]) => ({ name }))
}

/** The whole stack of somebody who comes back: the last route shows, the others lie behind it. */
export function getRoutesHistory(state: ResumeState, isProven = false): { name: FrRouteName }[] {
  const other = stepAboutOtherCover(state)
  return other ? [{ name: other }] : getAnsweredSteps(state, isProven)
}
