import { payments } from '@/platform/payments'

let isUnderWay = false

/** Marks the time in which the bank's link belongs to this payment. On Android the kit can't tell us that itself. */
export function whilePaying<Outcome>(payment: Promise<Outcome>) {
  isUnderWay = true
  return payment.finally(() => (isUnderWay = false))
}

/** False when no payment waits for the link. The bank sends it after a refusal too, so it proves nothing. */
export async function handToPayment(uri: string) {
  if (!isUnderWay) return false
  await payments.handleURLCallback(uri)
  return true
}
