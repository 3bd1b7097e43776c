import { formatAmountWithCurrency } from '@/foundation/money'
import type { FrT } from '../../../typed'

const EMOJIS = ['💶', '💖', '🤝', '✨', '🎁']
const LEVELS = [1, 2, 3, 4, 5] as const

/** The month of the referral campaign, in UTC. */
export const isSeptember2024 = () => new Date().toISOString().startsWith('2024-09')

export const getEmojiForLevel = (level: number) => EMOJIS[level - 1] ?? '🎁'

/** A level beyond the last reads like the last. */
export function getRewardText(level: number, withArticle: boolean, amount: number, t: FrT) {
  const known = LEVELS.find((one) => one === level) ?? 5
  return t(`app:newReferralScreen.gifts.${withArticle ? 'withArticle' : 'withoutArticle'}.level${known}`, {
    amount: formatAmountWithCurrency(amount),
  })
}
