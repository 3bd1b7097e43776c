import { SessionEndedError } from './errors'

/** Gives what `send` answers or, after a failure, what `find` sees of the write on the server: just its answer was lost. */
export async function sendOrFind<Result>(
  send: () => Promise<Result>,
  find: (failure: unknown) => Promise<Result | undefined>,
) {
  try {
    return await send()
  } catch (failure) {
    if (failure instanceof SessionEndedError) throw failure
    const found = await find(failure).catch((error: unknown) => {
      // Whoever signs in next must not be told of this failure.
      throw error instanceof SessionEndedError ? error : failure
    })
    if (found === undefined) throw failure
    return found
  }
}

/**
 * For a write that must not be made twice: a failure counts only when the server doesn't have it. Also a refusal is
 * checked, since a second try may be refused for what the first has done. Where the check can be true without any try,
 * let it ask `isRefusal` first.
 */
export async function sendAndCheck(
  send: () => Promise<unknown>,
  hasArrived: (failure: unknown) => Promise<boolean>,
) {
  await sendOrFind(send, async (failure) => (await hasArrived(failure)) || undefined)
}
