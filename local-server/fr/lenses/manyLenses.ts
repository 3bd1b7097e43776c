/*
 * Makes up any number of lens products by combining 25 ranges with 10 variants on top of two real
 * models. Everything follows from the index, so the same count gives the same list.
 */
import type { ContactLensProduct } from '../../../src/api-sdk/fr/contactLenses'
import { lensProducts } from './products'

const ranges = [
  'Alizé',
  'Ambre',
  'Aurore',
  'Brise',
  'Brume',
  'Cristal',
  'Dune',
  'Écume',
  'Étoile',
  'Galet',
  'Givre',
  'Iris',
  'Lagune',
  'Lumière',
  'Marée',
  'Mistral',
  'Nacre',
  'Nuage',
  'Onde',
  'Perle',
  'Plume',
  'Prisme',
  'Récif',
  'Rosée',
  'Zénith',
]
const variants = ['1-Day', '30', 'Air', 'Confort', 'Hydra', 'Multifocal', 'Plus', 'Pro', 'Sensitive', 'Toric']

/** A catalogue as large as a real one: 250 names, which begin anew with the next model. */
export const manyLenses = (count: number): ContactLensProduct[] =>
  Array.from({ length: count }, (_, index) => {
    // Each model serves 250 products in turn. Index 263 takes the second model, range 26 % 25 = 1
    // and variant 3, so "Ambre Confort" at 1990 + 2300 = 4290.
    const model = lensProducts[Math.floor(index / (ranges.length * variants.length)) % 2]
    if (!model) throw new Error('There is no lens to follow')
    const range = ranges[Math.floor(index / variants.length) % ranges.length]
    return {
      ...model,
      id: 10_000 + index,
      title: `${range} ${variants[index % variants.length]}`,
      price: 1990 + 100 * (index % 30),
    }
  })
