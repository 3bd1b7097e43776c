import { useState, type ReactNode } from 'react'
import { isSameId, type Id } from '@/api-sdk/core'
import { useGetUserBookingsQuery, type BookingDetails } from '@/api-sdk/es/bookings'
import { useIsRouteFocused } from '@/design-system/screen/surroundings'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { EsErrorScreen } from '../../../screens/EsErrorScreen'
import { useT } from '../../../typed'

/** Finds an appointment among those to come, and stands in for the screen until it has, or once the clinic has none. */
export function WithBooking({
  bookingId,
  children,
}: {
  bookingId: Id
  children(details: BookingDetails): ReactNode
}) {
  const t = useT()
  const isInFront = useIsRouteFocused()
  // A new appointment is missing in a list from before.
  const query = useGetUserBookingsQuery({ refetchOnMount: 'always' })
  const { data, error, isFetching, isFetchedAfterMount, refetch } = query
  const listed = data?.find(({ booking }) => isSameId(booking.id, bookingId))
  // One that was just cancelled here stays in sight while its screen closes.
  const [details, setDetails] = useState(listed)
  if (listed !== details && (listed || isInFront)) setDetails(listed)

  if (details) return children(details)
  if (isFetching || !isFetchedAfterMount) return <LoadingScreenContainer />
  if (error) return <EsErrorScreen error={error} showLogoutButton={false} onPress={refetch} />
  return <EsErrorScreen message={t('app:userBooking.notFound')} showLogoutButton={false} />
}
