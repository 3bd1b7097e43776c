import {
  currencyFormat,
  formatCentsAmountWithCurrency,
  formatDistance,
  formatOrdinal,
  formatPercentage,
} from './money'
import { changeLocale } from './texts'

const noBreak = (text: string) => text.replaceAll(' ', '\u00a0')

beforeEach(() => changeLocale('fr-FR'))

test.each([
  [123450, undefined, '1 234,50 €'],
  [3000, null, '30 €'],
  [3000, 2, '30,00 €'],
  [1550, 0, '16 €'],
  [-995, undefined, '-9,95 €'],
  [100.5, undefined, '1,01 €'],
  [2999.9, undefined, '30 €'],
  [-0, 2, '0,00 €'],
  [-0.2, undefined, '0 €'],
  [undefined, undefined, '0 €'],
])('%s cents with %s decimals read %s', (cents, digits, text) =>
  expect(formatCentsAmountWithCurrency(cents, digits)).toBe(noBreak(text)),
)

test('money follows the locale, unless told otherwise', async () => {
  await changeLocale('en-CA')
  expect(currencyFormat({ value: 1234.5, currency: 'cad' })).toBe('$1,234.50')
  expect(currencyFormat({ value: 995, inCents: true, language: 'nl', country: 'BE' })).toBe(noBreak('€ 9,95'))
  expect(currencyFormat({ value: 9.95, locale: 'es-ES' })).toBe(noBreak('9,95 €'))
})

test('percentages and ordinals', () => {
  expect([formatPercentage(0.07), formatPercentage(0.125), formatPercentage(4, 2)]).toEqual(
    ['7 %', '12,5 %', '400,00 %'].map(noBreak),
  )
  expect([1, 21].map((rank) => formatOrdinal(rank))).toEqual(['1er', '21e'])
  expect([1, 2, 3, 4, 11, 22, 113].map((rank) => formatOrdinal(rank, 'en')).join(' ')).toBe(
    '1st 2nd 3rd 4th 11th 22nd 113th',
  )
})

test.each([
  [undefined, ''],
  [0, '0 m'],
  [999.6, '1 km'],
  [1049, '1 km'],
  [1050, '1,1 km'],
])('%s metres read "%s"', (metres, text) => expect(formatDistance(metres)).toBe(noBreak(text)))
