import { useEffect, useEffectEvent, useState } from 'react'

interface Source {
  isFetching: boolean
  refetch(): Promise<unknown>
}

interface Options {
  /** In milliseconds, from the end of one request to the start of the next. */
  interval: number
  /** How often it asks again. A request that fails counts too. */
  tries: number
  /** False once what is awaited has come. */
  enabled: boolean
  onGiveUp?(): void
}

/** Asks a query again until its caller has seen what it waits for, or the tries are used up. */
export function usePolling({ isFetching, refetch }: Source, { interval, tries, enabled, onGiveUp }: Options) {
  const [asked, setAsked] = useState(0)
  const hasGivenUp = enabled && asked >= tries

  const ask = useEffectEvent(async () => {
    await refetch().catch(() => undefined)
    setAsked((count) => count + 1)
  })
  useEffect(() => {
    if (!enabled || isFetching || asked >= tries) return
    const timer = setTimeout(() => void ask(), interval)
    return () => clearTimeout(timer)
  }, [enabled, isFetching, asked, tries, interval])

  const giveUp = useEffectEvent(() => onGiveUp?.())
  useEffect(() => {
    if (hasGivenUp) giveUp()
  }, [hasGivenUp])

  return { hasGivenUp, restart: () => setAsked(0) }
}
