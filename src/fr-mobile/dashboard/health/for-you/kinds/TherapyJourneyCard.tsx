/*
 * Draws the therapy item as a rich card whose press is tracked and then opens the booking flow.
 */
import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrNavigation } from '../../../../typed'
import type { ForYouCardProps } from '../bases/ForYouCardProps'
import { RichCardBase2 } from '../bases/RichCardBase2'
import { images } from '../images/images'

/** Leads to a first talk, which finds the therapist who fits. */
export function TherapyJourneyCard({ item, shadow }: ForYouCardProps) {
  const navigation = useFrNavigation()
  const { trackEvent } = useTracking()

  // The session type goes along as a parameter, so the booking flow starts with an orientation
  // session already chosen.
  function bookOrientation() {
    trackEvent({ name: 'banner_clicked', properties: { name: 'for_you_therapy_orientation' } })
    navigation.navigate('BookingEntrypoint', { sessionType: TherapistBookingSessionType.Orientation })
  }

  return (
    <RichCardBase2
      item={item}
      shadow={shadow}
      backgroundImage={images.therapy_journey}
      onPress={bookOrientation}
    />
  )
}
