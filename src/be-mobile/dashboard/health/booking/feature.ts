import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  /** With the invitation that was being accepted. */
  ItsmeInterrupted: { sessionId?: string } | undefined
}

/** What Belgium asks before a consultation is booked. Its steps are part of the route "BookingSummary". */
export const consultationChecks: Feature<Routes, keyof typeof import('./texts/nl.json')> = {
  routes: { ItsmeInterrupted: { load: () => import('./ItsmeInterruptedScreen'), as: 'sheet' } },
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
