import { useState, type ReactNode } from 'react'
import { isSameId, type Id } from '@/api-sdk/core'
import { useGetUserBookingsQuery, type BookingDetails } from '@/api-sdk/es/bookings'
import { useIsRouteFocused } from '@/design-system/screen/surroundings'
import { withArticle } from '@/foundation/strings'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { formatSpanishPhoneNumber } from '../../../formats/phoneNumbers'
import { EsErrorScreen } from '../../../screens/EsErrorScreen'
import { useT } from '../../../typed'
import { useProfessional } from '../useProfessional'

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
  const [lastSeen, setLastSeen] = useState(listed)
  if (listed && listed !== lastSeen) setLastSeen(listed)
  if (listed !== details && (listed || isInFront)) setDetails(listed)

  if (details) return children(details)
  if (isFetching || !isFetchedAfterMount) return <LoadingScreenContainer />
  if (error) return <EsErrorScreen error={error} showLogoutButton={false} onPress={refetch} />
  if (lastSeen) return <GoneBooking details={lastSeen} />
  return <EsErrorScreen message={t('app:userBooking.notFound')} showLogoutButton={false} />
}

/** Only the clinic knows what has become of it. */
function GoneBooking({ details }: { details: BookingDetails }) {
  const t = useT()
  const { name } = useProfessional(details)
  const { name: clinicName, phone } = details.clinic
  const words = [
    t('app:userBooking.gone', { doctorName: withArticle(name) }),
    phone &&
      t('app:userBooking.callClinic', {
        clinicName: clinicName || t('app:userBooking.yourClinic'),
        phone: formatSpanishPhoneNumber(phone),
      }),
  ]
  return <EsErrorScreen message={words.filter(Boolean).join(' ')} showLogoutButton={false} />
}
