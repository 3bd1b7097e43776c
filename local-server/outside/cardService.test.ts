import { createServer } from '../server'
import { CardAccount, createIntent, spendPayment } from './cardService'

const order = { account: CardAccount.claims, owner: 1, amount: 1860 }

function open(hooks = {}) {
  const server = createServer()
  const { id, paymentIntentClientSecret: secret } = createIntent(server.world, { ...order, ...hooks })
  const post = (path: string, body = {}) =>
    server.fetch(new Request(`http://local/outside${path}`, { method: 'POST', body: JSON.stringify(body) }))
  return {
    confirm: (method: string, key: string = order.account) =>
      post('/cards/confirm', { key, secret, method, returnURL: 'app://safepay' }),
    decide: async (decision: string) => (await (await post(`/bank/${id}/${decision}`)).json()).link,
    spend: (changes = {}) => spendPayment(server.world, id, { ...order, ...changes }),
  }
}

test('the bank returns by the link after a refusal too, and tells the area of a payment once', async () => {
  const onPaid = jest.fn()
  const { confirm, decide } = open({ onPaid })
  await confirm('bancontact')
  expect(await decide('refuse')).toMatch(/^app:\/\/safepay\?payment_intent=.*=failed$/)
  expect(await decide('pay')).toMatch(/=failed$/)

  await confirm('bancontact')
  for (const decision of ['pay', 'pay', 'refuse']) expect(await decide(decision)).toMatch(/=succeeded$/)
  expect((await confirm('card')).status).toBe(400)
  expect(onPaid).toHaveBeenCalledTimes(1)
})

test('a payment needs its account’s key, and buys one thing of its price for its owner', async () => {
  const { confirm, spend } = open()
  expect((await confirm('card', CardAccount.booking)).status).toBe(404)
  expect(spend).toThrow(Error)

  await confirm('card')
  for (const other of [{ owner: 2 }, { amount: 100 }, { account: CardAccount.booking }])
    expect(() => spend(other)).toThrow(Error)
  spend()
  expect(spend).toThrow(Error)
})
