import { frames as samples, traitCategories } from '@local-server/fr/glasses/frames'
import type { EyewearTestimonial } from '@/api-sdk/fr/glasses'
import { filterFrames, withFrameSizes, type EyewearCatalogFilters } from './filterFrames'
import { getCatalogSections } from './getCatalogSections'

const [promoted, plain] = [samples[0]!, samples[1]!]
const said: EyewearTestimonial = { id: 1, userName: 'Laure B.', frame: { id: 801, name: 'Lune' } }

/** "P" is a promoted frame, and any other letter one that isn't. */
const framesOf = (letters: string) =>
  [...letters].map((letter, id) => ({ ...(letter === 'P' ? promoted : plain), id, name: letter }))

test.each([
  ['P' + 'x'.repeat(19), 2, 'P xx xx xx size xx xx xx xx said xx xx x'],
  ['x'.repeat(20), 4, 'xx xx xx xx size xx xx xx xx said xx xx'],
  // Half a block stands alone, less doesn't.
  ['x'.repeat(17), 1, 'xx xx xx xx size xx xx xx xx x'],
  ['x'.repeat(16) + 'P', 1, 'xx xx xx xx size xx xx xx xx said P'],
  // Blocks grow with the catalogue, so that what there is to read is spread over all of it.
  ['x'.repeat(40), 1, `${'xx '.repeat(6)}size ${'xx '.repeat(6)}said ${'xx '.repeat(8)}`.trim()],
  ['aPbc', 1, 'P ab c'],
  ['aP', 1, 'P a'],
  ['', 1, ''],
])('%s with %i testimonials', (letters, testimonials, drawn) => {
  const sections = getCatalogSections({
    frames: framesOf(letters),
    testimonials: Array<EyewearTestimonial>(testimonials).fill(said),
    withSearchBySizeBanner: true,
    withEligibility: true,
    eligibility: { canAccessStore: true, canSubmitOrder: false, problem: 'forfait_already_used' },
  })
  const words = { eligibility_banner: 'why', search_by_size_banner: 'size', testimonial: 'said' }
  const shown = sections.map((section) =>
    section.type === 'frames' ? section.frames.map(({ name }) => name).join('') : words[section.type],
  )
  expect(shown.join(' ')).toBe(drawn && `why ${drawn}`)
})

const adults = samples.filter(({ forKid }) => !forKid)
test.each<[EyewearCatalogFilters, number]>([
  [{ traits: [] }, 20],
  [{ traits: ['misc_light'] }, 6],
  [{ traits: ['size_medium', 'size_large'] }, 20],
  [{ traits: ['size_large', 'misc_light'] }, 0],
  [{ traits: ['of no category'] }, 20],
  // 128 mm is still worn with glasses of 118, and 129 isn't.
  [{ traits: [], frameWidth: 118 }, 19],
  [{ traits: ['misc_light'], frameWidth: 118 }, 6],
  [{ traits: [], frameWidth: 139 }, 1],
])('%j leaves %i frames', (filters, left) => {
  expect(filterFrames({ categorizedTraits: traitCategories, frames: adults, filters })).toHaveLength(left)
})

test('a size of one’s own takes the place of the sizes on offer alone', () => {
  const sizes = { lenseWidth: 50, bridgeWidth: 18, armLength: 140 }
  expect(withFrameSizes({ traits: ['size_large', 'misc_light'] }, traitCategories, sizes)).toEqual({
    traits: ['misc_light'],
    frameWidth: 118,
  })
})
