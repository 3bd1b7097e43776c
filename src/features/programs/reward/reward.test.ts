/*
 * Checks the pure functions behind the reward screens: the metrics of a programme, the icons
 * earned, the rating of a change and the view of each recap slide. Small builders make programmes
 * and task states with only the fields that these functions read, so no store or rendering is
 * needed.
 */
import type { FullHealthProgram } from '../program/HealthProgram'
import { getEffectivenessRatingFromPosition } from './before-and-now/effectivenessRating'
import { getRecapView } from './look-back/recapView'
import { computeOffBoardingMetrics } from './offBoardingMetrics'
import { getRewardedIcons } from './rewardedIcons'

const session = (duration: number) => ({
  exercise: { __typename: 'HealthProgramExerciseRecord', video: { video: { duration } } },
})
/**
 * Each argument is one task, given as the seconds of its exercises. Ids count from t-1, and the
 * task states below must use the same ones to be found.
 */
const program = (...tasks: number[][]) =>
  ({
    tasks: tasks.map((seconds, index) => ({ id: `t-${index + 1}`, exercises: seconds.map(session) })),
  }) as unknown as FullHealthProgram

/** Local times: a day is one of the phone's calendar. */
const at = (day: number, hour: number) => new Date(2026, 2, day, hour).toISOString()
const begun = (date: string) => ({ taskStatus: 'done', firstTaskActivityDate: date }) as const
const ended = (date: string) => ({ taskStatus: 'done', lastTaskActivityDate: date }) as const

// The first case spans little more than a day in hours, yet touches the 28th, 29th and 30th, so it
// gives 3. The last has no end date and falls back to its two tasks.
test.each([
  ['late on Saturday to early on Monday, over a change of the clock', at(28, 23), at(30, 1), 3],
  ['within an hour of one day', at(28, 22), at(28, 23), 1],
  ['the last day was never begun', at(28, 22), undefined, 2],
])('the days of a programme: %s', (_, first, last, totalDays) => {
  // Spreading undefined adds nothing, so t-2 then has no state at all.
  const states = { 't-1': begun(first), ...(last && { 't-2': ended(last) }) }
  expect(computeOffBoardingMetrics(program([60], [60]), states).totalDays).toBe(totalDays)
})

// In the second row, 120, 121 and 0 seconds give 2 + 3 + 0 = 5 minutes; the exercise of no length
// still counts among the three.
test.each([
  [[[90, 30]], 2, 3],
  [[[120], [121, 0]], 3, 5],
])('the exercises of %j seconds are %i, of %i minutes', (tasks, totalExercises, totalMinutes) => {
  expect(computeOffBoardingMetrics(program(...tasks), {})).toMatchObject({ totalExercises, totalMinutes })
})

const back = { iconCode: 'BackPain', achievementCode: 'back' }
const move = { iconCode: 'MoveBetter', achievementCode: 'move' }

test.each([
  ['in the order of the programmes', [back, move], ['BackPain', 'MoveBetter']],
  ['none without an achievement', [{ ...back, achievementCode: null }, move], ['MoveBetter']],
  ['none for one that is still to be earned', [{ ...back, achievementCode: 'sleep' }], []],
  ['none that this version of the app lacks', [{ ...back, iconCode: 'Later' }], []],
])('earned icons: %s', (_, programs, icons) => {
  // Listed the other way round than the programmes, so the first case fails if the icons follow
  // the achievements.
  const achievements = ['move', 'back'].map((code) => ({ definition: { code }, similarCount: 1 }))
  expect(getRewardedIcons(programs, achievements)).toEqual(icons)
})

test.each([
  [0.5, 0.04, 'healed'],
  [0.5, 0.05, 'greatly-improved'],
  [0.5, 0.3, 'improved'],
  [0.5, 0.5, 'no-improvement'],
  [0.5, 0.6, 'worsened'],
  [0.5, 0.7, 'greatly-worsened'],
  [0, 0, 'greatly-worsened'],
])('from %d to %d is "%s"', (before, now, rating) => {
  expect(getEffectivenessRatingFromPosition(before, now)).toBe(rating)
})

test('a slide leaves the picture where the one before it has scrolled', () => {
  const slides = (['total_days', 'time_spent', 'number_of_exercises', 'total_days'] as const).map(
    (contentType) => ({ contentType }),
  )
  // The fourth slide has index 3, but passed stays at 2.
  expect(slides.map((_, current) => getRecapView(slides, current).passed)).toEqual([0, 1, 2, 2])
  expect(getRecapView(slides, 3).isPathShown).toBe(true)
})
