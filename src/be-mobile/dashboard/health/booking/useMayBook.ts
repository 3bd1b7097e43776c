import { useCallback } from 'react'
import { useCapabilitiesQuery } from '@/api-sdk/be/profile'
import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'

const { Therapy, Consultation } = TherapistBookingSessionType

/** Whether the member's plan holds this kind of video session. Not before that is known. */
export function useMayBook() {
  const { data: capabilities } = useCapabilitiesQuery()
  return useCallback(
    (sessionType: TherapistBookingSessionType) => {
      if (sessionType === Therapy) return capabilities?.videoTherapy === true
      return sessionType !== Consultation || capabilities?.videoConsultation === true
    },
    [capabilities],
  )
}
