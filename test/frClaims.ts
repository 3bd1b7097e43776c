import type { CareAct, CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import type { InsuranceDocumentGroup, InsuranceDocumentPublic } from '@/api-sdk/fr/records/document'

export const aCareAct = (changes?: Partial<CareAct>): CareAct => ({
  id: 1,
  codeActe: 'G',
  hasIndicationOfNonPayment: false,
  missingInfoArray: [],
  ...changes,
})

/** A doctor's visit of 30 €, of which 2 € are left for the member. */
export const aCareEvent = (changes?: Partial<CareEventPublic>): CareEventPublic => ({
  id: 1,
  label: 'Médecin généraliste',
  emoji: '🩺',
  insuranceProfileId: 201,
  healthProfessionalId: null,
  careEventDisplayPriority: 1,
  careDate: '2026-03-07',
  processingDate: null,
  estimatedPaymentDate: null,
  publicStatus: 'refunded',
  isArchived: false,
  isFullyReimbursedByTp: false,
  totalSpentAmount: 3000,
  totalCoveredAmount: 2800,
  totalAmountPaidByKivo: 900,
  totalReimbursedBySecu: 1900,
  totalReimbursedBySecuThroughTp: 0,
  totalReimbursedByKivo: 900,
  totalReimbursedByKivoThroughTp: 0,
  totalReimbursedByOtherInsurer: 0,
  totalReimbursedToUser: 900,
  outOfPocket: [],
  reimbursementIds: [],
  relatedInsuranceDocumentIds: [],
  careActs: [],
  ...changes,
})

/** An invoice that has just arrived. */
export const aDocument = (changes?: Partial<InsuranceDocumentPublic>): InsuranceDocumentPublic => ({
  id: 1,
  policyScopedId: 7,
  type: 'claim',
  displayableType: 'invoice',
  status: 'document_received',
  isTerminal: false,
  createdAt: '2026-03-07T10:00:00',
  firstName: 'Camille',
  beneficiariesInsuranceProfileIds: [201],
  contentType: 'application/pdf',
  publicUri: '/files/1.pdf',
  thumbnailKeys: { large1600: null, medium720: null, small240: null },
  careEvents: [],
  documentGroupId: null,
  canDelete: true,
  rejectionReason: null,
  quoteInfoItems: [],
  quotesCoverageComputationResultGroups: [],
  ...changes,
})

export const aDocumentGroup = (changes?: Partial<InsuranceDocumentGroup>): InsuranceDocumentGroup => ({
  id: 1,
  title: 'Lunettes',
  emoji: '👓',
  context: null,
  createdAt: '2026-03-07T10:00:00',
  documents: [],
  careEvents: [],
  ...changes,
})
