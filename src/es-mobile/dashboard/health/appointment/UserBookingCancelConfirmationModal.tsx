import type { Booking } from '@/api-sdk/es/bookings'
import { Alert, BottomSheet, Button } from '@/design-system'
import { useNow } from '@/foundation/today'
import { useT } from '../../../typed'
import { isLateCancellation, noticeToCancel } from '../../booking/lateCancellation'

interface Props {
  visible: boolean
  booking: Booking
  isLoading: boolean
  onConfirm(): void
  onClose(): void
}

export function UserBookingCancelConfirmationModal({
  visible,
  booking,
  isLoading,
  onConfirm,
  onClose,
}: Props) {
  const t = useT()
  const now = useNow()
  return (
    <BottomSheet.Modal
      visible={visible}
      title={t('app:do_you_really_want_to_cancel_appointment')}
      onClose={onClose}
    >
      {isLateCancellation(booking, now) && (
        <Alert variant="warning" highContrast description={noticeToCancel(booking.specialtyCode, t)} />
      )}
      <BottomSheet.Actions>
        <Button size="lg" variant="danger" progress={isLoading} onPress={onConfirm}>
          {t('app:userBooking.cancelAppointmentLink')}
        </Button>
        <Button size="lg" variant="secondary" onPress={onClose}>
          {t('app:navigationBack')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.Modal>
  )
}
