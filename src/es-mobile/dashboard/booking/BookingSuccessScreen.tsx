import { formatDate } from '@/foundation/dates'
import { useT, type EsScreen } from '../../typed'
import { formatBookingDay } from './bookingDates'
import { SuccessSheet } from './SuccessSheet'

export default function BookingSuccessScreen({ route }: EsScreen<'BookingSuccessModal'>) {
  const { doctorName, start, dependantName } = route.params
  const t = useT()
  const facts = { doctorName, bookingDate: formatBookingDay(start), bookingTime: formatDate(start, 'HH:MM') }
  const message = dependantName
    ? t('app:bookingSuccess.dependant', { ...facts, dependantName })
    : t('app:bookingSuccess.member', facts)
  return <SuccessSheet title={t('app:bookingSuccess.title')} message={message} />
}
