import { formatDayTime } from '@/foundation/dates'
import { withArticle } from '@/foundation/strings'
import { useT, type EsScreen } from '../../typed'
import { SuccessSheet } from './SuccessSheet'

export default function BookingSuccessScreen({ route }: EsScreen<'BookingSuccessModal'>) {
  const { doctorName, start, dependantName } = route.params
  const t = useT()
  const facts = { doctorName: withArticle(doctorName), when: formatDayTime(start) }
  const message = dependantName
    ? t('app:bookingSuccess.dependant', { ...facts, dependantName })
    : t('app:bookingSuccess.member', facts)
  return <SuccessSheet title={t('app:bookingSuccess.title')} message={message} />
}
