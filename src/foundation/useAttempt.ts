import { useRef, useState } from 'react'

/**
 * Runs one attempt at a time, and keeps why the last one failed.
 * Not a mutation: the query cache would hold on to what was typed, the password too.
 */
export function useAttempt() {
  const [state, setState] = useState<{ isRunning: boolean; failure?: unknown }>({ isRunning: false })
  // A second press can come before the render that shows the first.
  const isTaken = useRef(false)

  async function attempt(work: () => Promise<void>) {
    if (isTaken.current) return
    isTaken.current = true
    setState({ isRunning: true })
    const failure: unknown = await work().catch((error) => error)
    isTaken.current = false
    setState({ isRunning: false, failure })
  }

  return { ...state, attempt }
}
