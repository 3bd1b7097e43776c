import type { ComponentType } from 'react'
import type { Store } from '../../../shopping/stores'

type Content = () => Promise<{ default: ComponentType<{ storeFeature?: string }> }>

/** What each tab shows. `storeFeature` names a place in it, such as a kind of lens. */
export const storeContents: Record<Store['type'] | 'allOffers', Content> = {
  allOffers: () => import('../all-offers/AllOffersNav'),
  contactLenses: () => import('../lenses/catalogue/ContactLensesNav'),
  wellbeing: () => import('../wellbeing/WellbeingNav'),
}
