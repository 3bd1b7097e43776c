import { formatDate } from '@/foundation/dates'
import { useT, type EsScreen } from '../../typed'
import { useFormatBookingDate } from './bookingDates'
import { SuccessSheet } from './SuccessSheet'

export default function BookingSuccessScreen({ route }: EsScreen<'BookingSuccessModal'>) {
  const { doctorName, start, dependantName } = route.params
  const t = useT()
  const formatBookingDate = useFormatBookingDate()
  const facts = {
    doctorName,
    bookingDate: formatBookingDate(start, { showTime: false }),
    bookingTime: formatDate(start, 'HH:MM'),
  }
  const message = dependantName
    ? t('app:bookingSuccess.dependant', { ...facts, dependantName })
    : t('app:bookingSuccess.member', facts)
  return <SuccessSheet title={t('app:bookingSuccess.title')} message={message} />
}
