import { useCallback, useEffect, useRef, useState } from 'react'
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

interface Countdown {
  /** In seconds. */
  duration: number
  /** The phone taps at each second. */
  withHaptic?: boolean
}

/** Whole seconds down to 0, from the moment when it is started. */
export function useCountdown({ duration, withHaptic }: Countdown) {
  const [countdown, setCountdown] = useState(duration)
  const latest = useLatest({ duration, withHaptic })
  const timer = useRef<ReturnType<typeof setInterval>>(undefined)

  const stopCountdown = useCallback(() => clearInterval(timer.current), [])
  useEffect(() => stopCountdown, [stopCountdown])

  const startCountdown = useCallback(
    ({ onEnded }: { onEnded(): void }) => {
      const start = new Date()
      let shown = latest.current.duration
      stopCountdown()
      function tick() {
        const left = getRemainingDuration(start, latest.current.duration * 1000)
        const seconds = Math.round(left / 1000)
        setCountdown(seconds)
        if (seconds < shown && latest.current.withHaptic) haptics.play('heavy')
        shown = seconds
        if (left > 0) return
        stopCountdown()
        onEnded()
      }
      timer.current = setInterval(tick, TICK_MS)
      tick()
    },
    [latest, stopCountdown],
  )

  return { countdown, startCountdown, stopCountdown }
}
