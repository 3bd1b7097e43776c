/*
 * Builds, for one language and one media address, the nested objects that the GraphQL schema is
 * resolved against. Small helpers wrap texts, entries and lists as fields, and the product,
 * variant and collection builders put these together. Lists, single fields and a variant's product
 * are functions, which the default resolver of graphql calls with the query's arguments. The stock
 * is read while the objects are built, so a product that sold out since the last request shows as
 * such in the next.
 */
import type { Texts } from '../content/write'
import { deliveryFees, type Brand, type Collection, type Product } from './products'
import type { Stock } from './stock'

// Writes the sample products in the storefront's own form: what editors fill in lies in fields with a key each, and
// entries refer to one another. A key that no editor knows is refused, as a misspelt one would otherwise be empty.

type Language = 'fr' | 'en'
export interface Page {
  language: Language
  /** Where the pictures are. */
  media: string
  /**
   * It is read and not copied, so products that are stocked up later are found too.
   */
  stock: Stock
}

/** A list is always asked for with the most that it may hold. */
export const listOf =
  <Node>(nodes: Node[]) =>
  ({ first }: { first: number }) => ({ nodes: nodes.slice(0, first) })

/**
 * At most one of the three is set by the helpers below: text in `value`, one entry in `reference`,
 * or several in `references`, which is a function because the query passes `first`.
 */
interface Field {
  value?: string
  reference?: object
  references?: ReturnType<typeof listOf<object>>
}
/**
 * A key that is present but undefined is known and has no content, which a query sees as null. A
 * key that is absent makes the read fail.
 */
type Fields = Record<string, Field | undefined>

/**
 * The `in` check is what tells an empty field from an unknown one. For a product without
 * `howToUse`, the key `how_to_use` is still there and reads as undefined, while `howtouse` throws.
 */
const keyed = (fields: Fields) => ({
  read(key: string) {
    if (!(key in fields)) throw new Error(`No field '${key}'`)
    return fields[key]
  },
})

/** An editors' entry. The app asks only for the ids of brands and suppliers. */
function entry(fields: Fields, id?: string) {
  // An entry without an id still answers its fields, but the schema has `id: ID!`, so a query that
  // asks for that id gets an error.
  const { read } = keyed(fields)
  const field = ({ key }: { key: string }) => read(key)
  return { __typename: 'Metaobject', id, field }
}

/** The fields that editors have added to a product, a collection or the shop. */
function metafields(fields: Fields) {
  const { read } = keyed(fields)
  // The schema lets a query leave out the namespace, but then the comparison fails and the read is
  // refused.
  return ({ namespace, key }: { namespace: string; key: string }) => {
    if (namespace !== 'kivo') throw new Error(`No namespace '${namespace}'`)
    const found = read(key)
    // A metafield's value may not be null in the schema, unlike that of an entry's field. So one
    // that only refers to something gets an empty text, and a real value overrides it because it
    // is spread last.
    return found && { value: '', ...found }
  }
}

/**
 * Only undefined leaves the field empty: 0 becomes "0" and false becomes "false", so an order of 0
 * still arrives.
 */
const plain = (value: string | number | boolean | undefined): Field | undefined =>
  value === undefined ? undefined : { value: String(value) }
const to = (reference: object): Field => ({ reference })
/**
 * An empty list still makes a field, with no nodes in it. That differs from a missing field, which
 * is null.
 */
const toAll = (nodes: object[]): Field => ({ references: listOf(nodes) })

/** The storefront's form of a text with paragraphs. */
const richText = (text: string) =>
  JSON.stringify({
    type: 'root',
    children: text
      .split('\n\n')
      .map((paragraph) => ({ type: 'paragraph', children: [{ type: 'text', value: paragraph }] })),
  })

/**
 * Rounds to cents, which removes the tail that subtracting binary fractions can leave. The text
 * has no fixed number of decimals: 10.7 gives "10.7" and 129 gives "129".
 */
export const money = (amount: number) => ({
  amount: String(Math.round(amount * 100) / 100),
  currencyCode: 'EUR',
})

/** A product's pictures stand upright. */
const WIDTH = 750
const HEIGHT = 858

