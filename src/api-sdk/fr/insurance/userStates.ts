import { orFalse, query, search, url, wholeList, type CallerOptions, type Id } from '../../core'
import { buildUserStateContractQueryKey } from '../keys'
import type { Contract } from '../records/contract'
import {
  receivedUserStateShape,
  userStateShape,
  type ReceivedUserState,
  type UserState,
} from '../records/user'
import { chooseCurrentUserState, indexUserStates, isUserStateWithPolicy, withFlags } from './userStateRules'

type MaybeId = Id | null | undefined
type ViewOptions = Omit<CallerOptions<UserState[]>, 'select'>

export const useUserStatesQuery = query(
  (userId: Id, isCancelled?: boolean, includeUnsignedExemptions?: boolean) => ({
    key: [
      { userId },
      `${isCancelled ? 'cancelled' : ''}-${includeUnsignedExemptions ? 'unsigned-exemptions' : ''}-userStates`,
    ],
    get: search(url<ReceivedUserState[]>`/users/${userId}/states`, {
      is_cancelled: isCancelled || null,
      include_unsigned_exemptions: includeUnsignedExemptions || null,
    }),
    shape: wholeList(receivedUserStateShape),
    pick: (states) => states.map(withFlags),
    pickedShape: wholeList(userStateShape),
  }),
)

const withPolicy = (states: UserState[]) => states.filter(isUserStateWithPolicy)

export const useUserStatesWithPolicyQuery = (userId: MaybeId, options?: ViewOptions) =>
  useUserStatesQuery(userId, false, false, { ...options, select: withPolicy })

/** A view of the plain list whose `data` is there before the first answer too. */
function viewOf<View>(select: (states?: UserState[]) => View) {
  const empty = select()
  return function useView(userId: MaybeId, options?: ViewOptions) {
    const result = useUserStatesQuery(userId, false, false, { ...options, select })
    return { ...result, data: result.data ?? empty }
  }
}

export const useIndexedUserStatesQuery = viewOf(indexUserStates)
export const useCurrentUserStateQuery = viewOf(chooseCurrentUserState)

export const useUserStatesWithDerivedDataQuery = viewOf((raw) => {
  const { byStatus, byStatusAndType } = indexUserStates(raw)
  const { active } = byStatusAndType
  const derived = {
    formerStates: byStatus.former,
    activeStates: byStatus.active,
    futureStates: byStatus.future,
    activeEmployeeState: active.employee[0],
    activeBeneficiaryState: active.beneficiary[0],
    activeExemptedState: active.exempted[0],
    activeInvitedState: active.invited[0],
    activeIndividualState: active.individual[0],
  }
  return { raw, derived }
})

export const useUserStateContractQuery = query((ids: { userId: MaybeId; userStateId: MaybeId }) => {
  const userId = ids.userId ?? ''
  const userStateId = String(ids.userStateId ?? '') // as text, since 0 is an id here
  return {
    key: buildUserStateContractQueryKey(userId, userStateId),
    get: url<Pick<Contract, 'currentPlanId'>>`/users/${userId}/states/${userStateId}/health_contract`,
    shape: { 'currentPlanId?': 'number' },
  }
})

export interface PendingOnboardings {
  pendingEmployeeOnboarding: {
    employmentId: number
    companyId: number
    contractId: number
    isUnpaidLeave: boolean
  } | null
  pendingExemptionOnboarding: { employmentId: number; exemptionId: number | null } | null
}

export const pendingOnboardingsOf = (userId: MaybeId) =>
  url<PendingOnboardings>`/users/${userId}/pending_onboardings`

export const useUserPendingOnboardingsQuery = query((userId: Id) => ({
  key: [{ userId }, 'pendingOnboardings'],
  get: pendingOnboardingsOf(userId),
  shape: {
    'pendingEmployeeOnboarding?': {
      employmentId: 'number',
      companyId: 'number',
      contractId: 'number',
      isUnpaidLeave: orFalse,
    },
    'pendingExemptionOnboarding?': { employmentId: 'number', 'exemptionId?': 'number' },
  },
}))

export const useRedirectionStatus = query((userId: Id) => ({
  key: ['users', userId, 'redirection_status'],
  get: url`/users/${userId}/redirection_status`,
}))
