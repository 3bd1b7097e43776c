import type { BookingAvailability } from '@/api-sdk/es/availabilities'
import { Divider, Text, VStack } from '@/design-system'
import { DaySelector } from '@/shared/clinic/booking/slots/DaySelector'
import { HourSelector } from '@/shared/clinic/booking/slots/HourSelector'
import { LoadingSlots } from '@/shared/clinic/booking/slots/LoadingSlots'
import { getSlotDayKey, groupByDay } from '@/shared/clinic/booking/slots/slots'
import { useIsLoggedIn } from '@/shared/common-mobile/session/LoginContext'
import { useEsNavigation, useT } from '../../../typed'
import { useWarnedCall } from '../../doctors/results/WarningPhoneModal'
import { ErrorView } from '../ErrorView'

interface Doctor {
  doctorName: string
  doctorPhone?: string | null
  doctorNetworkOrigin?: string | null
}

interface Props extends Doctor {
  loading: boolean
  /** Earliest first. */
  availabilities: BookingAvailability[]
  selectedDate?: Date
  /** Stands above the hours. */
  note?: string
  onSelectDate(date: Date): void
  onSelectSlot(slot: BookingAvailability): void
}

export function BookingCalendar({
  loading,
  availabilities,
  selectedDate,
  note,
  onSelectDate,
  onSelectSlot,
  ...doctor
}: Props) {
  const t = useT()
  const { isLoggedIn } = useIsLoggedIn()
  if (loading) return <LoadingSlots />
  if (!selectedDate || !availabilities.length) return <NoAvailability {...doctor} />

  const byDay = groupByDay(availabilities)
  const slots = byDay[getSlotDayKey(selectedDate)]
  return (
    <>
      <DaySelector
        selectedDay={selectedDate}
        availableDays={Object.keys(byDay).sort()}
        onDayChange={onSelectDate}
      />
      <Divider />
      <VStack gap="$px16" sx={{ padding: '$px16' }}>
        {!isLoggedIn && <Text color="grey700">{t('app:bookingResultNotLoggedInTitle')}</Text>}
        {note && slots ? <Text color="grey700">{note}</Text> : null}
        {slots ? (
          <HourSelector slots={slots} disabled={!isLoggedIn} onPress={onSelectSlot} />
        ) : (
          <Text color="grey700">{t('app:doctorCalendarEmptyDay')}</Text>
        )}
      </VStack>
    </>
  )
}

function NoAvailability({ doctorName, doctorPhone, doctorNetworkOrigin }: Doctor) {
  const t = useT()
  const navigation = useEsNavigation()
  const { call, warning } = useWarnedCall({ networkOrigin: doctorNetworkOrigin })
  const title = t('app:doctorCalendarNoAvailabilityTitle', { doctorName })

  if (doctorNetworkOrigin === 'clinic' || !doctorPhone)
    return <ErrorView hideNav title={title} onCtaPress={navigation.goBack} />
  return (
    <>
      <ErrorView
        hideNav
        title={title}
        message={t('app:doctorCalendarNoAvailabilityMessage')}
        ctaLabel={t('app:doctorCalendarCallButton')}
        onCtaPress={() => call(doctorPhone)}
      />
      {warning}
    </>
  )
}
