import { hasEnded, hasStarted, readToday } from '@/foundation/dates'
import { UserStateType } from '../enums/members'
import type { ReceivedUserState, UserState } from '../records/user'

const { Beneficiary, Employee, Exempted, Individual, Invited, NotInsuredUnpaidLeave } = UserStateType

export type UserStateStatus = 'former' | 'active' | 'future'
type ByType = Record<UserStateType, UserState[]>
type ByStatus = Record<UserStateStatus, UserState[]>

export interface IndexedUserStates {
  /** Absent until the first answer. */
  raw?: UserState[]
  byType: ByType
  /** Former states from the latest start back, future ones from the earliest on. */
  byStatus: ByStatus
  byStatusAndType: Record<UserStateStatus, ByType>
  byTypeAndStatus: Record<UserStateType, ByStatus>
}

export const insuredUserStates: UserStateType[] = [Employee, Individual, Beneficiary]

export const isUserStateWithCompany = ({ type }: UserState) =>
  [Employee, Exempted, Invited, NotInsuredUnpaidLeave].some((one) => one === type)

export const isUserStateWithPolicy = (state: UserState): state is UserState & { policyId: number } =>
  Boolean(state.policyId)

/** The member's own, or that of the relative who covers them. */
export const isOnIndividualContract = ({ type, companyDisplayName }: UserState) =>
  type === Individual || (type === Beneficiary && !companyDisplayName)

/** The dates speak for a flag that the server leaves out. */
export function withFlags(state: ReceivedUserState): UserState {
  const { startDate, endDate } = state
  const isStarted = state.isStarted ?? (!startDate || hasStarted(startDate, readToday()))
  const isEnded = state.isEnded ?? (!!endDate && hasEnded(endDate, readToday()))
  return { ...state, isStarted, isEnded, isActive: state.isActive ?? (isStarted && !isEnded) }
}

function statusOf({ isEnded, isStarted, startDate }: UserState): UserStateStatus {
  if (isEnded) return 'former'
  return startDate && !isStarted ? 'future' : 'active'
}

/** A state without a start counts as the latest. */
function byStart(a: UserState, b: UserState) {
  const [first, second] = [a.startDate ?? '9', b.startDate ?? '9']
  return Number(first > second) - Number(first < second)
}

const recordOf = <Key extends string, Value>(keys: Key[], valueOf: (key: Key) => Value) =>
  Object.fromEntries(keys.map((key) => [key, valueOf(key)])) as Record<Key, Value>

const TYPES = Object.values(UserStateType)

const indexByType = (states: UserState[]) =>
  recordOf(TYPES, (type) => states.filter((state) => state.type === type))

function indexByStatus(states: UserState[]): ByStatus {
  const having = (status: UserStateStatus) => states.filter((state) => statusOf(state) === status)
  return {
    former: having('former').sort((a, b) => byStart(b, a)),
    active: having('active'),
    future: having('future').sort(byStart),
  }
}

export function indexUserStates(raw?: UserState[]): IndexedUserStates {
  const states = raw ?? []
  const [byType, byStatus] = [indexByType(states), indexByStatus(states)]
  return {
    raw,
    byType,
    byStatus,
    byStatusAndType: recordOf(['former', 'active', 'future'], (status) => indexByType(byStatus[status])),
    byTypeAndStatus: recordOf(TYPES, (type) => indexByStatus(byType[type])),
  }
}

/** Undated states never win; of equal dates the first does. */
const latest = (...lists: UserState[][]): UserState | undefined =>
  lists
    .flat()
    .filter((state) => state.startDate)
    .sort((a, b) => byStart(b, a))[0]

// A beneficiary is on a company's side when the policy that covers them is.
const viaCompany = (states: ByType) => states.beneficiary.filter((state) => state.companyDisplayName)
const viaIndividual = (states: ByType) => states.beneficiary.filter(isOnIndividualContract)

function individualState(active: ByType, all: ByType) {
  const running = active.individual[0] ?? viaIndividual(active)[0]
  if (running) return running
  const individual = latest(all.individual, viaIndividual(all))
  const company = latest(all.employee, viaCompany(all))
  return individual && (!company || byStart(individual, company) > 0) ? individual : undefined
}

/** Cover through a company that is running decides. Then a running individual one, then whichever began last. */
export function chooseCurrentUserState(states?: UserState[]) {
  const indexedUserStates = indexUserStates(states)
  const all = indexedUserStates.byType
  const { active } = indexedUserStates.byStatusAndType

  const running = viaCompany(active)[0] ?? active.employee[0]
  const currentCompanyUserState =
    running ??
    latest(active.exempted, active.invited) ??
    latest(all.employee, all.exempted, all.invited, viaCompany(all))
  const currentIndividualUserState = running ? undefined : individualState(active, all)
  return {
    indexedUserStates,
    currentCompanyUserState,
    currentIndividualUserState,
    currentUserState: currentIndividualUserState ?? currentCompanyUserState,
  }
}
