import type { Feature } from '../app/feature'

export type RepaymentResultTextKey = keyof typeof import('./texts/en.json')

export interface RepaymentResultRoutes {
  /** `returnTo` is the route that the button leads to, "Home" unless given. */
  CardOverpaymentSuccessful: { ctaLabel?: string; returnTo?: string } | undefined
}

export const repaymentResult: Feature<RepaymentResultRoutes, RepaymentResultTextKey> = {
  routes: { CardOverpaymentSuccessful: () => import('./CardOverpaymentSuccessfulScreen') },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
}
