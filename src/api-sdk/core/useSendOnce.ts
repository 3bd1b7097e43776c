import { useRef } from 'react'
import { useApiSdk, type ApiSdk } from './CommonApiSdkProvider'
import { isRefusal, SessionEndedError, UnconfirmedError } from './errors'
import { knownBefore, sendAndCheck } from './sendAndCheck'

/**
 * For requests without a record that can be looked up: sends the same one once, however often its answer is lost.
 * `readListed` gives what the server lists of their kind, and only an entry that is new since the try counts.
 */
export function useSendOnce(readListed: (sdk: ApiSdk) => Promise<readonly unknown[]>) {
  const sdk = useApiSdk()
  const lastTry = useRef<{ request: string; former?: readonly unknown[] }>(undefined)

  const readAnew = async () => {
    // The server may still have been at work on the request when a cached list was read.
    await sdk.queryClient.invalidateQueries({ refetchType: 'none' })
    return readListed(sdk)
  }
  const hasArrived = async () => {
    const former = lastTry.current?.former
    return former !== undefined && (await readAnew()).some((entry) => !former.includes(entry))
  }

  return async (content: unknown, send: () => Promise<unknown>) => {
    const request = JSON.stringify(content)
    const hasSessionEnded = sdk.rawApi.authHelpers.watchSession()
    if (lastTry.current?.request === request && (await hasArrived())) return
    const former = await knownBefore(readAnew())
    lastTry.current = { request, former }
    // It must not leave in the name of whoever has signed in meanwhile.
    if (hasSessionEnded()) throw new SessionEndedError()
    await sendAndCheck(send, async (failure) => {
      // After a refusal, what is new on the list came from elsewhere.
      if (isRefusal(failure)) lastTry.current = undefined
      else if (!former) throw new UnconfirmedError()
      return hasArrived()
    })
  }
}
