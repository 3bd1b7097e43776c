import { useGetUserBookingsQuery } from '@/api-sdk/es/bookings'

/**
 * Gives the function that asks the server which appointments stand, to be called after a failure: a request whose
 * answer was lost may have been carried out. It gives nothing when the server can't be reached.
 */
export function useStandingBookings() {
  const { refetch } = useGetUserBookingsQuery({ enabled: false })
  return async () => {
    const { data, isSuccess } = await refetch()
    return isSuccess ? data : undefined
  }
}
