/*
 * Checks which spaces are offered, in what order and with which content, and what a tracking event
 * says of them. A small set of spaces and three members cover the rules, and each offer is written
 * as a short word to compare.
 */
import type { PreventionAssessmentRecommendation } from '@/api-sdk/content/prevention'
import { getTrackingProperties, opensProgram, spaceOffers } from './spaceOffers'

const texts = { valueProps: [], bottomSheetTitle: '', bottomSheetDescription: '', bottomSheetCta: '' }
const picture = { url: '', width: 1, height: 1, md5: '' }
/**
 * Has an action, which the programme content lacks: the event's id and title come from it.
 */
const generic = { ...texts, title: 'generic', action: [{ content: { id: 'm-1', title: 'Calm' } }] }
const program = { ...texts, title: 'program', bottomSheetContentTitle: '' }

/**
 * A kind that isn't named becomes null. The cast lets the sample leave out the other fields.
 */
const space = (slug: string, ...contents: ('generic' | 'program')[]) =>
  ({
    slug,
    title: slug,
    icon: picture,
    headerBackground: picture,
    medicalAdminSpecialties: [],
    genericPreventionAssessmentRecommendation: contents.includes('generic') ? generic : null,
    programPreventionAssessmentRecommendation: contents.includes('program') ? program : null,
  }) as unknown as PreventionAssessmentRecommendation

/**
 * 'empty' has no content and must not show up, while 'back-pain' has both kinds, so the flag
 * decides between them.
 */
const spaces = [
  space('sleep', 'generic'),
  space('empty'),
  space('back-pain', 'generic', 'program'),
  space('nutrition', 'program'),
  space('woman', 'generic'),
  space('baby', 'generic'),
]

const mother = { guessGender: 'F', hasBaby: true }
const man = { guessGender: 'M', hasBaby: false }
const unknown = { guessGender: null, hasBaby: false }

// A star marks the recommended space. In the last row 'woman' is recommended to a man and still
// left out, so no star remains, and 'nutrition' drops out because it has just a programme.
test.each([
  ['baby', false, mother, 'baby* sleep back-pain woman'],
  ['back-pain', true, man, 'back-pain*(program) sleep nutrition(program)'],
  ['sleep', true, unknown, 'sleep* back-pain(program) nutrition(program) woman'],
  ['woman', false, man, 'sleep back-pain'],
] as const)('%s is recommended (its programme: %s) to %j', (slug, isProgramRecommendation, member, shown) => {
  const offers = spaceOffers(spaces, { slug, isProgramRecommendation }, member)
  const words = offers.map(
    (offer) =>
      `${offer.space.slug}${offer.isRecommended ? '*' : ''}${opensProgram(offer) ? '(program)' : ''}`,
  )
  expect(words.join(' ')).toBe(shown)
})

test('an event names the content that a space begins with', () => {
  // 'sleep' has no programme, so the flag falls back to its generic content.
  const [offer] = spaceOffers(spaces, { slug: 'sleep', isProgramRecommendation: true }, man)
  expect(getTrackingProperties('sleep', true, offer!.content)).toEqual({
    spaceSlug: 'sleep',
    isProgramRecommendation: true,
    contentId: 'm-1',
    contentTitle: 'Calm',
  })
})
