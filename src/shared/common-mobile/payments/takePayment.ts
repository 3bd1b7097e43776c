import { isApiError } from '@/api-sdk/core'
import { unconfirmed } from '@/foundation/unconfirmed'
import { payments } from '@/platform/payments'
import {
  learnOutcome,
  openStripePaymentSheet,
  type PaymentOptions,
  type PaymentSheetIntent,
  type SheetOutcome,
} from './paymentSheet'
import { unfinishedPayments, type UnfinishedPayment } from './unfinishedPayments'

export interface CardPayment extends Omit<PaymentOptions, 'onPresent'> {
  /** What the money is for, such as "premium-999". One purpose never has two payments under way. */
  purpose: string
  /** In cents. */
  amount: number
  /** What the server says is due, in cents, if it will name another sum once it has heard of the payment. */
  owed?: number
  /** Since when it is due, as a moment. A payment from before was for an earlier debt, also of the same sum. */
  dueSince?: number
  /** What the server must know before the money leaves. An earlier payment may go on, and what it knows be older. */
  prepare?(): Promise<unknown>
  /** "paid" when the server could take the money at once, from a saved card. */
  createIntent(): Promise<PaymentSheetIntent | 'paid'>
  /** The card sheet, unless given. */
  collect?(intent: PaymentSheetIntent, options: PaymentOptions): Promise<SheetOutcome>
  /** Asked before the sheet opens: whoever has left the page no longer wants to pay. */
  isWanted?(): boolean
}

const secretOf = ({ intent }: UnfinishedPayment) => intent.paymentIntentClientSecret

/** Under this name the memory of unconfirmed things holds what was owed for a purpose when it was paid. */
export const PAID = 'paid'

/** The sheet of an older intent no longer opens, and no bank waits for so long after a try. */
export const LONGEST_TAKE_UP = 3600 * 1000

/**
 * What is due now is a new debt: it came after the payment, or the server names another sum than when that began, so it has
 * heard of it. In the first hour it may not have, and the sum may hold both.
 */
const isKnown = (
  earlier: UnfinishedPayment,
  { owed, dueSince = 0 }: Pick<CardPayment, 'owed' | 'dueSince'>,
) =>
  earlier.since < dueSince ||
  (earlier.owed !== undefined &&
    owed !== undefined &&
    earlier.owed !== owed &&
    Date.now() - earlier.since > LONGEST_TAKE_UP)

/** The payment that was under way, if there is one, and what the card service says of it: nothing when it doesn't answer. */
async function readEarlier(purpose: string) {
  const earlier = await unfinishedPayments.find(purpose)
  const state = earlier && (await payments.readState(earlier.account, secretOf(earlier)))
  const isAtBank = earlier && state === 'atBank' && Date.now() < earlier.since + LONGEST_TAKE_UP
  /** `atBank` is the same payment while the member can still approve it there. */
  return { earlier, state, atBank: isAtBank ? earlier : undefined }
}

/** One that was closed or refused may still wait at the bank, so the next try asks after it too. */
async function finish(purpose: string, outcome: SheetOutcome) {
  if (outcome !== 'completed') return outcome
  // After a sign-out nothing is found, and nothing may be noted for the next member.
  const { owed } = (await unfinishedPayments.find(purpose)) ?? {}
  if (owed !== undefined) unconfirmed.note(PAID, purpose, owed)
  await unfinishedPayments.forget(purpose)
  return outcome
}

/** The server takes no second payment while the bank decides on one, which another phone may have begun. */
const isUnderWay = (refusal: unknown) => isApiError(refusal) && refusal.status === 409

/**
 * The one way to take a payment by card. Money leaves once, whatever happens to the line, the phone or the bank: a
 * payment whose end isn't known is asked after first, and one that waits at the bank is taken up again.
 * It rejects only when the intent can't be made, and then nothing was paid.
 */
export async function takePayment(payment: CardPayment): Promise<SheetOutcome> {
  const {
    purpose,
    amount,
    owed,
    prepare,
    createIntent,
    collect = openStripePaymentSheet,
    isWanted,
    ...options
  } = payment
  const { earlier, state, atBank } = await readEarlier(purpose)
  if (earlier && (!state || state === 'processing')) return 'unknown'
  if (earlier && state === 'paid' && !isKnown(earlier, payment)) return finish(purpose, 'completed')

  if (atBank && !(atBank.amount === amount && Date.now() < atBank.madeAt + LONGEST_TAKE_UP)) return 'atBank'
  await prepare?.()
  const intent = atBank
    ? atBank.intent
    : await createIntent().catch((refusal: unknown) => {
        if (!isUnderWay(refusal)) throw refusal
      })
  if (!intent) return 'atBank'
  if (intent === 'paid') {
    if (owed !== undefined) unconfirmed.note(PAID, purpose, owed)
    return 'completed'
  }
  if (isWanted?.() === false) return 'closed'
  await unfinishedPayments.keep(purpose, {
    amount,
    owed,
    account: options.account,
    intent,
    madeAt: atBank?.madeAt ?? Date.now(),
    since: Date.now(),
  })
  let isShown = false
  const outcome = await collect(intent, { ...options, onPresent: () => (isShown = true) })
  // A sheet that couldn't open has taken nothing.
  if (!isShown && !atBank) await unfinishedPayments.forget(purpose)
  return finish(purpose, outcome)
}

/**
 * How an earlier payment stands that has taken money, or still may although its sheet has closed: the bank's own app can
 * approve it.
 */
export async function findUnderWay(purpose: string) {
  const { earlier, state = 'unknown' } = await readEarlier(purpose)
  return earlier && state !== 'open' ? state : undefined
}

/**
 * Whether an earlier payment can still be approved at the bank, also for what is given up now. It rejects when the card
 * service doesn't answer.
 */
export async function isAtBank(purpose: string) {
  const { earlier, state, atBank } = await readEarlier(purpose)
  if (earlier && !state) throw new Error('Nobody knows yet how the payment stands')
  return atBank !== undefined
}

/** Asks what became of the payment that was under way, if there was one. `debt` is what the server says of it now. */
export async function resumePayment(
  purpose: string,
  onCheck?: () => void,
  debt: Parameters<typeof isKnown>[1] = {},
): Promise<SheetOutcome | undefined> {
  const earlier = await unfinishedPayments.find(purpose)
  if (!earlier) return undefined
  const outcome = await learnOutcome('closed', earlier.account, secretOf(earlier), onCheck)
  if (outcome !== 'completed' || !isKnown(earlier, debt)) return finish(purpose, outcome)
  await unfinishedPayments.forget(purpose)
  return undefined
}
