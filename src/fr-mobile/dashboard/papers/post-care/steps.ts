// Which step follows which. In each function the first rule that applies decides.
import {
  DocumentCategory,
  type CareTypeHub,
  type RecognizedDocument,
} from '@/api-sdk/fr/insurance/documentRecognition'
import type { RemainingUsage } from '@/api-sdk/fr/insurance/remainingUsage'
import type { HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import {
  areRequiredDocumentsUploaded,
  canBePaidAlone,
  getCoveredHubCareTypes,
  getMissingCategories,
  getOtherRequiredDocumentsInHub,
  getUsefulAndSpareDocs,
  isOtherCareType,
  shouldDiscourageDecompteUpload,
} from './documentRules'
import type { PaperState } from '../pages/paper'
import type { CareRequest } from './request'

export interface Person extends Beneficiary {
  /** The hubs with the papers that this person needs. */
  hubs?: CareTypeHub[]
  usages?: Pick<RemainingUsage, 'shortCode' | 'isLimitReached'>[]
}

/** What the server knows. A rule whose facts didn't load is skipped. */
export interface CareFacts {
  household: Person[]
  coverage?: readonly HealthGuaranteeV2[]
}

export const personOf = ({ selectedBeneficiaryId }: CareRequest, { household }: CareFacts) =>
  household.length === 1
    ? household[0]
    : household.find(({ insuranceProfileId }) => insuranceProfileId === selectedBeneficiaryId)

const ownHubOf = (request: CareRequest, facts: CareFacts) =>
  personOf(request, facts)?.hubs?.find(({ key }) => key === request.selectedCareType?.key)

/** The chosen hub, as offered for the chosen person and narrowed to the cares that are covered. */
export function hubOf(request: CareRequest, facts: CareFacts) {
  const hub = ownHubOf(request, facts) ?? request.selectedCareType
  return hub && { ...hub, careTypes: getCoveredHubCareTypes(hub, facts.coverage) }
}

export const isCareSheet = (reading: RecognizedDocument) => reading.parsedCategory === 'feuille_de_soins'

const NAMED = Object.values(DocumentCategory).filter((category) => category !== DocumentCategory.Other)

/** "Another document" is the server's way to say that it is unsure, and nobody can confirm a kind that has no name here. */
export const afterReading = (reading: RecognizedDocument | undefined) =>
  reading && (NAMED.some((one) => one === reading.category) || isCareSheet(reading))
    ? 'ConfirmParsedDocumentCategory'
    : 'UploadDocumentSelectCategory'

/** `hub` is the care that was read in the document, and confirmed with it. */
export function afterConfirmation(
  reading: RecognizedDocument,
  hub: CareTypeHub | undefined,
  facts: CareFacts,
) {
  if (isCareSheet(reading)) return 'FeuilleDeSoinsNotNeeded'
  if (!hub) return 'UploadDocumentSelectCareType'
  return facts.household.length === 1 ? 'SummaryUploadDoc' : 'SelectBeneficiaryUploadFlow'
}

export function afterCare(hub: CareTypeHub, request: CareRequest, facts: CareFacts, isChange = false) {
  if (hub.careTypes.length && !getCoveredHubCareTypes(hub, facts.coverage).length)
    return 'CareTypesNotCovered'
  if (!isChange && facts.household.length !== 1) return 'SelectBeneficiaryUploadFlow'
  return afterPerson({ ...request, selectedCareType: hub }, facts, isChange)
}

/** Of a hub with several cares, we can't tell that the one in question is used up. */
function isUsedUp(request: CareRequest, facts: CareFacts) {
  if (request.selectedCareType?.careTypes.length !== 1) return false
  const codes = hubOf(request, facts)?.careTypes[0]?.guaranteeShortCodes ?? []
  const counters =
    personOf(request, facts)?.usages?.filter(({ shortCode }) => codes.includes(shortCode)) ?? []
  return counters.length > 0 && counters.every(({ isLimitReached }) => isLimitReached)
}

/** A change on the summary meets the same warnings, and comes back to the summary in place of the last question. */
export function afterPerson(request: CareRequest, facts: CareFacts, isChange = false) {
  const hub = hubOf(request, facts)
  const { selectedCategory, firstSlot, papers } = request
  if (!hub) return 'SummaryUploadDoc'
  if (isUsedUp(request, facts)) return 'NoRemainingUsage'
  const isAlone = Boolean(firstSlot) && papers.length === 1
  const needsMore = getOtherRequiredDocumentsInHub(hub, selectedCategory).length > 0
  const isUseless = ownHubOf(request, facts) && shouldDiscourageDecompteUpload(hub, selectedCategory)
  if (isAlone && !needsMore && isUseless) return 'UselessDecompteWarning'
  if (isChange) return hub.description ? 'DocumentCheck' : 'SummaryUploadDoc'
  // The sheets below show no list: they are for the first document alone, where it can be the only one.
  if (!isAlone || needsMore || isOtherCareType(hub) || !canBePaidAlone(selectedCategory))
    return 'SummaryUploadDoc'
  return hub.description ? 'DocumentCheck' : 'NoMoreDocsToUpload'
}

export function afterSummary(
  { documentGroupId }: Pick<CareRequest, 'documentGroupId'>,
  documents: readonly { category: DocumentCategory; state: PaperState }[],
  hub: CareTypeHub,
  isUnneededDocument: boolean,
) {
  if (!documents.length) return undefined
  // Of somebody without teletransmission, or with a first insurer, the statement doesn't come by itself.
  if (isOtherCareType(hub) || (isUnneededDocument && !getMissingCategories(hub, documents).length))
    return 'send'
  // A second attempt at papers that were all tried: their warnings have been answered. Where only what has arrived is left,
  // the member has taken out another, which the care may need.
  const states = documents.map(({ state }) => state)
  if (documentGroupId && !states.includes('chosen') && states.some((state) => state !== 'sent')) return 'send'
  if (!areRequiredDocumentsUploaded(hub, documents)) return 'MissingDocumentsWarning'
  const [, spare] = getUsefulAndSpareDocs(hub, documents)
  return spare.some(({ state }) => state !== 'sent') ? 'SpareDocumentsWarning' : 'send'
}

/** The whole stack: what was answered is now with the server, so there is no going back to it. */
export function afterSending({ papers }: CareRequest) {
  return papers.length && papers.every(({ refusal }) => !refusal)
    ? (['SuccessfulDocUpload'] as const)
    : (['SummaryUploadDoc', 'DocumentsUploadError'] as const)
}
