import { useEffect, useRef } from 'react'
import { useGetMissingWalkingHistoryQuery, useSetWalkingHistoryMutation } from '@/api-sdk/fr/walk'
import { parseDate } from '@/foundation/dates'
import { useLatest } from '@/foundation/hooks'
import { useToday } from '@/foundation/today'
import { appState } from '@/platform/appState'
import { stepCounter } from '@/platform/stepCounter'
import { getEndOfDay } from '../calendar'
import { logger } from '../logger'
import { fetchStepsFromStatistics } from '../steps/readers'

async function readDay(day: string) {
  const from = parseDate(day)
  const steps = await fetchStepsFromStatistics({ from, to: getEndOfDay(from) })
  return steps === null ? [] : [{ day, steps }]
}

/**
 * Sends the past days that the server lacks, each once until the next return to the app, which may stay open for weeks.
 * Where the phone keeps no history, its service reports by itself.
 */
export function useStepsCountHistoryAutoPublish() {
  const today = useToday()
  const { data, dataUpdatedAt } = useGetMissingWalkingHistoryQuery(today, {
    enabled: stepCounter.keepsHistory,
  })
  const { mutateAsync: send } = useSetWalkingHistoryMutation()
  const tried = useRef<string[]>([])
  useEffect(() => appState.onReturn(() => void (tried.current = [])), [])

  const publish = useLatest(async (missing: readonly string[]) => {
    try {
      logger.info(`Updating history: ${missing.length} days`)
      const read = (await Promise.all(missing.map(readDay))).flat()
      if (read.length) await send({ days: read })
    } catch (error) {
      logger.error(`Error occurred while updating history: ${(error as Error).message}`)
    }
  })

  useEffect(() => {
    if (!data) return
    // The server's day may have ended before the phone's.
    const missing = (data.days ?? []).filter((day) => day < today && !tried.current.includes(day))
    tried.current.push(...missing)
    if (missing.length) void publish.current(missing)
  }, [data, dataUpdatedAt, today, publish])
}
