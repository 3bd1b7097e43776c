import { useState } from 'react'
import { useSendGuard } from '@/foundation/useSendGuard'
import {
  openStripeSetupPaymentSheet,
  type PaymentOptions,
  type SetupSheetIntent,
  type SheetOutcome,
} from './paymentSheet'
import { getNotice } from './useCardPayment'

interface CardSaving extends PaymentOptions {
  createIntent(): Promise<SetupSheetIntent>
}

/**
 * Lets the member save a card. No money leaves, and a card may be saved twice, so a restart forgets the try.
 * The sheet opens only while the screen is in front: whoever has left it no longer wants to.
 */
export function useCardSaving(onSaved: () => void, isInFront: () => boolean) {
  const { guard, isSending, failure } = useSendGuard({ onlyHere: true })
  const [outcome, setOutcome] = useState<SheetOutcome>()

  const save = ({ createIntent, ...options }: CardSaving) =>
    guard(async () => {
      setOutcome(undefined)
      const intent = await createIntent()
      if (!isInFront()) return
      const result = await openStripeSetupPaymentSheet(intent, {
        ...options,
        onCheck: () => setOutcome('unknown'),
      })
      setOutcome(result)
      if (result === 'completed') onSaved()
    })

  return { save, isBusy: isSending, notice: getNotice(outcome, failure) }
}
