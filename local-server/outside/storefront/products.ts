/*
 * Defines what a product, a brand and a collection consist of, and holds the samples that the
 * storefront starts with. Collections name their products by id, while products hold their brand
 * directly. Texts are kept in both languages and prices in euros, and the catalogue turns them
 * into the storefront's form when a request comes. A part that is left out reaches the app as null
 * or as an empty list, so the samples differ in which parts they have.
 */
import type { Texts } from '../content/write'

interface Item {
  name: Texts
  /**
   * Passed on as it stands, without a check that such an icon exists.
   */
  icon: string
}
interface Described {
  name: Texts
  /** Paragraphs become a rich text. */
  description: Texts
}
interface Tag {
  text: Texts
  icon: string
}

export interface Brand {
  id: string
  name: string
  description: Texts
  /**
   * The size is given per logo because logos differ in shape, whereas product pictures share one
   * size.
   */
  logo: { picture: string; width: number; height: number }
  /**
   * Two numbers that the catalogue writes as one JSON text, in this order.
   */
  supplier: { id: string; deliveryEstimation: [number, number] }
}

export interface Product {
  id: number
  title: Texts
  subtitle: Texts
  description: Texts
  brand: Brand
  /** Not translated. */
  searchTags: string[]
  /**
   * Without tags the product shows an empty list, not a missing field.
   */
  tags?: Tag[]
  /**
   * Names without an ending, to which the catalogue adds the media address and ".svg". The first
   * one also stands for variants that have no picture of their own.
   */
  pictures: string[]
  /**
   * When it is missing, the field is null and not "0".
   */
  yukaScore?: number
  variants: {
    /**
     * Has to be unique across the products and not just within one, since a cart line keeps
     * nothing but this number to find its variant again.
     */
    id: number
    /**
     * The fixed text "Default Title" is sent untranslated in both languages. The samples use it
     * where a product has a single variant.
     */
    title: Texts | 'Default Title'
    /**
     * In euros. Carts round it to whole cents before they multiply it by a quantity, so more than
     * two decimals would be lost.
     */
    price: number
    /**
     * Shown beside the price and not used in a cart's sums. Without it the storefront answers
     * null.
     */
    compareAtPrice?: number
    picture?: string
  }[]
  /**
   * An empty list of ingredients is not the same as no composition: the first gives an entry with
   * no ingredients, the second a metafield that is null.
   */
  composition?: {
    tags?: Tag[]
    /**
     * `info` stays plain text, while `description` becomes rich text.
     */
    ingredients: { name: Texts; info?: Texts; description?: Texts }[]
    description?: Texts
    full?: Texts
  }
  howToUse?: Item[]
  /**
   * `features` may hold paragraphs, and `items` are just a name with an icon.
   */
  about?: { items: Item[]; features?: Described[]; link?: { title: Texts; url: string } }
  /**
   * The descriptions of `items` are sent as plain text and those of `details` as rich text,
   * although both have the same type.
   */
  specifications?: { items: Described[]; details?: Described[] }
}

const algue: Brand = {
  id: 'gid://shopify/Metaobject/61',
  name: 'Algue & Lin',
  description: {
    fr: 'Un petit atelier breton. Tout est fabriqué à Roscoff, sans colorant ni conservateur, et chaque lot est contrôlé par un laboratoire indépendant avant de partir.',
    en: 'A small workshop in Brittany. Everything is made in Roscoff, without colourings or preservatives, and an independent laboratory checks each batch before it leaves.',
  },
  logo: { picture: 'brand-algue-et-lin', width: 296, height: 64 },
  supplier: { id: 'gid://shopify/Metaobject/71', deliveryEstimation: [2, 4] },
}
const dosDroit: Brand = {
  id: 'gid://shopify/Metaobject/62',
  name: 'Dos Droit',
  description: {
    fr: 'Des kinésithérapeutes de Grenoble dessinent ces objets avec leurs patients.',
    en: 'Physiotherapists in Grenoble design these with their patients.',
  },
  logo: { picture: 'brand-dos-droit', width: 260, height: 64 },
  supplier: { id: 'gid://shopify/Metaobject/72', deliveryEstimation: [3, 6] },
}

