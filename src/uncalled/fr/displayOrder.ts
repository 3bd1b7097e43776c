import type { StoreType } from '@/fr-mobile/shopping/stores'

const PRODUCT_STORES = ['glasses', 'contactLenses', 'wellbeing'] as const satisfies StoreType[]

/** In which order the stores show what they sell, when they do so side by side. */
export type KivoShopDisplayOrder = readonly (typeof PRODUCT_STORES)[number][]

/** Each of the three stores once. */
export const isKivoShopDisplayOrder = (value: unknown): value is KivoShopDisplayOrder =>
  Array.isArray(value) &&
  value.length === PRODUCT_STORES.length &&
  PRODUCT_STORES.every((store) => value.includes(store))
