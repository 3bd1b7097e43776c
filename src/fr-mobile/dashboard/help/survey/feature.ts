import type { NpsRequest } from '@/api-sdk/fr/profile/satisfaction'
import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  NPSSurveyModal: { npsRequest: NpsRequest }
}

/** Asks how satisfied the member is, when the insurer wants to know. */
export const survey: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: { NPSSurveyModal: { load: () => import('./NPSSurveyModalScreen'), as: 'modal' } },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
