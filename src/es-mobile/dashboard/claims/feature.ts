import type { Id } from '@/api-sdk/core'
import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'
import type { ReimbursementSpecialtyEntry } from './specialties'

// The papers are in the flow's context, so other screens open "PostCare" and never one of its steps.
interface Routes {
  PostCare: undefined
  ReimbursementSpecialty: undefined
  ReimbursementDependent: { specialty: ReimbursementSpecialtyEntry }
  /** `dependentId` is a user id. */
  GetReimbursed: { specialty: ReimbursementSpecialtyEntry; dependentId: Id }
  GetReimbursedSuccess: undefined
  /** Above the flow, and above the list of claims that wait for it. */
  RequestIban: undefined
}

const step = (load: LoadScreen) => ({ load, in: 'PostCare' })

export const claims: Feature<Routes, keyof typeof import('./texts/es.json')> = {
  routes: {
    PostCare: () => import('./PostCareNavigator'),
    ReimbursementSpecialty: step(() => import('./ReimbursementSpecialtyScreen')),
    ReimbursementDependent: step(() => import('./ReimbursementDependentScreen')),
    GetReimbursed: step(() => import('./GetReimbursedScreen')),
    GetReimbursedSuccess: step(() => import('./GetReimbursedSuccessScreen')),
    RequestIban: () => import('./RequestIbanScreen'),
  },
  texts: {
    es: () => import('./texts/es.json'),
    en: () => import('./texts/en.json'),
  },
}
