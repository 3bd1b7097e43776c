import type {
  BrandNode,
  CollectionNode,
  ImageNode,
  IngredientNode,
  ItemNode,
  LinkNode,
  MoneyNode,
  ProductNode,
  TagNode,
  VariantNode,
} from './nodes'
import type {
  ShopBrand,
  ShopCollection,
  ShopComposition,
  ShopImage,
  ShopIngredient,
  ShopItemWithDescription,
  ShopItemWithIcon,
  ShopLinkWithTitle,
  ShopPrice,
  ShopProduct,
  ShopProductInfos,
  ShopTag,
  ShopVariant,
} from './records'

// What the storefront's editors have left incomplete is dropped in silence: it never costs more than itself.

/** The storefront's own tag of what is on sale, which isn't a word to search for. */
export const LIVE_TAG = 'live'

const isMetaobject = <Node extends { __typename: string }>(node: Node | null | undefined): node is Node =>
  node?.__typename === 'Metaobject'

const textOf = (field: { value?: string | null } | null | undefined) => field?.value ?? undefined

/** The whole number with which a text begins. */
function wholeNumber(text: string | undefined) {
  const number = Number.parseInt(text ?? '', 10)
  return Number.isNaN(number) ? undefined : number
}

/** What `map` makes of the nodes, without those of which it makes nothing. */
const keep = <Node, Value>(nodes: readonly Node[] | undefined, map: (node: Node) => Value | undefined) =>
  (nodes ?? []).flatMap((node) => map(node) ?? [])

function pairOf<First extends string, Second extends string>(
  node: { __typename: string } & { [Name in First | Second]?: { value?: string | null } | null },
  first: First,
  second: Second,
) {
  const one = textOf(node[first])
  const other = textOf(node[second])
  return isMetaobject(node) && one && other
    ? ({ [first]: one, [second]: other } as Record<First | Second, string>)
    : undefined
}

export const getTags = (nodes: readonly TagNode[]): ShopTag[] =>
  keep(nodes, (node) => pairOf(node, 'text', 'icon'))
export const getItemsWithIcons = (nodes: readonly ItemNode[]): ShopItemWithIcon[] =>
  keep(nodes, (node) => pairOf(node, 'name', 'icon'))
export const getItemsWithDescription = (nodes: readonly ItemNode[]): ShopItemWithDescription[] =>
  keep(nodes, (node) => pairOf(node, 'name', 'description'))
export const getLinkWithTitle = (node: LinkNode): ShopLinkWithTitle | undefined =>
  pairOf(node, 'title', 'url')

export function getImage(node: ImageNode): ShopImage | undefined {
  const { url, originalWidth, originalHeight } = node
  return originalWidth && originalHeight ? { url, originalWidth, originalHeight } : undefined
}

const priceOf = ({ amount, currencyCode }: MoneyNode): ShopPrice => ({ amount: Number(amount), currencyCode })

function getVariant(node: VariantNode): ShopVariant | undefined {
  const { id, title, price, compareAtPrice, product } = node
  const image = node.image?.url ? getImage(node.image) : undefined
  if (node.availableForSale === false || !image) return undefined
  return {
    id,
    title,
    price: priceOf(price),
    compareAtPrice: compareAtPrice ? priceOf(compareAtPrice) : undefined,
    product: { id: product.id, title: product.title },
    image,
  }
}

function estimationOf(text: string | undefined): [number, number] | undefined {
  try {
    const days: unknown = JSON.parse(text ?? '')
    const [min, max] = Array.isArray(days) ? (days as unknown[]) : []
    return typeof min === 'number' && typeof max === 'number' ? [min, max] : undefined
  } catch {
    return undefined
  }
}

export function getBrand(node: BrandNode | null | undefined): ShopBrand | undefined {
  if (!isMetaobject(node)) return undefined
  const [name, description] = [textOf(node.name), textOf(node.description)]
  const picture = node.logo?.reference?.__typename === 'MediaImage' ? node.logo.reference.image : undefined
  const logo = picture?.url ? getImage(picture) : undefined
  const supplier = node.supplier?.reference
  const deliveryEstimation = estimationOf(textOf(supplier?.deliveryEstimation))
  if (!name || !description || !logo || !isMetaobject(supplier) || !supplier.id || !deliveryEstimation)
    return undefined
  return { name, description, logo, supplierId: supplier.id, deliveryEstimation }
}

