/*
 * Runs the walk and gamification hooks against the local server as member 101. The first case
 * checks the addresses that the queries ask for. The others make a change through a mutation and
 * wait for the mounted queries to show it, without fetching again by hand, which proves that the
 * mutation renews them.
 */
import { act, waitFor } from '@testing-library/react-native'
import { day } from '@local-server/http'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useGetPlayerQuery, useGetPointsQuery, useMarkAchievementsAsViewedMutation } from './gamification'
import {
  useCreateWalkBriskMutation,
  useGetBadgesQuery,
  useGetWalkingChallengeLeaderboardsQuery,
  useGetWalkStatisticsQuery,
  useGetWalkStreaksQuery,
  useUnsetWalkLeaderboardConsentMutation,
} from './walk'

const server = withLocalServer()

/** The addresses that were asked for, from the walk's own part on. */
function watchAddresses() {
  const asked = jest.spyOn(globalThis, 'fetch')
  // Gives a function, so that the calls are read when it is run and not when the watch begins. The
  // part after `/gamification/` is kept.
  return () => asked.mock.calls.map(([address]) => String(address).split('/gamification/')[1])
}

test('an address keeps its question mark, and names no player for the member’s own', async () => {
  server.signIn(101)
  // Must come before the hooks are rendered, or their first requests would go unseen.
  const addresses = watchAddresses()
  const { result } = renderApiHook(server, () => [
    useGetWalkingChallengeLeaderboardsQuery(),
    useGetWalkingChallengeLeaderboardsQuery({ pastWeek: '2026-01-05' }),
    useGetWalkStreaksQuery(),
    useGetWalkStreaksQuery({ appUserId: '181' }),
    useGetBadgesQuery(),
    useGetWalkStatisticsQuery(),
  ])
  await waitFor(() => expect(result.current.every(({ isSuccess }) => isSuccess)).toBe(true))
  // The order is that of the hooks above. An empty `app_user_id` is sent when no player is named,
  // and the leaderboards keep a bare question mark.
  expect(addresses()).toEqual([
    'walking_challenge/leaderboards?',
    'walking_challenge/leaderboards?past_week=2026-01-05',
    'walking_challenge/streaks?app_user_id=',
    'walking_challenge/streaks?app_user_id=181',
    'badges/series?app_user_id=',
    'walking_challenge/statistics',
  ])
  expect(result.current[5]?.data).toEqual({ walksCount: 0 })
})

test('whoever leaves the league is gone from every week', async () => {
  const { result } = renderApiHook(
    server,
    () => ({
      player: useGetPlayerQuery().data,
      weeks: [
        useGetWalkingChallengeLeaderboardsQuery(),
        useGetWalkingChallengeLeaderboardsQuery({ pastWeek: '2999-01-04' }),
      ].map(({ data }) => data?.[0]?.entries.some(({ isSelf }) => isSelf)),
      leave: useUnsetWalkLeaderboardConsentMutation().mutateAsync,
    }),
    { as: 101 },
  )
  // A week is undefined until it has loaded, so this also waits for both. Without it, the later
  // false would not prove a change.
  await waitFor(() => expect(result.current.weeks).toEqual([true, true]))
  await act(() => result.current.leave())
  // The two weeks are separate queries, and leaving must renew both.
  await waitFor(() => expect(result.current.weeks).toEqual([false, false]))
  expect(result.current.player?.hasGivenConsentForWalkingLeaderboard).toBe(false)
})

test('a second walk for a day is refused by name, and berries count once they are seen', async () => {
  const { result } = renderApiHook(
    server,
    () => ({
      berries: useGetPointsQuery({ onlyCollected: true }).data?.count,
      streak: useGetWalkStreaksQuery().data?.[0]?.length,
      declare: useCreateWalkBriskMutation().mutateAsync,
      look: useMarkAchievementsAsViewedMutation().mutateAsync,
    }),
    { as: 101 },
  )
  await waitFor(() => expect(result.current).toMatchObject({ berries: 640, streak: 4 }))
  const walk = { day: day(-1), steps: 1150, type: '10min' }
  // The local server already has a walk for `day(-1)`, so the promise must fail with this code,
  // which screens can tell apart from other failures.
  await act(() => expect(result.current.declare(walk)).rejects.toMatchObject({ code: 'already_submitted' }))

  await act(() => result.current.declare({ ...walk, day: day() }))
  // The accepted walk takes the streak from 4 to 5.
  await waitFor(() => expect(result.current.streak).toBe(5))
  // The walk alone leaves the count at 640, because the query asks for collected berries and the
  // new ones have not been seen.
  expect(result.current.berries).toBe(640)
  await act(() => result.current.look())
  // Viewing the achievements collects them, so the same query must now give more.
  await waitFor(() => expect(result.current.berries).toBeGreaterThan(640))
})
