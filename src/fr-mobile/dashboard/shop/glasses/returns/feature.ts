import type { Id } from '@/api-sdk/core'
import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../../links/memberLink'

const getId = (params?: { orderId?: Id }) => String(params?.orderId)

interface Routes {
  /** Without an order, it finds out which one is meant. */
  EyewearReturn: { orderId?: Id } | undefined
  EyewearReturnSurvey: { orderId: Id }
  /** Asks why glasses came back. Only notifications open it. */
  KivoShopOrderReturnModal: { orderId: Id }
}

/** Sending glasses back. */
export const glassesReturns: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    EyewearReturn: { load: () => import('./EyewearReturnScreen'), in: 'EyewearJourney', getId },
    EyewearReturnSurvey: { load: () => import('./EyewearReturnSurveyScreen'), in: 'EyewearJourney', getId },
    KivoShopOrderReturnModal: { load: () => import('./OrderReturnScreen'), as: 'sheet' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [
    memberLink('eyewearReturnLink', '/eyewear/return', ({ query }) => ({
      name: 'EyewearReturn',
      params: { orderId: query.get('orderId') || undefined },
    })),
  ],
}
