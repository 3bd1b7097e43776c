import { isRefusal, UnconfirmedError } from '../core'
import { knownBefore, orUnconfirmed, sendOrFind } from '../core/sendAndCheck'

/**
 * For a write whose record nobody knows by its fields: when the answer is lost, it has arrived if what `read` tells has
 * changed since, and then gives an empty answer.
 */
export async function sendOrNotice<Answer>(send: () => Promise<Answer>, read: () => Promise<unknown>) {
  const look = async () => JSON.stringify(await read())
  const former = await knownBefore(look())
  return sendOrFind<Answer | object>(send, async (failure) => {
    // What has changed after a refusal came from elsewhere.
    if (isRefusal(failure)) return undefined
    if (former === undefined) throw new UnconfirmedError()
    return (await orUnconfirmed(look())) === former ? undefined : {}
  })
}
