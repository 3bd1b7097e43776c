import type { Feature } from '@/shared/common-mobile/app/feature'

/** What an employer's invitation says, as its link gives it. */
export interface InviteLink {
  subscriptionType: string | null
  inviteType: string | null
  /** Whoever has it can sign up in the employee's place. */
  token: string | null
}

interface Routes {
  Landing: { inviteLink?: InviteLink } | undefined
  LandingOnboardingOrLoginModal: undefined
  OnboardingChoiceModal: undefined
  EmployeeOnboardingStart: undefined
}

export const landing: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  when: 'signedOut',
  routes: {
    Landing: () => import('./FrLandingScreen'),
    LandingOnboardingOrLoginModal: { load: () => import('./OnboardingOrLoginScreen'), as: 'sheet' },
    OnboardingChoiceModal: { load: () => import('./OnboardingChoiceScreen'), as: 'sheet' },
    EmployeeOnboardingStart: () => import('./EmployeeOnboardingStartScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
