import type { Key } from 'react'
import { CARE_ACT_STATUS_NOT_PROVEN_LEGIT, type MissingInfo } from '@/api-sdk/fr/enums/careEvents'
import { DocumentCategory } from '@/api-sdk/fr/insurance/documentRecognition'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { Li } from '@/design-system'
import { Logger } from '@/foundation/logger'
import type { FrT, FrTextKey } from '../../../typed'

/** The server has no code for it: it is asked of every care that has to be confirmed. */
export const PROOF_OF_PAYMENT = 'proof_of_payment'
export type PaperType = MissingInfo | typeof PROOF_OF_PAYMENT

export const withProofOfPayment = (
  codes: readonly MissingInfo[],
  { publicStatus }: CareEventPublic,
): readonly PaperType[] =>
  publicStatus === CARE_ACT_STATUS_NOT_PROVEN_LEGIT ? [...codes, PROOF_OF_PAYMENT] : codes

/** Tells the server which of a claim's papers has come. A choice between papers has none. */
export const CATEGORIES: Partial<Record<PaperType, DocumentCategory>> = {
  prescription: DocumentCategory.Prescription,
  secu_decompte: DocumentCategory.SsDecompte,
  health_professional_invoice: DocumentCategory.Invoice,
  tp_partiel_requires_proof: DocumentCategory.Invoice,
  tp_partiel_auto_refund: DocumentCategory.Invoice,
  surco_mutuelle_decompte: DocumentCategory.MutuelleDecompte,
  proof_of_payment: DocumentCategory.Other,
}

/** Null where the member has nothing to send. */
const TEXTS: Partial<Record<string, FrTextKey | null>> = {
  prescription: 'app:errorCTA.missingInfoItemToText.prescription',
  secu_decompte: 'app:errorCTA.missingInfoItemToText.secuDecompte',
  health_professional_invoice: 'app:errorCTA.missingInfoItemToText.invoice',
  tp_partiel_requires_proof: 'app:errorCTA.missingInfoItemToText.invoice',
  tp_partiel_auto_refund: 'app:errorCTA.missingInfoItemToText.invoice',
  surco_mutuelle_decompte: 'app:errorCTA.missingInfoItemToText.surcoDecompte',
  invoice_or_decompte: 'app:errorCTA.missingInfoItemToText.invoiceOrDecompte',
  invoice_and_prescription_or_decompte: 'app:errorCTA.missingInfoItemToText.invoicePrescriptionDecompte',
  proof_of_payment: 'app:errorCTA.missingInfoItemToText.proofOfPayment',
  pending_pec: null,
  unpaid_pec: null,
  surco_suspicion: null,
}

function textOf(code: PaperType) {
  const text = TEXTS[code]
  if (text === undefined)
    Logger.warn(`Cannot find item ${code} in CARE_EVENTS_MISSING_INFO, the list should be updated.`)
  return text
}

export function missingInfoItemToText(code: PaperType, key: Key, t: FrT) {
  const text = textOf(code)
  return text ? <Li key={key}>{t(text)}</Li> : null
}

/** Each paper once: several codes stand for the invoice. */
export const papersFor = (codes: readonly PaperType[], t: FrT) =>
  codes.flatMap((type, index) => {
    const text = textOf(type)
    const isFirst = codes.findIndex((code) => TEXTS[code] === text) === index
    return text && isFirst ? { type, title: t(text) } : []
  })
