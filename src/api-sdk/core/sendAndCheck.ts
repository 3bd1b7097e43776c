import { SessionEndedError } from './errors'

/**
 * For a write that must not be made twice: a failure counts only when the server doesn't have it. Otherwise just the
 * answer was lost.
 */
export async function sendAndCheck(
  send: () => Promise<unknown>,
  hasArrived: (failure: unknown) => Promise<boolean>,
) {
  try {
    await send()
  } catch (failure) {
    const isOver = failure instanceof SessionEndedError
    if (isOver || !(await hasArrived(failure).catch(() => false))) throw failure
  }
}
