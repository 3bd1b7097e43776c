import { useState } from 'react'
import { useInterval } from '@/foundation/hooks'
import { pinCodeActions, useLockStore, usePinCodeField } from './pinCodeSlice'

const FREE_TRIES = 5
const FIRST_WAIT_MS = 30_000

const waitAfter = (wrongCodes: number) =>
  wrongCodes < FREE_TRIES ? 0 : FIRST_WAIT_MS * 2 ** (wrongCodes - FREE_TRIES)

/** There are only 10,000 codes, so guessing must get slow. The count is saved, and a restart doesn't help. */
export function useWrongCodes() {
  const store = useLockStore()
  const blockedUntil = usePinCodeField('blockedUntil')
  const [now, setNow] = useState(Date.now)
  const secondsToWait = Math.max(0, Math.ceil((blockedUntil - now) / 1000))
  useInterval(() => setNow(Date.now()), secondsToWait ? 250 : null)

  function countWrongCode() {
    const wrongCodes = store.getState().pinCode.wrongCodes + 1
    const wait = waitAfter(wrongCodes)
    const at = Date.now()
    setNow(at)
    store.dispatch(pinCodeActions.updateState({ wrongCodes, blockedUntil: wait && at + wait }))
  }

  return { wrongCodes: usePinCodeField('wrongCodes'), secondsToWait, countWrongCode }
}
