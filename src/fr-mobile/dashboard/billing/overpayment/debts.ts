import { isSameId, type Id } from '@/api-sdk/core'
import { OverpaymentEventType } from '@/api-sdk/fr/enums/overpayments'
import type { ClaimBalance, OverpaymentEventPublic } from '@/api-sdk/fr/individual/overpayments'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { newestFirst } from '@/foundation/dates'
import { readCents } from '@/foundation/money'
import { isChild } from '../../../identity/family'
import { isBeneficiaryActive } from '../../../policy/enrollment'

// All amounts are in cents.
export const LEAST_REPAYMENT = 100
export const LEAST_DEBT_TO_SPLIT = 10_000

export interface ClaimBalanceWithDetail extends ClaimBalance {
  overpaidAmount: number
  /** Withheld from later reimbursements. */
  passiveRecoveredAmount: number
  /** Paid back by the member. */
  activeRecoveredAmount: number
}

export const isOverpaid = ({ type }: OverpaymentEventPublic) =>
  type === OverpaymentEventType.OverpaidCareEvent || type === OverpaymentEventType.OverpaidCancelledCareEvent

export const amountOf = (event: OverpaymentEventPublic) =>
  (isOverpaid(event) ? event.overpaymentAmount : event.repaymentAmount) ?? 0

/** What this person owes, or null when there is no balance for them. */
export function getOverpaymentAmount(userId: Id, balances: ClaimBalance[]) {
  const found = balances.find((one) => isSameId(one.userId, userId))
  return found ? 0 - found.balance : null
}

/**
 * Whose debts the member reads and pays, and which events. Whoever has left the policy neither reads nor pays what the
 * others owe, nor does a teenager what the parents do. And a former partner with a login sees to their own debts, also
 * those of their next contract. A debt tells of a care, so a partner reads only of `visible` people; the holder pays for
 * all.
 */
export function debtsShownTo(member: Beneficiary | undefined, family: Beneficiary[], visible: Beneficiary[]) {
  const isAlone = member && (isChild(member) || !isBeneficiaryActive(member))
  const isTold = (one: Beneficiary) => member?.type === 'primary' || visible.includes(one)
  const hasGone = (one: Beneficiary) => one.isEnded && one.hasAccount && one.endDate !== member?.endDate
  const people = family.filter((one) => one === member || (!isAlone && !hasGone(one) && isTold(one)))
  function isShown({ beneficiaryId }: OverpaymentEventPublic) {
    const isTheirs = ({ insuranceProfileId }: Beneficiary) => insuranceProfileId === beneficiaryId
    return people.some(isTheirs) || (!isAlone && !family.some(isTheirs))
  }
  return { people, isShown }
}

/** The events, newest first, and each balance with the sums behind it. The balance itself stays the server's. */
export function getOverpaymentsWithBalances(
  balances: ClaimBalance[],
  events: OverpaymentEventPublic[],
  beneficiaries: Pick<Beneficiary, 'userId' | 'insuranceProfileId'>[],
) {
  function withDetail(balance: ClaimBalance): ClaimBalanceWithDetail {
    const person = beneficiaries.find(({ userId }) => isSameId(userId, balance.userId))
    const sum = (counts: (event: OverpaymentEventPublic) => boolean) =>
      events
        .filter((event) => event.beneficiaryId === person?.insuranceProfileId && counts(event))
        .reduce((total, event) => total + amountOf(event), 0)
    return {
      ...balance,
      overpaidAmount: sum(isOverpaid),
      passiveRecoveredAmount: sum(({ type }) => type === OverpaymentEventType.WithheldFromCareEvents),
      activeRecoveredAmount: sum(({ type }) => type === OverpaymentEventType.RepaymentFromMember),
    }
  }
  return {
    allOverpaymentEvents: [...events].sort(
      (a, b) => newestFirst(a.eventDate, b.eventDate) || (b.repaymentAmount ?? 0) - (a.repaymentAmount ?? 0),
    ),
    claimBalancesWithDetail: balances.map(withDetail),
  }
}

/** The member comes first. Whoever has left and come back is in the family twice, and owes nothing twice. */
export const balancesByPerson = <Balance extends ClaimBalance>(
  balances: Balance[],
  family: Pick<Beneficiary, 'userId' | 'firstName'>[],
  memberId: Id | null,
) =>
  family
    .filter(({ userId }, index) => index === family.findIndex((one) => one.userId === userId))
    .sort((a, b) => Number(isSameId(b.userId, memberId)) - Number(isSameId(a.userId, memberId)))
    .flatMap(({ userId, firstName }) => {
      const entry = balances.find((one) => one.userId === userId)
      return entry ? { entry, firstName: firstName ?? '' } : []
    })

/** The sentences that explain a debt. While nothing is known to have come back, the plain one. */
export function debtSentences(entry: ClaimBalanceWithDetail) {
  const { balance, overpaidAmount, activeRecoveredAmount: active, passiveRecoveredAmount: passive } = entry
  if (-balance === overpaidAmount || (!active && !passive)) return ['overpaid'] as const
  if (!active) return ['overpaidWithDetails', 'passiveRecoveryDetails'] as const
  if (!passive) return ['overpaidWithDetails', 'activeRecoveryDetails'] as const
  return ['overpaidWithDetails', 'activeAndPassiveRecoveryDetails'] as const
}

/** The typed amount in cents, when that may be paid on this debt and leaves no rest that is too small to pay. */
export function repaymentOf(typed: string, owed: number) {
  const cents = readCents(typed) ?? 0
  const isPart = cents >= LEAST_REPAYMENT && cents <= owed - LEAST_REPAYMENT
  return isPart || (cents > 0 && cents === owed) ? cents : null
}
