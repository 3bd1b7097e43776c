import { createContext, use, useRef, useState } from 'react'

/** What a piece of work returns when it must never run again: a screen that is closing can still be pressed. */
export const DONE = Symbol('done')

/**
 * Told of each failure. The page that sends may be gone or covered by then, and the member still has to hear of it, with
 * a way to send the same again.
 */
export const FailureContext = createContext<(failure: unknown, sendAgain: () => Promise<boolean>) => void>(
  () => {},
)

interface State {
  isSending: boolean
  isDone?: boolean
  /** What the last try threw. */
  failure?: unknown
}

/**
 * Runs one piece of work at a time. A busy button isn't enough: a second press can come before the render
 * that shows the first. It is no mutation, since the query cache would hold on to what was typed.
 */
export function useSendGuard() {
  const [state, setState] = useState<State>({ isSending: false })
  const isTaken = useRef(false)
  const onFailure = use(FailureContext)

  /** Gives whether it went well. */
  async function guard(work: () => unknown): Promise<boolean> {
    if (isTaken.current) return false
    isTaken.current = true
    setState({ isSending: true })
    try {
      const isDone = (await work()) === DONE
      isTaken.current = isDone
      setState({ isSending: false, isDone })
      return true
    } catch (failure) {
      isTaken.current = false
      setState({ isSending: false, failure })
      onFailure(failure, () => guard(work))
      return false
    }
  }

  return { ...state, guard }
}
