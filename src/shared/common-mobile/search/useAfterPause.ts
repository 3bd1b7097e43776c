import { useEffect } from 'react'
import { useLatest } from '@/foundation/hooks'

/** Calls back once `value` has stayed the same for that long. An empty value cancels the call that waits. */
export function useAfterPause<Value>(
  value: Value | null | undefined,
  milliseconds: number,
  callback: (value: Value) => void,
) {
  const latest = useLatest(callback)
  useEffect(() => {
    if (!value) return undefined
    const timer = setTimeout(() => latest.current(value), milliseconds)
    return () => clearTimeout(timer)
  }, [value, milliseconds, latest])
}
