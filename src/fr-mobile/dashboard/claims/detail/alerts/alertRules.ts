import {
  CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_NOTIF_HELD as HELD,
  CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_STATUS as ASKED,
  CARE_EVENTS_MISSING_INFO,
  type MissingInfo,
} from '@/api-sdk/fr/enums/careEvents'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { getNumberOfDaysBetweenDates } from '@/foundation/dates'
import { getDoubtTag, isBeingProcessed } from '../../careEventStatus'
import {
  CARE_DATE_DELAY_FOR_PREEMPTIVE_RESOLUTION_FLOW,
  getMissingInfoItems,
  isPharmacyEventWithPHNClaims,
} from '../../../papers/missing/missingInfo'
import { isCareEventTPPartial, isTPPartialTransitionCase } from '../../paymentRules'

/** Nothing for a claim that is settled. */
export const getAlertKind = (careEvent: CareEventPublic) =>
  isBeingProcessed(careEvent) ? 'inProgress' : getDoubtTag(careEvent)

/** What is left isn't known to be the member's yet. */
export function isUndecided(careEvent: CareEventPublic) {
  const kind = getAlertKind(careEvent)
  return kind !== undefined && kind !== 'refused'
}

/** A pharmacy's papers and another insurer's statement never come by themselves: the member is asked at once. */
export function getStatusToShow(careEvent: CareEventPublic) {
  const neverComes =
    isPharmacyEventWithPHNClaims(careEvent) ||
    getMissingInfoItems(careEvent).includes(CARE_EVENTS_MISSING_INFO.surco_mutuelle_decompte)
  return careEvent.publicStatus === HELD && neverComes ? ASKED : careEvent.publicStatus
}

/** Where a claim in progress stands. "late": a paper may still come by itself, but the member can send it already. */
export function getStage(careEvent: CareEventPublic, tpPartial: boolean) {
  if (tpPartial && isTPPartialTransitionCase(careEvent)) return 'unpaid'
  if (tpPartial && isCareEventTPPartial(careEvent)) return 'confirmPayment'

  const status = getStatusToShow(careEvent)
  if (status === ASKED) return 'missing'
  if (status !== HELD) return status === 'waiting_for_documents_processing' ? 'reading' : 'computing'
  const age = getNumberOfDaysBetweenDates(careEvent.careDate, Date.now())
  return age > CARE_DATE_DELAY_FOR_PREEMPTIVE_RESOLUTION_FLOW ? 'late' : 'awaited'
}

/** The claim's alert says that the member has nothing to do. */
export function asksForNothing(careEvent: CareEventPublic, tpPartial: boolean) {
  const kind = getAlertKind(careEvent)
  if (kind !== 'inProgress') return kind === 'inReview'
  return ['awaited', 'reading', 'computing'].includes(getStage(careEvent, tpPartial))
}

const PAPERS: Partial<Record<MissingInfo, 'invoice' | 'prescription' | 'secuDecompte' | 'surcoDecompte'>> = {
  health_professional_invoice: 'invoice',
  tp_partiel_requires_proof: 'invoice',
  tp_partiel_auto_refund: 'invoice',
  prescription: 'prescription',
  secu_decompte: 'secuDecompte',
  surco_mutuelle_decompte: 'surcoDecompte',
}

/** The one paper that is missing. With several, or a choice between some, the next screen lists them. */
export function getMissingPaper(careEvent: CareEventPublic) {
  const [paper, ...others] = new Set(getMissingInfoItems(careEvent).map((code) => PAPERS[code]))
  return paper && !others.length ? paper : 'several'
}
