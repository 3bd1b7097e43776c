import {
  CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_NOTIF_HELD,
  CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_STATUS,
  type MissingInfo,
} from '@/api-sdk/fr/enums/careEvents'
import { DocumentCategory } from '@/api-sdk/fr/insurance/documentRecognition'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'

/** In days. */
export const CARE_DATE_DELAY_FOR_PREEMPTIVE_RESOLUTION_FLOW = 7

const PHARMACY_ACT_CODE = 'PHN'

export const getMissingInfoItems = ({ careActs }: CareEventPublic) => [
  ...new Set(careActs.flatMap((act) => act.missingInfoArray)),
]

/** The server has no code for it: it is asked of every care that has to be confirmed. */
export const PROOF_OF_PAYMENT = 'proof_of_payment'
export type PaperType = MissingInfo | typeof PROOF_OF_PAYMENT

const INVOICE = { name: 'invoice', category: DocumentCategory.Invoice } as const

/**
 * What each code asks for, by the name that its texts have. The category tells the server which of a claim's papers has
 * come: a choice between papers has none. Null where the member has nothing to send.
 */
const PAPERS = {
  prescription: { name: 'prescription', category: DocumentCategory.Prescription },
  secu_decompte: { name: 'secuDecompte', category: DocumentCategory.SsDecompte },
  health_professional_invoice: INVOICE,
  tp_partiel_requires_proof: INVOICE,
  tp_partiel_auto_refund: INVOICE,
  surco_mutuelle_decompte: { name: 'surcoDecompte', category: DocumentCategory.MutuelleDecompte },
  proof_of_payment: { name: 'proofOfPayment', category: DocumentCategory.Other },
  invoice_or_decompte: { name: 'invoiceOrDecompte', category: undefined },
  invoice_and_prescription_or_decompte: { name: 'invoicePrescriptionDecompte', category: undefined },
  pending_pec: null,
  unpaid_pec: null,
  surco_suspicion: null,
} as const satisfies Record<PaperType, { name: string; category: DocumentCategory | undefined } | null>

/** Undefined for a code that is newer than the app. */
export const paperFor = <Code extends PaperType>(code: Code) => (PAPERS as Partial<typeof PAPERS>)[code]

/** Not what a hospital still owes us, nor a question. A code that is newer than the app stands for some paper. */
export const canBeSent = (code: MissingInfo) => paperFor(code) !== null

/** The list holds these codes and no other, in any order. */
export const lacksExactly = (missing: readonly MissingInfo[], ...codes: MissingInfo[]) =>
  missing.length === codes.length && codes.every((code) => missing.includes(code))

const isNotifHeld = ({ publicStatus }: CareEventPublic) =>
  publicStatus === CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_NOTIF_HELD
const isNotifSent = ({ publicStatus }: CareEventPublic) =>
  publicStatus === CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_STATUS

export const isEventWithMissingDocs = (careEvent: CareEventPublic) =>
  (isNotifHeld(careEvent) || isNotifSent(careEvent)) && getMissingInfoItems(careEvent).length > 0

export const isPharmacyEventWithPHNClaims = ({ careActs }: CareEventPublic) =>
  careActs.some((act) => act.codeActe === PHARMACY_ACT_CODE)

export const isPharmacyEventWithMissingDocs = (careEvent: CareEventPublic) =>
  isPharmacyEventWithPHNClaims(careEvent) && isEventWithMissingDocs(careEvent)
