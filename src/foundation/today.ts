import { useState, useSyncExternalStore } from 'react'
import { appState } from '@/platform/appState'
import { readToday } from './dates'
import { useInterval } from './hooks'

const MINUTE = 60_000
const listeners = new Set<() => void>()
let timer: ReturnType<typeof setTimeout> | undefined
let stopWatchingReturns: (() => void) | undefined

function tellTheDay() {
  listeners.forEach((listener) => listener())
  const untilMidnight = new Date().setHours(24, 0, 0, 0) - Date.now()
  clearTimeout(timer)
  // A device that sleeps holds its timers back, so midnight alone could come hours late.
  timer = setTimeout(tellTheDay, Math.min(untilMidnight, MINUTE))
}

function followTheDay(listener: () => void) {
  listeners.add(listener)
  if (listeners.size === 1) {
    stopWatchingReturns = appState.onReturn(tellTheDay)
    tellTheDay()
  }
  return () => {
    listeners.delete(listener)
    if (listeners.size) return
    clearTimeout(timer)
    stopWatchingReturns?.()
  }
}

/** The phone's day, as "yyyy-mm-dd". It redraws at midnight, and when the member returns on another day. */
export const useToday = () => useSyncExternalStore(followTheDay, readToday)

/** The present moment in milliseconds, renewed every ten seconds. For a day, take `useToday`. */
export function useNow() {
  const [now, setNow] = useState(Date.now)
  useInterval(() => setNow(Date.now()), 10_000)
  return now
}
