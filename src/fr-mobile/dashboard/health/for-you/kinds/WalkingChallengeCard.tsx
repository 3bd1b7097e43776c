/*
 * Hands the shared walking card what it needs from this part of the app: dismissal, tracking and
 * navigation.
 */
import { WalkingChallengeShowcaseCard } from '@/features/walk/home-cards/WalkingChallengeShowcaseCard'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrNavigation } from '../../../../typed'
import { useDismissForYouCard } from '../actions'
import type { ForYouCardProps } from '../bases/ForYouCardProps'

/** The walking challenge presents itself, in its own words. */
export function WalkingChallengeCard({ item, shadow }: ForYouCardProps) {
  const navigation = useFrNavigation()
  const { trackEvent } = useTracking()
  const dismiss = useDismissForYouCard()
  // The item serves only dismissal and tracking; the shared card picks the route itself and passes
  // it to open.
  return (
    <WalkingChallengeShowcaseCard
      dismissable
      shadow={shadow}
      onDismiss={() => dismiss(item)}
      onTrackPress={() => trackEvent({ name: 'for_you_item_clicked', properties: { item } })}
      open={(route) => navigation.navigate(route)}
    />
  )
}
