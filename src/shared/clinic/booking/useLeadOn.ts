import { useEffect, useEffectEvent } from 'react'

/** For a page that finds out that another one should stand in its place. */
export function useLeadOn(isDue: boolean, leadOn: () => void) {
  const go = useEffectEvent(leadOn)
  useEffect(() => {
    if (!isDue) return undefined
    // A stack that mounts with this screen stores its first state after this effect, and would undo the change.
    const timer = setTimeout(() => go())
    return () => clearTimeout(timer)
  }, [isDue])
}
