import type { Key } from 'react'
import type { MissingInfo } from '@/api-sdk/fr/enums/careEvents'
import { Li } from '@/design-system'
import { Logger } from '@/foundation/logger'
import type { FrT, FrTextKey } from '../../../typed'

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
  pending_pec: null,
  unpaid_pec: null,
  surco_suspicion: null,
}

function textOf(code: MissingInfo) {
  const text = TEXTS[code]
  if (text === undefined)
    Logger.warn(`Cannot find item ${code} in CARE_EVENTS_MISSING_INFO, the list should be updated.`)
  return text
}

export function missingInfoItemToText(code: MissingInfo, key: Key, t: FrT) {
  const text = textOf(code)
  return text ? <Li key={key}>{t(text)}</Li> : null
}

/** Each paper once: several codes stand for the invoice. */
export const papersFor = (codes: readonly MissingInfo[], t: FrT) =>
  codes.flatMap((type, index) => {
    const text = textOf(type)
    const isFirst = codes.findIndex((code) => TEXTS[code] === text) === index
    return text && isFirst ? { type, title: t(text) } : []
  })
