import { useState, type ReactNode } from 'react'
import { isSameId, type Id } from '@/api-sdk/core'
import { useGetUserBookingsQuery, type BookingDetails } from '@/api-sdk/es/bookings'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { EsErrorScreen } from '../../../screens/EsErrorScreen'
import { useT } from '../../../typed'

/** Finds an appointment among those to come, and stands in for the screen until it has. */
export function WithBooking({
  bookingId,
  children,
}: {
  bookingId: Id
  children(details: BookingDetails): ReactNode
}) {
  const t = useT()
  const { data, error, isFetching, refetch } = useGetUserBookingsQuery()
  const listed = data?.find(({ booking }) => isSameId(booking.id, bookingId))
  // The list drops a cancelled appointment while its screen is still closing.
  const [details, keep] = useState(listed)
  if (listed && listed !== details) keep(listed)

  if (details) return children(details)
  if (isFetching) return <LoadingScreenContainer />
  if (error) return <EsErrorScreen error={error} showLogoutButton={false} onPress={refetch} />
  return <EsErrorScreen message={t('app:userBooking.notFound')} showLogoutButton={false} />
}
