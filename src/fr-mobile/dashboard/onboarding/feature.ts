import { onboardingForms } from '@/features/onboarding/feature'
import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  /** `debug` names the screen that opens first, for developers. */
  EmployeeOnboarding: { debug?: string } | undefined
  /** `isProven` goes on at once: the member has just joined an older account of theirs. */
  EmployeeOnboardingIntroduction: { isProven: true } | undefined
  OnboardingHelp: undefined
}

/** A new employee goes from the invitation to a policy. The steps are in the folders below. */
export const employeeOnboarding: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    // A swipe on the first step belongs to the stack outside, and would uncover the gate.
    EmployeeOnboarding: {
      load: () => import('./EmployeeOnboardingNavigator'),
      textsOf: [onboardingForms],
      rooted: true,
      options: { gestureEnabled: false },
    },
    EmployeeOnboardingIntroduction: { load: () => import('./IntroductionScreen'), in: 'EmployeeOnboarding' },
    OnboardingHelp: { load: () => import('./OnboardingHelpScreen'), as: 'modal' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
