// The storefront's answers, with the fields that `documents.ts` selects. Its editors may leave out any of them.

interface Value {
  value?: string | null
}
type Field = Value | null | undefined

interface Reference<Node> {
  reference?: Node | null
}
interface References<Node> {
  references?: { nodes: readonly Node[] } | null
}

export interface ImageNode {
  url: string
  originalWidth?: number | null
  originalHeight?: number | null
}

export interface MoneyNode {
  /** "10.7" */
  amount: string
  currencyCode: string
}

/** An entry that editors fill in: a tag, a brand, an ingredient. Each kind has fields of its own. */
interface Metaobject {
  __typename: string
}

export interface TagNode extends Metaobject {
  text?: Field
  icon?: Field
}
export interface ItemNode extends Metaobject {
  name?: Field
  icon?: Field
  description?: Field
}
export interface LinkNode extends Metaobject {
  title?: Field
  url?: Field
}

export interface BrandNode extends Metaobject {
  id?: string
  name?: Field
  description?: Field
  logo?: Reference<{ __typename: string; image?: ImageNode | null }> | null
  supplier?: Reference<{ __typename: string; id?: string; deliveryEstimation?: Field }> | null
}

export interface InfosNode extends Metaobject {
  subtitle?: Field
  tags?: References<TagNode> | null
  yukaScore?: Field
  description?: Field
  brand?: Reference<BrandNode> | null
}

export interface IngredientNode extends Metaobject {
  description?:
    ({ __typename: string } & Reference<Metaobject & { name?: Field; description?: Field }>) | null
  info?: Field
}

export interface VariantNode {
  availableForSale?: boolean | null
  id: string
  title: string
  price: MoneyNode
  compareAtPrice?: MoneyNode | null
  product: { id: string; title: string }
  image?: ImageNode | null
}

export interface ProductNode {
  availableForSale?: boolean | null
  id: string
  title: string
  description: string
  searchTags: readonly string[]
  images: { nodes: readonly ImageNode[] }
  variants: { nodes: readonly VariantNode[] }
  infos?: Reference<InfosNode> | null
  howToUse?: Reference<Metaobject & { items?: References<ItemNode> | null }> | null
  composition?: Reference<
    Metaobject & {
      ingredients?: References<IngredientNode> | null
      tags?: References<TagNode> | null
      description?: Field
      full?: Field
    }
  > | null
  about?: Reference<
    Metaobject & {
      items?: References<ItemNode> | null
      features?: References<ItemNode> | null
      link?: Reference<LinkNode> | null
    }
  > | null
  specifications?: Reference<
    Metaobject & { items?: References<ItemNode> | null; details?: References<ItemNode> | null }
  > | null
}

export interface CollectionNode {
  id: string
  title: string
  order?: Field
  shopListed?: Field
  spaceSlug?: Field
  tags?: References<TagNode> | null
  products: { nodes: readonly ProductNode[] }
}

export interface ShopCartLine {
  id: string
  quantity: number
  /** The variant that is bought. */
  merchandise: {
    id: string
    title: string
    image?: { url: string } | null
    price: MoneyNode
    compareAtPrice?: MoneyNode | null
    product: {
      id: string
      title: string
      infos?:
        ({ __typename: string } & Reference<Metaobject & { brand?: Reference<BrandNode> | null }>) | null
    }
  }
}

/** A cart, which the storefront keeps and works out. */
export interface ShopCart {
  id: string
  /** Where it is paid. */
  checkoutUrl?: string | null
  lines: { nodes: readonly ShopCartLine[] }
  cost: { subtotalAmount: MoneyNode; totalAmount: MoneyNode }
  discountCodes?: readonly { code: string; applicable: boolean }[]
  discountAllocations?: readonly { discountedAmount: { amount: string } }[]
}
