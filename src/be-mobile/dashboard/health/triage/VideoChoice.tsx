import type { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { KivoBeApps } from '@/api-sdk/core'
import { EnterBookingFlowButton } from '@/shared/clinic/booking/EnterBookingFlowButton'
import { useOpen } from '../../../typed'
import { useMayBook } from '../booking/useMayBook'

/** The way into a booking, for a member who has the right to it. */
export function VideoChoice({ sessionType }: { sessionType: TherapistBookingSessionType }) {
  const open = useOpen()
  const mayBook = useMayBook()
  if (!mayBook(sessionType)) return null
  return (
    <EnterBookingFlowButton
      app={KivoBeApps.BeMobile}
      sessionType={sessionType}
      onPress={open('BookingEntrypoint', { sessionType })}
    />
  )
}
