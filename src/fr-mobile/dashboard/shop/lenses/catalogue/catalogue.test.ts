/*
 * Checks the filters and the search on one small catalogue of five products. Each case compares
 * the finds as a single string, so it tests their order as well as which ones they are.
 */
import type { ContactLensFilters, ContactLensProduct } from '@/api-sdk/fr/contactLenses'
import { Logger } from '@/foundation/logger'
import { filterProducts, NO_FILTERS } from './filterProducts'
import { createSearch } from './searchProducts'

/**
 * The length of the title serves as the id, so a product added here needs a title of a length that
 * no other has.
 */
const product = (title: string, type: string, manufacturer?: string): ContactLensProduct => ({
  id: title.length,
  title,
  type,
  manufacturer,
  subtitle: 'Boîte de 30',
  price: 2490,
  image: { smallUri: '' },
  maxQuantityToOrder: 6,
})
/**
 * The same maker is written in two cases and one product has none, so the cases also cover how
 * names are compared and what happens without a maker.
 */
const products = [
  product('Azur 1-Day', 'contact_lens_daily', 'opale et fils'),
  product('Horizon Toric', 'contact_lens_monthly', 'Lunea'),
  product('Azur Multifocal', 'contact_lens_bi_monthly', 'Opale et Fils'),
  product('Écume for Astigmatism', 'contact_lens_daily'),
  product('Claire', 'solution', 'opale et fils'),
]
/**
 * Shortens a title to its second word, or keeps it whole if it has just one: 'Horizon Toric'
 * becomes 'Toric', 'Écume for Astigmatism' becomes 'for', and 'Claire' stays.
 */
const titles = (found: readonly ContactLensProduct[]) =>
  found.map(({ title }) => title.split(' ')[1] ?? title)

// The second case puts the monthly lens first because 'mensuelle' was chosen first. In the one
// with three sections, lab and model leave two products, and the durations then drop the
// bi-monthly one.
test.each<[Partial<ContactLensFilters>, string]>([
  [{}, '1-Day Toric Multifocal for Claire'],
  [{ durations: ['mensuelle', 'journalière'] }, 'Toric 1-Day for'],
  [{ durations: ['hebdomadaire'] }, 'Multifocal'],
  [{ lensTypes: ['sphériques'] }, '1-Day'],
  [{ lensTypes: ['toriques', 'multifocales'] }, 'Toric for Multifocal'],
  [{ labs: ['opale_et_fils'] }, '1-Day Multifocal Claire'],
  [{ labs: ['opale_et_fils'], models: ['azur'], durations: ['journalière', 'mensuelle'] }, '1-Day'],
  [{ durations: ['annuelle'] }, ''],
])('%j leaves "%s"', (filters, left) => {
  expect(titles(filterProducts(products, { ...NO_FILTERS, ...filters })).join(' ')).toBe(left)
})

test('a kind of lens that the app doesn’t know is logged, and finds nothing', () => {
  const error = jest.spyOn(Logger, 'error').mockImplementation()
  expect(filterProducts(products, { ...NO_FILTERS, lensTypes: ['colorées'] })).toEqual([])
  expect(error).toHaveBeenCalledWith('Unknown lens type: colorées')
})

// Every word must be found, in any field: 'focal boite' takes 'focal' from inside the title and
// 'boite' from the subtitle 'Boîte de 30', without its accent.
test.each([
  ['', ''],
  ['  ', ''],
  ['OPALE  azur', '1-Day Multifocal'],
  ['azur toric', ''],
  ['focal boite', 'Multifocal'],
  ['ecume', 'for'],
])('"%s" finds "%s"', (query, found) => {
  expect(titles(createSearch(products)(query)).join(' ')).toBe(found)
})
