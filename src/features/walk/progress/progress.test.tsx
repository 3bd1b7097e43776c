import { act, waitFor } from '@testing-library/react-native'
import type { Player } from '@local-server/fr/walk/samplePlayers'
import { frGame } from '@local-server/fr/walk/game'
import { day } from '@local-server/http'
import { renderApiHook } from '@test/api'
import { fakeDate } from '@test/fakeDate'
import { withLocalServer } from '@test/server'
import { parseDate } from '@/foundation/dates'
import { forgetMember } from '@/foundation/signOut'
import { appState } from '@/platform/appState'
import { stepCounter } from '@/platform/stepCounter'
import { stepService } from '@/platform/stepService'
import { getStreakData } from './streak'
import { useNewAchievements } from './newAchievements'
import { useStepsCountHistoryAutoPublish } from './useStepsCountHistoryAutoPublish'
import { useWalkStartDate } from './useWalkStartDate'
import { useWalkProcessing } from './WalkProcessing'

jest.mock('@/platform/stepService', () => ({
  stepService: {
    configureStepCounterService: jest.fn(async () => {}),
    startStepCounterService: jest.fn(async () => {}),
    stopStepCounterService: jest.fn(async () => {}),
  },
}))

const service = jest.mocked(stepService!)
const read = jest.mocked(stepCounter.getStepCountFrom)
const server = withLocalServer()
const player = (id: number): Player => server.world.state(frGame).of(id)
const sent = (request: string) => server.requests.filter((line) => line === request).length

beforeEach(() => {
  jest.clearAllMocks()
  read.mockResolvedValue(6240)
})

test('the days that the server lacks are sent once, but for one that can’t be read', async () => {
  const [first, second] = player(101).missingDays as [string, string]
  read.mockImplementation(async (from) => (from === parseDate(first).toISOString() ? null : 7433))
  const { rerender } = renderApiHook(server, useStepsCountHistoryAutoPublish, { as: 101 })
  await waitFor(() => expect(player(101).history).toEqual([{ day: second, steps: 7433 }]))
  // The server names the other day again: it waits for the next start.
  await waitFor(() => expect(sent('GET /gamification/walking_history/missing')).toBe(2))
  rerender({})
  expect(sent('PATCH /gamification/walking_history')).toBe(1)
})

test('an app that stays open reports each day that ends, and again what was lost, but never the present day', async () => {
  server.fault({ path: '/gamification/walking_history', method: 'PATCH', status: 422, times: 1 })
  const returns = jest.spyOn(appState, 'onReturn')
  const { sdk } = renderApiHook(server, useStepsCountHistoryAutoPublish, { as: 101 })
  function comeBack() {
    returns.mock.calls.forEach(([tell]) => tell(60_000))
    return act(() => sdk.queryClient.invalidateQueries())
  }
  await waitFor(() => expect(sent('PATCH /gamification/walking_history')).toBe(1))
  expect(player(101).history).toHaveLength(0)
  await comeBack()
  await waitFor(() => expect(player(101).history).toHaveLength(2))

  // In Paris the day may be over while it is still evening in Martinique.
  player(101).missingDays = [day(-1), day()]
  await comeBack()
  await waitFor(() => expect(player(101).history.at(-1)).toMatchObject({ day: day(-1) }))
})

test('the steps of a day are sent the next morning, though the app has asked less than 24 hours ago', async () => {
  const atTen = new Date().setHours(10, 0, 0, 0)
  fakeDate(atTen)
  const returns = jest.spyOn(appState, 'onReturn')
  renderApiHook(server, useStepsCountHistoryAutoPublish, { as: 101 })
  await waitFor(() => expect(player(101).missingDays).toEqual([]))

  jest.setSystemTime(atTen + 22 * 3_600_000)
  player(101).missingDays = [day(-1)]
  act(() => returns.mock.calls.forEach(([tell]) => tell(60_000)))
  await waitFor(() => expect(player(101).history.at(-1)).toMatchObject({ day: day(-1) }))
  jest.useRealTimers()
})

