import { enumerateWords, formatCentsAmount, formatNumber, pluralize } from './frenchFormat'

test.each([
  [formatNumber(1234567.891, 2), '1\u202f234\u202f567,89'],
  [formatNumber(-123456), '-123\u202f456'],
  [formatNumber(-0.001, 2), '0,00'],
  [formatNumber(NaN), NaN],
  [formatCentsAmount(123450), '1\u202f234,50'],
  [formatCentsAmount(119999.5), '1\u202f200'],
  [formatCentsAmount(null), '0'],
  [pluralize(1.5, 'jour', 'jours'), 'jours'],
  [pluralize(1, 'jour', 'jours'), 'jour'],
  [pluralize(true, 'jour', 'jours'), 'jours'],
  [enumerateWords(['a']), 'a'],
  [enumerateWords(['a', 'b', 'c'], { maxWords: 3 }), 'a, b et c'],
  [enumerateWords(['a', 'b', 'c'], { maxWords: 2 }), 'a, b…'],
  [enumerateWords(['a', 'b'], { maxWords: 1, placeholderTooMany: 'vos ${count} enfants' }), 'vos 2 enfants'],
  [enumerateWords([], { placeholder: 'personne' }), 'personne'],
])('%s is written %s', (written, expected) => expect(written).toBe(expected))
