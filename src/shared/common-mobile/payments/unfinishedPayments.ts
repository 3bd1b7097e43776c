import { Logger } from '@/foundation/logger'
import type { PaymentAccount } from '@/platform/payments'
import { secureStorage } from '@/platform/secureStorage'
import type { PaymentSheetIntent } from './paymentSheet'

/** A payment whose end we haven't learned. With its secret, the card service can be asked, or the payment go on. */
export interface UnfinishedPayment {
  /** In cents. */
  amount: number
  account: PaymentAccount
  intent: PaymentSheetIntent
}

const NAME = 'unfinished-payments'

const read = (): Promise<Record<string, UnfinishedPayment>> =>
  secureStorage
    .get(NAME)
    .then((text) => JSON.parse(text ?? '{}'))
    .catch(() => ({}))

async function change(purpose: string, payment: UnfinishedPayment | undefined) {
  const { [purpose]: _former, ...others } = await read()
  const all = payment ? { ...others, [purpose]: payment } : others
  await (
    Object.keys(all).length ? secureStorage.set(NAME, JSON.stringify(all)) : secureStorage.remove(NAME)
  ).catch((error) => Logger.warn('Could not store an unfinished payment', { error }))
}

/** They outlast a restart, and go at the sign-out with the member's other secrets. */
export const unfinishedPayments = {
  find: (purpose: string) => read().then((all) => all[purpose]),
  keep: (purpose: string, payment: UnfinishedPayment) => change(purpose, payment),
  forget: (purpose: string) => change(purpose, undefined),
}
