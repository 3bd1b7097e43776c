import type { Feature } from '@/shared/common-mobile/app/feature'

export const EXCHANGE_CATEGORIES = ['avatar', 'charity', 'voucher'] as const

interface Routes {
  /** One of the categories. Anything else opens the first. */
  WalkingChallengeExchangeScreen: { category?: string } | undefined
  WalkingChallengeExchangeConfirmationModal: { storeItemId: string }
  WalkingChallengeNotEnoughBerries: { minBerries: number }
  WalkingChallengeVoucherDescriptionModal: { voucherCode: string }
  WalkingChallengeVoucherCodeRevealModal: { voucherCode: string }
  WalkingChallengeCharityScreen: { charityCode: string }
  WalkingChallengeCharityGoalReachedScreen: { charityCode: string }
}

/** What berries buy: avatars, help for a good cause, vouchers. */
export const walkExchange: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    WalkingChallengeExchangeScreen: () => import('./WalkingChallengeExchangeScreen'),
    WalkingChallengeExchangeConfirmationModal: {
      load: () => import('./WalkingChallengeExchangeConfirmationModalScreen'),
      as: 'sheet',
    },
    WalkingChallengeNotEnoughBerries: {
      load: () => import('./WalkingChallengeNotEnoughBerriesScreen'),
      as: 'sheet',
    },
    WalkingChallengeVoucherDescriptionModal: {
      load: () => import('./WalkingChallengeVoucherDescriptionModalScreen'),
      as: 'sheet',
    },
    WalkingChallengeVoucherCodeRevealModal: {
      load: () => import('./WalkingChallengeVoucherCodeRevealModalScreen'),
      as: 'sheet',
    },
    WalkingChallengeCharityScreen: () => import('./WalkingChallengeCharityScreen'),
    WalkingChallengeCharityGoalReachedScreen: () => import('./WalkingChallengeCharityGoalReachedScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
