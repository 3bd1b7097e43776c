import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'
import type { LocalFile } from '@/platform/files'

/** The pages taken so far. The request holds the ones of before until "Continue". */
interface Pages {
  pages: LocalFile[]
}

// The first step loads what the others read, so other screens open "Authorizations" and never one of its steps.
interface Routes {
  Authorizations: undefined
  AuthorizationCareAct: undefined
  AuthorizationCareActSearch: undefined
  AuthorizationDependentSelection: undefined
  AuthorizationInformationForm: undefined
  AuthorizationPerformerSearch: undefined
  AuthorizationHospitalSearch: undefined
  AuthorizationDoctorSearch: undefined
  AuthorizationPrescriptionHelp: undefined
  AuthorizationPrescription: Pages | undefined
  AuthorizationMedicalReport: Pages | undefined
  AuthorizationPrescriptionPreview: Pages
  AuthorizationMedicalReportPreview: Pages
  AuthorizationHospitalizationDate: undefined
  AuthorizationHospitalizationOvernight: undefined
  AuthorizationSuccess: undefined
  AuthorizationCoverageNotStarted: { coverageStartDate: string }
  NoAuthorizationNeeded: undefined
}

const step = (load: LoadScreen) => ({ load, in: 'Authorizations' })

const networkSearch = step(() => import('./performer/AuthorizationNetworkSearchScreen'))
const capture = step(() => import('./papers/AuthorizationCaptureScreen'))
const preview = step(() => import('./papers/AuthorizationAttachmentPreviewScreen'))

export const authorisations: Feature<Routes, keyof typeof import('./texts/es.json')> = {
  routes: {
    Authorizations: () => import('./AuthorizationsNavigator'),
    AuthorizationCareAct: step(() => import('./care-acts/AuthorizationCareActScreen')),
    AuthorizationCareActSearch: {
      ...step(() => import('./care-acts/AuthorizationCareActSearchScreen')),
      as: 'modal',
    },
    AuthorizationDependentSelection: step(() => import('./AuthorizationDependentSelectionScreen')),
    AuthorizationInformationForm: step(() => import('./AuthorizationInformationFormScreen')),
    AuthorizationPerformerSearch: networkSearch,
    AuthorizationHospitalSearch: networkSearch,
    AuthorizationDoctorSearch: networkSearch,
    AuthorizationPrescriptionHelp: step(() => import('./papers/AuthorizationPrescriptionHelpScreen')),
    AuthorizationPrescription: capture,
    AuthorizationMedicalReport: capture,
    AuthorizationPrescriptionPreview: preview,
    AuthorizationMedicalReportPreview: preview,
    AuthorizationHospitalizationDate: step(() => import('./stay/AuthorizationHospitalizationDateScreen')),
    AuthorizationHospitalizationOvernight: step(
      () => import('./stay/AuthorizationHospitalizationOvernightScreen'),
    ),
    AuthorizationSuccess: step(() => import('./AuthorizationSuccessScreen')),
    AuthorizationCoverageNotStarted: step(() => import('./care-acts/AuthorizationCoverageNotStartedScreen')),
    NoAuthorizationNeeded: step(() => import('./care-acts/NoAuthorizationNeededScreen')),
  },
  texts: {
    es: () => import('./texts/es.json'),
    en: () => import('./texts/en.json'),
  },
}
