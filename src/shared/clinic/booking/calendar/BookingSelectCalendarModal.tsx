import { BottomSheet, Button, Text } from '@/design-system'
import type { DeviceCalendar } from '@/platform/calendar'
import { useT } from '../../typed'

interface Props {
  /** The sheet shows while they are given. */
  calendars: DeviceCalendar[] | undefined
  onSelectedCalendar(calendarId: string): void
  onClose(): void
}

export function BookingSelectCalendarModal({ calendars, onSelectedCalendar, onClose }: Props) {
  const t = useT()
  return (
    <BottomSheet.Modal
      visible={calendars !== undefined}
      title={t('medicalChat:mobileClinicBooking.addToCalendar.selectCalendar')}
      closeButton="close"
      onClose={onClose}
    >
      {calendars?.length === 0 && (
        <Text sx={{ textAlign: 'center' }}>
          {t('medicalChat:mobileClinicBooking.addToCalendar.noCalendar')}
        </Text>
      )}
      <BottomSheet.Actions>
        {calendars?.map(({ id, title }) => (
          <Button key={id} variant="secondary" size="lg" onPress={() => onSelectedCalendar(id)}>
            {title}
          </Button>
        ))}
      </BottomSheet.Actions>
    </BottomSheet.Modal>
  )
}
