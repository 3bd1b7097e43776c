import type { ComponentType } from 'react'
import type { Store } from '../../../shopping/stores'

type Content = () => Promise<{ default: ComponentType<{ storeFeature?: string }> }>

/** What each tab shows. `storeFeature` names a place in it, such as a kind of lens. */
export const storeContents: Record<Store['type'] | 'allOffers', Content> = {
  allOffers: () => import('../all-offers/AllOffersNav'),
  glasses: () => import('../glasses/catalogue/EyewearStoreNav'),
  contactLenses: () => import('../lenses/catalogue/ContactLensesNav'),
  kids: () => import('../glasses/kids/EyewearKidsNav'),
  wellbeing: () => import('../wellbeing/WellbeingNav'),
}
