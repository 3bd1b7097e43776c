import type { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { KivoBeApps } from '@/api-sdk/core'
import { EnterBookingFlowButton } from '@/shared/clinic/booking/EnterBookingFlowButton'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useOpen } from '../../../typed'
import { useMayBook } from '../booking/useMayBook'

/** The ways into a booking, for a member who has the right to them. */
export function VideoChoices({ sessionTypes }: { sessionTypes: TherapistBookingSessionType[] }) {
  const open = useOpen()
  const { plan, mayBook } = useMayBook()
  if (!sessionTypes.length) return null
  if (!plan.data) return <PendingSection queries={[plan]} />
  return sessionTypes
    .filter(mayBook)
    .map((sessionType) => (
      <EnterBookingFlowButton
        key={sessionType}
        app={KivoBeApps.BeMobile}
        sessionType={sessionType}
        onPress={open('BookingEntrypoint', { sessionType })}
      />
    ))
}
