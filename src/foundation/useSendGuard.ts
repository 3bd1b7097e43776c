import { createContext, use, useRef, useState } from 'react'
import { useIsMounted } from './hooks'

/** What work returns when it must never run again, although its page stays in front or can be come back to. */
export const DONE = Symbol('done')

interface Failed {
  /** False once the form or sheet that sent it is gone, and with it the place that would tell. */
  isShown: boolean
  /** Without it, the same can only be sent from its own page. */
  sendAgain?: () => Promise<boolean>
}

/** Told of each failure. The page that sends may be gone or covered by then, and the member still has to hear of it. */
export const FailureContext = createContext<(failure: unknown, how: Failed) => void>(() => {})

/** Told when the same is tried once more: what was said of the last try is over. */
export const RetryContext = createContext(() => {})

interface State {
  isSending: boolean
  isDone?: boolean
  /** What the last try threw. */
  failure?: unknown
}

/**
 * Runs one piece of work at a time. A busy button isn't enough: a second press can come before the render
 * that shows the first. It is no mutation, since the query cache would hold on to what was typed.
 * `onlyHere` is for money: nobody pays by a toast.
 */
export function useSendGuard({ onlyHere = false } = {}) {
  const [state, setState] = useState<State>({ isSending: false })
  const isTaken = useRef(false)
  const hasTried = useRef(false)
  const onFailure = use(FailureContext)
  const onRetry = use(RetryContext)
  const isMounted = useIsMounted()

  /** Gives whether it went well. */
  async function guard(work: () => unknown): Promise<boolean> {
    if (isTaken.current) return false
    isTaken.current = true
    if (hasTried.current) onRetry()
    hasTried.current = true
    setState({ isSending: true })
    try {
      const isDone = (await work()) === DONE
      isTaken.current = isDone
      setState({ isSending: false, isDone })
      return true
    } catch (failure) {
      isTaken.current = false
      setState({ isSending: false, failure })
      onFailure(failure, {
        isShown: isMounted.current,
        sendAgain: onlyHere ? undefined : () => guard(work),
      })
      return false
    }
  }

  return { ...state, guard }
}
