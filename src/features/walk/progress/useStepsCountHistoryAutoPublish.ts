import { useEffect, useRef } from 'react'
import { useGetMissingWalkingHistoryQuery, useSetWalkingHistoryMutation } from '@/api-sdk/fr/walk'
import { parseDate } from '@/foundation/dates'
import { useLatest } from '@/foundation/hooks'
import { stepCounter } from '@/platform/stepCounter'
import { getEndOfDay } from '../calendar'
import { logger } from '../logger'
import { fetchStepsFromStatistics } from '../steps/readers'

async function readDay(day: string) {
  const from = parseDate(day)
  const steps = await fetchStepsFromStatistics({ from, to: getEndOfDay(from) })
  return steps === null ? [] : [{ day, steps }]
}

/** Sends the past days that the server lacks, once. Where the phone keeps no history, its service reports by itself. */
export function useStepsCountHistoryAutoPublish() {
  const { data, isStale } = useGetMissingWalkingHistoryQuery({ enabled: stepCounter.keepsHistory })
  const { mutateAsync: send } = useSetWalkingHistoryMutation()
  const isPublished = useRef(false)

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
    // What was saved on an earlier day is being asked again.
    if (!data || isStale || isPublished.current) return
    isPublished.current = true
    if (data.days?.length) void publish.current(data.days)
  }, [data, isStale, publish])
}
