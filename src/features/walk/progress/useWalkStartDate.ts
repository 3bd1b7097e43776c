import { useCallback, useMemo } from 'react'
import { SessionEndedError, useApiSdk, type CallerOptions } from '@/api-sdk/core'
import { useGetPlayerQuery, type GamificationPlayer } from '@/api-sdk/fr/gamification'
import {
  useSetWalkingChallengeProgressMutation,
  useUnsetWalkingChallengeProgressMutation,
  useUnsetWalkLeaderboardConsentMutation,
} from '@/api-sdk/fr/walk'
import { formatDate, parseDate } from '@/foundation/dates'
import { logger } from '../logger'
import { fetchDaySteps, fetchMonthSteps, fetchWeekSteps } from '../steps/readers'

/** The day on which the member's walk began, with starting and leaving it. */
export function useWalkStartDate(options?: Pick<CallerOptions<GamificationPlayer>, 'enabled'>) {
  const { queryClient } = useApiSdk()
  const player = useGetPlayerQuery(options)
  const { refetch } = player
  const day = player.data?.walkStartDate
  const startDate = useMemo(() => (day ? parseDate(day) : undefined), [day])
  const start = useSetWalkingChallengeProgressMutation().mutateAsync
  const leave = useUnsetWalkingChallengeProgressMutation().mutateAsync
  const leaveLeague = useUnsetWalkLeaderboardConsentMutation().mutateAsync
  const isInLeague = player.data?.hasGivenConsentForWalkingLeaderboard === true

  const refreshAll = useCallback(
    () => void queryClient.invalidateQueries(undefined, { cancelRefetch: false }),
    [queryClient],
  )

  const initStartDateAsync = useCallback(
    async ({ referralCode }: { referralCode?: string } = {}) => {
      logger.info('Initializing walk start date', { referralCode })
      const today = formatDate(Date.now(), 'yyyy-mm-dd')
      const [ofDay, ofWeek, ofMonth] = await Promise.all([
        fetchDaySteps(),
        fetchWeekSteps(),
        fetchMonthSteps(),
      ])
      await start({
        referral_code: referralCode,
        day: today,
        start_date: today,
        day_steps_count: ofDay ?? 0,
        week_steps_count: ofWeek ?? 0,
        month_steps_count: ofMonth ?? 0,
        total_steps_count: ofDay ?? 0,
      })
      refreshAll()
    },
    [start, refreshAll],
  )

  const resetStartDateAsync = useCallback(async () => {
    // Colleagues would otherwise see whoever comes back before they are asked again.
    if (isInLeague) await leaveLeague()
    try {
      await leave()
    } catch (error) {
      if (error instanceof SessionEndedError) throw error
      // Only the answer may have been lost. The failure has already started a refresh, which this one joins.
      const { data } = await refetch({ cancelRefetch: false })
      if (!data || data.walkStartDate) throw error
    }
    refreshAll()
  }, [isInLeague, leaveLeague, leave, refetch, refreshAll])

  return {
    startDate,
    /** No answer yet. */
    isLoading: player.isPending,
    player,
    initStartDateAsync,
    resetStartDateAsync,
  }
}
