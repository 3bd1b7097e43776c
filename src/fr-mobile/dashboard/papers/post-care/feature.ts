import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'
import type { CallbacksKey } from '@/shared/common-mobile/navigation/callbacks'
import type { CareRequest } from './request'

/** Reached from the summary, on the way to change one answer. */
type Change = { isChange: true } | undefined

// The answers are in the flow's context: parameters only say how a step was reached.
export interface PostCareSteps {
  PostCareActionsV2Home: { isRestart: true } | undefined
  ConfirmParsedDocumentCategory: undefined
  UploadDocumentSelectCategory: undefined
  UploadDocumentSelectCareType: Change
  SelectBeneficiaryUploadFlow: Change
  NoRemainingUsage: undefined
  SummaryUploadDoc: undefined
  SpareDocumentsWarning: undefined
  SuccessfulDocUpload: undefined
  FeuilleDeSoinsNotNeeded: undefined
  CareTypesNotCovered: { careHubTitle: string }
  UselessDecompteWarning: undefined
  DocumentCheck: Change
  NoMoreDocsToUpload: undefined
  MissingDocumentsWarning: undefined
  DocumentsUploadError: undefined
  CancelRequest: undefined
}
type Routes = PostCareSteps & {
  /** `takeUp` gives a request that has failed, for whoever goes on with it. */
  PostCareActionsV2: { callbacks: CallbacksKey<{ takeUp(): CareRequest }> } | undefined
}

const step = (load: LoadScreen) => ({ load, in: 'PostCareActionsV2' })
const sheet = (load: LoadScreen) => ({ ...step(load), as: 'sheet' as const })

export const postCare: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    // A swipe would throw the pages away without a word.
    PostCareActionsV2: { load: () => import('./PostCareNavigator'), options: { gestureEnabled: false } },
    PostCareActionsV2Home: step(() => import('./first-document/PagesScreen')),
    ConfirmParsedDocumentCategory: step(() => import('./first-document/ConfirmCategoryScreen')),
    UploadDocumentSelectCategory: step(() => import('./first-document/SelectCategoryScreen')),
    UploadDocumentSelectCareType: step(() => import('./care/SelectCareTypeScreen')),
    SelectBeneficiaryUploadFlow: step(() => import('./care/SelectBeneficiaryScreen')),
    NoRemainingUsage: step(() => import('./care/NoRemainingUsageScreen')),
    SummaryUploadDoc: step(() => import('./summary/SummaryScreen')),
    SpareDocumentsWarning: step(() => import('./summary/SpareDocumentsScreen')),
    SuccessfulDocUpload: step(() => import('./summary/SuccessScreen')),
    FeuilleDeSoinsNotNeeded: sheet(() => import('./sheets/CareSheetNotNeededScreen')),
    CareTypesNotCovered: sheet(() => import('./sheets/NotCoveredScreen')),
    UselessDecompteWarning: sheet(() => import('./sheets/UselessStatementScreen')),
    DocumentCheck: sheet(() => import('./sheets/DocumentCheckScreen')),
    NoMoreDocsToUpload: sheet(() => import('./sheets/NothingMoreScreen')),
    MissingDocumentsWarning: sheet(() => import('./sheets/MissingDocumentsScreen')),
    DocumentsUploadError: sheet(() => import('./sheets/UploadErrorScreen')),
    CancelRequest: sheet(() => import('./sheets/CancelRequestScreen')),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
