// Which papers a care needs.
import { DocumentCategory, type CareType, type CareTypeHub } from '@/api-sdk/fr/insurance/documentRecognition'
import type { HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'
import type { FrT } from '../../../typed'

type Document = { category: DocumentCategory }

/** A care may ask for a kind of document that is newer than the app. */
const wordsOf = (category: DocumentCategory, name: 'title' | 'add', t: FrT) =>
  t.fromServer(`frShared:postCareActionsScreenV2.category.${category}.${name}`) ??
  t(`frShared:postCareActionsScreenV2.category.other.${name}`)

export const mapDocumentCategoryToTitle = (category: DocumentCategory, t: FrT) =>
  wordsOf(category, 'title', t)
export const labelToAdd = (category: DocumentCategory, t: FrT) => wordsOf(category, 'add', t)

export const isOtherCareType = (hub: CareTypeHub) => hub.key === 'other'

const categoriesOf = (documents: readonly Document[]) => documents.map(({ category }) => category)

/** What any care of the hub asks for, each once. */
const getRequiredCategories = ({ careTypes }: CareTypeHub) => [
  ...new Set(careTypes.flatMap(({ requiredDocuments }) => categoriesOf(requiredDocuments))),
]

export const getOtherRequiredDocumentsInHub = (hub: CareTypeHub, given: DocumentCategory | undefined) =>
  getRequiredCategories(hub).filter((category) => category !== given)

export const getMissingCategories = (hub: CareTypeHub, documents: readonly Document[]) =>
  getRequiredCategories(hub).filter((category) => !categoriesOf(documents).includes(category))

/** Whether each care of the hub asks for it. Otherwise the care in question may do without. */
export const isAlwaysRequired = ({ careTypes }: CareTypeHub, category: DocumentCategory) =>
  careTypes.every(({ requiredDocuments }) => categoriesOf(requiredDocuments).includes(category))

export const getMissingDocsTitles = (hub: CareTypeHub, documents: readonly Document[], t: FrT) =>
  getMissingCategories(hub, documents).map((category) => mapDocumentCategoryToTitle(category, t))

/** We don't know which care of the hub it was: the papers of any one of them will do. */
export const areRequiredDocumentsUploaded = ({ careTypes }: CareTypeHub, documents: readonly Document[]) =>
  !careTypes.length ||
  careTypes.some(({ requiredDocuments }) =>
    requiredDocuments.every(({ category }) => categoriesOf(documents).includes(category)),
  )

/** A prescription says nothing of the price, and another insurer's statement nothing of what was done. */
export const canBePaidAlone = (category: DocumentCategory | undefined) =>
  category === DocumentCategory.Invoice || category === DocumentCategory.SsDecompte

/**
 * An invoice tells what was paid, nobody has said what "another document" is, and without a first insurer's statement we
 * would pay their share too.
 */
const ALWAYS_USEFUL: DocumentCategory[] = [
  DocumentCategory.Invoice,
  DocumentCategory.Other,
  DocumentCategory.MutuelleDecompte,
]

/** A document is spare only where the list of the care does without it, and names another that is there. */
export function getUsefulAndSpareDocs<Doc extends Document>(hub: CareTypeHub, documents: readonly Doc[]) {
  const required = getRequiredCategories(hub)
  if (!documents.some(({ category }) => required.includes(category))) return [documents, []] as const
  const isUseful = ({ category }: Doc) => [...required, ...ALWAYS_USEFUL].includes(category)
  return [documents.filter(isUseful), documents.filter((document) => !isUseful(document))] as const
}

/** While the coverage is unknown, nothing is held back. */
export function getCoveredHubCareTypes(
  hub: CareTypeHub,
  coverage: readonly HealthGuaranteeV2[] | undefined,
): CareType[] {
  const codes = coverage
    ?.filter(({ isReimbursedBySecuOrKivo }) => isReimbursedBySecuOrKivo)
    .flatMap((guarantee) => [guarantee, ...guarantee.subGuarantees])
    .map(({ shortCode }) => shortCode)
  if (!codes) return hub.careTypes
  return hub.careTypes.filter(
    ({ guaranteeShortCodes: own }) => !own.length || own.some((code) => codes.includes(code)),
  )
}

/** `ownHub` is the hub as offered for one person: it asks for no statement when those reach us by themselves. */
export const shouldDiscourageDecompteUpload = (ownHub: CareTypeHub, category: DocumentCategory | undefined) =>
  category === DocumentCategory.SsDecompte &&
  !isOtherCareType(ownHub) &&
  !getRequiredCategories(ownHub).includes(category)