const quiet: Item = { name: { fr: 'Silencieux', en: 'Quiet' }, icon: 'MusicOffSingle' }

/**
 * The first two also serve as models for generated products, so a change of order or of their
 * optional parts shows in those too. Between them the samples cover a single variant and several,
 * a reduced price, an empty composition and products without one.
 */
export const products: Product[] = [
  {
    id: 11,
    title: { fr: 'Magnésium marin', en: 'Marine magnesium' },
    subtitle: { fr: '60 gélules', en: '60 capsules' },
    description: {
      fr: 'Du magnésium tiré de l’eau de mer, pour les périodes où la fatigue s’installe. Une boîte dure un mois.',
      en: 'Magnesium drawn from sea water, for times when tiredness settles in. One box lasts a month.',
    },
    brand: algue,
    searchTags: ['live', 'Minéraux', 'fatigue'],
    tags: [
      { text: { fr: 'Vegan', en: 'Vegan' }, icon: 'Leaves' },
      { text: { fr: 'Fabriqué en France', en: 'Made in France' }, icon: 'MapLocation' },
    ],
    pictures: ['product-magnesium', 'product-magnesium-capsules', 'product-magnesium-sea'],
    yukaScore: 85,
    variants: [{ id: 111, title: 'Default Title', price: 10.7, compareAtPrice: 12.9 }],
    composition: {
      tags: [{ text: { fr: 'Sans additif', en: 'No additives' }, icon: 'Leaves' }],
      ingredients: [
        {
          name: { fr: 'Magnésium', en: 'Magnesium' },
          info: { fr: '300 mg', en: '300 mg' },
          description: { fr: 'Aide à réduire la fatigue.', en: 'Helps to reduce tiredness.' },
        },
        {
          name: { fr: 'Vitamine B6', en: 'Vitamin B6' },
          info: { fr: '1,4 mg', en: '1.4 mg' },
          description: {
            fr: 'Aide le corps à retenir le magnésium.',
            en: 'Helps the body to keep the magnesium.',
          },
        },
      ],
      full: {
        fr: 'Oxyde de magnésium marin, vitamine B6, gélule végétale.',
        en: 'Marine magnesium oxide, vitamin B6, plant-based capsule.',
      },
    },
    howToUse: [
      { name: { fr: 'Deux gélules le soir', en: 'Two capsules in the evening' }, icon: 'MoonSleepy' },
      { name: { fr: 'Avec un grand verre d’eau', en: 'With a large glass of water' }, icon: 'Drop' },
    ],
  },
  {
    id: 12,
    title: { fr: 'Tisane du soir', en: 'Evening herbal tea' },
    subtitle: { fr: '20 sachets', en: '20 bags' },
    description: {
      fr: 'Une tasse avant de se coucher, pour poser la journée.',
      en: 'A cup before bed, to put the day down.',
    },
    brand: algue,
    searchTags: ['live'],
    pictures: ['product-tea', 'product-tea-cup'],
    variants: [
      { id: 121, title: { fr: 'Verveine', en: 'Verbena' }, price: 7.9 },
      { id: 122, title: { fr: 'Tilleul', en: 'Lime blossom' }, price: 7.9, picture: 'product-tea-lime' },
    ],
    composition: { ingredients: [] },
  },
  {
    id: 21,
    title: { fr: 'Pistolet de massage', en: 'Massage gun' },
    subtitle: { fr: 'Six vitesses', en: 'Six speeds' },
    description: {
      fr: 'Pour détendre un dos qui a trop travaillé. Cinq minutes suffisent.',
      en: 'To relax a back that has worked too much. Five minutes are enough.',
    },
    brand: dosDroit,
    searchTags: ['live'],
    pictures: ['product-massage', 'product-massage-heads'],
    variants: [{ id: 211, title: 'Default Title', price: 129 }],
    about: {
      items: [quiet, { name: { fr: 'Quatre embouts', en: 'Four heads' }, icon: 'Settings' }],
      features: [
        {
          name: { fr: 'Autonomie', en: 'Battery life' },
          description: { fr: 'Six heures', en: 'Six hours' },
        },
        {
          name: { fr: 'Léger', en: 'Light' },
          description: { fr: 'Il tient dans un sac.', en: 'It fits into a bag.' },
        },
      ],
      link: {
        title: { fr: 'Voir le mode d’emploi', en: 'Read the manual' },
        url: 'https://shop.example/manuel',
      },
    },
    specifications: {
      items: [
        { name: { fr: 'Poids', en: 'Weight' }, description: { fr: '480 g', en: '480 g' } },
        { name: { fr: 'Bruit', en: 'Noise' }, description: { fr: '45 dB', en: '45 dB' } },
      ],
      details: [
        { name: { fr: 'Garantie', en: 'Guarantee' }, description: { fr: 'Deux ans', en: 'Two years' } },
        {
          name: { fr: 'Dans la boîte', en: 'In the box' },
          description: {
            fr: 'L’appareil, quatre embouts, un chargeur et une housse.',
            en: 'The device, four heads, a charger and a cover.',
          },
        },
      ],
    },
  },
  {
    id: 22,
    title: { fr: 'Coussin lombaire', en: 'Lumbar cushion' },
    subtitle: { fr: 'Mousse ferme', en: 'Firm foam' },
    description: {
      fr: 'Il soutient le bas du dos, au bureau comme en voiture.',
      en: 'It supports the lower back, at your desk and in the car.',
    },
    brand: dosDroit,
    searchTags: ['live'],
    pictures: ['product-cushion-grey', 'product-cushion-blue', 'product-cushion-chair'],
    variants: [
      { id: 221, title: { fr: 'Gris', en: 'Grey' }, price: 45 },
      { id: 222, title: { fr: 'Bleu', en: 'Blue' }, price: 45, picture: 'product-cushion-blue' },
    ],
    about: { items: [{ name: { fr: 'Housse lavable', en: 'Washable cover' }, icon: 'Leaves' }] },
    specifications: {
      items: [
        { name: { fr: 'Taille', en: 'Size' }, description: { fr: '34 × 32 cm', en: '34 × 32 cm' } },
        { name: { fr: 'Poids', en: 'Weight' }, description: { fr: '620 g', en: '620 g' } },
      ],
    },
  },
]

