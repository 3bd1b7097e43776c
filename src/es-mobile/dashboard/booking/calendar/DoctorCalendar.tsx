import { useState } from 'react'
import { listedSoFar } from '@/api-sdk/core'
import { useGetDoctorsAvailabilitiesQuery } from '@/api-sdk/es/availabilities'
import type { DoctorSearchResult } from '@/api-sdk/es/doctorRecords'
import { capitalize } from '@/design-system'
import { formatDate } from '@/foundation/dates'
import { InlineError } from '../../../screens/InlineError'
import { useT } from '../../../typed'
import { useBookingStartDate } from '../../doctors/results/bookingStartDate'
import { useDoctorNameFormatter } from '../../doctors/results/presentation'
import type { ChosenSlot } from '../steps'
import { BookingCalendar } from './BookingCalendar'

/** An activity's slots and the day that is shown, which is the first free one until another is chosen. */
export function useDoctorCalendar(activityId?: string) {
  const start = useBookingStartDate()
  const slots = useGetDoctorsAvailabilitiesQuery(
    { activityId, startDate: start.startDate },
    { enabled: start.isKnown },
  )
  const [chosenDate, onSelectDate] = useState<Date>()
  const selectedDate = chosenDate ?? slots.data?.[0]?.start
  return {
    slots: slots.data,
    loading: start.isLoading || slots.isLoading,
    retry: () => (start.isKnown ? slots : start).refetch(),
    selectedDate,
    onSelectDate,
    month: capitalize(formatDate(selectedDate, 'mmmm')),
  }
}

interface Props {
  doctor: DoctorSearchResult
  calendar: ReturnType<typeof useDoctorCalendar>
  onSelectSlot(slot: ChosenSlot): void
}

export function DoctorCalendar({ doctor, calendar, onSelectSlot }: Props) {
  const t = useT()
  const { format } = useDoctorNameFormatter()
  const { slots, loading, retry, selectedDate, onSelectDate } = calendar
  if (!loading && !slots)
    return <InlineError description={t('app:bookingAvailabilitiesError')} onPress={retry} />
  return (
    <BookingCalendar
      loading={loading}
      availabilities={listedSoFar(slots)}
      doctorName={format(doctor)}
      doctorPhone={doctor.phone}
      doctorNetworkOrigin={doctor.clinicOrigin}
      selectedDate={selectedDate}
      onSelectDate={onSelectDate}
      onSelectSlot={({ start, end }) => onSelectSlot({ start: start.toISOString(), end: end.toISOString() })}
    />
  )
}
