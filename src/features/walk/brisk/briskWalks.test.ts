import { getBarShare } from './barShare'
import { getBriskWalkResult } from './briskResult'
import { BRISK_10MIN, BRISK_20MIN, parseBriskInfo } from './briskWalks'

test.each([
  ['2026-03-02T22:55:00.000Z', '10min', '10min', '2026-03-02T23:05:00.000Z'],
  ['2026-03-02T22:55:00.000Z', '20min', '20min', '2026-03-02T23:15:00.000Z'],
  ['2026-03-02T22:55:00.000Z', undefined, '20min', '2026-03-02T23:15:00.000Z'],
  ['2026-03-02T22:55:00.000Z', '30min', '20min', '2026-03-02T23:15:00.000Z'],
  ['tomorrow', '10min', '10min', undefined],
  ['', '10min', '10min', undefined],
  [undefined, '10min', '10min', undefined],
])('a walk stored as %s and %s', (startedAt, stored, type, end) => {
  const { brisk, briskDates } = parseBriskInfo(startedAt, stored)
  expect([brisk.type, briskDates?.to.toISOString()]).toEqual([type, end])
})

const achievements = [...BRISK_10MIN.milestones, ...BRISK_20MIN.milestones].map(({ code }, index) => ({
  code,
  points: index,
  id: code,
  name: code,
  description: '',
  image: null,
}))

test.each([
  [BRISK_10MIN, 999, 0, undefined],
  [BRISK_10MIN, 1000, 1, 'walk_brisk_10min_milestone1'],
  [BRISK_10MIN, 1099, 1, 'walk_brisk_10min_milestone1'],
  [BRISK_10MIN, 1100, 2, 'walk_brisk_10min_milestone2'],
  [BRISK_10MIN, 5000, 3, 'walk_brisk_10min_milestone3'],
  [BRISK_20MIN, 1999, 0, undefined],
  [BRISK_20MIN, 2000, 1, 'walk_brisk_milestone1'],
  [BRISK_20MIN, 2399, 2, 'walk_brisk_milestone2'],
  [BRISK_20MIN, 2400, 3, 'walk_brisk_milestone3'],
])('the result of %o after %i steps', (brisk, steps, score, code) => {
  const titles = [0, 0.999].map((chance) => getBriskWalkResult({ brisk, steps, achievements, chance }))
  for (const result of titles) {
    expect(result).toMatchObject({ score, succeeded: score > 0 })
    expect(result.datoAchievement?.code).toBe(code)
    expect(result.title).toContain(score ? `success.milestone${score}` : 'failure')
  }
  expect(getBriskWalkResult({ brisk, steps, achievements: undefined, chance: 0 }).score).toBe(score)
})

test.each([
  [0, 0],
  [500, 0.25],
  [1000, 0.5],
  [1050, 0.625],
  [1200, 1],
  [1500, 1],
])('%i steps of a short walk fill the bar to %f', (steps, share) => {
  expect(getBarShare(BRISK_10MIN, steps)).toBe(share)
})
