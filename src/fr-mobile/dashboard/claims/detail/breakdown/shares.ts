// The rows of "who paid what", in cents.
import type { CareEventPublic, ReimbursementDetail } from '@/api-sdk/fr/records/careEvent'
import { FLAT_RATE_CHARGE } from '../../../../policy/flatRateCharge'

/** What the public scheme sends to the member, as opposed to the practitioner. */
export function getSecuPayment(careEvent: CareEventPublic) {
  const amount = careEvent.totalReimbursedBySecu - careEvent.totalReimbursedBySecuThroughTp
  return amount > 0 ? { amount, estimatedReceiptDate: careEvent.estimatedSecuPaymentDate ?? null } : undefined
}

/** An entry may carry several marks: the first that fits counts. */
export function kindOf(entry: Partial<ReimbursementDetail>) {
  if (entry.isOverReimbursed) return 'overpaid'
  if (entry.isReimbursedByTp) return 'direct'
  return entry.isInduRecovery ? 'recovery' : 'transfer'
}

/** Kivo's transfers share one row, every other entry has its own. A row of 0 says that nothing was paid yet. */
export function getKivoRows({ reimbursementDetails }: CareEventPublic) {
  const of = (kind: ReturnType<typeof kindOf>) =>
    reimbursementDetails?.filter((entry) => kindOf(entry) === kind) ?? []
  const alone = (entry: ReimbursementDetail) => [entry]
  const [direct, transfers, overpaid] = [of('direct'), of('transfer'), of('overpaid')]
  const hasTransferRow = transfers.length > 0 || direct.length + overpaid.length === 0

  return [
    ...direct.map(alone),
    ...(hasTransferRow ? [transfers] : []),
    ...overpaid.map(alone),
    ...of('recovery').map(alone),
  ].map((entries) => ({ entries, amount: entries.reduce((sum, { amount }) => sum + amount, 0) }))
}

/**
 * The server gives a reason for all that is left to pay, except for the flat-rate charges: whole euros for a visit, each
 * box of medicine and each session. Where Kivo has paid nothing, a larger sum may be its own share.
 */
export const isFlatRateChargeAlone = (careEvent: CareEventPublic, leftover: number) =>
  careEvent.totalReimbursedBySecu > 0 &&
  !careEvent.outOfPocket?.length &&
  leftover > 0 &&
  leftover % 100 === 0 &&
  (careEvent.totalReimbursedByKivo > 0 || leftover <= FLAT_RATE_CHARGE)
