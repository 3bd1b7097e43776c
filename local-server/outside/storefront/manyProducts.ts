/*
 * Makes up any number of products by pairing kinds with plants, and groups them into collections
 * by kind. The index alone decides a product's ids, title and price, so the same count gives the
 * same shop again. The remaining fields are borrowed from the first two sample products.
 */
import type { Texts } from '../content/write'
import { products, type Collection, type Product } from './products'

// Each kind of product is a collection, which has one of them for each plant.

const kinds: [fr: string, en: string][] = [
  ['Baume', 'balm'],
  ['Bougie', 'candle'],
  ['Crème', 'cream'],
  ['Élixir', 'elixir'],
  ['Gel', 'gel'],
  ['Gélules', 'capsules'],
  ['Gommage', 'scrub'],
  ['Huile', 'oil'],
  ['Infusion', 'tea'],
  ['Lotion', 'lotion'],
  ['Masque', 'mask'],
  ['Miel', 'honey'],
  ['Oreiller', 'pillow'],
  ['Pastilles', 'lozenges'],
  ['Poudre', 'powder'],
  ['Savon', 'soap'],
  ['Sels de bain', 'bath salts'],
  ['Shampoing', 'shampoo'],
  ['Sirop', 'syrup'],
  ['Spray', 'spray'],
]
/**
 * The length of this list is also the size of a full collection, 25. Another plant would shift the
 * titles from index 25 on.
 */
const plants: [fr: string, en: string][] = [
  ['abricot', 'Apricot'],
  ['aloès', 'Aloe'],
  ['amande', 'Almond'],
  ['arnica', 'Arnica'],
  ['avoine', 'Oat'],
  ['bleuet', 'Cornflower'],
  ['calendula', 'Marigold'],
  ['camomille', 'Chamomile'],
  ['cassis', 'Blackcurrant'],
  ['citron', 'Lemon'],
  ['eucalyptus', 'Eucalyptus'],
  ['figue', 'Fig'],
  ['gingembre', 'Ginger'],
  ['hibiscus', 'Hibiscus'],
  ['lavande', 'Lavender'],
  ['mélisse', 'Lemon balm'],
  ['menthe', 'Mint'],
  ['olive', 'Olive'],
  ['pin', 'Pine'],
  ['romarin', 'Rosemary'],
  ['rose', 'Rose'],
  ['sauge', 'Sage'],
  ['thym', 'Thyme'],
  ['tilleul', 'Lime blossom'],
  ['verveine', 'Verbena'],
]

const capital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1)

/**
 * The plant changes with each index and the kind after a full round of plants. Index 30 gives kind
 * 1 and plant 5: "Bougie bleuet" or "Cornflower candle", with product id 1030, variant id 10030
 * and a price of 5 + 30 / 2 = 20. From index 500 on the titles repeat, but the ids don't.
 */
function product(index: number): Product {
  const [kind = ['', ''], plant = ['', '']] = [
    kinds[Math.floor(index / plants.length) % kinds.length],
    plants[index % plants.length],
  ]
  // Even indexes follow the first sample and odd ones the second, including brand, subtitle and
  // pictures.
  const model = products[index % 2]
  if (!model) throw new Error('There is no product to follow')
  const title: Texts = { fr: `${kind[0]} ${plant[0]}`, en: `${plant[1]} ${kind[1]}` }
  return {
    ...model,
    id: 1000 + index,
    title,
    description: {
      fr: `${title.fr}. Une recette simple, sans colorant ni parfum ajouté.`,
      en: `${title.en}. A simple recipe, without colourings or added scent.`,
    },
    composition: { ingredients: [{ name: { fr: capital(plant[0]), en: plant[1] } }] },
    searchTags: ['live', capital(plant[0])],
    variants: [{ id: 10_000 + index, title: 'Default Title', price: 5 + (index % 40) / 2 }],
  }
}

/** For a shop as large as a real one may become: 500 products fill twenty collections. */
export function manyProducts(count: number): { products: Product[]; collections: Collection[] } {
  // Collections below are cut from this list by position, so its order must stay that of the
  // indexes.
  const all = Array.from({ length: count }, (_, index) => product(index))
  return {
    products: all,
    collections: Array.from({ length: Math.ceil(count / plants.length) }, (_, index) => {
      // The kind is chosen as in `product`, so a collection's title fits its products. With a
      // count of 30 there are two collections, and the second holds the last five products.
      const [fr = '', en = ''] = kinds[index % kinds.length] ?? []
      return {
        id: `gid://shopify/Collection/${100 + index}`,
        title: { fr, en: capital(en) },
        order: 0,
        shopListed: true,
        spaceSlug: '',
        products: all.slice(index * plants.length, (index + 1) * plants.length).map(({ id }) => id),
      }
    }),
  }
}
