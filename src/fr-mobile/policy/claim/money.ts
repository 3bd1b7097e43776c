import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { getMissingInfoItems } from './missingInfo'
import { getUnpaidReimbursement, isDoubted, isSettled, isUndecided, type Stage } from './stage'

/** What all payers cover together. Where the server gives no total, their shares are added up. */
export const getCoveredAmount = (careEvent: CareEventPublic) =>
  careEvent.totalCoveredAmount ||
  careEvent.totalReimbursedByKivo +
    careEvent.totalReimbursedBySecu +
    (careEvent.totalReimbursedByOtherInsurer ?? 0)

/** Who has paid what of a claim, in cents and in whole percents. What Kivo still holds back isn't covered yet. */
export function getMoney(careEvent: CareEventPublic, stage: Stage) {
  const { totalReimbursedByKivo, totalSpentAmount } = careEvent
  const other = careEvent.totalReimbursedByOtherInsurer ?? 0
  const total = getCoveredAmount(careEvent)
  // The status of a paid claim is surer than its sums, which may leave out what went to the practitioner.
  const heldBack = stage === 'paid' ? 0 : getUnpaidReimbursement(careEvent)
  const covered = total - heldBack
  const isCancelled = stage === 'cancelled'
  const isWaiting = !isSettled(stage) && !isDoubted(stage) && !isCancelled
  const toCome = isWaiting ? heldBack : 0
  // Of a cancelled care, such as glasses that went back, nothing is left to pay.
  const base = isCancelled ? covered : Math.max(totalSpentAmount, total)

  // A hold may come before Kivo's share is worked out, or for some of the acts alone, as while a hospital's bill is awaited.
  const isPartial = stage === 'hospital' && getMissingInfoItems(careEvent).length > 0
  const isOpen = isUndecided(stage) || isPartial || (isWaiting && !totalReimbursedByKivo)

  const percentOf = (amount: number) => (base && amount ? Math.round((amount * 100) / base) : 0)
  const coveredPercent = percentOf(covered)
  const kivoPercent = percentOf(totalReimbursedByKivo - heldBack)
  const otherInsurerPercent = percentOf(other)
  return {
    covered,
    /** Kivo's share that nobody doubts, and that something holds back. */
    toCome,
    leftover: base - covered,
    /** What may still be reimbursed of it: Kivo's share, or all of it as long as that isn't known. */
    awaited: isOpen ? base - covered : toCome,
    isOpen,
    /** Some of the leftover may still be reimbursed. */
    isPending: isOpen || toCome > 0,
    percents: {
      // The rest of the rounding goes here, so that the shares add up.
      ssPercent: coveredPercent - kivoPercent - otherInsurerPercent,
      otherInsurerPercent,
      kivoPercent,
      leftoverPercent: isCancelled ? 0 : 100 - coveredPercent,
    },
  }
}
