/*
 * Words how a care is paid, by the first case that fits: isFullyReimbursedByTp needs no date, and
 * otherwise a care without an estimated date gets no label.
 */
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { formatDate } from '@/foundation/dates'

/** In French, whatever the language. */
export function getCareEventPaymentLabel(careEvent: CareEventPublic) {
  if (careEvent.isFullyReimbursedByTp) return 'Paiement Carte Kivo'
  if (!careEvent.estimatedPaymentDate) return undefined

  const date = formatDate(careEvent.estimatedPaymentDate, 'dd/mm/yyyy')
  // The Boolean test keeps two missing or zero amounts from passing as equal.
  const isSettledBySecu =
    !careEvent.totalAmountPaidByKivo &&
    Boolean(careEvent.totalReimbursedBySecu) &&
    careEvent.totalReimbursedBySecu === careEvent.totalReimbursedBySecuThroughTp
  return isSettledBySecu ? `Réglé par la sécurité sociale le ${date}` : `Virement le ${date}`
}
