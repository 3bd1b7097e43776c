import type { ContactLensCorrection, ContactLensProduct, CorrectionType } from '@/api-sdk/fr/contactLenses'
import { startTexts, translator } from '@/foundation/texts'
import type { FrTextKey } from '../../../typed'
import { formatCorrection } from './corrections'
import { contactLenses } from './feature'
import { formatManufacturer } from '../../../shopping/lenses/formatManufacturer'
import { memberPrices } from '../../../shopping/lenses/prices'
import { productSubtitle } from './useProductSubtitle'

const t = translator<FrTextKey>()
const start = (locale: string) => startTexts(locale, [contactLenses.texts!])
const plain = (text: string | undefined) => text?.replaceAll('\u00a0', ' ')

test.each<[CorrectionType, ContactLensCorrection, string | undefined, string | undefined]>([
  ['power', { power: 2 }, '+2,00 d', '+2.00 d'],
  ['power', { power: -1.5 }, '-1,50 d', '-1.50 d'],
  ['power', { power: 0 }, '0,00 d', '0.00 d'],
  ['power', { power: null }, undefined, undefined],
  ['cylinder', { cylinder: -0.75 }, '-0,75 d', '-0.75 d'],
  ['axis', { axis: 90 }, '90°', '90°'],
  ['addition', { addition: 'high' }, 'high', 'high'],
  ['addition', { addition: 1.5 }, '+1,50 d', '+1.50 d'],
  ['nd', { nd: 'D' }, 'D (loin)', 'D (distance)'],
  ['radius', { radius: 8.6 }, '8,6 mm', '8.6 mm'],
])('%s %j reads "%s" and "%s"', async (type, correction, french, english) => {
  await start('fr-FR')
  expect(plain(formatCorrection(type, correction, t))).toBe(french)
  await start('en-FR')
  expect(plain(formatCorrection(type, correction, t))).toBe(english)
})

test.each([
  ['opale et fils', 'Opale & Fils'],
  ['COOPER_VISION', 'COOPER VISION'],
  ['étoile-d’or24cœur', 'Etoile Dor 24 Cœur'],
  [null, ''],
])('the maker %j reads "%s"', (name, shown) => expect(formatManufacturer(name)).toBe(shown))

const lens: ContactLensProduct = {
  id: 1,
  type: 'contact_lens_daily',
  title: 'Azur',
  subtitle: '30 lentilles',
  manufacturer: 'opale',
  price: 2490,
  image: { smallUri: '' },
  maxQuantityToOrder: 6,
}
const solution = { ...lens, type: 'solution', solutionType: 'multipurpose', subtitle: null }

test.each([
  [{ product: lens }, 'Opale\n30 lentilles · 24,90 € la boîte'],
  [{ product: lens, quantity: 1, unitPrice: 2000 }, 'Opale\n30 lentilles · 20 €'],
  [{ product: lens, quantity: 2 }, 'Opale\n30 lentilles · 2 × 24,90 €, soit 49,80 €'],
  [{ product: { ...lens, manufacturer: null }, withPrice: false }, '30 lentilles'],
  [{ product: solution }, 'Opale · Solution multifonction\n24,90 €'],
  [{ product: { ...solution, solutionType: 'unheard-of' }, withPrice: false }, 'Opale'],
])('below a product’s name: %#', async (options, words) => {
  await start('fr-FR')
  expect(plain(productSubtitle(options, t))).toBe(words)
})

test.each([
  // type, price, what is left of the allowance: for the member, covered
  ['contact_lens_daily', 2500, 2000, 500, 2000],
  ['contact_lens_daily', 1500, 2000, 0, 1500],
  ['solution', 2500, 2000, 2500, 0],
  ['solution_for_soft', 2500, 2000, 500, 2000],
])('%s at %i with %i left: %i, as %i are covered', (type, price, allowance, memberPrice, coveredAmount) =>
  expect(memberPrices({ type, price }, allowance)).toEqual({ fullPrice: price, memberPrice, coveredAmount }),
)
