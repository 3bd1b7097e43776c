import { useGetDoctorsAvailabilitiesQuery } from '@/api-sdk/es/availabilities'
import { Text } from '@/design-system'
import { useToday } from '@/foundation/today'
import { useT } from '../../../typed'
import { useBookingStartDate } from '../results/bookingStartDate'
import { getNextAvailabilityLabel } from '../results/labels'

/** It asks what the calendar will ask, which then opens at once. Without a slot it only says that one can book. */
export function NextAvailability({ activityId }: { activityId: string }) {
  const t = useT()
  const today = useToday()
  const { startDate, isKnown } = useBookingStartDate()
  const first = useGetDoctorsAvailabilitiesQuery({ activityId, startDate }, { enabled: isKnown }).data?.[0]
  return (
    <Text weight="medium" color="action">
      {first
        ? `${t('app:booking.firstAvailabilitiesPrefix')} ${getNextAvailabilityLabel(first.start, today, t)}`
        : t('app:booking.tag')}
    </Text>
  )
}
