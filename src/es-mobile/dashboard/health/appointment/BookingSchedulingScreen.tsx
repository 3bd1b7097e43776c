import { useState } from 'react'
import { listedSoFar } from '@/api-sdk/core'
import { useGetBookingAvailabilitiesQuery, type BookingAvailability } from '@/api-sdk/es/availabilities'
import { isRefusedChange, useUpdateBookingMutation, type BookingDetails } from '@/api-sdk/es/bookings'
import { capitalize, Screen, showToast } from '@/design-system'
import { formatDate } from '@/foundation/dates'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { forgetAppointment } from '@/shared/clinic/booking/sessions/appointmentNotes'
import { failureText, tellFailure } from '@/shared/common-mobile/forms/failures'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { RetryButton } from '@/shared/common-mobile/screens/RetryButton'
import { useEsNavigation, useT, type EsScreen } from '../../../typed'
import { parseBookingDates } from '../../booking/bookingDates'
import { BookingCalendar } from '../../booking/calendar/BookingCalendar'
import { ErrorView } from '../../booking/ErrorView'
import { useBookingStartDate } from '../../doctors/results/bookingStartDate'
import { visitNotes } from '../ChangedVisits'
import { useProfessional } from '../useProfessional'
import { RefusedChangeView } from './RefusedChangeView'
import { WithBooking } from './WithBooking'

export default function BookingSchedulingScreen({ route }: EsScreen<'BookingScheduling'>) {
  return (
    <WithBooking bookingId={route.params.bookingId}>
      {(details) => <BookingScheduling details={details} />}
    </WithBooking>
  )
}

function BookingScheduling({ details }: { details: BookingDetails }) {
  const { booking, clinic } = details
  const t = useT()
  const navigation = useEsNavigation()
  const close = useCloseScreen()
  const { name: doctorName } = useProfessional(details)
  const first = useBookingStartDate()
  const slots = useGetBookingAvailabilitiesQuery(
    { bookingId: booking.id, startDate: first.startDate },
    { enabled: first.isKnown },
  )
  const [selectedDate, setSelectedDate] = useState(parseBookingDates(booking).start.local)
  const update = useUpdateBookingMutation()
  const { guard, isSending, isDone, failure } = useSendGuard()
  const isLoading = first.isLoading || slots.isLoading

  // Whoever has left while the request was under way stays where they are, but is told how it ended.
  async function move(slot: BookingAvailability) {
    try {
      await update.mutateAsync({ bookingId: booking.id, slot })
    } catch (error) {
      if (!navigation.isFocused()) tellFailure(error, t('app:bookingResultGenericError'))
      throw error
    }
    forgetAppointment(visitNotes, booking.id)
    const isInFront = navigation.isFocused()
    navigation.navigate('Home')
    if (isInFront)
      navigation.navigate('BookingRescheduledSuccessModal', { doctorName, start: slot.start.toISOString() })
    else showToast({ message: t('app:userBooking.rescheduleSuccessTitle') })
    return DONE
  }

  if (!isLoading && !slots.data) {
    const retry = (first.isKnown ? slots : first).refetch
    return (
      <ErrorView message={t('app:bookingAvailabilitiesError')}>
        <RetryButton onRetry={retry} />
      </ErrorView>
    )
  }
  if (isRefusedChange(failure, 'not-reschedulable'))
    return <RefusedChangeView refusal="NotReschedulable" clinic={clinic} onClose={close} />
  if (failure) {
    const message = failureText(failure, t('app:bookingResultGenericError'))
    return <ErrorView message={message} onCtaPress={close} />
  }

  const month = slots.data?.length ? capitalize(formatDate(selectedDate, 'mmmm')) : undefined
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={isLoading ? t('app:doctorCalendarLoading') : month}
        alwaysShowTitle
        leftItem={<Screen.BackButton />}
      />
      <Screen.ScrollView>
        <BookingCalendar
          loading={isLoading || isSending || Boolean(isDone)}
          availabilities={listedSoFar(slots.data)}
          doctorName={doctorName}
          doctorPhone={clinic.phone}
          doctorNetworkOrigin={clinic.origin}
          selectedDate={selectedDate}
          // A booking shows the same hours, and there a press only leads to a page that asks.
          note={t('app:userBooking.rescheduleNote')}
          onSelectDate={setSelectedDate}
          onSelectSlot={(slot) => guard(() => move(slot))}
        />
      </Screen.ScrollView>
    </Screen.Container>
  )
}
