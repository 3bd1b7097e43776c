import english from '../../../src/fr-mobile/dashboard/care-finder/texts/en.json'
import { matchesWords } from '../../outside/matching'
import { professionalIndex } from '../../outside/professionalIndex'
import { sampleCareEvents } from '../claims/sampleCareEvents'
import { sampleCoverage } from './plan'
import { tablePdf } from './tablePdf'

test('every guarantee that a sample claim names is in the plan', () => {
  const codes = sampleCoverage({ language: 'fr', option: 1 }, 1).renderedGuarantees!.map(
    ({ shortCode }) => shortCode,
  )
  const named = sampleCareEvents().flatMap(
    ({ outOfPocket }) => outOfPocket?.flatMap((left) => left.guaranteesShortCodes ?? []) ?? [],
  )
  expect(named.length).toBeGreaterThan(0)
  expect(codes).toEqual(expect.arrayContaining(named))
})

test('every map of the plan finds somebody, under a title that is translated', () => {
  const tags = sampleCoverage({ language: 'en', option: 1 }, 2).renderedGuaranteesV2!.flatMap(
    ({ kivoLink }) => kivoLink?.filterTag ?? [],
  )
  const indexed = professionalIndex.records.map((one) => `${one.executant_speciality_label} ${one.keywords}`)
  expect(tags.length).toBeGreaterThan(0)
  expect(tags.filter((tag) => !indexed.some((words) => matchesWords(tag, words)))).toEqual([])
  expect(
    tags.filter((tag) => !(`app:healthProfessional.specialityTag.${tag.toLowerCase()}` in english)),
  ).toEqual([])
})

// Its fonts know few letters, and it refuses the others.
test.each(['fr', 'en'] as const)('the table can be printed in %s', async (language) => {
  const bytes = await tablePdf('Kivo Vert', { language, option: 1 })
  expect(String.fromCharCode(...bytes.subarray(0, 4))).toBe('%PDF')
})
