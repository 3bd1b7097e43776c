import type { OverpaymentBalance } from '@/api-sdk/be/records/overpayment'
import { payments } from '@/platform/payments'
import {
  unfinishedPayments,
  type UnfinishedPayment,
} from '@/shared/common-mobile/payments/unfinishedPayments'
import { repaymentOf } from '../../../member/useFamilyBalance'
import { findLeftForBank, handToPayment, whilePaying } from './bankReturn'

test('the bank’s link belongs to the payment that runs, also after a second press that was refused', async () => {
  const handOver = jest.spyOn(payments, 'handleURLCallback').mockResolvedValue(true)
  let finish = () => {}
  const payment = whilePaying(new Promise<void>((resolve) => (finish = resolve)))
  await whilePaying(Promise.resolve())
  expect(await handToPayment('kivo://safepay')).toBe(true)

  finish()
  await payment
  expect(await handToPayment('kivo://safepay')).toBe(false)
  expect(handOver).toHaveBeenCalledTimes(1)
})

test('whoever comes back from the bank isn’t led to another debt, of which a payment was refused before', async () => {
  const [refused, left] = [2101, 2102].map((userId) => ({ userId }) as OverpaymentBalance)
  const payment = { amount: 1860 } as UnfinishedPayment
  await unfinishedPayments.keep(repaymentOf(2101), { ...payment, since: Date.now() - 86_400_000 })
  await unfinishedPayments.keep(repaymentOf(2102), { ...payment, since: Date.now() })
  expect(await findLeftForBank([refused!, left!])).toBe(left)
  expect(await findLeftForBank([refused!])).toBeUndefined()
})
