/*
 * Checks the words of recommendations against the real English texts, so a change to those texts
 * can fail these tests too.
 */
import type { FrT } from '../../../../typed'
import texts from '../texts/en.json'
import { recommendationToCopy } from './recommendationCopy'

/**
 * Fills each {{name}} from the given values and leaves a gap for a missing one, which the expected
 * titles would reveal. A key that the texts lack throws.
 */
const t = ((key: keyof typeof texts, values: Record<string, string> = {}) =>
  texts[key].replace(/\{\{(\w+)\}\}/g, (_, name: string) => values[name] ?? '')) as unknown as FrT

const names = { firstName: 'Jeanne', babyFirstName: 'Naël' }

test.each([
  ['baby', true, undefined, names, 'Help Naël sleep better'],
  ['baby', false, 'diet', names, 'For Naël, let’s talk about food'],
  ['back-pain', true, undefined, names, 'Jeanne, a programme for your back'],
  ['woman', false, 'menopause', names, 'Let’s talk about the menopause'],
  ['mind', false, undefined, { ...names, firstName: null }, 'Take a moment for yourself'],
  // Whatever would leave a gap gives way to the item's own title.
  ['baby', true, undefined, { ...names, babyFirstName: undefined }, undefined],
  ['baby', false, 'a later concern', names, undefined],
  ['woman', false, undefined, names, undefined],
  ['sleep', false, undefined, { ...names, firstName: '' }, undefined],
])('%s, programme %s, concern %s for %j: %s', (slug, isProgram, concern, who, title) => {
  // A missing title must not take the subtitle with it: the rows that expect no title still expect
  // a subtitle.
  const copy = recommendationToCopy({ slug, isProgram, concern }, who, t)
  expect(copy?.title).toBe(title)
  expect(copy?.subtitle).toBeTruthy()
})

// Here the whole copy is undefined, not just its title, which is what keeps the card from being
// drawn.
test('a space of a later version has no words', () => {
  expect(
    recommendationToCopy({ slug: 'heart', isProgram: false, concern: undefined }, names, t),
  ).toBeUndefined()
})
