import { useState } from 'react'
import { isRefusedChange, useCancelReservationMutation } from '@/api-sdk/es/bookings'
import { showToast } from '@/design-system'
import { useIsMounted } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { forgetAppointment } from '@/shared/clinic/booking/sessions/appointmentNotes'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useT } from '../../../typed'
import { visitNotes } from '../ChangedVisits'

/** A cancellation from the question to its outcome. After a failure the question stays, for another try. */
export function useCancelUserBooking(bookingId: number, onCancelled: () => void) {
  const t = useT()
  const [stage, setStage] = useState<'idle' | 'asking' | 'refused'>('idle')
  const cancellation = useCancelReservationMutation()
  const { guard, isSending } = useSendGuard()
  const isMounted = useIsMounted()

  async function cancel() {
    try {
      await cancellation.mutateAsync({ bookingId, reason: 'member_request' })
    } catch (error) {
      // A notification may have closed the page meanwhile, and the appointment still stands.
      if (isMounted.current && isRefusedChange(error, 'not-cancellable')) return setStage('refused')
      Logger.error('Error cancelling appointment', { error })
      return tellFailure(error, t('app:userBooking.cancelFailed'))
    }
    forgetAppointment(visitNotes, bookingId)
    setStage('idle')
    onCancelled()
    showToast({ message: t('app:userBooking.cancelled') })
    return DONE
  }

  return {
    stage,
    isSending,
    ask: () => setStage('asking'),
    confirm: () => void guard(cancel),
    // A request that is under way can't be called back.
    dismiss: () => void (isSending || setStage('idle')),
  }
}
