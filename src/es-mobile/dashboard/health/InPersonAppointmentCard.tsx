import type { BookingDetails } from '@/api-sdk/es/bookings'
import { capitalizeFirst, Card, Emoji, HStack, Icon, Text, VStack } from '@/design-system'
import { formatDayTime } from '@/foundation/dates'
import { useOpen, useT } from '../../typed'
import { parseBookingDates } from '../booking/bookingDates'
import { useIsUncovered } from './useIsUncovered'
import { useProfessional } from './useProfessional'

export function InPersonAppointmentCard({ appointment }: { appointment: BookingDetails }) {
  const { booking, clinic } = appointment
  const t = useT()
  const open = useOpen()
  const { name, emoji } = useProfessional(appointment)
  const isUncovered = useIsUncovered(booking)
  const dependantName = booking.bookedForFirstName
  const details = [
    name,
    clinic.name !== name && clinic.name,
    dependantName && t('app:booking.forDependant', { dependantName }),
  ]
  return (
    <Card onPress={open('UserBooking', { bookingId: booking.id })}>
      <HStack gap="$px12" sx={{ alignItems: 'center' }}>
        <Emoji visual={emoji} size="size40" />
        <VStack sx={{ flex: 1 }}>
          <Text weight="medium">
            {capitalizeFirst(formatDayTime(parseBookingDates(booking).start.local))}
          </Text>
          <Text size="size14" color="grey700">
            {details.filter(Boolean).join('\n')}
          </Text>
          {isUncovered && (
            <Text size="size14" color="warning700HighContrast">
              {t('app:booking.visitNotCovered')}
            </Text>
          )}
        </VStack>
        <Icon visual="ArrowRightAlt" size="size16" color="grey500" />
      </HStack>
    </Card>
  )
}
