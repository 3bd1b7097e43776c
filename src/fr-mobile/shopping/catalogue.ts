import { useApiQuery, type CallerOptions } from '@/api-sdk/core'
import { getCollections, getProduct } from '@/api-sdk/storefront/mappers'
import type { ProductNode } from '@/api-sdk/storefront/nodes'
import type { ShopCollection, ShopMetadata, ShopProduct } from '@/api-sdk/storefront/records'
import { languageCodeOf, shopifySdk } from '@/api-sdk/storefront/shopifySdk'
import { useLanguage } from '@/foundation/texts'
import { useFrConfig } from '../config'

type Options = Pick<CallerOptions<unknown>, 'enabled'>

/** What somebody looks at in a shop for their health stays off the disk. */
const asRead = { shape: 'unknown', saved: false } as const

// Each of these stays the same function, or the list would be worked out anew at each drawing.
const all = (collections: unknown) => collections as ShopCollection[]
const listed = (collections: unknown) => all(collections).filter(({ shopListed }) => shopListed)
const asProduct = (answer: unknown) => {
  const { product } = answer as { product?: ProductNode | null }
  return product ? (getProduct(product) ?? null) : null
}
const asProducts = (answer: unknown) => {
  const { search } = answer as { search?: { nodes: (ProductNode & { __typename: string })[] } | null }
  return (search?.nodes ?? []).flatMap((node) =>
    node.__typename === 'Product' ? (getProduct(node) ?? []) : [],
  )
}

function useCollections<Out>(select: (collections: unknown) => Out, { enabled }: Options = {}) {
  const languageCode = languageCodeOf(useLanguage())
  const withDrafts = useFrConfig().env !== 'prod'
  return useApiQuery<unknown, Out>(
    ['shopify', 'collections', languageCode, withDrafts],
    async () => {
      const ask = withDrafts ? shopifySdk.getDraftCollections : shopifySdk.getCollections
      return getCollections((await ask({ languageCode })).collections?.nodes)
    },
    { ...asRead, select, enabled },
  )
}

/** What the shop lists, the highest `order` first. */
export const useShopCollections = (options?: Options) => useCollections(listed, options)

/** Listed or not. Null when there is none with that id. */
export function useCollectionById(collectionId: string, options?: Options) {
  const collections = useCollections(all, options)
  return {
    ...collections,
    data: collections.data && (collections.data.find(({ id }) => id === collectionId) ?? null),
  }
}

/** Null when it isn't sold. */
export function useProduct({ productId }: { productId: string }, { enabled }: Options = {}) {
  const languageCode = languageCodeOf(useLanguage())
  return useApiQuery<unknown, ShopProduct | null>(
    ['shopify', 'product', productId, languageCode],
    () => shopifySdk.getProduct({ productId, languageCode }),
    { ...asRead, select: asProduct, enabled },
  )
}

/** What helps with the topic of a health space. */
export function useSpaceProducts({ spaceSlug }: { spaceSlug: string }, { enabled }: Options = {}) {
  const languageCode = languageCodeOf(useLanguage())
  return useApiQuery<unknown, ShopProduct[]>(
    ['shopify', 'spaceProducts', spaceSlug, languageCode],
    () => shopifySdk.getSpaceProducts({ spaceSlug, languageCode }),
    { ...asRead, select: asProducts, enabled },
  )
}

/** An editor's slip in it costs the fees, not the page. */
function readDeliveryFees(text: string | null | undefined): ShopMetadata['deliveryFees'] {
  try {
    const fees: unknown = JSON.parse(text ?? '')
    return typeof fees === 'object' && fees !== null ? fees : undefined
  } catch {
    return undefined
  }
}
const asMetadata = (answer: unknown): ShopMetadata => {
  const { shop } = answer as Awaited<ReturnType<typeof shopifySdk.getShopMetadata>>
  return { deliveryFees: readDeliveryFees(shop.deliveryFees?.value) }
}

export function useShopMetadata({ enabled }: Options = {}) {
  const languageCode = languageCodeOf(useLanguage())
  return useApiQuery<unknown, ShopMetadata>(
    ['shopify', 'metadata', languageCode],
    () => shopifySdk.getShopMetadata({ languageCode }),
    { ...asRead, select: asMetadata, enabled },
  )
}
