/*
 * Tells how late a session can still be cancelled for free, or that this one already starts too
 * soon for that.
 */
import { useGetCancellationPolicyQuery } from '@/api-sdk/clinic/booking'
import type { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { Text } from '@/design-system'
import { createDate, type DateValue } from '@/foundation/dates'
import { useNow } from '@/foundation/today'
import { useT } from '../../typed'

/** Whoever cancels late loses what they have paid, or one of the plan's sessions. */
export function CancellationNotice({
  sessionType,
  start,
}: {
  sessionType: TherapistBookingSessionType
  start: DateValue
}) {
  const t = useT()
  const timeLeft = createDate(start).getTime() - useNow()
  const limit = useGetCancellationPolicyQuery({ sessionType }).data?.limitInHours
  // An unknown limit shows nothing, while a limit of 0 is a valid one.
  if (limit === undefined) return null
  // With a limit of 24 hours, 23 hours left choose noFreeCancellation; exactly 24 still give the
  // normal policy.
  return (
    <Text color="grey700" size="size14">
      {t(
        timeLeft < limit * 3_600_000
          ? 'medicalChat:mobileClinicBooking.summary.noFreeCancellation'
          : 'medicalChat:mobileClinicBooking.therapist.cancellationPolicy',
        { limit },
      )}
    </Text>
  )
}
