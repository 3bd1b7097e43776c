import { useEffect, useState } from 'react'
import { BaseText, useReducedMotion, type BaseTextProps } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { numberWithSpaces } from './numbers'

const DURATION_MS = 800

type Curve = (progress: number) => number
const easeOut: Curve = (progress) => 1 - (1 - progress) ** 3

/** The way from the former number to the new one. With reduced motion the new one is simply there. */
export function useCounted(target: number, duration = DURATION_MS, curve = easeOut) {
  const isStill = useReducedMotion()
  const [counted, setCounted] = useState(0)
  const latest = useLatest(counted)
  useEffect(() => {
    if (isStill) return
    const from = latest.current
    const start = performance.now()
    let frame = requestAnimationFrame(function count(now) {
      const progress = Math.min(Math.max(now - start, 0) / duration, 1)
      setCounted(progress < 1 ? Math.round(from + (target - from) * curve(progress)) : target)
      if (progress < 1) frame = requestAnimationFrame(count)
    })
    return () => cancelAnimationFrame(frame)
  }, [target, isStill, latest, duration, curve])
  return isStill ? target : counted
}

/** Counts on from the former value. */
export const AnimatedNumber = ({ value, ...text }: { value: number } & Omit<BaseTextProps, 'children'>) => (
  <BaseText {...text} sx={{ fontVariant: ['tabular-nums'], ...text.sx }}>
    {numberWithSpaces(useCounted(value))}
  </BaseText>
)
