import type {
  ContactLensCorrection,
  ContactLensFilters,
  ContactLensProduct,
  ContactLensVariation,
  CorrectionType,
} from '../../../src/api-sdk/fr/contactLenses'

const OPALE = 'opale et fils'

const daily: ContactLensProduct = {
  id: 8201,
  type: 'contact_lens_daily',
  title: 'Azur 1-Day',
  subtitle: 'Boîte de 30 lentilles',
  manufacturer: OPALE,
  price: 2490,
  maxQuantityToOrder: 6,
  deliveryTimeInDays: 3,
  image: { smallUri: 'lenses-azur-1-day' },
  corrections: { power: [-3, -2.25, -1.75, -1, 1.5], radius: [8.6], diameter: [14.2] },
}
const monthly: ContactLensProduct = {
  ...daily,
  id: 8202,
  type: 'contact_lens_monthly',
  title: 'Horizon Toric',
  subtitle: 'Boîte de 6 lentilles',
  manufacturer: 'lunea',
  price: 3990,
  deliveryTimeInDays: 8,
  image: { smallUri: 'lenses-horizon-toric' },
  corrections: {
    power: [-2.25, -1.75],
    cylinder: [-0.75, -1.25],
    axis: [90, 180],
    radius: [8.7],
    diameter: [14.5],
  },
}
const solution: ContactLensProduct = {
  ...daily,
  id: 8210,
  type: 'solution',
  title: 'Solution Claire',
  subtitle: 'Flacon de 360 ml',
  solutionType: 'multipurpose',
  sku: 'SOL-360',
  price: 1290,
  maxQuantityToOrder: 4,
  image: { smallUri: 'lenses-solution-claire' },
  corrections: null,
}

/** The names of their pictures stand where the app gets an address. */
export const lensProducts: ContactLensProduct[] = [
  daily,
  monthly,
  {
    ...monthly,
    id: 8203,
    type: 'contact_lens_bi_monthly',
    title: 'Azur Multifocal',
    manufacturer: OPALE,
    price: 4490,
    image: { smallUri: 'lenses-azur-multifocal' },
    corrections: { power: [1, 1.5], addition: ['low', 'high'], radius: [8.6], diameter: [14.2] },
  },
  solution,
]

/** It was sold once, and still stands in an old order. */
export const formerSolution: ContactLensProduct = {
  ...solution,
  id: 8211,
  title: 'Solution Bleue',
  sku: 'SOL-BLEUE',
  image: { smallUri: 'lenses-solution-bleue' },
}

/** Below the barcode of a box. */
export const barcodes: Record<string, string> = { '0730822367202': '8201/-1.75/8.6/14.2' }

export const lensSuggestions = ['Azur', 'Horizon', 'Toric']
export const lensFilters: ContactLensFilters = {
  durations: ['journalière', 'hebdomadaire', 'mensuelle'],
  lensTypes: ['sphériques', 'toriques', 'multifocales'],
  labs: ['opale_et_fils', 'lunea'],
  models: ['azur', 'horizon'],
}

const typesOf = ({ corrections }: ContactLensProduct) => Object.keys(corrections ?? {}) as CorrectionType[]

/** The reference of a lens names its product and each of its values. Nothing for one that isn't made. */
export function variationWith(
  product: ContactLensProduct,
  valueOf: (type: keyof ContactLensCorrection) => string | undefined,
): ContactLensVariation | undefined {
  const types = typesOf(product)
  const values = types.map((type) =>
    product.corrections?.[type]?.find((made) => String(made) === valueOf(type)),
  )
  if (!types.length || values.includes(undefined)) return undefined
  return {
    ...Object.fromEntries(types.map((type, index) => [type, values[index]])),
    sku: [product.id, ...values].join('/'),
  }
}

/** What a reference stands for. A solution has one of its own. */
export function findBySku(products: readonly ContactLensProduct[], sku: string) {
  const ready = products.find((product) => product.sku === sku)
  if (ready) return { product: ready, variation: null }
  const [id, ...values] = sku.split('/')
  const product = products.find((one) => String(one.id) === id)
  const variation = product && variationWith(product, (type) => values[typesOf(product).indexOf(type)])
  return variation && { product, variation }
}
