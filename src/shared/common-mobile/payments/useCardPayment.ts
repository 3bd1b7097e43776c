import { useEffect, useEffectEvent, useState } from 'react'
import { useIsMounted } from '@/foundation/hooks'
import { unconfirmed, useUnconfirmed, useUnconfirmedOf } from '@/foundation/unconfirmed'
import { useSendGuard } from '@/foundation/useSendGuard'
import type { SheetOutcome } from './paymentSheet'
import { resumePayment, takePayment, type CardPayment } from './takePayment'
import { unfinishedPayments } from './unfinishedPayments'

const PAID = 'paid'

interface Debt {
  /** The same on every screen that asks for this money, such as "premium-health-999". */
  purpose: string
  /** What the server says is due, in cents. While it goes on saying so after a payment, it hasn't heard of it. */
  owed?: number
}

/**
 * Takes the payments of one purpose. Also after a restart it first learns what became of the last one, so `onPaid`
 * can come without a press. It never comes once the screen is closed. Show `PaymentNotice` beside the button.
 */
export function useCardPayment({ purpose, owed }: Debt, onPaid: () => void) {
  const { guard, isSending, failure } = useSendGuard()
  const [outcome, setOutcome] = useState<SheetOutcome>()
  const [isChecking, setIsChecking] = useState(false)
  const isMounted = useIsMounted()
  const owedAtPayment = useUnconfirmed(PAID, purpose)
  const isAwaited = owed !== undefined && owedAtPayment === owed
  const onCheck = () => setIsChecking(true)

  useEffect(() => {
    if (owed !== undefined && owedAtPayment !== undefined && owedAtPayment !== owed)
      unconfirmed.settle(PAID, purpose)
  }, [owed, owedAtPayment, purpose])

  const run = (work: () => Promise<SheetOutcome | undefined>) =>
    guard(async () => {
      // Another screen may have paid it since this one opened.
      if (owed !== undefined && unconfirmed.read(PAID, purpose) === owed) return
      setOutcome(undefined)
      const result = await work().finally(() => setIsChecking(false))
      setOutcome(result)
      if (result !== 'completed') return
      if (owed !== undefined) unconfirmed.note(PAID, purpose, owed)
      if (isMounted.current) onPaid()
    })

  const resume = useEffectEvent(async () => {
    if (await unfinishedPayments.find(purpose)) await run(() => resumePayment(purpose, onCheck))
  })
  useEffect(() => void resume(), [purpose])

  return {
    pay: (payment: Omit<CardPayment, 'purpose' | 'onCheck'>) =>
      run(() => takePayment({ isWanted: () => isMounted.current, ...payment, purpose, onCheck })),
    isBusy: isSending,
    /** It is paid, and the server will soon say so. */
    isAwaited,
    /** What `PaymentNotice` tells. */
    notice: getNotice(isChecking ? 'unknown' : outcome, failure),
    /** Why no payment could be begun: then none was made. */
    failure,
  }
}

function getNotice(outcome: SheetOutcome | undefined, failure: unknown): 'unknown' | 'failed' | undefined {
  if (outcome === 'unknown') return outcome
  return outcome === 'failed' || failure ? 'failed' : undefined
}

/** For lists of debts: tells which of them the member has just paid, though the server still names them. */
export function useIsJustPaid() {
  const owedAtPayment = useUnconfirmedOf(PAID)
  return (purpose: string, owed: number) => owedAtPayment(purpose) === owed
}
