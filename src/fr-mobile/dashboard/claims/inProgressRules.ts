import { differenceInHours } from 'date-fns/differenceInHours'
import { INSURANCE_DOCUMENT_CATEGORIES_NOT_USED_FOR_REIMBURSEMENTS as NOT_FOR_CLAIMS } from '@/api-sdk/fr/enums/documents'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import type { InsuranceDocumentGroup } from '@/api-sdk/fr/records/document'
import { createDate, getNumberOfDaysBetweenDates, type DateValue } from '@/foundation/dates'
import { waitsForMember } from '../../policy/claim/rowEnd'
import { getStage, isUnderWay } from '../../policy/claim/stage'
import { isTreated, sortByCreation, type Treatable } from '../papers/sent/documentLists'
import { wasRefused } from '../papers/sent/documentTags'
import { isCareEventCovered } from './careEventRules'
import type { ClaimFlags } from './useClaimFlags'

export function isCareEventInProgress(careEvent: CareEventPublic, flags: ClaimFlags) {
  if (flags.pharmacyFlow && careEvent.isArchived) return false
  const stage = getStage(careEvent, flags)
  // Whoever has something to do finds it at the top, whatever month the care was in.
  if (!isUnderWay(stage)) return waitsForMember(stage)
  return isCareEventCovered(careEvent, !flags.pharmacyFlow)
}

/** Once a group has become a claim, the claim's row stands for it. */
export const getGroupsWithoutClaim = (groups: readonly InsuranceDocumentGroup[]) =>
  sortByCreation(groups).filter(({ documents, careEvents }) => documents.length > 0 && !careEvents?.length)

const DAYS_TO_SEND_AGAIN = 30

/** It waits for us, or for the member to send it again. Later they have done so, or won't. */
const isOpen = (entry: Treatable) =>
  !isTreated(entry) ||
  (wasRefused(entry) && getNumberOfDaysBetweenDates(entry.createdAt, Date.now()) <= DAYS_TO_SEND_AGAIN)

/** Where a row stands: among those in progress, then in the month of that day. An answered request never leaves the list. */
export const getRowDate = (day: DateValue, entries: readonly Treatable[]) =>
  entries.some(isOpen) ? undefined : createDate(day)

/**
 * Papers of one request arrive together. What has come an hour later, to the request or to a claim that was made from it, is
 * taken for the new version.
 */
function wasSentAgain({ documentGroupId, createdAt }: Treatable, entries: readonly Treatable[]) {
  const isOfRequest = (one: Treatable) => !!documentGroupId && one.documentGroupId === documentGroupId
  const claimIds = entries
    .filter(isOfRequest)
    .flatMap(({ careEvents = [] }) => careEvents.map(({ id }) => id))
  return entries.some(
    (one) =>
      differenceInHours(createDate(one.createdAt), createDate(createdAt)) >= 1 &&
      (isOfRequest(one) || one.careEvents?.some(({ id }) => claimIds.includes(id))),
  )
}

/**
 * An estimate, a refusal and a hospital's agreement are answers in themselves: no claim will tell of them, not even one that
 * was made from another paper of the same request.
 */
function isListed(entry: Treatable, entries: readonly Treatable[]) {
  const { type, documentGroupId, displayableType } = entry
  if (type === 'pec' || (type === 'quote' && !documentGroupId)) return true
  if (wasRefused(entry)) return !wasSentAgain(entry, entries)
  return !isTreated(entry) && !NOT_FOR_CLAIMS.some((kind) => kind === displayableType)
}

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
    (entry) => !entry.careEvents?.length && !isGrouped(entry) && isListed(entry, entries),
  )
}
