import { INSURANCE_DOCUMENT_CATEGORIES_NOT_USED_FOR_REIMBURSEMENTS as NOT_FOR_CLAIMS } from '@/api-sdk/fr/enums/documents'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import type { InsuranceDocumentGroup, InsuranceDocumentPublic } from '@/api-sdk/fr/records/document'
import { createDate, getNumberOfDaysBetweenDates, type DateValue } from '@/foundation/dates'
import { waitsForMember } from '../../policy/claim/rowEnd'
import { getStage, isUnderWay } from '../../policy/claim/stage'
import { isTreated, prepareGroup, sortByCreation, type Treatable } from '../papers/sent/documentLists'
import { getDocumentStage, wasRefused, wasSentAgain } from '../papers/sent/documentTags'
import { isCareEventCovered } from './careEventRules'
import type { ClaimFlags } from './useClaimFlags'

export function isCareEventInProgress(careEvent: CareEventPublic, flags: ClaimFlags) {
  if (flags.pharmacyFlow && careEvent.isArchived) return false
  const stage = getStage(careEvent, flags)
  // Whoever has something to do finds it at the top, whatever month the care was in.
  if (!isUnderWay(stage)) return waitsForMember(stage)
  return isCareEventCovered(careEvent, !flags.pharmacyFlow)
}

/** A refused paper waits for its new version. All else that is answered stands among the documents. */
const isAwaited = (entry: Treatable, entries: readonly Treatable[]) =>
  wasRefused(entry) ? !wasSentAgain(entry, entries) : !isTreated(entry)

/** Once a group has become a claim, the claim's row stands for it. One whose papers' state isn't known has no row. */
export const getGroupsWithoutClaim = (
  groups: readonly InsuranceDocumentGroup[],
  documents?: readonly InsuranceDocumentPublic[],
) =>
  sortByCreation(groups.map((group) => prepareGroup(group, documents))).filter(
    ({ documents: papers, careEvents }) =>
      !careEvents?.length && papers.some((one) => getDocumentStage(one) && isAwaited(one, papers)),
  )

const DAYS_TO_SEND_AGAIN = 30

/** It waits for us, or for the member to send it again. Later they have done so, or won't. */
const isOpen = (entry: Treatable) =>
  !isTreated(entry) ||
  (wasRefused(entry) && getNumberOfDaysBetweenDates(entry.createdAt, Date.now()) <= DAYS_TO_SEND_AGAIN)

/** Where a row stands: among those in progress, then in the month of that day. */
export const getRowDate = (day: DateValue, entries: readonly Treatable[]) =>
  entries.some(isOpen) ? undefined : createDate(day)

/** The documents, hospital requests and uploads that no claim and none of these groups stands for. */
export function getDocumentsWithoutClaim<Entry extends Treatable & { id: number | string }>(
  entries: readonly Entry[],
  groupsWithoutClaim: readonly InsuranceDocumentGroup[],
) {
  const grouped = new Set<Entry['id']>(
    groupsWithoutClaim.flatMap((group) => group.documents.map(({ id }) => id)),
  )
  // A hospital request may have the same id as a document.
  const isGrouped = ({ type, id }: Entry) => type !== 'pec' && grouped.has(id)
  return sortByCreation(entries).filter(
    (entry) =>
      !entry.careEvents?.length &&
      !isGrouped(entry) &&
      isAwaited(entry, entries) &&
      (wasRefused(entry) || !NOT_FOR_CLAIMS.some((kind) => kind === entry.displayableType)),
  )
}
