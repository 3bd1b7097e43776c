import { CardAccount } from '../outside/cardService'
import { createServer } from '../server'
import { beFamilies } from './families'

function start() {
  const { fetch, world } = createServer()
  const post = (path: string, body: object, headers?: Record<string, string>) =>
    fetch(new Request(`http://local${path}`, { method: 'POST', body: JSON.stringify(body), headers }))

  function ask(payerId: number, debtorId: number, amount: number) {
    const { token } = world.openSession(world.accounts.find(({ id }) => id === payerId)!)
    const headers = { 'X-APP-LOCALE': 'nl-BE', Authorization: `Bearer ${token}` }
    return post(`/api/users/${debtorId}/create_overpayment_payment_intent`, { amount }, headers)
  }
  async function pay(intent: Response, method: string) {
    const secret = (await intent.json()).payment_intent_client_secret
    const confirmed = await post('/outside/cards/confirm', { key: CardAccount.claims, secret, method })
    return [(await confirmed.json()).status, world.state(beFamilies).byId(2102)?.balance.balanceInCents]
  }
  return { ask, pay }
}

test.each([
  [2101, 2102, 1860, 200],
  [2102, 2102, 1000, 200],
  [2101, 2102, 1861, 400],
  [2101, 2102, 50, 400],
  [2101, 2102, -1860, 400],
  [2101, 2101, 1860, 400],
  [2101, 2120, 4200, 403],
  [2102, 2103, 100, 403],
])('%i, paying for %i an amount of %i cents, is answered %i', async (payer, debtor, amount, status) => {
  expect((await start().ask(payer, debtor, amount)).status).toBe(status)
})

test('only a payment clears the debt, and a second one for it is refused', async () => {
  const { ask, pay } = start()
  const whole = () => ask(2101, 2102, 1860)
  const [declined, first, second] = await Promise.all([whole(), whole(), whole()])
  expect(await pay(declined, 'declinedCard')).toEqual(['refused', -1860])
  expect(await pay(first, 'card')).toEqual(['paid', 0])
  expect(await pay(second, 'card')).toEqual(['refused', 0])
})
