import { useEffect, useRef, useState } from 'react'
import { useLatest } from '@/foundation/hooks'
import { appState } from '@/platform/appState'
import { haptics } from '@/platform/haptics'
import { getRemainingDuration, getRemainingDurationToTarget } from '../calendar'

// Each tick reads the clock, so a late one or a pause in the background changes nothing.
const TICK_MS = 500

interface Target {
  targetDate: Date
  /** Also called at each return to the app once the time is up. */
  onCompleted?(): void
}

/** Milliseconds until a moment. No timer runs while the app is in the background. */
export function useCountdownToTarget({ targetDate, onCompleted }: Target) {
  const target = targetDate.getTime()
  const [remaining, setRemaining] = useState(() => getRemainingDurationToTarget(targetDate))
  const latest = useLatest(onCompleted)

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    function tick() {
      const left = getRemainingDurationToTarget(new Date(target))
      setRemaining(left)
      if (left > 0) timer = setTimeout(tick, TICK_MS)
      else latest.current?.()
    }
    tick()
    const stopWatchingApp = appState.onChange((state) => {
      clearTimeout(timer)
      if (state === 'active') tick()
    })
    return () => {
      clearTimeout(timer)
      stopWatchingApp()
    }
  }, [target, latest])

  return remaining
}

export const useLiveRemainingDuration = (target: Date) => useCountdownToTarget({ targetDate: target })

/** Whole seconds down to 0 before a walk begins. The phone taps at each. */
export function useStartCountdown(duration: number, onEnded: () => void) {
  const [countdown, setCountdown] = useState(duration)
  const latest = useLatest(onEnded)
  const stopLatest = useRef(() => {})

  useEffect(() => {
    const start = new Date()
    let shown = duration
    const timer = setInterval(tick, TICK_MS)
    // No timer runs once the phone has been put away, so whoever is quicker begins at once.
    const stopWatchingApp = appState.onChange((state) => state === 'background' && end())

    function stop() {
      clearInterval(timer)
      stopWatchingApp()
    }
    function end() {
      stop()
      latest.current()
    }
    function tick() {
      const left = getRemainingDuration(start, duration * 1000)
      const seconds = Math.round(left / 1000)
      setCountdown(seconds)
      if (seconds < shown) haptics.play('heavy')
      shown = seconds
      if (left <= 0) end()
    }
    stopLatest.current = stop
    return stop
  }, [duration, latest])

  return { countdown, stopCountdown: () => stopLatest.current() }
}
