import { suggestionsFor } from './suggestions'

const lens = (type: string, kind = 'contact_lens_daily') => ({ type, product: { type: kind } })
const left = lens('left_eye')
const monthly = lens('right_eye', 'contact_lens_monthly')
const solution = lens('solution', 'solution')

it.each([
  ['the other eye, and nothing to clean daily lenses with', [left], ['right'], 'contact_lens_daily', false],
  ['the other eye, and a solution', [monthly], ['left'], 'contact_lens_monthly', true],
  ['lenses for a solution alone', [solution], ['left', 'right'], 'contact_lens_daily', false],
  ['a solution for one eye of two', [left, monthly], [], 'contact_lens_daily', true],
  ['nothing', [solution, monthly, left], [], 'contact_lens_monthly', false],
])('suggests %s', (_, items, missingEyes, lensType, needsSolution) => {
  expect(suggestionsFor({ items })).toEqual({ missingEyes, lensType, needsSolution })
})
