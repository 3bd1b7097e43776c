import { buildSchema } from 'graphql'

/** What the app uses of the storefront's public API. A document that asks for anything else is refused. */
export const schema = buildSchema(`
directive @inContext(language: LanguageCode) on QUERY | MUTATION

scalar Decimal
scalar URL
enum LanguageCode { EN FR }
enum CurrencyCode { EUR }
enum SearchType { ARTICLE PAGE PRODUCT }
enum CountryCode { FR }

type Query {
  shop: Shop!
  collections(first: Int!): CollectionConnection!
  product(id: ID): Product
  search(query: String!, types: [SearchType!], first: Int!): SearchResultItemConnection!
  cart(id: ID!): Cart
}

type Mutation {
  cartCreate(input: CartInput): CartPayload
  cartLinesAdd(cartId: ID!, lines: [CartLineInput!]!): CartPayload
  cartLinesUpdate(cartId: ID!, lines: [CartLineUpdateInput!]!): CartPayload
  cartLinesRemove(cartId: ID!, lineIds: [ID!]!): CartPayload
  cartDiscountCodesUpdate(cartId: ID!, discountCodes: [String!]!): CartPayload
  cartBuyerIdentityUpdate(cartId: ID!, buyerIdentity: CartBuyerIdentityInput!): CartPayload
}

input CartInput { lines: [CartLineInput!] discountCodes: [String!] }
input CartLineInput { merchandiseId: ID! quantity: Int }
input CartLineUpdateInput { id: ID! merchandiseId: ID quantity: Int! }
input CartBuyerIdentityInput { email: String countryCode: CountryCode }
type CartPayload { cart: Cart userErrors: [CartUserError!]! }
type CartUserError { code: String field: [String!] message: String! }

type Metafield { value: String! reference: MetafieldReference references(first: Int!): MetafieldReferenceConnection }
type Metaobject { id: ID! field(key: String!): MetaobjectField }
type MetaobjectField { value: String reference: MetafieldReference references(first: Int!): MetafieldReferenceConnection }
type MediaImage { image: Image }
union MetafieldReference = MediaImage | Metaobject | Product
type MetafieldReferenceConnection { nodes: [MetafieldReference!]! }

type Shop { metafield(namespace: String, key: String!): Metafield }
type Image { url: URL! width: Int height: Int }
type ImageConnection { nodes: [Image!]! }
type MoneyV2 { amount: Decimal! currencyCode: CurrencyCode! }

type Collection {
  id: ID!
  title: String!
  metafield(namespace: String, key: String!): Metafield
  products(first: Int!): ProductConnection!
}
type CollectionConnection { nodes: [Collection!]! }
type Product {
  id: ID!
  title: String!
  description: String!
  availableForSale: Boolean!
  tags: [String!]!
  images(first: Int!): ImageConnection!
  variants(first: Int!): ProductVariantConnection!
  metafield(namespace: String, key: String!): Metafield
}
type ProductConnection { nodes: [Product!]! }
type ProductVariant {
  id: ID!
  title: String!
  availableForSale: Boolean!
  price: MoneyV2!
  compareAtPrice: MoneyV2
  image: Image
  product: Product!
}
type ProductVariantConnection { nodes: [ProductVariant!]! }

type Article { id: ID! }
union SearchResultItem = Article | Product
type SearchResultItemConnection { nodes: [SearchResultItem!]! }

type Cart {
  id: ID!
  checkoutUrl: URL!
  lines(first: Int!): CartLineConnection!
  cost: CartCost!
  discountCodes: [CartDiscountCode!]!
  discountAllocations: [CartDiscountAllocation!]!
}
type CartLineConnection { nodes: [CartLine!]! }
type CartLine { id: ID! quantity: Int! merchandise: Merchandise! }
union Merchandise = ProductVariant
type CartCost { subtotalAmount: MoneyV2! totalAmount: MoneyV2! }
type CartDiscountCode { code: String! applicable: Boolean! }
type CartDiscountAllocation { discountedAmount: MoneyV2! }
`)
