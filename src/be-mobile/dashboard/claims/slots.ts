import type { DocumentToUpload, ReimbursementReasonItem } from '@/api-sdk/be/records/reimbursementReason'
import type { DocumentState } from '../documents/upload/documentState'

/**
 * What each slot's file is called in the request, in the order in which they are shown and sent. These aren't document
 * types.
 */
const PART_NAMES = {
  invoice: 'insurance_document',
  prescription: 'medical_document',
  mutualityDocument: 'mutuality_document',
  dentalForm: 'dental_form_document',
  medicalImagery: 'medical_imagery_document',
  detailedQuote: 'detailed_quote_document',
}
export type Slot = keyof typeof PART_NAMES
const SLOTS = Object.keys(PART_NAMES) as Slot[]
export type Papers = Partial<Record<Slot, DocumentState>>

function slotOf({ documentClassType, documentType }: DocumentToUpload): Slot {
  if (documentType === 'dental_form') return 'dentalForm'
  if (documentType === 'medical_imagery') return 'medicalImagery'
  if (documentType === 'detailed_quote') return 'detailedQuote'
  if (documentClassType === 'mutuality_document') return 'mutualityDocument'
  // A class that is newer than the app needs a place too, or the claim would leave without its paper.
  return documentClassType === 'prescription' ? 'prescription' : 'invoice'
}

export const slotsFor = (documentsToUpload: DocumentToUpload[]) =>
  SLOTS.flatMap((slot) => {
    const entries = documentsToUpload.filter((entry) => slotOf(entry) === slot)
    return entries.length ? { slot, required: entries.some(({ isMandatory }) => isMandatory) } : []
  })

export const lacksRequired = (documentsToUpload: DocumentToUpload[], papers: Papers) =>
  slotsFor(documentsToUpload).some(
    ({ slot, required }) => required && !papers[slot]?.localFile && !papers[slot]?.userDocument,
  )

/** Doctors report a visit to the fund by themselves, so many patients have its statement and no invoice. */
const INVOICE_OR_STATEMENT = ['doctor_visit', 'specialist_consultation', 'mutuality_listing']

export function mayDoWithoutInvoice({ reason, documentsToUpload }: ReimbursementReasonItem) {
  const required = slotsFor(documentsToUpload).flatMap(({ slot, required }) => (required ? slot : []))
  return (
    INVOICE_OR_STATEMENT.includes(reason) &&
    required.includes('invoice') &&
    !required.includes('mutualityDocument')
  )
}

/** The statement then travels as the invoice. */
export function withStatementForInvoice(item: ReimbursementReasonItem, papers: Papers): Papers {
  const { invoice, mutualityDocument, ...others } = papers
  return mayDoWithoutInvoice(item) && mutualityDocument?.localFile && !invoice?.localFile
    ? { ...others, invoice: mutualityDocument }
    : papers
}

/** A reused document is found again in a moment, so it doesn't count. */
export const hasUnsentFiles = (papers: Papers) =>
  Object.values(papers).some(({ status, localFile }) => localFile && status !== 'done')

export const papersToSend = (papers: Papers) => ({
  documents: SLOTS.flatMap((slot) => {
    const localFile = papers[slot]?.localFile
    return localFile ? { localFile, documentType: PART_NAMES[slot] } : []
  }),
  existingDocumentsIds: SLOTS.flatMap((slot) => papers[slot]?.userDocument?.id ?? []),
})

export const asSent = (papers: Papers): Papers =>
  Object.fromEntries(
    Object.entries(papers).map(([slot, state]) => [
      slot,
      state.status === 'picked' ? { ...state, status: 'done' } : state,
    ]),
  )
