import type { Id } from '@/api-sdk/core'
import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  OverpaymentDetails: { userId: Id }
  /** Where the bank's link leads when no payment waits for it. */
  RepaymentReturn: undefined
}

export const repayment: Feature<Routes, keyof typeof import('./texts/nl.json')> = {
  routes: {
    OverpaymentDetails: {
      load: () => import('./OverpaymentDetailsScreen'),
      getId: ({ userId }) => String(userId),
    },
    RepaymentReturn: () => import('./RepaymentReturnScreen'),
  },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
  links: [
    {
      name: 'stripeCallbackLink',
      path: '/safepay',
      async open({ uri, loggedIn, navigate }) {
        const { handToPayment, hasLeftForBank } = await import('./bankReturn')
        if (await handToPayment(uri)) return
        if (loggedIn && (await hasLeftForBank())) navigate('RepaymentReturn')
      },
    },
  ],
}
