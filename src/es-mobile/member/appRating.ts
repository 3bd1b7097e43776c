import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useCurrentUserId } from '@/api-sdk/core'
import { useIsBehindLock, useLatest } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { storage } from '@/foundation/storage'
import { storeReview } from '@/platform/storeReview'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { appRating } from '../store/appRatingSlice'
import type { EsState } from '../store/esStore'

const FOUR_WEEKS = 28 * 24 * 3_600_000

export function useAppRating() {
  const dispatch = useDispatch()
  const { change } = appRating.actions
  return {
    ...useSelector((state: EsState) => state.appRating),
    setShouldRequestRating: (shouldRequestRating: boolean) => void dispatch(change({ shouldRequestRating })),
    setHasPriorBookingError: (hasPriorBookingError: boolean) =>
      void dispatch(change({ hasPriorBookingError })),
  }
}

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
  const { shouldRequestRating, setShouldRequestRating } = useAppRating()
  const requestStoreReview = useRequestStoreReview()
  const isBehindLock = useIsBehindLock()
  const isDue = useIsFocused() && !isBehindLock && shouldRequestRating
  const ask = useLatest(() => {
    setShouldRequestRating(false)
    requestStoreReview('home')
  })
  useEffect(() => {
    if (isDue) ask.current()
  }, [isDue, ask])
}
