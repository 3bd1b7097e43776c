import { runInThisContext } from 'node:vm'
import {
  getDaysUntil,
  getEndOfDay,
  getEndOfMonth,
  getEndOfWeek,
  getEndOfYesterday,
  getLeaguePastWeekDate,
  getLeagueWeekName,
  getStartOfMonth,
  getStartOfWeek,
  getStartOfYesterday,
  isWeekLeagueFrozen,
} from './calendar'
import { getDefaultLeaderboard } from './league/defaultLeaderboard'
import { formatMMSS, numberWithSpaces } from './numbers'

// Jest's `process` is a copy: only the real one moves the time zone.
const { env } = runInThisContext('process') as NodeJS.Process
const zoneBefore = env.TZ ?? Intl.DateTimeFormat().resolvedOptions().timeZone
afterEach(() => {
  env.TZ = zoneBefore
  jest.useRealTimers()
})

function goTo(zone: string, moment: string) {
  env.TZ = zone
  jest.useFakeTimers({ now: new Date(moment) })
}

const ZONES = ['Europe/Paris', 'America/Martinique', 'Pacific/Noumea']

test.each([
  ['a winter’s Sunday at 19:59', '2026-01-11T18:59:00Z', false],
  ['at 20:00', '2026-01-11T19:00:00Z', true],
  ['Monday at 8:29', '2026-01-12T07:29:00Z', true],
  ['at 8:30', '2026-01-12T07:30:00Z', false],
  ['a summer’s Sunday at 20:00', '2026-07-12T18:00:00Z', true],
  ['the Sunday of the summer’s end at 19:59', '2026-10-25T18:59:00Z', false],
  ['at 20:00 of that day', '2026-10-25T19:00:00Z', true],
])('the league follows the clock of Paris: %s', (_, moment, isFrozen) => {
  for (const zone of ZONES) {
    goTo(zone, moment)
    expect(isWeekLeagueFrozen()).toBe(isFrozen)
  }
})

test('a league’s week is the same everywhere, also where it is still Sunday', () => {
  for (const zone of ZONES) {
    goTo(zone, '2026-01-12T00:30:00Z')
    expect([getLeaguePastWeekDate(0), getLeaguePastWeekDate(-1)]).toEqual([undefined, '2026-01-05'])
    const t = ((key) => key) as Parameters<typeof getLeagueWeekName>[2]
    expect(getLeagueWeekName(-1, 'fr', t, false)).toBe('dimanche 11\u00a0janvier')
    expect(getLeagueWeekName(0, 'fr', t, true)).toBe('walkingChallenge:common.currentWeekFinished')
  }
})

test('days, weeks and months are those of the phone', () => {
  goTo('America/Martinique', '2026-03-02T02:00:00Z') // Sunday, March 1 at 22:00
  const local = (date: Date) => new Date(date.getTime() - 4 * 3_600_000).toISOString().slice(0, -1)
  expect([getStartOfWeek(), getEndOfWeek()].map(local)).toEqual([
    '2026-02-23T00:00:00.000',
    '2026-03-01T23:59:59.999',
  ])
  expect([getStartOfMonth(), getEndOfMonth()].map(local)).toEqual([
    '2026-03-01T00:00:00.000',
    '2026-03-31T23:59:59.999',
  ])
  expect([getStartOfYesterday(), getEndOfYesterday()].map(local)).toEqual([
    '2026-02-28T00:00:00.000',
    '2026-02-28T23:59:59.999',
  ])
  expect([getDaysUntil('2026-03-01'), getDaysUntil('2026-03-07')]).toEqual([0, 6])

  goTo('Europe/Paris', '2026-10-25T12:00:00Z') // a day of 25 hours
  expect(getEndOfDay(new Date()).toISOString()).toBe('2026-10-25T22:59:59.999Z')
})

test('numbers and durations', () => {
  expect([999, 2400, 1_200_000].map(numberWithSpaces)).toEqual(['999', '2\u00a0400', '1\u00a0200\u00a0000'])
  expect([0, 61_999, 3_661_000].map(formatMMSS)).toEqual(['00:00', '01:01', '01:01:01'])
  const league = (scope: string) => ({ scope, entries: [], statistics: { totalCount: 0 } })
  const [team, company] = [league('team'), league('company')]
  expect([undefined, [], [team], [team, company]].map(getDefaultLeaderboard)).toEqual([
    undefined,
    undefined,
    team,
    company,
  ])
})
