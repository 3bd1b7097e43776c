import type {
  DocumentToUpload,
  ReimbursementReasonItem,
} from '../../src/api-sdk/be/records/reimbursementReason'

const invoice: DocumentToUpload = {
  documentClassType: 'invoice',
  documentType: 'generic_invoice',
  isMandatory: true,
}
const prescription: DocumentToUpload = {
  documentClassType: 'prescription',
  documentType: 'prescription',
  isMandatory: true,
}
const mutuality: DocumentToUpload = {
  documentClassType: 'mutuality_document',
  documentType: 'mutuality_document',
  isMandatory: false,
}

const reason = (
  category: string,
  reason: string,
  emoji: string,
  ...besidesInvoice: DocumentToUpload[]
): ReimbursementReasonItem => ({
  reason,
  category,
  emoji,
  documentsToUpload: [invoice, ...besidesInvoice],
})

export const CLAIM_REASONS = [
  reason('consultation_or_therapy', 'doctor_visit', '🩺'),
  reason('consultation_or_therapy', 'specialist_consultation', '👩‍⚕️'),
  reason('consultation_or_therapy', 'physiotherapy', '🤸', prescription, mutuality),
  reason('consultation_or_therapy', 'psychology', '🧠'),
  reason('alternative_medicine', 'osteopathy', '🪷'),
  reason('dental', 'dental_care', '🦷', mutuality),
  reason('dental', 'orthodontic_treatment', '😁', mutuality),
  reason('optics', 'glasses', '👓', prescription),
  reason('hospitalization', 'hospitalization', '🏥'),
  reason('hospitalization', 'medical_care_in_hospital', '🩹'),
  reason('pharmacy_purchase', 'medicines', '💊', { ...prescription, isMandatory: false }),
  reason('other', 'mutuality_listing', '📋'),
]

const WITH_FORM = ['dental_form', 'medical_imagery', 'detailed_quote']
const QUOTE_PAPERS = new Map([
  ['dental_implants', WITH_FORM],
  ['dental_crowns', WITH_FORM],
  ['dental_prosthesis', WITH_FORM],
  ['orthodontic_treatment', WITH_FORM],
  ['periodontal_treatment', ['medical_imagery', 'detailed_quote']],
])

/** The types of the documents that a request can't do without. Nothing for a reason that doesn't exist. */
export const requiredTypes = (requestType: string, careActType: string) =>
  requestType === 'quote'
    ? QUOTE_PAPERS.get(careActType)
    : CLAIM_REASONS.find(({ reason }) => reason === careActType)
        ?.documentsToUpload.filter(({ isMandatory }) => isMandatory)
        .map(({ documentType }) => documentType)
