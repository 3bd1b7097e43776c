import { useState } from 'react'
import { useInterval } from '@/foundation/hooks'
import { pinCodeActions, useLockStore, usePinCodeField } from './pinCodeSlice'

const FREE_TRIES = 5
const FIRST_WAIT_MS = 30_000

const waitAfter = (wrongCodes: number) =>
  wrongCodes < FREE_TRIES ? 0 : FIRST_WAIT_MS * 2 ** (wrongCodes - FREE_TRIES)

// Not by the phone's clock, which whoever holds it can set. After a restart the wait begins anew.
let waitsSince = performance.now()

/** There are only 10,000 codes, so guessing must get slow. The count is saved, and a restart doesn't help. */
export function useWrongCodes() {
  const store = useLockStore()
  const wrongCodes = usePinCodeField('wrongCodes')
  const [now, setNow] = useState(() => performance.now())
  const secondsToWait = Math.max(0, Math.ceil((waitsSince + waitAfter(wrongCodes) - now) / 1000))
  useInterval(() => setNow(performance.now()), secondsToWait ? 250 : null)

  function countWrongCode() {
    waitsSince = performance.now()
    setNow(waitsSince)
    store.dispatch(pinCodeActions.updateState({ wrongCodes: store.getState().pinCode.wrongCodes + 1 }))
  }

  return { wrongCodes, secondsToWait, countWrongCode }
}
