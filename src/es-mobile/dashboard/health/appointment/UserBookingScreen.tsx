import { useGetUserBookingsQuery, type BookingDetails } from '@/api-sdk/es/bookings'
import { Alert, Button, Text, VStack } from '@/design-system'
import { withArticle } from '@/foundation/strings'
import { useNow } from '@/foundation/today'
import { useCalendarChoice } from '@/shared/clinic/booking/calendar/useCalendarChoice'
import { PhoneActionButton } from '@/shared/common-mobile/contact-rows/PhoneActionButton'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { openLocationOnMap } from '@/shared/common-mobile/places/openLocationOnMap'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { formatSpanishPhoneNumber, numberFromAnywhere } from '../../../formats/phoneNumbers'
import { useIsInNetwork } from '../../../member/enrollments'
import { useOpen, useT, type EsScreen } from '../../../typed'
import { AppointmentFacts } from '../../booking/AppointmentFacts'
import { parseBookingDates } from '../../booking/bookingDates'
import { isLateCancellation, noticeToCancel } from '../../booking/lateCancellation'
import { getDisplayableAddress, joinPresent } from '../../doctors/results/presentation'
import { useClinicAdvice } from '../../doctors/results/useClinicAdvice'
import { specialtyName } from '../../doctors/specialties/specialties'
import { useIsUncovered } from '../useIsUncovered'
import { useProfessional } from '../useProfessional'
import { RefusedChangeView } from './RefusedChangeView'
import { useCancelUserBooking } from './useCancelUserBooking'
import { UserBookingCancelConfirmationModal } from './UserBookingCancelConfirmationModal'
import { WithBooking } from './WithBooking'

export default function UserBookingScreen({ route }: EsScreen<'UserBooking'>) {
  return (
    <WithBooking bookingId={route.params.bookingId}>
      {(details) => <UserBooking details={details} />}
    </WithBooking>
  )
}

function UserBooking({ details }: { details: BookingDetails }) {
  const { booking, clinic } = details
  const t = useT()
  const open = useOpen()
  const isInNetwork = useIsInNetwork()
  const isUncovered = useIsUncovered(booking)
  const { atClinic } = useClinicAdvice(clinic.origin, booking.specialtyCode)
  const warning = isLateCancellation(booking, useNow()) ? t('app:userBooking.lateCancellation') : undefined
  const notice = warning ?? noticeToCancel(booking.specialtyCode, t)
  const bookings = useGetUserBookingsQuery({ enabled: false })
  const { name, emoji } = useProfessional(details)
  const cancellation = useCancelUserBooking(booking.id, useCloseScreen())
  const { start, end } = parseBookingDates(booking)
  const address = getDisplayableAddress(clinic)
  const phone = clinic.phone && formatSpanishPhoneNumber(clinic.phone)
  const place = joinPresent([clinic.name, address], ', ')
  const { addToCalendar, calendarSheet } = useCalendarChoice({
    title: t('app:userBooking.calendarEventTitle', { doctorName: withArticle(name) }),
    startDate: start.utc,
    endDate: end.utc,
    location: place,
    notes: phone ?? '',
  })

  return (
    <>
      {cancellation.stage === 'refused' ? (
        <RefusedChangeView refusal="NotCancellable" clinic={clinic} onClose={cancellation.dismiss} />
      ) : (
        <ScreenContainer
          title={name}
          titleEmoji={emoji}
          subtitle={specialtyName(booking.specialtyCode ?? '', t)}
        >
          {/* What the phone has saved may be the hour before a change. */}
          {bookings.isError && (
            <IncompleteNotice message={t('app:appointments_not_loaded')} onRetry={bookings.refetch} />
          )}
          <AppointmentFacts
            start={start.local}
            dependantName={booking.bookedForFirstName}
            clinicName={clinic.name}
            address={address}
            onOpenMap={() => void openLocationOnMap(clinic.geoloc, place)}
          />
          {/* Whoever is late, or can't find the door, has no time to look the number up. */}
          {phone ? (
            <PhoneActionButton
              phoneNumber={numberFromAnywhere(phone)}
              text={t('app:callPhone', { phoneNumber: phone })}
            />
          ) : null}
          <VStack gap="$px12" sx={{ marginTop: '$px24' }}>
            {isUncovered ? (
              <Alert variant="warning" highContrast description={t('app:booking.visitNotCovered')} />
            ) : (
              <Text>{atClinic}</Text>
            )}
            <Button onPress={addToCalendar}>{t('app:userBooking.addToCalendar')}</Button>
            {/* After the end of the cover, the member would pay for the new day. */}
            {isInNetwork && (
              <Button variant="secondary" onPress={open('BookingScheduling', { bookingId: booking.id })}>
                {t('app:userBooking.reschedule')}
              </Button>
            )}
            <Button variant="plain" onPress={cancellation.ask}>
              {t('app:userBooking.cancelAppointmentLink')}
            </Button>
            {notice && (
              <Text size="size14" color="grey700" textAlign="center">
                {notice}
              </Text>
            )}
          </VStack>
        </ScreenContainer>
      )}
      {calendarSheet}
      <UserBookingCancelConfirmationModal
        visible={cancellation.stage === 'asking'}
        warning={warning}
        isLoading={cancellation.isSending}
        onConfirm={cancellation.confirm}
        onClose={cancellation.dismiss}
      />
    </>
  )
}
