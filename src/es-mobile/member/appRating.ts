import { useIsFocused } from '@react-navigation/native'
import { useEffect, useSyncExternalStore } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useIsBehindLock, useLatest } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { observable } from '@/foundation/observable'
import { onSignOut } from '@/foundation/signOut'
import { storage } from '@/foundation/storage'
import { storeReview } from '@/platform/storeReview'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'

const FOUR_WEEKS = 28 * 24 * 3_600_000

export const shouldRequestRating = observable(false)
/** Whoever was refused a booking isn't asked for a rating after the next one. */
export const hasPriorBookingError = observable(false)
for (const flag of [shouldRequestRating, hasPriorBookingError]) onSignOut(() => flag.set(false))

function useRequestStoreReview() {
  const { trackEvent } = useTracking()
  const key = `ES_LAST_RATING_PROMPT_PRESENTED_TIME-${useCurrentUserId()}`
  return (source: string) => {
    if (Date.now() - (storage.getObject<number>(key) ?? 0) < FOUR_WEEKS) return
    storeReview.request().catch((error) => Logger.warn('Could not ask for a store review', { error }))
    trackEvent({ name: 'form_presented', properties: { form_name: 'app_rating_prompt', source } })
    storage.setObject(key, Date.now())
  }
}

/** For the tabs: a rating that is wanted is asked for once nothing lies above them, not even the lock. */
export function useRatingPrompt() {
  const isWanted = useSyncExternalStore(shouldRequestRating.subscribe, shouldRequestRating.get)
  const requestStoreReview = useRequestStoreReview()
  const isBehindLock = useIsBehindLock()
  const isDue = useIsFocused() && !isBehindLock && isWanted
  const ask = useLatest(() => {
    shouldRequestRating.set(false)
    requestStoreReview('home')
  })
  useEffect(() => {
    if (isDue) ask.current()
  }, [isDue, ask])
}
