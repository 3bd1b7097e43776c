import { Logger } from '@/foundation/logger'
import type { PaymentAccount } from '@/platform/payments'
import { secureStorage } from '@/platform/secureStorage'
import type { PaymentSheetIntent } from './paymentSheet'

/** A payment whose end we haven't learned. With its secret, the card service can be asked, or the payment go on. */
export interface UnfinishedPayment {
  /** In cents. */
  amount: number
  /** What the server said was due when it began, in cents. */
  owed?: number
  account: PaymentAccount
  intent: PaymentSheetIntent
  /** When the intent was made. */
  madeAt: number
  /** When it was last tried. */
  since: number
}

type All = Record<string, UnfinishedPayment>

const NAME = 'unfinished-payments'
/** By then no bank waits any longer, and the server has heard of a payment that was made. */
const LONGEST_WAIT = 7 * 24 * 3600 * 1000

async function read(): Promise<All> {
  const all: All = await secureStorage
    .get(NAME)
    .then((text) => JSON.parse(text ?? '{}'))
    .catch(() => ({}))
  return Object.fromEntries(Object.entries(all).filter(([, { since }]) => Date.now() < since + LONGEST_WAIT))
}

async function write(purpose: string, payment: UnfinishedPayment | undefined) {
  const { [purpose]: _former, ...others } = await read()
  const all = payment ? { ...others, [purpose]: payment } : others
  await (
    Object.keys(all).length ? secureStorage.set(NAME, JSON.stringify(all)) : secureStorage.remove(NAME)
  ).catch((error) => Logger.warn('Could not store an unfinished payment', { error }))
}

/** Two that change at once would each write the other's former state. */
let lastChange: Promise<void> = Promise.resolve()
const change = (purpose: string, payment?: UnfinishedPayment) =>
  (lastChange = lastChange.then(() => write(purpose, payment)))

/**
 * They outlast a restart, and go at the sign-out with the member's other secrets. After an ending that the member didn't ask
 * for they wait with the unsent papers, or whoever comes from the bank to a new sign-in would pay again.
 */
export const unfinishedPayments = {
  /** What the latest is for, among those whose purpose begins so. An older one may have been refused. */
  latestPurpose: async (start: string) =>
    Object.entries(await read())
      .filter(([purpose]) => purpose.startsWith(start))
      .sort(([, one], [, other]) => other.since - one.since)[0]?.[0],
  find: (purpose: string) => read().then((all): UnfinishedPayment | undefined => all[purpose]),
  keep: (purpose: string, payment: UnfinishedPayment) => change(purpose, payment),
  forget: (purpose: string) => change(purpose),
}
