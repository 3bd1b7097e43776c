import type { RequestType } from '@/api-sdk/be/records/reimbursementRequest'
import type { Id } from '@/api-sdk/core'
import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'
import type { CoverageCategoryEnum } from '../coverage/categories'

/** Without a person who may claim the flow asks who it is for, and without a type it is a claim. */
export interface ClaimStart {
  beneficiaryId?: Id
  requestType?: RequestType
}

// The answers are in the flow's context, so other screens open the flow and never one of its steps.
interface Routes {
  GetReimbursedFlow: ClaimStart | undefined
  SelectBeneficiaryScreen: undefined
  ReimbursementReasonChoice: undefined
  ReimbursementReasonCategoryDetail: { category: CoverageCategoryEnum }
  DentalQuoteDocuments: undefined
  HospitalizationReason: undefined
  GetReimbursed: undefined
  PrescriptionPicker: undefined
  PrescriptionPickerPreview: { documentId: Id }
}

const step = (load: LoadScreen) => ({ load, in: 'GetReimbursedFlow' })

export const claims: Feature<Routes, keyof typeof import('./texts/nl.json')> = {
  routes: {
    GetReimbursedFlow: {
      load: () => import('./GetReimbursedNavigator'),
      getId: (start) => [start?.requestType, start?.beneficiaryId].join(),
    },
    SelectBeneficiaryScreen: step(() => import('./SelectBeneficiaryScreen')),
    ReimbursementReasonChoice: step(() => import('./reasons/ReimbursementReasonChoiceScreen')),
    ReimbursementReasonCategoryDetail: step(
      () => import('./reasons/ReimbursementReasonCategoryDetailScreen'),
    ),
    DentalQuoteDocuments: step(() => import('./reasons/DentalQuoteDocumentsScreen')),
    HospitalizationReason: step(() => import('./reasons/HospitalizationReasonScreen')),
    GetReimbursed: step(() => import('./request/GetReimbursedScreen')),
    PrescriptionPicker: step(() => import('./prescription/PrescriptionPickerScreen')),
    PrescriptionPickerPreview: step(() => import('./prescription/PrescriptionPickerPreviewScreen')),
  },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
}
