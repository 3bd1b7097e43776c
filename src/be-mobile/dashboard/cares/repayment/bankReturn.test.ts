import { payments } from '@/platform/payments'
import { handToPayment, whilePaying } from './bankReturn'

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