function getInfos({ infos }: ProductNode): ShopProductInfos | undefined {
  const node = infos?.reference
  const description = isMetaobject(node) ? textOf(node.description) : undefined
  const brand = getBrand(node?.brand?.reference)
  if (!node || !description || !brand) return undefined
  return {
    subtitle: textOf(node.subtitle),
    tags: getTags(node.tags?.references?.nodes ?? []),
    yukaScore: wholeNumber(textOf(node.yukaScore)),
    description,
    brand,
  }
}

function getIngredient(node: IngredientNode): ShopIngredient | undefined {
  const about = node.description?.__typename === 'MetaobjectField' ? node.description.reference : undefined
  const name = isMetaobject(about) ? textOf(about.name) : undefined
  if (!isMetaobject(node) || !name) return undefined
  return { name, description: textOf(about?.description), info: textOf(node.info) }
}

function getComposition({ composition }: ProductNode): ShopComposition | undefined {
  const node = composition?.reference
  if (!isMetaobject(node)) return undefined
  return {
    tags: getTags(node.tags?.references?.nodes ?? []),
    description: textOf(node.description),
    ingredients: keep(node.ingredients?.references?.nodes, getIngredient),
    full: textOf(node.full),
  }
}

function getHowToUse({ howToUse }: ProductNode) {
  const node = howToUse?.reference
  const items = isMetaobject(node) ? node.items?.references?.nodes : undefined
  return items && { items: getItemsWithIcons(items) }
}

function getAbout({ about }: ProductNode) {
  const node = about?.reference
  const items = isMetaobject(node) ? node.items?.references?.nodes : undefined
  if (!node || !items) return undefined
  return {
    items: getItemsWithIcons(items),
    features: getItemsWithDescription(node.features?.references?.nodes ?? []),
    link: node.link?.reference ? getLinkWithTitle(node.link.reference) : undefined,
  }
}

function getSpecifications({ specifications }: ProductNode) {
  const node = specifications?.reference
  const items = isMetaobject(node) ? node.items?.references?.nodes : undefined
  if (!node || !items) return undefined
  return {
    items: getItemsWithDescription(items),
    details: getItemsWithDescription(node.details?.references?.nodes ?? []),
  }
}

/** Nothing for a product that isn't sold, or that is neither for care nor a device. */
export function getProduct(node: ProductNode): ShopProduct | undefined {
  const infos = getInfos(node)
  const images = keep(node.images.nodes, getImage)
  if (node.availableForSale === false || !infos || !images.length) return undefined
  const { id, title, description } = node
  const searchTags = node.searchTags.filter((tag) => tag !== LIVE_TAG)
  const product = {
    id,
    title,
    description,
    searchTags,
    images,
    variants: keep(node.variants.nodes, getVariant),
    variantsCount: node.variants.nodes.length,
    infos,
  }

  const composition = getComposition(node)
  if (composition) return { ...product, composition, howToUse: getHowToUse(node) }
  const about = getAbout(node)
  const specifications = getSpecifications(node)
  return about && specifications && { ...product, about, specifications }
}

export function getCollection(node: CollectionNode): ShopCollection | undefined {
  const products = keep(node.products.nodes, getProduct)
  if (!products.length) return undefined
  return {
    id: node.id,
    title: node.title,
    tags: getTags(node.tags?.references?.nodes ?? []),
    order: wholeNumber(textOf(node.order)) ?? 0,
    shopListed: textOf(node.shopListed) === 'true',
    spaceSlug: textOf(node.spaceSlug),
    products,
  }
}

/** The shop lists the highest `order` first, and leaves equal ones as the storefront gave them. */
export const getCollections = (nodes: readonly CollectionNode[] | undefined) =>
  keep(nodes, getCollection).sort((a, b) => b.order - a.order)
