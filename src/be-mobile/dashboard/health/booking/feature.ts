import type { Feature } from '@/shared/common-mobile/app/feature'

/** What Belgium asks before a consultation is booked. Its steps are all part of the route "BookingSummary". */
export const consultationChecks: Feature<unknown, keyof typeof import('./texts/nl.json')> = {
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
  links: [
    {
      name: 'itsmeContinueLoginDeepLinkHandler',
      path: '/itsme-continue-login',
      isAnswer: true,
      open: async (link) => (await import('./itsmeReturn')).itsmeContinueLoginDeepLinkHandler(link),
    },
  ],
}
