import type { QueryResult } from '@/api-sdk/core'
import { bookingDetailsShape, type BookingDetails } from '@/api-sdk/es/bookings'
import { withArticle } from '@/foundation/strings'
import {
  forgetAppointment,
  useChangedAppointments,
  type AppointmentKind,
} from '@/shared/clinic/booking/sessions/appointmentNotes'
import { ChangeNotice } from '@/shared/clinic/booking/sessions/ChangeNotice'
import { PhoneActionButton } from '@/shared/common-mobile/contact-rows/PhoneActionButton'
import { formatSpanishPhoneNumber, numberFromAnywhere } from '../../formats/phoneNumbers'
import { VISIT_NOTES } from '../../member/useHasAppointments'
import { useT } from '../../typed'
import { parseBookingDates } from '../booking/bookingDates'
import { useProfessional } from './useProfessional'

export const visitNotes: AppointmentKind<BookingDetails> = {
  key: VISIT_NOTES,
  shape: bookingDetailsShape,
  idOf: ({ booking }) => booking.id,
  startOf: ({ booking }) => parseBookingDates(booking).start.utc.getTime(),
}

/** The visits that a clinic has cancelled or moved. */
export const ChangedVisits = ({ query }: { query: QueryResult<BookingDetails[]> }) =>
  useChangedAppointments(visitNotes, query).map(({ item, isGone }) => (
    <ChangedVisit key={item.booking.id} details={item} isGone={isGone} />
  ))

function ChangedVisit({ details, isGone }: { details: BookingDetails; isGone?: boolean }) {
  const t = useT()
  const { name } = useProfessional(details)
  const { booking, clinic } = details
  return (
    <ChangeNotice
      // The member may have cancelled it, by phone.
      variant={isGone ? 'informative' : 'warning'}
      start={parseBookingDates(booking).start.local}
      message={t(isGone ? 'app:booking.gone' : 'app:booking.moved', { doctorName: withArticle(name) })}
      onRead={() => forgetAppointment(visitNotes, booking.id)}
    >
      {/* Only the clinic knows. A relative's visit may be missing because it is no longer shown to this member. */}
      {isGone && clinic.phone ? (
        <PhoneActionButton
          phoneNumber={numberFromAnywhere(clinic.phone)}
          text={t('app:callPhone', { phoneNumber: formatSpanishPhoneNumber(clinic.phone) })}
        />
      ) : null}
    </ChangeNotice>
  )
}
