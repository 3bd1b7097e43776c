import { useCapabilitiesQuery } from '@/api-sdk/be/profile'
import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { KivoBeApps } from '@/api-sdk/core'
import { EnterBookingFlowButton } from '@/shared/clinic/booking/EnterBookingFlowButton'
import { useOpen } from '../../../typed'

const { Therapy, Consultation } = TherapistBookingSessionType
const NEEDS = { [Therapy]: 'videoTherapy', [Consultation]: 'videoConsultation' } as const

/** The way into a booking, for a member who has the right to it. */
export function VideoChoice({ sessionType }: { sessionType: keyof typeof NEEDS }) {
  const open = useOpen()
  const { data: capabilities } = useCapabilitiesQuery()
  if (!capabilities?.[NEEDS[sessionType]]) return null
  return (
    <EnterBookingFlowButton
      app={KivoBeApps.BeMobile}
      sessionType={sessionType}
      onPress={open('BookingEntrypoint', { sessionType })}
    />
  )
}
