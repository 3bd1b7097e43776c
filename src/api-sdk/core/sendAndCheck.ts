import { isNetworkError, isRefusal, SessionEndedError, UnconfirmedError } from './errors'

/**
 * Gives what `send` answers or, after a failure, what `find` sees of the write on the server: just its answer was lost.
 * `find` throws an `UnconfirmedError` when what it sees can't tell.
 */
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
      throw error instanceof SessionEndedError || error instanceof UnconfirmedError ? error : failure
    })
    if (found === undefined) throw failure
    return found
  }
}

/** For a look-up without which the next try could make the write twice. */
export const orUnconfirmed = <Found>(look: Promise<Found>) =>
  look.catch((error: unknown) => {
    throw error instanceof SessionEndedError ? error : new UnconfirmedError()
  })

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

/** On a line that is down, nothing has left yet, and the member reads just that. Any other failure tells nothing. */
export const knownBefore = <Known>(reading: Promise<Known>) =>
  reading.catch((error: unknown) => {
    if (isNetworkError(error)) throw error
    return undefined
  })

/** What was sent last from one place, and what the server had listed before. */
export interface LastTry {
  request?: string
  former?: readonly unknown[]
}

/**
 * For a write whose record has nothing to know it by: after a lost answer, only what `readListed` gives since the try
 * is its own. Gives the answer, unless it was lost. With a `lastTry`, who sends the same `request` again finds what that
 * one has made, however late it arrived.
 */
export async function sendAndCompare<Answer>(
  send: () => Promise<Answer>,
  readListed: () => Promise<readonly unknown[]>,
  lastTry?: LastTry,
  request?: string,
) {
  const hasNewSince = async (former?: readonly unknown[]) =>
    former !== undefined && (await readListed()).some((entry) => !former.includes(entry))

  if (lastTry?.request === request && (await hasNewSince(lastTry?.former))) return undefined
  const former = await knownBefore(readListed())
  if (lastTry) Object.assign(lastTry, { request, former })
  let answer: Answer | undefined
  const keep = async () => (answer = await send())
  await sendAndCheck(keep, async (failure) => {
    if (isRefusal(failure)) {
      // What is new after it came from elsewhere.
      if (lastTry) lastTry.former = undefined
      return false
    }
    if (!former) throw new UnconfirmedError()
    return lastTry ? hasNewSince(former) : orUnconfirmed(hasNewSince(former))
  })
  return answer
}

/** For what the server only counts: one more is one more entry. */
export const numbered = (...counts: number[]) => [
  ...Array(counts.reduce((sum, count) => sum + (Number(count) || 0), 0)).keys(),
]
