import { useEffect, useRef, useState } from 'react'
import { Animated, Easing, Platform } from 'react-native'
import { useLatest } from '@/foundation/hooks'
import { useReducedMotion } from '../motion/useReducedMotion'

interface SlideTimer {
  /** A new record starts the time afresh, even with the same index. */
  visit: { index: number }
  duration: number
  autoplay: boolean
  isRunning: boolean
  onEnd: () => void
}

/** Times the slide and gives the story's progress, which goes from `index` to `index + 1` meanwhile. */
export function useSlideTimer({ visit, duration, autoplay, isRunning, onEnd }: SlideTimer) {
  const [progress] = useState(() => new Animated.Value(0))
  const spent = useRef(0)
  const end = useLatest(onEnd)
  const slides = !useReducedMotion() && autoplay

  useEffect(() => {
    spent.current = 0
    progress.setValue(slides ? visit.index : visit.index + 1)
  }, [visit, autoplay, slides, progress])

  useEffect(() => {
    if (!autoplay || !isRunning) return
    const remaining = Math.max(0, duration - spent.current)
    const startedAt = Date.now()
    let hasEnded = false
    const filling = Animated.timing(progress, {
      toValue: visit.index + 1,
      duration: remaining,
      easing: Easing.linear,
      isInteraction: false,
      useNativeDriver: Platform.OS !== 'web',
    })
    if (slides) filling.start()
    const timer = setTimeout(() => {
      hasEnded = true
      end.current()
    }, remaining)

    return () => {
      clearTimeout(timer)
      filling.stop()
      // Whoever comes back to a finished story gets its last slide again, and isn't sent on at once.
      spent.current = hasEnded ? 0 : spent.current + Date.now() - startedAt
    }
  }, [visit, duration, autoplay, isRunning, slides, progress, end])

  return progress
}
