import { useT, type EsScreen } from '../../../typed'
import { formatBookingDateTime } from '../../booking/bookingDates'
import { SuccessSheet } from '../../booking/SuccessSheet'

export default function BookingRescheduledScreen({ route }: EsScreen<'BookingRescheduledSuccessModal'>) {
  const { doctorName, start } = route.params
  const t = useT()
  return (
    <SuccessSheet
      title={t('app:userBooking.rescheduleSuccessTitle')}
      message={t('app:userBooking.rescheduleDescriptionMessage', {
        doctorName,
        startDate: formatBookingDateTime(start),
      })}
    />
  )
}