export function writeCatalogue({ language, media, stock }: Page) {
  // French puts a space before these signs, and it becomes a non-breaking one so that "40 €" does
  // not split across two lines. English texts pass unchanged.
  const say = (texts: Texts) => (language === 'fr' ? texts.fr.replace(/ (?=[:;?!€%])/g, '\u00a0') : texts.en)
  const image = (picture: string, width = WIDTH, height = HEIGHT) => ({
    url: `${media}${picture}.svg`,
    width,
    height,
  })
  const tag = ({ text, icon }: { text: Texts; icon: string }) =>
    entry({ text: plain(say(text)), icon: plain(icon) })
  const item = ({ name, icon }: { name: Texts; icon: string }) =>
    entry({ name: plain(say(name)), icon: plain(icon) })
  // The description becomes rich text here and stays plain text in `specified`, so the two can't
  // be swapped although they take the same input.
  const described = ({ name, description }: { name: Texts; description: Texts }) =>
    entry({ name: plain(say(name)), description: plain(richText(say(description))) })
  const specified = ({ name, description }: { name: Texts; description: Texts }) =>
    entry({ name: plain(say(name)), description: plain(say(description)) })

  // The estimate travels as JSON in a text field: [2, 4] becomes "[2,4]". Brand and supplier are
  // the two entries that get an id.
  const brand = ({ id, name, description, logo, supplier }: Brand) =>
    entry(
      {
        name: plain(name),
        description: plain(richText(say(description))),
        logo: to({ __typename: 'MediaImage', image: image(logo.picture, logo.width, logo.height) }),
        supplier: to(
          entry({ delivery_estimation: plain(JSON.stringify(supplier.deliveryEstimation)) }, supplier.id),
        ),
      },
      id,
    )

  // `info` and `description` are optional, and `plain` turns a missing one into an empty field, so
  // the entry keeps the same keys for each ingredient.
  const ingredient = ({
    name,
    info,
    description,
  }: NonNullable<Product['composition']>['ingredients'][number]) =>
    entry({
      info: plain(info && say(info)),
      description: to(
        entry({ name: plain(say(name)), description: plain(description && richText(say(description))) }),
      ),
    })

  // Availability belongs to the whole product, so its variants sell out together. The picture
  // falls back to the product's first one.
  const variant = (
    one: Product,
    { id, title, price, compareAtPrice, picture }: Product['variants'][number],
  ) => ({
    __typename: 'ProductVariant',
    id: `gid://shopify/ProductVariant/${id}`,
    title: typeof title === 'string' ? title : say(title),
    availableForSale: !stock.soldOut.has(one.id),
    price: money(price),
    compareAtPrice: compareAtPrice === undefined ? null : money(compareAtPrice),
    image: image(picture ?? one.pictures[0] ?? ''),
    // This has to stay a function. `product` builds its variants at once, so building the product
    // here at once too would recurse without end.
    product: () => product(one),
  })

  // Optional parts keep their key even when they are undefined, which makes their metafield null
  // instead of an error. Lists inside a part that exists, such as its tags, become empty ones.
  function product(one: Product) {
    const { about, composition, howToUse, specifications } = one
    return {
      __typename: 'Product',
      id: `gid://shopify/Product/${one.id}`,
      title: say(one.title),
      description: say(one.description),
      availableForSale: !stock.soldOut.has(one.id),
      tags: one.searchTags,
      images: listOf(one.pictures.map((picture) => image(picture))),
      variants: listOf(one.variants.map((each) => variant(one, each))),
      metafield: metafields({
        infos: to(
          entry({
            subtitle: plain(say(one.subtitle)),
            tags: toAll((one.tags ?? []).map(tag)),
            yuka_score: plain(one.yukaScore),
            description: plain(richText(say(one.description))),
            brand: to(brand(one.brand)),
          }),
        ),
        how_to_use: howToUse && to(entry({ items: toAll(howToUse.map(item)) })),
        composition:
          composition &&
          to(
            entry({
              tags: toAll((composition.tags ?? []).map(tag)),
              ingredients: toAll(composition.ingredients.map(ingredient)),
              description: plain(composition.description && richText(say(composition.description))),
              full: plain(composition.full && richText(say(composition.full))),
            }),
          ),
        about:
          about &&
          to(
            entry({
              items: toAll(about.items.map(item)),
              features: toAll((about.features ?? []).map(described)),
              link:
                about.link && to(entry({ title: plain(say(about.link.title)), url: plain(about.link.url) })),
            }),
          ),
        specifications:
          specifications &&
          to(
            entry({
              items: toAll(specifications.items.map(specified)),
              details: toAll((specifications.details ?? []).map(described)),
            }),
          ),
      }),
    }
  }

  // Keeps the order of the collection's own list, and leaves out an id that the stock doesn't
  // have.
  const productsOf = ({ products }: Collection) =>
    products.flatMap((id) => stock.products.find((one) => one.id === id) ?? []).map(product)

  // A draft is built like the others and only marked by its `draft` field, so whoever lists
  // collections has to look at it.
  const collection = (one: Collection) => ({
    id: one.id,
    title: say(one.title),
    metafield: metafields({
      draft: plain(one.isDraft),
      order: plain(one.order),
      shop_listed: plain(one.shopListed),
      space_slug: plain(one.spaceSlug),
      tags: toAll((one.tags ?? []).map(tag)),
    }),
    products: listOf(productsOf(one)),
  })

  return {
    product,
    variant,
    collection,
    // Drafts are left out here. A product that lies in two collections of the same space comes
    // twice.
    productsOfSpace: (slug: string) =>
      stock.collections
        .filter(({ spaceSlug, isDraft }) => spaceSlug === slug && !isDraft)
        .flatMap(productsOf),
    shop: {
      metafield: metafields({
        delivery_fees: plain(JSON.stringify({ ...deliveryFees, productText: say(deliveryFees.productText) })),
      }),
    },
  }
}
