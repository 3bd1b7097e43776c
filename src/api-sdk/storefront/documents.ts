import { setting } from '@/platform/settings'

// What the app asks the storefront. Its editors' own fields lie in one namespace, under their names in snake_case;
// aliases give them the names of `nodes.ts`. The local storefront refuses a field that doesn't exist.

const NAMESPACE = setting('SHOPIFY_METAFIELD_NAMESPACE') ?? 'kivo'
const toSnakeCase = (name: string) => name.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`)

/** An editors' field of a product, a collection or the shop. */
const metafield = (name: string, selection = 'value') =>
  `${name}: metafield(namespace: "${NAMESPACE}", key: "${toSnakeCase(name)}") { ${selection} }`
/** A field of one of their entries. */
const field = (name: string, selection = 'value') =>
  `${name}: field(key: "${toSnakeCase(name)}") { ${selection} }`

const entry = (...fields: string[]) => `__typename ... on Metaobject { ${fields.join(' ')} }`
const entries = (...fields: string[]) => `references(first: 50) { nodes { ${entry(...fields)} } }`

const IMAGE = 'url originalWidth: width originalHeight: height'
const MONEY = 'amount currencyCode'
const TAGS = entries(field('text'), field('icon'))
const ITEMS_WITH_ICONS = entries(field('name'), field('icon'))
const ITEMS_WITH_DESCRIPTION = entries(field('name'), field('description'))

const BRAND = `reference { ${entry(
  'id',
  field('name'),
  field('description'),
  field('logo', `reference { __typename ... on MediaImage { image { ${IMAGE} } } }`),
  field('supplier', `reference { ${entry('id', field('deliveryEstimation'))} }`),
)} }`

const INFOS = entry(
  field('subtitle'),
  field('tags', TAGS),
  field('yukaScore'),
  field('description'),
  field('brand', BRAND),
)
const COMPOSITION = entry(
  field(
    'ingredients',
    entries(
      field('description', `__typename reference { ${entry(field('name'), field('description'))} }`),
      field('info'),
    ),
  ),
  field('tags', TAGS),
  field('description'),
  field('full'),
)
const ABOUT = entry(
  field('items', ITEMS_WITH_ICONS),
  field('features', ITEMS_WITH_DESCRIPTION),
  field('link', `reference { ${entry(field('title'), field('url'))} }`),
)
const SPECIFICATIONS = entry(field('items', ITEMS_WITH_DESCRIPTION), field('details', ITEMS_WITH_DESCRIPTION))

const PRODUCT = `fragment Product on Product {
  availableForSale id title description searchTags: tags
  images(first: 10) { nodes { ${IMAGE} } }
  variants(first: 20) {
    nodes {
      availableForSale id title
      price { ${MONEY} } compareAtPrice { ${MONEY} }
      product { id title }
      image { ${IMAGE} }
    }
  }
  ${metafield('infos', `reference { ${INFOS} }`)}
  ${metafield('howToUse', `reference { ${entry(field('items', ITEMS_WITH_ICONS))} }`)}
  ${metafield('composition', `reference { ${COMPOSITION} }`)}
  ${metafield('about', `reference { ${ABOUT} }`)}
  ${metafield('specifications', `reference { ${SPECIFICATIONS} }`)}
}`

export const COLLECTIONS = `query getCollections($languageCode: LanguageCode!) @inContext(language: $languageCode) {
  collections(first: 50) {
    nodes {
      id title
      ${metafield('draft')} ${metafield('order')} ${metafield('shopListed')} ${metafield('spaceSlug')}
      ${metafield('tags', TAGS)}
      products(first: 50) { nodes { ...Product } }
    }
  }
}
${PRODUCT}`

export const ONE_PRODUCT = `query getProduct($productId: ID!, $languageCode: LanguageCode!) @inContext(language: $languageCode) {
  product(id: $productId) { ...Product }
}
${PRODUCT}`

export const SPACE_PRODUCTS = `query getSpaceProducts($tag: String!, $languageCode: LanguageCode!) @inContext(language: $languageCode) {
  search(query: $tag, types: PRODUCT, first: 20) { nodes { __typename ...Product } }
}
${PRODUCT}`

export const SHOP_METADATA = `query getShopMetadata($languageCode: LanguageCode!) @inContext(language: $languageCode) {
  shop { ${metafield('deliveryFees')} }
}`

const CART = `fragment Cart on Cart {
  id checkoutUrl
  lines(first: 100) {
    nodes {
      id quantity
      merchandise {
        ... on ProductVariant {
          id title image { url } price { ${MONEY} } compareAtPrice { ${MONEY} }
          product { id title ${metafield('infos', `__typename reference { ${entry(field('brand', BRAND))} }`)} }
        }
      }
    }
  }
  cost { subtotalAmount { ${MONEY} } totalAmount { ${MONEY} } }
  discountCodes { code applicable }
  discountAllocations { discountedAmount { amount } }
}`

export const GET_CART = `query getCart($cartId: ID!, $languageCode: LanguageCode!) @inContext(language: $languageCode) {
  cart(id: $cartId) { ...Cart }
}
${CART}`

/** A write to the cart. Each answers with the whole cart, or says what was wrong. */
const write = (name: string, root: string, variables: Record<string, string>) => {
  const declared = Object.entries(variables).map(([variable, type]) => `$${variable}: ${type}`)
  const given = Object.keys(variables).map((variable) => `${variable}: $${variable}`)
  return `mutation ${name}(${[...declared, '$languageCode: LanguageCode!'].join(', ')}) @inContext(language: $languageCode) {
  written: ${root}(${given.join(', ')}) { cart { ...Cart } userErrors { code field message } }
}
${CART}`
}

export const CREATE_CART = write('createCart', 'cartCreate', { input: 'CartInput' })
export const ADD_CART_LINES = write('addCartLine', 'cartLinesAdd', {
  cartId: 'ID!',
  lines: '[CartLineInput!]!',
})
export const UPDATE_CART_LINES = write('updateCartLineQuantity', 'cartLinesUpdate', {
  cartId: 'ID!',
  lines: '[CartLineUpdateInput!]!',
})
export const REMOVE_CART_LINES = write('removeCartLine', 'cartLinesRemove', {
  cartId: 'ID!',
  lineIds: '[ID!]!',
})
export const SET_DISCOUNT_CODES = write('setDiscount', 'cartDiscountCodesUpdate', {
  cartId: 'ID!',
  discountCodes: '[String!]!',
})
export const SET_BUYER_IDENTITY = write('updateCartBuyerIdentity', 'cartBuyerIdentityUpdate', {
  cartId: 'ID!',
  buyerIdentity: 'CartBuyerIdentityInput!',
})
