// The reasons that the app holds itself. All others are the server's.
import {
  OtherReimbursementReason,
  type DocumentToUpload,
  type ReimbursementReasonItem,
} from '@/api-sdk/be/records/reimbursementReason'
import { CoverageCategoryEnum } from '../../coverage/categories'

const invoice: DocumentToUpload = {
  documentClassType: 'invoice',
  documentType: 'generic_invoice',
  isMandatory: true,
}

/** It fits any care. */
export const FALLBACK_REASON: ReimbursementReasonItem = {
  reason: OtherReimbursementReason.MutualityListing,
  category: CoverageCategoryEnum.Other,
  emoji: '📋',
  documentsToUpload: [invoice],
}

/** The list may lack the member's care, such as a filling beside braces: nobody should have to send it under another. */
export const withFallback = (items: ReimbursementReasonItem[]) =>
  items.some(({ reason }) => reason === FALLBACK_REASON.reason) ? items : [...items, FALLBACK_REASON]

export const SPECIALIST_CONSULTATION: ReimbursementReasonItem = {
  reason: 'specialist_consultation',
  category: CoverageCategoryEnum.ConsultationOrTherapy,
  emoji: '👨‍⚕️',
  documentsToUpload: [invoice],
}

export const MEDICAL_CARE_IN_HOSPITAL: ReimbursementReasonItem = {
  reason: 'medical_care_in_hospital',
  category: CoverageCategoryEnum.Hospitalization,
  emoji: '🩹',
  documentsToUpload: [invoice],
}

const fromDentist = (documentType: string): DocumentToUpload => ({
  documentClassType: 'prescription',
  documentType,
  isMandatory: true,
})
const withoutForm: DocumentToUpload[] = [
  fromDentist('medical_imagery'),
  fromDentist('detailed_quote'),
  { documentClassType: 'mutuality_document', documentType: 'mutuality_document', isMandatory: false },
]
const withForm = [fromDentist('dental_form'), ...withoutForm]

export const DENTAL_QUOTE_REASONS: ReimbursementReasonItem[] = [
  { reason: 'dental_implants', emoji: '🔩', documentsToUpload: withForm },
  { reason: 'dental_crowns', emoji: '👑', documentsToUpload: withForm },
  { reason: 'dental_prosthesis', emoji: '🦷', documentsToUpload: withForm },
  { reason: 'orthodontic_treatment', emoji: '😁', documentsToUpload: withForm },
  { reason: 'periodontal_treatment', emoji: '🧰', documentsToUpload: withoutForm },
].map((item) => ({ ...item, category: CoverageCategoryEnum.Dental }))
