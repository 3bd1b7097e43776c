import { useEffect, useState } from 'react'
import { Logger } from './logger'

/**
 * What `load` gives, once it is there; a failure goes to the nearest `ErrorBoundary`, whose retry loads again.
 * Not `React.lazy`: that one remembers a failure for good, and holds a loaded screen back for 300 ms.
 */
export function useLoaded<Value>(load: () => Promise<Value>, known?: Value): Value | undefined {
  const [outcome, setOutcome] = useState<{ value?: Value; error?: unknown }>({ value: known })
  const [start] = useState(() => (known === undefined ? load : undefined))

  useEffect(() => {
    start?.().then(
      (value) => setOutcome({ value }),
      (error) => setOutcome({ error }),
    )
  }, [start])

  if ('error' in outcome) throw outcome.error
  return outcome.value
}

/** For what nobody sees: its failure may not take the screen down. It gives null, and the next start tries again. */
export const useLoadedQuietly = <Value>(load: () => Promise<Value>) =>
  useLoaded(() =>
    load().catch((error) => {
      Logger.warn('Could not load what runs unseen', { error })
      return null
    }),
  )
