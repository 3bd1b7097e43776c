import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  PostOnboardingNotificationPermission: undefined
  WelcomeModal: undefined
}

/** What follows a sign-up or a sign-in, once the member is at the tabs. */
export const welcome: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    PostOnboardingNotificationPermission: {
      load: () => import('./PostOnboardingNotificationPermissionScreen'),
      aliases: ['PostOnboarding'],
      options: { gestureEnabled: false },
    },
    WelcomeModal: { load: () => import('./WelcomeModalScreen'), as: 'sheet' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
