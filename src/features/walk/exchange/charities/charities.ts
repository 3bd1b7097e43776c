import type { GamificationCharity } from '@/api-sdk/content/gamification'
import type { CharityContributions, StoreItem } from '@/api-sdk/fr/gamification'

interface Lists {
  datoCharities?: readonly GamificationCharity[]
  storeCharities?: readonly StoreItem[]
}

/** The charities that can be given to, in the editors' order. */
export const consolidateCharities = ({ datoCharities = [], storeCharities = [] }: Lists) =>
  datoCharities.flatMap((datoCharity) => {
    const storeCharity = storeCharities.find(({ code }) => code === datoCharity.code)
    return storeCharity ? [{ datoCharity, storeCharity }] : []
  })

/** How much of its goal a charity has, from 0 to 1. Without a goal there is nothing to reach. */
export const progressOf = (
  { goal }: Pick<GamificationCharity, 'goal'>,
  { totalAmount }: Pick<CharityContributions, 'totalAmount'>,
) => (goal > 0 ? Math.min(1, totalAmount / goal) : 0)

const MIN_BERRIES = 100

/** What the member must own to give, or nothing when they can. */
export function missingMinimum({ points }: Pick<StoreItem, 'points'>, availablePoints: number) {
  const minBerries = Math.max(MIN_BERRIES, points)
  return availablePoints < minBerries ? minBerries : undefined
}
