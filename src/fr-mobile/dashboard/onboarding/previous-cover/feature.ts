import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'

interface Routes {
  EmployeeStillInsuredInPreviousCompany: undefined
  EmployeeStillExemptedInPreviousCompany: undefined
  BeneficiaryAndInvitedSumUp: undefined
}

/** Each is the only screen of the onboarding's stack while it shows. */
const alone = (load: LoadScreen) => ({
  load,
  in: 'EmployeeOnboarding',
  options: { gestureEnabled: false },
})

/** A new employee who is still covered elsewhere. */
export const previousCover: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    EmployeeStillInsuredInPreviousCompany: alone(() => import('./StillCoveredScreen')),
    EmployeeStillExemptedInPreviousCompany: alone(() => import('./StillCoveredScreen')),
    BeneficiaryAndInvitedSumUp: alone(() => import('./SumUpScreen')),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
