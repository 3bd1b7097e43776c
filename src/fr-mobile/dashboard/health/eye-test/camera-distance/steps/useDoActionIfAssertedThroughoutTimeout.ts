import { useEffect, useRef } from 'react'
import { useLatest } from '@/foundation/hooks'

interface Hold {
  isAsserted: boolean
  action(): void
  /** In milliseconds. */
  timeout: number
  /** Neither starts a hold nor ends one. */
  disabled?: boolean
}

/**
 * Acts once the condition has held for that long without interruption. It acts again only after the condition has
 * failed in between, and never once its view has gone.
 */
export function useDoActionIfAssertedThroughoutTimeout({ isAsserted, action, timeout, disabled }: Hold) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const latest = useLatest(action)

  useEffect(() => {
    if (disabled) return
    if (isAsserted) timer.current ??= setTimeout(() => latest.current(), timeout)
    else cancel(timer)
  }, [isAsserted, timeout, disabled, latest])
  useEffect(() => () => cancel(timer), [])
}

function cancel(timer: { current?: ReturnType<typeof setTimeout> }) {
  clearTimeout(timer.current)
  timer.current = undefined
}
