import { useCallback, useEffect, useState } from 'react'
import { stepCounter } from '@/platform/stepCounter'
import { appState } from '@/platform/appState'
import { useToday } from '@/foundation/today'
import { useOnFocus } from '@/shared/common-mobile/navigation/useOnFocus'
import {
  fetchDaySteps,
  fetchMonthSteps,
  fetchTotalSteps,
  fetchWeekSteps,
  fetchYesterdaySteps,
  type Steps,
} from './readers'
import { findAccess } from './useStepsCountDataAccessStatus'

const PASS_MS = 20_000

type Kind = 'today' | 'yesterday' | 'week' | 'month' | 'total'

/** Undefined until the phone has answered. */
export type LiveSteps = Steps | undefined

/** A screen that opens again shows these at once. They are the phone's own, and outlast a sign-out. */
const lastSteps: Partial<Record<Kind, Steps>> = {}

export function useSubscribeToStepsCountChange(callback: () => void) {
  useEffect(() => {
    const subscription = stepCounter.detectStepCountChange(callback)
    return () => subscription?.remove()
  }, [callback])
}

/** An iPhone has no sum for a time without a step, nor for any time if the member keeps their steps from the app. */
async function countOrNone(read: () => Promise<Steps>): Promise<Steps> {
  const steps = await read()
  if (steps !== null) return steps
  const status = await stepCounter.authorizationStatus().catch(() => 'unknown' as const)
  return status === 'granted_or_denied' && (await findAccess(status)) === 'available' ? 0 : null
}

/**
 * Reads when the screen opens, gains focus or comes back to the front, and when a new day begins. Then it reads every
 * twenty seconds, but only if the phone has signalled a change meanwhile. Nothing runs in the background.
 */
function useLiveSteps(kind: Kind, read: (() => Promise<Steps>) | undefined): LiveSteps {
  const [steps, setSteps] = useState(lastSteps[kind])
  const onFocus = useOnFocus()
  const today = useToday()

  useEffect(() => {
    if (!read) return
    let changes = 1
    let timer: ReturnType<typeof setTimeout> | undefined
    let isStopped = false
    let reading: Promise<void> | undefined

    async function readSteps() {
      changes = 0
      const latest = await countOrNone(read!)
      lastSteps[kind] = latest
      if (!isStopped) setSteps(latest)
      reading = undefined
    }
    /** A screen that opens also gains focus: one reading serves both. */
    const readNow = () => (reading ??= readSteps())
    async function pass() {
      clearTimeout(timer)
      if (changes) await readNow()
      clearTimeout(timer)
      if (!isStopped && appState.current() === 'active') timer = setTimeout(pass, PASS_MS)
    }

    void pass()
    const subscription = stepCounter.detectStepCountChange(() => changes++)
    const stopWatchingApp = appState.onChange((state) => {
      clearTimeout(timer)
      if (state !== 'active') return
      changes++
      void pass()
    })
    const stopWatchingFocus = onFocus(() => void readNow())
    return () => {
      isStopped = true
      clearTimeout(timer)
      subscription?.remove()
      stopWatchingApp()
      stopWatchingFocus?.()
    }
  }, [kind, read, onFocus, today])

  return steps
}

export const useTodaySteps = () => useLiveSteps('today', fetchDaySteps)
export const useYesterdaySteps = () => useLiveSteps('yesterday', fetchYesterdaySteps)
export const useWeekSteps = () => useLiveSteps('week', fetchWeekSteps)
export const useMonthSteps = () => useLiveSteps('month', fetchMonthSteps)

/** Since the walk began. Without its first day, nothing is read. */
export function useTotalSteps({ from }: { from: Date | undefined }) {
  const start = from?.getTime()
  const read = useCallback(() => fetchTotalSteps({ from: new Date(start ?? NaN) }), [start])
  return useLiveSteps('total', start === undefined ? undefined : read)
}
