import { useMemo } from 'react'
import { useCapabilitiesQuery } from '@/api-sdk/be/profile'
import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'

const { Therapy, Consultation } = TherapistBookingSessionType

/** Whether the member's plan holds this kind of video session. Until `plan` has its data, nobody knows. */
export function useMayBook() {
  const { data, error, refetch } = useCapabilitiesQuery()
  return useMemo(
    () => ({
      plan: { data, error, refetch },
      mayBook(sessionType: TherapistBookingSessionType) {
        if (sessionType === Therapy) return data?.videoTherapy === true
        return sessionType !== Consultation || data?.videoConsultation === true
      },
    }),
    [data, error, refetch],
  )
}
