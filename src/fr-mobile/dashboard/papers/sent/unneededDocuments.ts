// Laboratories and radiologists bill through the public scheme: their invoices needn't be sent.
import { InsuranceDocumentCategory } from '@/api-sdk/fr/enums/documents'
import { DocumentCategory } from '@/api-sdk/fr/insurance/documentRecognition'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'

type Word = string | null | undefined

const UNNEEDED_TITLES: Word[] = ['Radiologie', 'Radiology', 'Analyses', 'Analysis']
const UNNEEDED_TYPES: Word[] = [InsuranceDocumentCategory.Invoice, InsuranceDocumentCategory.Claim]

/** From what was recognised in a document to the family of cares that it belongs to. */
export const HUB_KEY_BY_SUBCATEGORY = new Map<Word, Word>([
  ['laboratory', 'analyses'],
  ['ultrasound', 'radiologie'],
  ['medical_imaging', 'radiologie'],
])
const UNNEEDED_HUB_KEYS = [...HUB_KEY_BY_SUBCATEGORY.values()]

export const isDocumentGroupTitleUnneededDoc = (title: Word) => UNNEEDED_TITLES.includes(title)

export const useUnneededDocumentFeatureEnabled = () =>
  useFeatureFlags().isEnabled('unneeded_documents_analysis_and_radiology')

export const useIsUnneededDocument = (category: Word, hubKey: Word) =>
  useUnneededDocumentFeatureEnabled() &&
  category === DocumentCategory.Invoice &&
  UNNEEDED_HUB_KEYS.includes(hubKey)

export const useIsUnneededDocumentBeforeCareTypeSelection = (category: Word, subcategory: Word) =>
  useIsUnneededDocument(category, HUB_KEY_BY_SUBCATEGORY.get(subcategory))

export const useIsUnneededDocumentByDocumentGroup = (displayableType: Word, groupTitle: Word) =>
  useUnneededDocumentFeatureEnabled() &&
  UNNEEDED_TYPES.includes(displayableType) &&
  isDocumentGroupTitleUnneededDoc(groupTitle)
