import { useT, type EsScreen } from '../../../typed'
import { useFormatBookingDate } from '../../booking/bookingDates'
import { SuccessSheet } from '../../booking/SuccessSheet'

export default function BookingRescheduledScreen({ route }: EsScreen<'BookingRescheduledSuccessModal'>) {
  const { doctorName, start } = route.params
  const t = useT()
  const formatBookingDate = useFormatBookingDate()
  return (
    <SuccessSheet
      title={t('app:userBooking.rescheduleSuccessTitle')}
      message={t('app:userBooking.rescheduleDescriptionMessage', {
        doctorName,
        startDate: formatBookingDate(start),
      })}
    />
  )
}
