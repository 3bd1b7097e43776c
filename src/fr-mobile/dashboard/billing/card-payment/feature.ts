import type { Feature } from '@/shared/common-mobile/app/feature'

export const BANK_RETURN_PATH = 'health-payment-return'

export const healthPayment: Feature<unknown, keyof typeof import('./texts/fr.json')> = {
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [
    {
      name: 'healthPaymentReturn',
      path: `/${BANK_RETURN_PATH}`,
      isAnswer: true,
      async open({ uri }) {
        const { payments } = await import('@/platform/payments')
        await payments.handleURLCallback(uri)
      },
    },
  ],
}
