import { useEffect, useState } from 'react'
import { useReducedMotion } from '@/design-system'

const HIDE_MS = 200

/** Goes through slides, of which each leaves before the next one comes. There is no way back. */
export function useSlides() {
  const [current, setCurrent] = useState(0)
  const [isLeaving, setIsLeaving] = useState(false)
  const hideDuration = useReducedMotion() ? 0 : HIDE_MS
  useEffect(() => {
    if (!isLeaving) return
    const timer = setTimeout(() => {
      setCurrent((index) => index + 1)
      setIsLeaving(false)
    }, hideDuration)
    return () => clearTimeout(timer)
  }, [isLeaving, hideDuration])
  return { current, isLeaving, goOn: () => setIsLeaving(true) }
}
