import { useCancelSessionInviteMutation } from '@/api-sdk/clinic/booking'
import { BottomSheet, Button, showToast } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type ClinicScreen } from '../../typed'
import { forgetAppointment } from '../sessions/appointmentNotes'
import { sessionNotes } from '../sessions/sessionNotes'
import { useExpert } from './useSession'

export default function BookingCancelInviteModalScreen({ route }: ClinicScreen<'BookingCancelInviteModal'>) {
  const { sessionId } = route.params
  const t = useT()
  const { trackEvent } = useTracking()
  const close = useCloseScreen()
  const closeWithInvitation = useCloseScreen('BookingSummary')
  const expertFullName = useExpert({ medicalAdminId: '', sessionId }).expert?.fullName
  const refusal = useCancelSessionInviteMutation()
  const { guard, isSending } = useSendGuard()

  async function refuse() {
    trackEvent({ name: 'button_clicked', properties: { name: 'therapy_cancel_invite' } })
    try {
      await refusal.mutateAsync(sessionId)
    } catch (error) {
      Logger.error('Error when cancelling therapy invite session', { error })
      return tellFailure(error, t('medicalChat:mobileClinicBooking.cancelInvite.toastError'))
    }
    forgetAppointment(sessionNotes, sessionId)
    showToast({ message: t('medicalChat:mobileClinicBooking.cancelInvite.toastSuccess') })
    closeWithInvitation()
  }

  function goBack() {
    if (!isSending && close())
      trackEvent({ name: 'button_clicked', properties: { name: 'therapy_close_cancel_invite_modal' } })
  }

  return (
    <BottomSheet.View
      title={t('medicalChat:mobileClinicBooking.cancelInvite.title')}
      message={
        expertFullName && t('medicalChat:mobileClinicBooking.cancelInvite.description', { expertFullName })
      }
      onClose={goBack}
    >
      <BottomSheet.Actions>
        <Button size="lg" variant="danger" progress={isSending} onPress={() => guard(refuse)}>
          {t('medicalChat:mobileClinicBooking.cancelInvite.refuse')}
        </Button>
        <Button size="lg" variant="secondary" onPress={goBack}>
          {t('medicalChat:mobileClinicBooking.cancelInvite.goBack')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
