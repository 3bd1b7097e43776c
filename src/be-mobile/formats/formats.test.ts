/*
 * Checks how numbers are grouped and how documents are titled and dated, against the app's real
 * Dutch texts.
 */
import { startTexts, translator } from '@/foundation/texts'
import type { BeTextKey } from '../typed'
import { documentDate, documentTitle } from './documentLabels'
import { formats } from './feature'
import { formatAssurCardNumber, formatAssurPharmaNumber, formatBelgianPhoneNumber } from './formats'

const t = translator<BeTextKey>()
// Titles are looked up synchronously, so the texts have to be loaded before the first case runs.
beforeAll(() => startTexts('nl-BE', [formats.texts!]))

// Groups are cut from the left, so eight digits in threes leave a last group of two. The landline
// pattern takes nine digits: 025419000 splits into 02, 541, 90 and 00. A mobile number has ten,
// doesn't match, and comes back unchanged.
test.each([
  [formatAssurCardNumber, '41208736', '412 087 36'],
  [formatAssurCardNumber, '', ''],
  [formatAssurPharmaNumber, '90417720158', '9041 7720 158'],
  [formatBelgianPhoneNumber, '025419000', '02 541 90 00'],
  [formatBelgianPhoneNumber, '+3225419000', '+32 2 541 90 00'],
  [formatBelgianPhoneNumber, '0470123456', '0470123456'],
])('numbers are grouped: %#', (format, number, grouped) => expect(format(number)).toBe(grouped))

// An unknown subtype falls back to the name of its type. The hospital invoice is neither medical
// nor in the stand-alone list, so the claim's name goes first. An unknown type gets the claim's
// name alone.
test.each([
  [{ type: 'prescription', policyScopedNumber: 12 }, 'N° 12 - Voorschrift'],
  [{ type: 'prescription', subType: 'glasses' }, 'Voorschrift voor een bril'],
  [{ type: 'prescription', subType: 'new_kind' }, 'Voorschrift'],
  [{ type: 'generic_invoice', policyScopedNumber: null }, 'Factuur'],
  [{ type: 'hospitalization_invoice' }, 'Aanvraag tot terugbetaling • Ziekenhuisfactuur'],
  [{ type: 'new_type', policyScopedNumber: '3' }, 'N° 3 - Aanvraag tot terugbetaling'],
])('%j is titled "%s"', (document, title) => expect(documentTitle(document, t)).toBe(title))

test('a document without a readable date names none', () => {
  expect([null, '', 'soon'].map((date) => documentDate(date, t))).toEqual(['', '', ''])
  expect(documentDate('2024-03-15', t)).toBe('Toegevoegd op 15/03/2024')
})
