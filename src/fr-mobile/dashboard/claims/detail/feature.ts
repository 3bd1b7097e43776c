import type { Id } from '@/api-sdk/core'
import type { OverpaymentReason } from '@/api-sdk/fr/enums/overpayments'
import type { CareEventPublic, ReimbursementDetail } from '@/api-sdk/fr/records/careEvent'
import type { Feature } from '@/shared/common-mobile/app/feature'
import type { CallbacksKey } from '@/shared/common-mobile/navigation/callbacks'
import { memberLink } from '../../../links/memberLink'

interface Routes {
  CareEventDetail: { careEventId: Id }
  /** The id is compared exactly: one that comes as text, from a notification, must be made a number first. */
  CareEventDetailList: { reimbursementId: number; showTotals?: boolean }
  ArchiveCareEvent: { careEvent: CareEventPublic; callbacks?: CallbacksKey<{ onClose(): void }> }
  TPPartialModal: { callbacks: CallbacksKey<{ onConfirm(): void; onCancel(): void }> }
  PaymentDetail: {
    reimbursements: Partial<ReimbursementDetail>[]
    overpaymentReason?: OverpaymentReason | null
    source?: 'ss'
    /** Of the health fund, which then pays a parent. */
    isForChild?: boolean
  }
  ReprocessInsuranceDocumentForm: {
    documentID: Id
    documentTitle: string | undefined
    documentCreatedAt: string
  }
  ReprocessInsuranceDocumentSuccess: undefined
}

const CARE_EVENT_DETAILS_URL = '/app/dashboard/care-event/'

export const claimDetail: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    CareEventDetail: {
      load: () => import('./CareEventDetailScreen'),
      getId: ({ careEventId }) => String(careEventId),
    },
    CareEventDetailList: {
      load: () => import('./CareEventDetailListScreen'),
      getId: ({ reimbursementId }) => String(reimbursementId),
    },
    ArchiveCareEvent: { load: () => import('./ArchiveCareEventScreen'), as: 'sheet' },
    TPPartialModal: { load: () => import('./alerts/TPPartialModalScreen'), as: 'sheet' },
    // A payment leads to another claim, whose own payments open on top of it.
    PaymentDetail: {
      load: () => import('./payment/ReimbursementPaymentDetailScreen'),
      getId: ({ reimbursements }) => JSON.stringify(reimbursements),
    },
    ReprocessInsuranceDocumentForm: {
      load: () => import('./reprocess/ReprocessInsuranceDocumentFormScreen'),
      getId: ({ documentID }) => String(documentID),
    },
    ReprocessInsuranceDocumentSuccess: {
      load: () => import('./reprocess/ReprocessInsuranceDocumentSuccessScreen'),
      as: 'sheet',
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [
    memberLink(
      'careEventDetailsLink',
      (path) => path.startsWith(CARE_EVENT_DETAILS_URL),
      ({ path }) => ({
        name: 'CareEventDetail',
        params: { careEventId: path.slice(CARE_EVENT_DETAILS_URL.length) },
      }),
    ),
  ],
}
