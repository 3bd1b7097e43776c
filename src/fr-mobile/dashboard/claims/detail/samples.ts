import { aCareEvent } from '@test/frClaims'
import { sampleRoutes } from '@test/routes/samples'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { claimDetail } from './feature'

export const samples = sampleRoutes(claimDetail, {
  CareEventDetail: { careEventId: 9001 },
  CareEventDetailList: { reimbursementId: 7005, showTotals: true },
  ArchiveCareEvent: { careEvent: aCareEvent() },
  TPPartialModal: { callbacks: {} },
  PaymentDetail: async (get) => {
    const { reimbursementDetails } = await get<CareEventPublic>('/care_events/9001/care_event_public')
    return { reimbursements: reimbursementDetails ?? [] }
  },
  ReprocessInsuranceDocumentForm: {
    documentID: 1201,
    documentTitle: 'Facture',
    documentCreatedAt: '2026-03-07T10:00:00',
  },
})
