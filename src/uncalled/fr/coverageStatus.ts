/*
 * Works out where a member's cover stands, by two separate routes. One reads the member's user
 * states, reduces them to a single status and derives flags and the right to a card from it. The
 * other takes the status from the policy and derives similar flags. Both add whether an exemption
 * has ended.
 */
import { EXEMPTION_STATUS, POLICY_STATUS, type PolicyStatus } from '@/api-sdk/fr/enums/policies'
import { insuredUserStates } from '@/api-sdk/fr/insurance/userStateRules'
import type { Exemption } from '@/api-sdk/fr/records/company'
import type { Policy } from '@/api-sdk/fr/records/policy'
import type { UserState } from '@/api-sdk/fr/records/user'
import { readToday } from '@/foundation/dates'
import { getPolicyStatus } from '@/fr-mobile/policy/policyRules'

export type MultiStatesCoverageStatus = 'noCoverage' | 'willStart' | 'active' | 'activeWithAni' | 'ended'

type States =
  readonly Pick<UserState, 'type' | 'isActive' | 'startDate' | 'endDate' | 'isAni'>[] | null | undefined

/** No status means that the states don't tell, which is not "noCoverage". */
function statusOf(userStates: States): MultiStatesCoverageStatus | undefined {
  if (!userStates) return undefined
  // Other types don't count even when active, so an active "exempted" state alone gives
  // "noCoverage". An empty list gives the same, while null gives undefined.
  const insured = userStates.filter(({ type }) => insuredUserStates.includes(type))
  if (!insured.length) return 'noCoverage'

  const active = insured.filter(({ isActive }) => isActive)
  // Active states outrank dates, and one with isAni among them is enough for "activeWithAni".
  if (active.length) return active.some(({ isAni }) => isAni) ? 'activeWithAni' : 'active'

  const today = readToday()
  // Asked before the end dates, so a past period followed by a coming one gives "willStart". Both
  // comparisons are strict: a state that starts or ends today matches neither.
  if (insured.some(({ startDate }) => startDate && startDate > today)) return 'willStart'
  return insured.some(({ endDate }) => endDate && endDate < today) ? 'ended' : undefined
}

export function getMultiStatesCoverageStatusDetailed(
  userStates: States,
  exemption?: Pick<Exemption, 'isEnded'> | null,
) {
  const coverageStatus = statusOf(userStates)
  // An undefined status matches none of these, so coverageNotEnded is true for it while the other
  // two flags are false.
  const isOneOf = (...statuses: MultiStatesCoverageStatus[]) => statuses.some((one) => one === coverageStatus)
  return {
    coverageStatus,
    coverageWillStartOrActive: isOneOf('willStart', 'active'),
    coverageActiveAniOrEnded: isOneOf('active', 'activeWithAni', 'ended'),
    coverageNotEnded: !isOneOf('noCoverage', 'ended'),
    exemptionStatus: exemption?.isEnded ? EXEMPTION_STATUS.ended : EXEMPTION_STATUS.noExemption,
    exemptionNotEnded: !exemption?.isEnded,
  }
}

/**
 * Unlike coverageNotEnded, this needs a known status: undefined gives no card.
 */
export function hasAccessToTpCardMultiStates(userStates: States) {
  const status = statusOf(userStates)
  return status === 'willStart' || status === 'active' || status === 'activeWithAni'
}

/**
 * Inside statusOf, the name "active" means its own list of states and hides this constant.
 */
const { noPolicy, willStart, active, activeWithAni, ended } = POLICY_STATUS

/** A running exemption counts as none. */
export const getExemptionStatus = (exemption: Partial<Exemption> | null | undefined) =>
  exemption?.id && exemption.isEnded ? EXEMPTION_STATUS.ended : EXEMPTION_STATUS.noExemption

export function getCoverageStatus(
  policy: Partial<Policy> | null | undefined,
  exemption?: Partial<Exemption> | null,
) {
  const policyStatus = getPolicyStatus(policy)
  // An exemption needs an id here to count as ended. The route through the user states looks at
  // isEnded alone.
  const exemptionStatus = getExemptionStatus(exemption)
  const isOneOf = (...statuses: PolicyStatus[]) => statuses.some((status) => status === policyStatus)
  return {
    policyStatus,
    policyWillStartOrActive: isOneOf(willStart, active),
    policyActiveOrAni: isOneOf(active, activeWithAni),
    policyActiveAniOrEnded: isOneOf(active, activeWithAni, ended),
    policyNotEnded: !isOneOf(noPolicy, ended),
    exemptionStatus,
    exemptionNotEnded: exemptionStatus !== EXEMPTION_STATUS.ended,
  }
}
