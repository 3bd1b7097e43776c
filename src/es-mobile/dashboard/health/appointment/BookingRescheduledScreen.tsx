import { useEffect } from 'react'
import { formatDayTime } from '@/foundation/dates'
import { withArticle } from '@/foundation/strings'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type EsScreen } from '../../../typed'
import { SuccessSheet } from '../../booking/SuccessSheet'

export default function BookingRescheduledScreen({ route }: EsScreen<'BookingRescheduledSuccessModal'>) {
  const { doctorName, start } = route.params
  const t = useT()
  const { trackEvent } = useTracking()
  useEffect(
    () => trackEvent({ name: 'screen_viewed', properties: { content: 'BookingRescheduledSuccessModal' } }),
    [trackEvent],
  )
  return (
    <SuccessSheet
      title={t('app:userBooking.rescheduleSuccessTitle')}
      message={t('app:userBooking.rescheduleDescriptionMessage', {
        doctorName: withArticle(doctorName),
        startDate: formatDayTime(start),
      })}
    />
  )
}
