import { useMemo } from 'react'
import { isApiError } from '@/api-sdk/core'
import type { ContactLensCartItemType, NewCartItem } from '@/api-sdk/fr/contactLensCart'
import {
  useContactLensSearchProductVariationByCorrectionQuery,
  type ContactLensProduct,
} from '@/api-sdk/fr/contactLenses'
import { boxesOf, chosenCorrection, type EyeChoice } from './lensChoice'

/** The lens that has all the chosen values, as the cart takes it. */
export function useChosenLens(product: ContactLensProduct, type: ContactLensCartItemType, choice: EyeChoice) {
  const quantity = boxesOf(choice)
  const correction = chosenCorrection(product, choice)
  const isWanted = correction !== undefined && quantity > 0
  const { data, error, isFetching, refetch } = useContactLensSearchProductVariationByCorrectionQuery(
    product.id,
    correction ?? {},
    { enabled: isWanted },
  )
  const sku = isWanted ? data?.sku : undefined
  const isNotMade = isApiError(error) && error.status === 404
  const hasFailed = isWanted && !sku && !isFetching && error !== null
  return {
    item: useMemo<NewCartItem | undefined>(
      () => (sku ? { sku, type, quantity } : undefined),
      [sku, type, quantity],
    ),
    isLookingUp: isWanted && !sku && isFetching,
    isUnfinished: quantity > 0 && correction === undefined,
    problem: hasFailed ? (isNotMade ? ('notMade' as const) : ('notFound' as const)) : undefined,
    lookUpAgain: refetch,
  }
}
