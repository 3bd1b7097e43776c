// "TP" (tiers payant): the practitioner is paid directly. "ANI": the cover goes on after the job has ended.
import {
  CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_STATUS,
  CARE_EVENTS_MISSING_INFO,
  type MissingInfo,
} from '@/api-sdk/fr/enums/careEvents'
import { BlockReimbursementReason } from '@/api-sdk/fr/enums/portability'
import type { AniStatus } from '@/api-sdk/fr/insurance/portability'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { datetimeFromString, formatDate } from '@/foundation/dates'

const TP_PARTIAL_CEILING_IN_CENTS = 100_000
const TP_PARTIAL_CODES: readonly MissingInfo[] = [
  CARE_EVENTS_MISSING_INFO.tp_partiel_requires_proof,
  CARE_EVENTS_MISSING_INFO.tp_partiel_auto_refund,
]
const PAYMENT_THRESHOLD_IN_MS = 10 * 24 * 60 * 60 * 1000

/** In French, whatever the language. */
export function getCareEventPaymentLabel(careEvent: CareEventPublic) {
  if (careEvent.isFullyReimbursedByTp) return 'Paiement Carte Kivo'
  if (!careEvent.estimatedPaymentDate) return undefined

  const date = formatDate(careEvent.estimatedPaymentDate, 'dd/mm/yyyy')
  const isSettledBySecu =
    !careEvent.totalAmountPaidByKivo &&
    Boolean(careEvent.totalReimbursedBySecu) &&
    careEvent.totalReimbursedBySecu === careEvent.totalReimbursedBySecuThroughTp
  return isSettledBySecu ? `Réglé par la sécurité sociale le ${date}` : `Virement le ${date}`
}

/** Only the public scheme paid the practitioner: we need to know whether the member paid the rest. */
export const isCareEventTPPartial = ({ totalSpentAmount, careActs }: CareEventPublic) =>
  totalSpentAmount < TP_PARTIAL_CEILING_IN_CENTS &&
  careActs.some(
    (act) =>
      !act.hasIndicationOfNonPayment && act.missingInfoArray.some((code) => TP_PARTIAL_CODES.includes(code)),
  )

/** The member has answered that they didn't pay, and the status hasn't followed yet. */
export const isTPPartialTransitionCase = ({ publicStatus, careActs }: CareEventPublic) =>
  publicStatus === CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_STATUS &&
  careActs.some((act) => act.hasIndicationOfNonPayment)

/** Some of what Kivo reimburses hasn't been paid out. */
export const hasUnpaidReimbursement = (careEvent: CareEventPublic) =>
  careEvent.totalAmountPaidByKivo !== (careEvent.totalReimbursedByKivo ?? 0)

interface AniCase {
  aniStatus: Pick<AniStatus, 'blockReimbursementsReason'> | null | undefined
  careEvent?: CareEventPublic | null
}

export function isMissingAniJustification({ aniStatus, careEvent }: AniCase) {
  const reason = aniStatus?.blockReimbursementsReason
  const isBlocked =
    reason === BlockReimbursementReason.AniMissingJustifications ||
    reason === BlockReimbursementReason.AniEntry
  return isBlocked && (!careEvent || hasUnpaidReimbursement(careEvent))
}

/** What all payers cover together. Where the server gives no total, their shares are added up. */
export const getCoveredAmount = (careEvent: CareEventPublic) =>
  careEvent.totalCoveredAmount ||
  careEvent.totalReimbursedByKivo +
    careEvent.totalReimbursedBySecu +
    (careEvent.totalReimbursedByOtherInsurer ?? 0)

/** Who paid what, in cents and in whole percents. */
export function getCareEventPaymentDetail(careEvent: CareEventPublic) {
  const { totalReimbursedByKivo, totalReimbursedBySecu, totalSpentAmount, processingDate } = careEvent
  const other = careEvent.totalReimbursedByOtherInsurer ?? 0
  const covered = getCoveredAmount(careEvent)
  const base = Math.max(totalSpentAmount, covered)
  const percentOf = (amount: number) => (base && amount ? Math.round((amount * 100) / base) : 0)

  const totalCoveredPercent = percentOf(covered)
  const kivoPercent = percentOf(totalReimbursedByKivo)
  const otherInsurerPercent = percentOf(other)
  return {
    totalCoveredAmount: covered,
    totalCoveredPercent,
    totalReimbursedByKivo,
    kivoPercent,
    totalReimbursedBySecu,
    // The rest of the rounding goes here, so that the shares add up.
    ssPercent: totalCoveredPercent - kivoPercent - otherInsurerPercent,
    totalReimbursedByOtherInsurer: other,
    otherInsurerPercent,
    leftoverAmount: base - covered,
    leftoverPercent: 100 - totalCoveredPercent,
    paymentThresholdPassed:
      datetimeFromString(processingDate ?? '').getTime() < Date.now() - PAYMENT_THRESHOLD_IN_MS,
  }
}
