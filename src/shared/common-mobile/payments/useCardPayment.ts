import { useEffect, useEffectEvent, useState } from 'react'
import { UnconfirmedError } from '@/api-sdk/core'
import { useIsMounted } from '@/foundation/hooks'
import { unconfirmed, useUnconfirmed, useUnconfirmedOf } from '@/foundation/unconfirmed'
import { useSendGuard } from '@/foundation/useSendGuard'
import { appState } from '@/platform/appState'
import type { SheetOutcome } from './paymentSheet'
import { findUnderWay, PAID, resumePayment, takePayment, type CardPayment } from './takePayment'

const CLEARED = 'cleared'

/**
 * `purpose` is the same on every screen that asks for this money, such as "premium-health-999". While the server goes on
 * saying that the same is `owed` after a payment, it hasn't heard of it.
 */
type Debt = Pick<CardPayment, 'purpose' | 'owed' | 'dueSince'>

type Payment = Omit<CardPayment, keyof Debt | 'onCheck' | 'isWanted'>

/** For so many days the server's notices may still tell of a debt that it knows to be paid. */
const DAYS_TO_BE_TOLD = 1

/**
 * Takes the server's sum: any but the one that was paid here shows that it has heard of the payment, and so does a debt that
 * came after it.
 */
export function settlePaid(purpose: string, owed: number, dueSince = 0) {
  const owedAtPayment = unconfirmed.read(PAID, purpose)
  const isLater = (unconfirmed.since(PAID, purpose) ?? Infinity) < dueSince
  if (owedAtPayment === undefined || (owedAtPayment === owed && !isLater)) return
  unconfirmed.settle(PAID, purpose)
  if (owed <= 0) unconfirmed.note(CLEARED, purpose, '', DAYS_TO_BE_TOLD)
}

/**
 * Whether the debt was paid here and the server doesn't know yet. Its next sum settles that, so a screen asks also
 * when nothing is due: an equal debt that comes later is a new one.
 */
export function useIsAwaited({ purpose, owed, dueSince }: Debt) {
  const owedAtPayment = useUnconfirmed(PAID, purpose)
  useEffect(() => {
    if (owed !== undefined) settlePaid(purpose, owed, dueSince)
  }, [owed, dueSince, owedAtPayment, purpose])
  return owed !== undefined && owedAtPayment === owed
}

/**
 * Takes the payments of one purpose. At each start and return it first learns what became of the last one, so `onPaid`
 * can come without a press. It comes only while `isInFront` says that the member looks at the screen: the hook's own
 * component may go as soon as nothing is due. Show `PaymentNotice` beside the button.
 */
export function useCardPayment(debt: Debt, onPaid: () => void, isInFront: () => boolean) {
  const { purpose, owed } = debt
  const { guard, isSending, failure } = useSendGuard({ onlyHere: true })
  const [outcome, setOutcome] = useState<SheetOutcome>()
  const isMounted = useIsMounted()
  const isAwaited = useIsAwaited(debt)
  const onCheck = () => setOutcome('unknown')

  const run = (work: () => Promise<SheetOutcome | undefined>) =>
    guard(async () => {
      // Another screen may have paid it since this one opened.
      if (owed !== undefined && unconfirmed.read(PAID, purpose) === owed) return
      let result = await work()
      // The money may have left, so the button waits for as long as nobody knows.
      while (result === 'unknown' && (isMounted.current || isInFront())) {
        onCheck()
        result = await resumePayment(purpose, onCheck, debt)
      }
      setOutcome(result)
      if (result === 'completed' && isInFront()) onPaid()
    })

  const resume = useEffectEvent(async () => {
    const state = await findUnderWay(purpose)
    // One that only waits at the bank goes on with the next press.
    if (state && state !== 'atBank') await run(() => resumePayment(purpose, onCheck, debt))
  })
  useEffect(() => void resume(), [purpose])
  // The member may come from their bank's app, which can approve a payment after its sheet was closed.
  useEffect(() => appState.onReturn(() => void resume()), [])

  /** Resolves to the reason why no payment could be begun, if there is one. */
  async function pay(payment: Payment | (() => Promise<Payment>)) {
    let refusal: unknown
    await run(async () => {
      setOutcome(undefined)
      try {
        const given = typeof payment === 'function' ? await payment() : payment
        return await takePayment({ ...given, ...debt, onCheck, isWanted: isInFront })
      } catch (error) {
        refusal = error
        throw error
      }
    })
    return refusal
  }

  function tellNotice() {
    if (failure instanceof UnconfirmedError) return 'unconfirmed' as const
    return outcome === 'atBank' ? outcome : getNotice(outcome, failure)
  }

  return {
    pay,
    isBusy: isSending,
    /** It is paid, and the server will soon say so. */
    isAwaited,
    /** How the last try ended. */
    outcome,
    /** What `PaymentNotice` tells. */
    notice: tellNotice(),
    /** Why no payment could be begun: then none was made. */
    failure,
  }
}

/** What to tell of a try whose end the member can't see. */
export function getNotice(
  outcome: SheetOutcome | undefined,
  failure: unknown,
): 'unknown' | 'failed' | undefined {
  if (outcome === 'unknown') return outcome
  return outcome === 'failed' || failure ? 'failed' : undefined
}

/** For notices of debts, which the server renews later than its sums: whether this one was paid here. */
export function useWasPaid() {
  const [paid, cleared] = [useUnconfirmedOf(PAID), useUnconfirmedOf(CLEARED)]
  return (purpose: string) => (paid[purpose] ?? cleared[purpose]) !== undefined
}

/** For lists of debts: what was owed for each purpose when it was paid. Hand each debt to `settlePaid` too. */
export const useJustPaid = () => useUnconfirmedOf(PAID)
