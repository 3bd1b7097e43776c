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
  /** Asked before the sheet opens: whoever has left the page no longer wants to save a card. */
  isWanted(): boolean
}

/** Lets the member save a card. No money leaves, and a card may be saved twice, so a restart forgets the try. */
export function useCardSaving(onSaved: () => void) {
  const { guard, isSending, failure } = useSendGuard()
  const [outcome, setOutcome] = useState<SheetOutcome>()

  const save = ({ createIntent, isWanted, ...options }: CardSaving) =>
    guard(async () => {
      setOutcome(undefined)
      const intent = await createIntent()
      if (!isWanted()) return
      const result = await openStripeSetupPaymentSheet(intent, {
        ...options,
        onCheck: () => setOutcome('unknown'),
      })
      setOutcome(result)
      if (result === 'completed') onSaved()
    })

  return { save, isBusy: isSending, notice: getNotice(outcome, failure) }
}
