/*
 * Checks both sentences the league shows about its week, with the clock passed in so that nothing
 * depends on when the tests run. The first table goes through a real French translation, the
 * second compares text keys alone.
 */
import { startTexts, translator } from '@/foundation/texts'
import type { WalkTextKey } from '../../typed'
import { walkLeague } from '../feature'
import { getRemainingDurationMessage, subtitleKey } from './countdown'

// 2026-02-02 is a Monday, and no clock changes in its week.
const paris = (day: number, time: string) => new Date(`2026-02-0${day}T${time}`)

test.each([
  [2, '08:30', 'La semaine commence'],
  [3, '10:00', 'Encore 6 jours'],
  [6, '23:59', 'Encore 2 jours'],
  [7, '10:00', 'Encore 34 h'],
  [8, '18:00', 'Encore 2 h'],
  [8, '19:00:30', 'Encore 60 min'],
  [8, '19:30', 'Encore 30 min'],
])('on February %i at %s the league says “%s”', async (day, time, words) => {
  await startTexts('fr-FR', [walkLeague.texts!])
  // French texts may hold spaces that don't break, so they are made plain before the comparison.
  const message = getRemainingDurationMessage({ t: translator<WalkTextKey>(), now: paris(day, time) })
  expect(message.replaceAll('\u00a0', ' ')).toBe(words)
})

// Frozen or not makes no difference to a past week, hence the single case for -1.
test.each([
  [0, false, 3, 'firstWinBerries'],
  [0, true, 8, 'weekFrozenLeaderboard.sundaySubtitle'],
  [0, true, 2, 'weekFrozenLeaderboard.mondaySubtitle'],
  [-1, true, 8, 'pastWeekLeaderboard.subtitle'],
])('week %i, frozen: %s, on February %i: %s', (week, isFrozen, day, key) => {
  expect(subtitleKey(week, isFrozen, paris(day, '08:00'))).toBe(`walkingChallenge:leaderboardScreen.${key}`)
})
