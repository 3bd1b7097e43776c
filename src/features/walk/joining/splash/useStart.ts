import { useState } from 'react'
import { useSendGuard } from '@/foundation/useSendGuard'
import { useWalkStartDate } from '../../progress/useWalkStartDate'
import { useJoining } from '../context'

export interface Launch {
  isAlreadyStarted: boolean
  /** Of the colleague whose invitation brought the member here. */
  referralCode?: string
  /** The phone hasn't been asked yet whether the app may read steps. */
  shouldRequestAuthorization: boolean
}

/** Starts the member's walk, once, and leads into what follows. */
export function useStart({ isAlreadyStarted, referralCode, shouldRequestAuthorization }: Launch) {
  const { goOn, askForSteps } = useJoining()
  const { player, initStartDateAsync } = useWalkStartDate()
  const { guard, isSending, failure } = useSendGuard()
  // After a refusal some phones say "unknown" again, and a second try must not ask again.
  const [hasAnswered, setHasAnswered] = useState(false)

  const hasStarted = async () => Boolean((await player.refetch({ throwOnError: true })).data?.walkStartDate)

  /** The answer to a start can be lost, so the server is asked before the first try and after a failed one. */
  async function startOnce() {
    if (isAlreadyStarted || (await hasStarted())) return
    try {
      await initStartDateAsync({ referralCode })
    } catch (failure) {
      if (!(await hasStarted())) throw failure
    }
  }
  const start = () =>
    guard(async () => {
      await startOnce()
      goOn('WalkSplash')
    })

  const askAndStart = () =>
    askForSteps(() => {
      setHasAnswered(true)
      void start()
    })

  return {
    start: shouldRequestAuthorization && !hasAnswered ? askAndStart : start,
    isStarting: isSending,
    hasFailed: failure !== undefined,
  }
}
