/*
 * Shows the free slots of one day as buttons that open the booking, with a link to the calendar
 * below. Everything hangs on `availabilities[0]`: it gives the day, its wording and the slots that
 * stay, so the list has to arrive with the earliest slot first. An empty list renders nothing.
 */
import type { BookingAvailability } from '@/api-sdk/es/availabilities'
import { Box, capitalize, Divider, PressArea, Text, TextButton, type Sx } from '@/design-system'
import { formatDate, formatDay, getNumberOfDaysBetweenDates } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { useOpen, useT } from '../../../typed'
import { nextAvailabilityWording } from '../results/labels'

/**
 * With 11 slots on that day, the first 8 become buttons and the other 3 are left to the calendar
 * link.
 */
const MOST_SLOTS = 8

interface Props {
  doctorId: string
  activityId: string
  availabilities: BookingAvailability[]
}

/** The slots of the first free day. A later day's would read as that day's, since a button tells only the hour. */
export function BottomSectionWithAvailabilities({ doctorId, activityId, availabilities }: Props) {
  const t = useT()
  const open = useOpen()
  const today = useToday()
  const first = availabilities[0]?.start
  if (!first) return null

  // Days are counted from the first slot and not from today, so a first slot next week still
  // brings the others of its own day.
  const slots = availabilities.filter(({ start }) => getNumberOfDaysBetweenDates(first, start) === 0)
  const date = formatDay(first, 'shortWeekday')
  const wording = nextAvailabilityWording(first, today)
  // Just these two wordings go before the date, as in "Today, " and the day. With another wording
  // the date stands alone.
  const isNear = wording === 'today' || wording === 'tomorrow'
  return (
    <>
      <Divider />
      <Text size="size14" color="grey700">
        {t('app:booking.firstAvailabilitiesPrefix')}:{' '}
        <Text size="size14" weight="medium">
          {isNear ? `${capitalize(t(`app:booking.availabilities.${wording}`))}, ${date}` : date}
        </Text>
      </Text>
      <Box sx={{ flexDirection: 'row', flexWrap: 'wrap', gap: '$px8' }}>
        {slots.slice(0, MOST_SLOTS).map(({ start, end }) => (
          <PressArea
            key={`${start.getTime()} ${end.getTime()}`}
            sx={slotButton}
            onPress={open('Booking', {
              doctorId,
              activityId,
              slot: { start: start.toISOString(), end: end.toISOString() },
            })}
          >
            <Text weight="medium" color="action">
              {formatDate(start, 'HH:MM')}
            </Text>
          </PressArea>
        ))}
      </Box>
      <TextButton hitSlop={12} onPress={open('DoctorCalendarModal', { doctorId, activityId })}>
        {t('app:see_all_availabilities')}
      </TextButton>
    </>
  )
}

/**
 * The sizes are minimums, so a button can grow with a larger text.
 */
const slotButton: Sx = {
  minWidth: 71,
  minHeight: 48,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: '$px12',
  backgroundColor: 'action50',
  pressStyle: { backgroundColor: 'action100' },
}
