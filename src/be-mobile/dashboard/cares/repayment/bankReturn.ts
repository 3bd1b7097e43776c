import type { OverpaymentBalance } from '@/api-sdk/be/records/overpayment'
import { payments } from '@/platform/payments'
import { unfinishedPayments } from '@/shared/common-mobile/payments/unfinishedPayments'
import { REPAYMENT, repaymentOf } from '../../../member/useFamilyBalance'

/** A count, since a second press is over at once while the first goes on. */
let underWay = 0

/** Marks the time in which the bank's link belongs to this payment. On Android the kit can't tell us that itself. */
export function whilePaying<Outcome>(payment: Promise<Outcome>) {
  underWay += 1
  return payment.finally(() => (underWay -= 1))
}

/** False when no payment waits for the link. The bank sends it after a refusal too, so it proves nothing. */
export async function handToPayment(uri: string) {
  if (!underWay) return false
  await payments.handleURLCallback(uri)
  return true
}

/** Whether this member left for the bank. Its link may come once another has signed in, and would tell them of it. */
export const hasLeftForBank = async () => (await unfinishedPayments.latestPurpose(REPAYMENT)) !== undefined

/** The debt for which they did, if it is among those that are still due. */
export async function findLeftForBank(debts: OverpaymentBalance[]) {
  const purpose = await unfinishedPayments.latestPurpose(REPAYMENT)
  return debts.find(({ userId }) => repaymentOf(userId) === purpose)
}
