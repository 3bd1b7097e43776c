import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  IndividualTermination: undefined
  /** `showResiliationAction` offers to write to us, for who has a reason to end it early. */
  IndividualTerminationNotAllowed: { showResiliationAction?: boolean } | undefined
  IndividualTerminationSuccess: undefined
}

/** A member who pays alone ends the contract. */
export const termination: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    IndividualTermination: () => import('./IndividualTerminationScreen'),
    IndividualTerminationNotAllowed: () => import('./IndividualTerminationNotAllowedScreen'),
    IndividualTerminationSuccess: () => import('./IndividualTerminationSuccessScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
