import type { ContractType } from '@/api-sdk/fr/enums/contracts'
import { InsuranceDocumentCategory, InsuranceDocumentDetailedStatus } from '@/api-sdk/fr/enums/documents'
import type { FrT, FrTextKey } from '../../../typed'
import type { PreparedDocument } from './documentLists'

/** By a document's `displayableType` or its `type`. */
const TYPE_NAMES: Partial<Record<string, FrTextKey>> = {
  ss_decompte: 'frShared:insuranceDocumentType.ssDecompte',
  invoice: 'frShared:insuranceDocumentType.invoice',
  ss_attestation: 'frShared:insuranceDocumentType.ssAttestation',
  prescription: 'frShared:insuranceDocumentType.prescription',
  prescription_glasses: 'frShared:insuranceDocumentType.prescriptionGlasses',
  prescription_contact_lenses: 'frShared:insuranceDocumentType.prescriptionContactLenses',
  prescription_glasses_and_contact_lenses:
    'frShared:insuranceDocumentType.prescriptionGlassesAndContactLenses',
  prescription_pharmacy: 'frShared:insuranceDocumentType.prescriptionPharmacy',
  receipt: 'frShared:insuranceDocumentType.receipt',
  feuille_de_soins: 'frShared:insuranceDocumentType.feuilleDeSoins',
  mutuelle_decompte: 'frShared:insuranceDocumentType.mutuelleDecompte',
  medical_results: 'frShared:insuranceDocumentType.medicalResults',
  medical_imaging: 'frShared:insuranceDocumentType.medicalImaging',
  cancel_teletransmission_request: 'frShared:insuranceDocumentType.cancelTeletransmissionRequest',
  non_claims_prescription: 'frShared:insuranceDocumentType.nonClaimsPrescription',
  medical_certificate: 'frShared:insuranceDocumentType.medicalCertificate',
  mutuelle_no_coverage_attestation: 'frShared:insuranceDocumentType.mutuelleNoCoverageAttestation',
  other_health: 'frShared:insuranceDocumentType.otherHealth',
  quote: 'frShared:insuranceDocumentType.quote',
  claim: 'frShared:insuranceDocumentType.claim',
  attestation: 'frShared:insuranceDocumentType.attestation',
  health: 'frShared:insuranceDocumentType.health',
}

const INVOICE_NAMES: Partial<Record<ContractType, FrTextKey>> = {
  policy_direct_billing: 'frShared:invoiceDocumentType.policyDirectBilling',
  policy_option: 'frShared:invoiceDocumentType.policyOption',
  health: 'frShared:invoiceDocumentType.health',
  policy_unpaid_leave: 'frShared:invoiceDocumentType.policyUnpaidLeave',
}

export function getLocalizedInsuranceDocumentNameForType(type: string | null | undefined, t: FrT) {
  const key = TYPE_NAMES[type ?? '']
  return (key && t(key)) || undefined
}

export function getLocalizedInvoiceDocumentNameForType(contractType: ContractType, t: FrT) {
  const key = INVOICE_NAMES[contractType]
  return key && t(key)
}

type Named = Pick<PreparedDocument, 'type' | 'displayableType' | 'status' | 'policyScopedId'>

export function getDocumentNameOverride({ status, displayableType }: Named, t: FrT) {
  if (status !== InsuranceDocumentDetailedStatus.RejectedIncomplete) return undefined
  if (displayableType === InsuranceDocumentCategory.Invoice)
    return t('frShared:sentDocument.incompleteInvoice')
  return displayableType === InsuranceDocumentCategory.Unsupported
    ? t('frShared:sentDocument.unsupported')
    : undefined
}

/** "Facture n°7": the number tells papers of one kind apart, also when the member writes to us. */
export function getDocumentDisplayInfo(document: Named, t: FrT) {
  const name =
    getDocumentNameOverride(document, t) ??
    getLocalizedInsuranceDocumentNameForType(document.displayableType, t) ??
    getLocalizedInsuranceDocumentNameForType(document.type, t)
  const number = document.policyScopedId
  return { documentTitle: name && number ? t('frShared:insuranceDocumentTitle', { name, number }) : name }
}
