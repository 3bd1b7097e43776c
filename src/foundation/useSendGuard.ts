import { useRef, useState } from 'react'

/** What a piece of work returns when it must never run again: a screen that is closing can still be pressed. */
export const DONE = Symbol('done')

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

  async function guard(work: () => unknown) {
    if (isTaken.current) return
    isTaken.current = true
    setState({ isSending: true })
    try {
      const isDone = (await work()) === DONE
      isTaken.current = isDone
      setState({ isSending: false, isDone })
    } catch (failure) {
      isTaken.current = false
      setState({ isSending: false, failure })
    }
  }

  return { ...state, guard }
}
