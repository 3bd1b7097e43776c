import type { GamificationAvatar } from '@/api-sdk/content/gamification'
import type { GamificationPurchase, StoreItem } from '@/api-sdk/fr/gamification'

interface Lists {
  items: readonly StoreItem[]
  datoAvatars: readonly GamificationAvatar[]
  purchases: readonly GamificationPurchase[]
}

/** What the member doesn't have yet, the cheapest first. The editors may not have written of an avatar yet. */
export const avatarsForSale = ({ items, datoAvatars, purchases }: Lists) =>
  items
    .map((item) => ({ item, datoAvatar: datoAvatars.find(({ code }) => code === item.code) }))
    .filter(({ item, datoAvatar }) => {
      const isFree = datoAvatar !== undefined && !datoAvatar.points
      return !isFree && !purchases.some((purchase) => purchase.item.code === item.code)
    })
    .sort((a, b) => a.item.points - b.item.points)
