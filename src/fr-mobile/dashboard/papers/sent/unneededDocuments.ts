// Laboratories and radiologists bill through the public scheme: their invoices needn't be sent.
import { useCurrentUserId } from '@/api-sdk/core'
import { InsuranceDocumentCategory } from '@/api-sdk/fr/enums/documents'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { DocumentCategory } from '@/api-sdk/fr/insurance/documentRecognition'
import { useTeletransmissionStatusQuery } from '@/api-sdk/fr/insurance/teletransmission'
import type { InsuranceDocumentPublic } from '@/api-sdk/fr/records/document'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { doStatementsCome } from '../../../policy/teletransmission/status'
import { isInsuredElsewhereFirst } from '../../../policy/otherInsurer'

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

/** Whether the public scheme tells us of these people's cares by itself, and no other insurer pays before us. */
export function useAreCaresTold(insuranceProfileIds: readonly number[], enabled = true) {
  const userId = useCurrentUserId()
  const links = useTeletransmissionStatusQuery({ userId }, { enabled }).data
  const household = useBeneficiariesQuery(userId, { enabled }).data
  const isTold = (id: number) =>
    household?.some(
      (one) =>
        one.insuranceProfileId === id &&
        !isInsuredElsewhereFirst(one) &&
        doStatementsCome(one, links?.[id]?.status),
    )
  return insuranceProfileIds.length > 0 && insuranceProfileIds.every(isTold)
}

type SentDocument = Pick<InsuranceDocumentPublic, 'displayableType' | 'beneficiariesInsuranceProfileIds'>

export function useIsUnneededDocumentByDocumentGroup(document: SentDocument | undefined, groupTitle: Word) {
  const isOfKind =
    useUnneededDocumentFeatureEnabled() &&
    UNNEEDED_TYPES.includes(document?.displayableType) &&
    isDocumentGroupTitleUnneededDoc(groupTitle)
  const areCaresTold = useAreCaresTold(document?.beneficiariesInsuranceProfileIds ?? [], isOfKind)
  return isOfKind && areCaresTold
}