export interface Collection {
  /**
   * Already in the storefront's full form, unlike a product's id, which is a bare number.
   */
  id: string
  title: Texts
  order: number
  shopListed: boolean
  /**
   * A search for `tag:'space:nutrition'` finds the products of collections with the slug
   * "nutrition".
   */
  spaceSlug: string
  /**
   * Keeps the collection out of searches by space, but the list of collections still has it,
   * marked as a draft.
   */
  isDraft?: boolean
  tags?: Tag[]
  /**
   * Ids of products, in the order in which they are shown. One product may be in several
   * collections, as 12 is below.
   */
  products: number[]
}

/**
 * The draft for "sleep" holds a product that is on sale elsewhere, so a search for that space
 * finds no products while 12 still appears under "nutrition".
 */
export const collections: Collection[] = [
  {
    id: 'gid://shopify/Collection/1',
    title: { fr: 'Nutrition', en: 'Nutrition' },
    order: 10,
    shopListed: true,
    spaceSlug: 'nutrition',
    tags: [{ text: { fr: 'Sans additif', en: 'No additives' }, icon: 'Leaves' }],
    products: [11, 12],
  },
  {
    id: 'gid://shopify/Collection/2',
    title: { fr: 'Dos', en: 'Back' },
    order: 9,
    shopListed: true,
    spaceSlug: 'back-pain',
    products: [21, 22],
  },
  {
    id: 'gid://shopify/Collection/3',
    title: { fr: 'Sommeil', en: 'Sleep' },
    order: 5,
    shopListed: false,
    spaceSlug: 'sleep',
    isDraft: true,
    products: [12],
  },
]

/**
 * In euros, and compared with what is left after the discount. A cushion for 45 with 5 off comes
 * to 40 and is delivered free, while with 5.10 off it comes to 39.90 and costs 4.90 more.
 * `productText` repeats the limit in words, so the two have to change together.
 */
export const deliveryFees = {
  fee: 4.9,
  freeFrom: 40,
  productText: { fr: 'Livraison offerte dès 40 €', en: 'Free delivery from €40' },
}
