import type { GamificationAvatar } from '@/api-sdk/content/gamification'
import type { GamificationPlayer, GamificationPurchase } from '@/api-sdk/fr/gamification'

/** The free avatars and those that the member has bought. The one that they wear comes first. */
export function ownedAvatars(
  avatars: readonly GamificationAvatar[],
  purchases: readonly GamificationPurchase[],
  { characterId }: Pick<GamificationPlayer, 'characterId'>,
) {
  const worn = avatars.filter(({ code }) => code === characterId)
  const others = avatars.filter(
    ({ code, points }) =>
      code !== characterId && (!points || purchases.some(({ item }) => item.code === code)),
  )
  return [...worn, ...others]
}
