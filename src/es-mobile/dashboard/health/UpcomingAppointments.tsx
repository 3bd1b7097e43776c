import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useState, type ReactNode } from 'react'
import { isLost, listedSoFar } from '@/api-sdk/core'
import { useGetUserBookingsQuery, useSyncUserBookingsMutation } from '@/api-sdk/es/bookings'
import { useToday } from '@/foundation/today'
import { ChangedSessions } from '@/shared/clinic/booking/sessions/ChangedSessions'
import { PaidUnbooked } from '@/shared/clinic/booking/sessions/PaidUnbooked'
import { SessionCard } from '@/shared/clinic/booking/sessions/SessionCard'
import { useUpcomingSessions } from '@/shared/clinic/booking/sessions/useSessions'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { LoadingRows } from '@/shared/common-mobile/screens/LoadingList'
import { useEsNavigation, useT } from '../../typed'
import { isVirtualBooking, mergeAppointments } from './appointments'
import { ChangedVisits } from './ChangedVisits'
import { InPersonAppointmentCard } from './InPersonAppointmentCard'

/** Clinics move appointments, also while the app stays open for days. */
function useSync() {
  const today = useToday()
  const [hasFailed, setHasFailed] = useState(false)
  const { mutateAsync } = useSyncUserBookingsMutation({
    onSettled: (_, error) => setHasFailed(isLost(error)),
  })
  const sync = useCallback(() => mutateAsync().catch(() => {}), [mutateAsync])
  useEffect(() => void sync(), [today, sync])
  return { hasFailed, sync }
}

function useGetAllUpcomingAppointments() {
  const bookings = useGetUserBookingsQuery()
  const { query, sessions } = useUpcomingSessions()
  const [refetchBookings, refetchSessions] = [bookings.refetch, query.refetch]
  const { hasFailed, sync } = useSync()
  const sources = [bookings, query]
  const refetch = useCallback(
    // A request that is under way is as good as a new one.
    () => Promise.all([refetchBookings({ cancelRefetch: false }), refetchSessions({ cancelRefetch: false })]),
    [refetchBookings, refetchSessions],
  )
  return {
    bookings,
    sessions: query,
    data: mergeAppointments(listedSoFar(bookings.data), sessions),
    // A second try of one source mustn't hide what the other has loaded.
    isInitialLoading: sources.some(({ isLoading, isFetched }) => isLoading && !isFetched),
    mayLackSome:
      hasFailed || sources.some(({ data, isError, isIncomplete }) => !data || isError || isIncomplete),
    refetch,
    retry: () => Promise.all([sync(), refetch()]),
  }
}

/** `children` stand in when there are none. */
export function UpcomingAppointments({ children }: { children?: ReactNode }) {
  const t = useT()
  const navigation = useEsNavigation()
  const { bookings, sessions, data, isInitialLoading, mayLackSome, refetch, retry } =
    useGetAllUpcomingAppointments()
  useFocusEffect(useCallback(() => void refetch(), [refetch]))

  if (isInitialLoading) return <LoadingRows rows={2} />
  return (
    <>
      <PaidUnbooked />
      <ChangedVisits query={bookings} />
      <ChangedSessions query={sessions} />
      {data.map((appointment) =>
        isVirtualBooking(appointment) ? (
          <SessionCard
            key={appointment.id}
            session={appointment}
            onOpen={(step) => navigation.navigate(...step)}
          />
        ) : (
          <InPersonAppointmentCard key={appointment.booking.id} appointment={appointment} />
        ),
      )}
      {mayLackSome && <IncompleteNotice message={t('app:appointments_not_loaded')} onRetry={retry} />}
      {!mayLackSome && !data.length && children}
    </>
  )
}
