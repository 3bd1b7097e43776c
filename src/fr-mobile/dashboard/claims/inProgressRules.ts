import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import type { InsuranceDocumentGroup } from '@/api-sdk/fr/records/document'
import { waitsForMember } from '../../policy/claim/rowEnd'
import { getStage, isUnderWay } from '../../policy/claim/stage'
import { partitionTreatedDocuments, sortByCreation, type Treatable } from '../papers/sent/documentLists'
import { getDocumentsGroupDisplayInfo } from '../papers/sent/documentTags'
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
export const getGroupsInProgress = (groups: readonly InsuranceDocumentGroup[]) =>
  sortByCreation(groups).filter(
    (group) => getDocumentsGroupDisplayInfo(group)?.isWaiting && !group.careEvents?.length,
  )

/** The untreated documents, hospital requests and uploads that no claim and none of these groups stands for. */
export function getDocumentsInProgress<Entry extends Treatable & { id: number | string }>(
  entries: readonly Entry[],
  groupsInProgress: readonly InsuranceDocumentGroup[],
) {
  const grouped = new Set<Entry['id']>(
    groupsInProgress.flatMap((group) => group.documents.map(({ id }) => id)),
  )
  // A hospital request may have the same id as a document.
  const isGrouped = ({ type, id }: Entry) => type !== 'pec' && grouped.has(id)
  return partitionTreatedDocuments(entries).untreatedDocuments.filter(
    (entry) => !entry.careEvents?.length && !isGrouped(entry),
  )
}
