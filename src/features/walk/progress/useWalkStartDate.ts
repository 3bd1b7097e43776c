import { useCallback, useMemo } from 'react'
import { useApiSdk, type CallerOptions } from '@/api-sdk/core'
import {
  GAMIFICATION_PLAYER_QUERY_KEY,
  useGetPlayerQuery,
  type GamificationPlayer,
} from '@/api-sdk/fr/gamification'
import {
  useSetWalkingChallengeProgressMutation,
  useUnsetWalkingChallengeProgressMutation,
} from '@/api-sdk/fr/walk'
import { formatDate, parseDate } from '@/foundation/dates'
import { logger } from '../logger'
import { fetchDaySteps, fetchMonthSteps, fetchWeekSteps } from '../steps/readers'

/** The day on which the member's walk began, with starting and leaving it. */
export function useWalkStartDate(options?: Pick<CallerOptions<GamificationPlayer>, 'enabled'>) {
  const { queryClient } = useApiSdk()
  const player = useGetPlayerQuery(options)
  const day = player.data?.walkStartDate
  const startDate = useMemo(() => (day ? parseDate(day) : undefined), [day])
  const start = useSetWalkingChallengeProgressMutation().mutateAsync
  const leave = useUnsetWalkingChallengeProgressMutation().mutateAsync

  /** The next screen asks for the start date at once, so the player has it before the server tells of it. */
  const note = useCallback(
    (walkStartDate: string | null) => {
      queryClient.setQueryData<GamificationPlayer>(
        [GAMIFICATION_PLAYER_QUERY_KEY],
        (player) => player && { ...player, walkStartDate },
      )
      void queryClient.invalidateQueries(undefined, { cancelRefetch: false })
    },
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
      note(today)
    },
    [start, note],
  )

  const resetStartDateAsync = useCallback(async () => {
    await leave()
    note(null)
  }, [leave, note])

  return {
    startDate,
    /** No answer yet. */
    isLoading: player.isPending,
    player,
    initStartDateAsync,
    resetStartDateAsync,
  }
}
