import { Alert, BottomSheet, Button } from '@/design-system'
import { useT } from '../../../typed'

interface Props {
  visible: boolean
  /** What cancelling may cost by now. */
  warning?: string
  isLoading: boolean
  onConfirm(): void
  onClose(): void
}

export function UserBookingCancelConfirmationModal({
  visible,
  warning,
  isLoading,
  onConfirm,
  onClose,
}: Props) {
  const t = useT()
  return (
    <BottomSheet.Modal
      visible={visible}
      title={t('app:do_you_really_want_to_cancel_appointment')}
      onClose={onClose}
    >
      {warning && <Alert variant="warning" highContrast description={warning} />}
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
