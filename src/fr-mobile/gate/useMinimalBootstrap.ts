import { useEffect, useState } from 'react'
import { isApiError, isRateLimited, useApiSdk, useCurrentUserId, type Id } from '@/api-sdk/core'
import { useCurrentUserStateQuery } from '@/api-sdk/fr/insurance/userStates'
import { appState } from '@/platform/appState'
import { monitoring } from '@/platform/monitoring'
import { useIsLoggedIn } from '@/shared/common-mobile/session/LoginContext'
import { migrateOldDatoContentStorage } from '@/shared/health-content/progress/storedProgress'
import { useLatest } from '@/foundation/hooks'
import { useTypedDispatch } from '../store/hooks'
import { helpCenterUpdateAction } from '../store/slices'
import { useLoadPeopleTrackingData } from '../tracking/useLoadPeopleTrackingData'
import { loadMember } from './loadMember'

/** The server still refuses the session after its renewal. Without a code, the answer is a gateway's. */
const endsSession = (error: unknown) =>
  isApiError(error) && error.status === 401 && error.kivocode !== undefined && !isRateLimited(error)

/**
 * Runs once the member's state is known, and again when it changes. A refused session signs out.
 * After any other failure the screens load what is missing themselves, and the next return to the app makes the member
 * known to the support chat.
 */
export function useMinimalBootstrap() {
  const sdk = useApiSdk()
  const dispatch = useTypedDispatch()
  const { loseSession } = useIsLoggedIn()
  const loadPeopleTrackingData = useLoadPeopleTrackingData()
  const userId = useCurrentUserId()
  const states = useCurrentUserStateQuery(userId)
  const { id: userStateId, policyId } = states.data.currentUserState ?? {}
  const isStateKnown = !states.isPending || states.isFetched
  const [attempt, setAttempt] = useState(0)
  const [isDone, setIsDone] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)

  /** A late try changes nothing of what the gate has opened meanwhile. */
  const run = useLatest(async (memberId: Id, { isLate = false } = {}) => {
    if (!isLate) setIsDone(false)
    monitoring.setUser(String(memberId))
    try {
      await loadPeopleTrackingData(await loadMember(sdk, { userId: memberId, userStateId, policyId }))
      dispatch(helpCenterUpdateAction({ selfHelpCacheExpiration: null }))
      setHasFailed(false)
    } catch (error) {
      if (endsSession(error)) {
        // A saved state may name a policy that covers the member no more: then only that policy is refused to them, and
        // the new state has a run of its own.
        const { data, error: failure } = await states.refetch({ cancelRefetch: false })
        if (data && data.currentUserState?.id !== userStateId) return
        if (!failure || endsSession(failure)) return loseSession()
      }
      setHasFailed(true)
    }
    setIsDone(true)
  })

  // At once: a sign-out deletes what still lies under no member's name.
  useEffect(() => migrateOldDatoContentStorage(userId), [userId])

  useEffect(() => {
    if (userId && isStateKnown) void run.current(userId)
  }, [run, userId, isStateKnown, userStateId, attempt])

  useEffect(() => {
    if (!hasFailed || !userId) return undefined
    return appState.onReturn(() => void run.current(userId, { isLate: true }))
  }, [run, hasFailed, userId])

  return { isDone, runAgain: () => setAttempt((count) => count + 1) }
}