test('a walk begins without readable steps, is known at once, and can be left', async () => {
  read.mockResolvedValue(null)
  const { result } = renderApiHook(server, () => useWalkStartDate(), { as: 140 })
  await waitFor(() => expect(result.current.isLoading).toBe(false))
  await act(() => result.current.initStartDateAsync({ referralCode: 'CAMILLE7' }))
  expect(result.current.startDate).toEqual(parseDate(day()))
  expect(player(140).starts).toEqual([
    {
      referral_code: 'CAMILLE7',
      day: day(),
      start_date: day(),
      day_steps_count: 0,
      week_steps_count: 0,
      month_steps_count: 0,
      total_steps_count: 0,
    },
  ])
  player(140).hasGivenConsentForWalkingLeaderboard = true
  void result.current.player.refetch()
  await waitFor(() => expect(result.current.player.data?.hasGivenConsentForWalkingLeaderboard).toBe(true))
  await act(() => result.current.resetStartDateAsync())
  expect(result.current.startDate).toBeUndefined()
  expect(player(140).hasGivenConsentForWalkingLeaderboard).toBe(false)

  server.offline = true
  await act(() => expect(result.current.initStartDateAsync()).rejects.toThrow('Network'))
  expect(result.current.startDate).toBeUndefined()
})

test('the phone’s service follows the walk, and the sign-out stops it', async () => {
  const watchApp = jest.spyOn(appState, 'onChange')
  const { sdk, result } = renderApiHook(server, useWalkProcessing, { as: 101 })
  await waitFor(() => expect(service.startStepCounterService).toHaveBeenCalledTimes(1))
  expect(service.configureStepCounterService).toHaveBeenLastCalledWith({
    apiHost: 'http://local/api',
    startDate: player(101).walkStartDate,
    token: 'player-101',
  })

  player(101).token = 'renewed'
  await act(() => sdk.queryClient.invalidateQueries())
  await waitFor(() =>
    expect(service.configureStepCounterService).toHaveBeenLastCalledWith(
      expect.objectContaining({ token: 'renewed' }),
    ),
  )
  expect(service.startStepCounterService).toHaveBeenCalledTimes(1)
  expect(service.stopStepCounterService).not.toHaveBeenCalled()

  // Whoever takes the access away keeps what was counted, until they leave the walk.
  jest.mocked(stepCounter.authorizationStatus).mockResolvedValueOnce('unknown')
  watchApp.mock.calls.forEach(([tell]) => tell('active'))
  await waitFor(() => expect(result.current).toBe(false))
  expect(service.stopStepCounterService).not.toHaveBeenCalled()

  player(101).walkStartDate = null
  await act(() => sdk.queryClient.invalidateQueries())
  await waitFor(() => expect(service.stopStepCounterService).toHaveBeenCalledTimes(1))
  await forgetMember()
  expect(service.stopStepCounterService).toHaveBeenCalledTimes(2)
})

test('whoever can’t walk has no service, not even one that an earlier run has started', async () => {
  renderApiHook(server, useWalkProcessing, { as: 160 })
  await waitFor(() => expect(service.stopStepCounterService).toHaveBeenCalled())
  expect(sent('GET /gamification/player')).toBe(0)
  expect(service.startStepCounterService).not.toHaveBeenCalled()
})

test.each([
  ['none yet', [], false, 0],
  ['one that today may still go on', [{ endedAt: '2026-01-13', length: 4 }], false, 4],
  ['one that counts today', [{ endedAt: '2026-01-14', length: 5 }], true, 5],
  ['one that has broken off', [{ endedAt: '2026-01-12', length: 9 }], false, 0],
])('a streak: %s', (_, streaks, done, length) => {
  expect(getStreakData(streaks, '2026-01-14')).toEqual({ done, length })
})

test('a new achievement brings the editors’ words and how often it was earned', async () => {
  const again = { code: 'walking_challenge_referral_used', isViewed: false }
  player(101).achievements.push(again, { code: 'unknown to the editors', isViewed: false })
  const { result } = renderApiHook(server, () => useNewAchievements(), { as: 101 })
  await waitFor(() => expect(result.current.isLoading).toBe(false))
  expect(result.current.achievements).toEqual([
    { count: 2, datoAchievement: expect.objectContaining({ code: again.code, points: 100 }) },
  ])
})
