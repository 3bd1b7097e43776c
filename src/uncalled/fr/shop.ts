import { EYEWEAR_KID_AGE_TRAITS } from '@/api-sdk/fr/glasses'
import { shopifySdk } from '@/api-sdk/storefront/shopifySdk'
import { cartChange } from '@/fr-mobile/shopping/cart'
import type { FrT } from '@/fr-mobile/typed'

export const useUpdateCartBuyerIdentity = cartChange(shopifySdk.updateCartBuyerIdentity)

/** The age that a child's frame is made for: the first that it names. */
export function localizeAge(traits: readonly string[] | undefined, t: FrT) {
  const age = traits?.find((trait) => trait.startsWith('age_'))
  const known = EYEWEAR_KID_AGE_TRAITS.find((trait) => trait === age)
  return known && t(`eyewear:kids.${known}`)
}
