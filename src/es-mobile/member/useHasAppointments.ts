import { useGetUserBookingsQuery } from '@/api-sdk/es/bookings'
import { useEnrollmentTypes } from './enrollments'

/** Appointments outlast the cover too: whoever has one must find it, if only to cancel it. */
export function useHasAppointments() {
  const isInsured = useEnrollmentTypes().includes('kivo_tirvela')
  const { data } = useGetUserBookingsQuery({ enabled: !isInsured })
  return Boolean(data?.length)
}
