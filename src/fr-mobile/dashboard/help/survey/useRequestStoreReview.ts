import { useLatest } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { storeReview } from '@/platform/storeReview'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useAppSelector, useTypedDispatch } from '../../../store/hooks'
import { appRatingActions } from '../../../store/slices'

const FOUR_WEEKS = 28 * 24 * 3_600_000

/** Asks for a review in the phone's store, once in four weeks on this phone, whoever is signed in. */
export function useRequestStoreReview() {
  const dispatch = useTypedDispatch()
  const { trackEvent } = useTracking()
  const lastPresentedAt = useLatest(useAppSelector(({ appRating }) => appRating.lastPresentedAt))
  return (source: string) => {
    const now = Date.now()
    if (now - (lastPresentedAt.current ?? 0) < FOUR_WEEKS) return
    trackEvent({ name: 'form_presented', properties: { form_name: 'store_review', source } })
    storeReview.request().catch((error) => Logger.warn('Could not ask for a store review', { error }))
    // The system doesn't tell whether it has shown anything.
    dispatch(appRatingActions.updateLastPresentedAt(now))
  }
}
