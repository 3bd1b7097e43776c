/*
 * Helpers around French care events: the payment line, the grouping of events by month, the papers
 * of one claim, and whether a document is needed. They work on data already loaded and lean on the
 * shared date, money and document rules.
 */
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { formatDate, newestFirst } from '@/foundation/dates'
import { Logger } from '@/foundation/logger'
import { sortByCreation } from '@/fr-mobile/dashboard/papers/sent/documentLists'
import {
  HUB_KEY_BY_SUBCATEGORY,
  useIsUnneededDocument,
} from '@/fr-mobile/dashboard/papers/sent/unneededDocuments'
import { getCoveredAmount } from '@/fr-mobile/policy/claim/money'

/** In French, whatever the language. */
export function getCareEventPaymentLabel(careEvent: CareEventPublic) {
  // Comes before the date check, since such an event is labelled even when no payment date is set.
  if (careEvent.isFullyReimbursedByTp) return 'Paiement Carte Kivo'
  if (!careEvent.estimatedPaymentDate) return undefined

  const date = formatDate(careEvent.estimatedPaymentDate, 'dd/mm/yyyy')
  const isSettledBySecu =
    !careEvent.totalAmountPaidByKivo &&
    Boolean(careEvent.totalReimbursedBySecu) &&
    careEvent.totalReimbursedBySecu === careEvent.totalReimbursedBySecuThroughTp
  // The first wording needs nothing paid by Kivo and a nonzero social security amount that went
  // entirely through Tp, such as 1900 of 1900.
  return isSettledBySecu ? `Réglé par la sécurité sociale le ${date}` : `Virement le ${date}`
}

/**
 * Amounts that are missing or not finite are skipped, so one of them cannot turn a total into NaN.
 */
const sum = (amounts: number[]) => amounts.filter(Number.isFinite).reduce((total, one) => total + one, 0)

/** Latest month first; `month` is "yyyy-mm". */
export function buildJournalEventsPerMonth(careEvents: readonly CareEventPublic[] | null | undefined) {
  // Mapping makes a new array, so sorting leaves the caller's list alone. Ties on the care date go
  // to the processing date, then to the higher id.
  const events = (careEvents ?? [])
    .map((careEvent) => ({
      month: formatDate(careEvent.careDate, 'yyyy-mm'),
      date: careEvent.careDate,
      ...careEvent,
    }))
    .sort(
      (a, b) => newestFirst(a.date, b.date) || newestFirst(a.processingDate, b.processingDate) || b.id - a.id,
    )

  // A Set keeps the order of insertion, so the months inherit the order of the sorted events.
  return [...new Set(events.map((event) => event.month))].map((month) => {
    const items = events.filter((event) => event.month === month)
    return {
      month,
      total: sum(items.map((item) => item.totalSpentAmount)),
      totalCovered: sum(items.map(getCoveredAmount)),
      items,
    }
  })
}

export function getRelatedInsuranceDocuments<Document extends { id: number; createdAt: string }>(
  careEvent: CareEventPublic | null | undefined,
  documents: readonly Document[] | null | undefined,
) {
  const ids = careEvent?.relatedInsuranceDocumentIds
  // Only a missing list is logged; an empty one simply matches no documents.
  if (!ids) {
    Logger.info(`Cannot find relatedInsuranceDocumentIds variable in careEvent ${careEvent?.id}`)
    return []
  }
  return sortByCreation((documents ?? []).filter(({ id }) => ids.includes(id)))
}

type Word = string | null | undefined

/**
 * The subcategory is first translated to its hub key, which is what the shared check expects.
 */
export const useIsUnneededDocumentBeforeCareTypeSelection = (category: Word, subcategory: Word) =>
  useIsUnneededDocument(category, HUB_KEY_BY_SUBCATEGORY.get(subcategory))
