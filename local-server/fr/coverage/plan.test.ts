import { sampleCareEvents } from '../claims/sampleCareEvents'
import { sampleCoverage } from './plan'
import { tablePdf } from './tablePdf'

test('every guarantee that a sample claim names is in the plan', () => {
  const codes = sampleCoverage({ language: 'fr', hasOption: true }, 1).renderedGuarantees!.map(
    ({ shortCode }) => shortCode,
  )
  const named = sampleCareEvents().flatMap(
    ({ outOfPocket }) => outOfPocket?.flatMap((left) => left.guaranteesShortCodes ?? []) ?? [],
  )
  expect(named.length).toBeGreaterThan(0)
  expect(codes).toEqual(expect.arrayContaining(named))
})

// Its fonts know few letters, and it refuses the others.
test.each(['fr', 'en'] as const)('the table can be printed in %s', async (language) => {
  const bytes = await tablePdf('Kivo Vert', { language, hasOption: true })
  expect(String.fromCharCode(...bytes.subarray(0, 4))).toBe('%PDF')
})
