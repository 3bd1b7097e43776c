import type { Feature } from '@/shared/common-mobile/app/feature'

export type OnboardingTextKey = keyof typeof import('./texts/en.json')

/** The forms of the sign-up and the onboarding know no server and no route: each country mounts its own. */
export const onboardingForms: Feature<unknown, OnboardingTextKey> = {
  when: 'always',
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
