import { useRef } from 'react'

type Mutate<Variables> = (variables: Variables, then: { onSuccess(): void; onError(): void }) => void

/**
 * For a form that is left once it is sent: only a failure allows another try. A busy button isn't enough,
 * since `isPending` comes a moment after the press. `onSuccess` doesn't run when the screen has closed.
 */
export function useSendOnce<Variables>(mutate: Mutate<Variables>) {
  const isSent = useRef(false)
  return (variables: Variables, onSuccess: () => void) => {
    if (isSent.current) return
    isSent.current = true
    mutate(variables, { onSuccess, onError: () => void (isSent.current = false) })
  }
}
