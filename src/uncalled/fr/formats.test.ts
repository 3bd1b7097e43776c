import { formatString } from '@/fr-mobile/identity/masks'
import {
  capitalizeEachWord,
  enumerateWords,
  format13DigitsSSN,
  formatCentsAmount,
  formatSSN,
  pluralize,
  SIREN_FORMAT,
} from './formats'

// 119999.5 cents round to 120000 before the division, so the result is a whole 1200 and shows no
// decimals. The "${count}" stands in single quotes, so it reaches enumerateWords as written
// instead of being filled in here.
test.each([
  [formatCentsAmount(123450), '1\u202f234,50'],
  [formatCentsAmount(119999.5), '1\u202f200'],
  [formatCentsAmount(null), '0'],
  [formatSSN('286116912304561'), '2 86 11 69123 045 61'],
  [format13DigitsSSN('2861169123045'), '2 86 11 69123 045'],
  [format13DigitsSSN('286116912304'), '286116912304'],
  [formatString('12345678900012', SIREN_FORMAT), '123 456 789 00012'],
  [capitalizeEachWord('soins de SUITE'), 'Soins De Suite'],
  [capitalizeEachWord(null), ''],
  [pluralize(1.5, 'jour', 'jours'), 'jours'],
  [pluralize(1, 'jour', 'jours'), 'jour'],
  [pluralize(true, 'jour', 'jours'), 'jours'],
  [enumerateWords(['a']), 'a'],
  [enumerateWords(['a', 'b', 'c'], { maxWords: 3 }), 'a, b et c'],
  [enumerateWords(['a', 'b', 'c'], { maxWords: 2 }), 'a, b…'],
  [enumerateWords(['a', 'b'], { maxWords: 1, placeholderTooMany: 'vos ${count} enfants' }), 'vos 2 enfants'],
  [enumerateWords([], { placeholder: 'personne' }), 'personne'],
])('%s is written %s', (written, expected) => expect(written).toBe(expected))
