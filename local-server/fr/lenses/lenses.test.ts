/*
 * Drives the contact lens shop through its HTTP routes, without a network. Each call of start
 * builds a server and opens a session for one member, so carts and orders made in one test don't
 * reach another. Within a test the steps build on each other: a cart becomes an order, and the
 * order uses up allowance, waits for money or blocks the next one.
 */
import type { ContactLensCart } from '../../../src/api-sdk/fr/contactLensCart'
import type { ContactLensOrder } from '../../../src/api-sdk/fr/contactLensOrders'
import { day } from '../../http'
import { createServer } from '../../server'

const [JULIEN, MALIK, THOMAS, MARGAUX] = [102, 140, 142, 143]
const LENSES = '/eyewear/contact_lens'
const RIGHT = { sku: '8201/-1.75/8.6/14.2', type: 'right_eye', quantity: 2 }
const SOLUTION = { sku: 'SOL-360', type: 'solution', quantity: 1 }
const MONTHLY = { sku: '8202/-2.25/-0.75/90/8.7/14.5', type: 'left_eye', quantity: 6 }

/**
 * Everything but the prescription and the postal code is valid and fixed, so a refusal comes from
 * those two or from the state of the cart and orders.
 */
const orderWith = (prescription_id: number | '', postal_code = '69007') => ({
  address: {
    recipient_name: 'Margaux Delorme',
    street: '9 rue Saint-Michel',
    postal_code,
    city: 'Lyon',
    country: 'France',
  },
  contact: { phone: '+33612345678' },
  gender: 'F',
  first_name: 'Margaux',
  last_name: 'Delorme',
  prescription_id,
})

function start(userId: number) {
  const server = createServer()
  const account = server.world.accounts.find(({ id }) => id === userId)
  if (!account) throw new Error(`Nobody has the id ${userId}`)
  const headers = { Authorization: `Bearer ${server.world.openSession(account).token}` }

  // The line holds the method and the path, parted by one space. Paths under /outside belong to
  // the card service and go without the /api prefix.
  async function send<Answer>(line: string, body?: object) {
    const [method, path] = line.split(' ')
    const url = `http://local${path?.startsWith('/outside') ? '' : '/api'}${path}`
    const response = await server.fetch(new Request(url, { method, headers, body: JSON.stringify(body) }))
    return { status: response.status, answer: (await response.json()) as Answer }
  }
  return {
    send,
    add: (...items: object[]) => send<Record<string, number>>(`POST ${LENSES}/cart/items`, { items }),
    order: (...from: Parameters<typeof orderWith>) =>
      send<Record<string, unknown> & { id: number }>(`POST ${LENSES}/orders`, orderWith(...from)),
    allowance: async () =>
      (await send<Record<string, number>>('GET /eyewear/user_eligibility')).answer
        .contact_lenses_remaining_forfait_amount,
    statuses: async () =>
      (await send<Pick<ContactLensOrder, 'id' | 'status'>[]>(`GET ${LENSES}/orders`)).answer.map(
        ({ status }) => status,
      ),
  }
}

test('the allowance pays lenses but no solution, and comes back with a cancelled order', async () => {
  const { send, add, order, allowance, statuses } = start(MARGAUX)
  // The cart already holds two left lenses. With two right ones that makes 4 boxes at 2490, or
  // 9960, which fits within 10,000.
  expect((await add(RIGHT)).answer).toMatchObject({ covered_amount: 9960, out_of_pocket: 0 })
  // The 1290 for the solution is paid by the member in full, although 40 of the allowance is left.
  expect((await add(SOLUTION)).answer).toMatchObject({ covered_amount: 9960, out_of_pocket: 1290 })

  const { answer: placed } = await order(1221)
  expect([placed.status, await allowance()]).toEqual(['unpaid', 40])
  expect((await send<ContactLensCart>(`GET ${LENSES}/cart`)).answer.items).toEqual([])
  // The first order emptied the cart, so there is nothing to order. The unpaid order itself
  // wouldn't stand in the way.
  expect((await order(1221)).status).toBe(400)

  await send(`POST ${LENSES}/orders/${placed.id}/cancel`)
  expect([await statuses(), await allowance()]).toEqual([
    ['canceled_by_user', 'delivered', 'delivered'],
    10_000,
  ])
})

test('a cover that hasn’t started pays no lenses', async () => {
  const { add, allowance } = start(THOMAS)
  expect(await allowance()).toBe(0)
  expect((await add(RIGHT)).answer).toMatchObject({ covered_amount: 0, out_of_pocket: 4980 })
})

test('an order is submitted once its money is there, and holds up the next', async () => {
  const { send, add, order, statuses } = start(JULIEN)
  await add(MONTHLY)
  const { answer: placed } = await order(1223)
  // Six boxes at 3990 make 23,940. This member's allowance is 20,000, which leaves 3940 to pay.
  expect(placed).toMatchObject({ total_amount: 23_940, covered_amount: 20_000, out_of_pocket: 3940 })

  const intentOf = (amount: number) =>
    send<{ id: string; payment_intent_client_secret: string }>(`POST ${LENSES}/stripe/intent`, {
      order_id: placed.id,
      amount,
      user_full_name: 'Julien Moreau',
      user_email: 'julien@example.test',
      preferred_locales: ['fr'],
    })
  // An intent must be for exactly what is owed, so a part payment is refused.
  expect((await intentOf(1)).status).toBe(400)
  const { id, payment_intent_client_secret: secret } = (await intentOf(3940)).answer
  const isPaid = async () =>
    (await send<{ valid: boolean }>(`GET ${LENSES}/stripe/status/${id}`)).answer.valid
  expect(await isPaid()).toBe(false)

  const confirmation = { key: 'pk_test_local_optics', secret, method: 'card' }
  expect((await send('POST /outside/cards/confirm', confirmation)).status).toBe(200)
  // The three questions are asked one after the other, and the third turns the order from paid to
  // submitted. Listing the orders counts as a question too, so a call to statuses before this line
  // would shift the result.
  expect([await isPaid(), await isPaid(), await isPaid()]).toEqual([false, false, true])
  expect(await statuses()).toEqual(['submitted'])
  expect((await send(`POST ${LENSES}/orders/${placed.id}/cancel`)).status).toBe(400)
  await add(SOLUTION)
  // Solution alone needs no prescription, so the refusal comes from the submitted order.
  expect((await order('')).status).toBe(400)
})

test('nothing is ordered that can’t be made, sent or prescribed', async () => {
  const { send, add, order } = start(MARGAUX)
  // The right eye would fit, but comes with too many boxes of solution.
  expect((await add(RIGHT, { ...SOLUTION, quantity: 5 })).status).toBe(400)
  expect((await add({ ...RIGHT, sku: '8201/-9/8.6/14.2' })).status).toBe(404)
  expect((await add({ ...SOLUTION, type: 'left_eye' })).status).toBe(400)
  // Only the left lenses from the start are there: the right eye of the first request was dropped
  // along with the solution.
  expect((await send<ContactLensCart>(`GET ${LENSES}/cart`)).answer.items).toHaveLength(1)

  // A blood test, somebody else's prescription, none, and an address overseas.
  for (const refused of [order(1222), order(1223), order(''), order(1221, '97400')])
    expect((await refused).status).toBe(400)
  // The refused orders left the cart as it was. Its two boxes cost 4980, all covered, so the order
  // skips payment.
  expect((await order(1221)).answer.status).toBe('submitted')

  expect((await start(171).add(RIGHT)).status).toBe(403)
  // This member may enter the shop, but has an empty cart.
  expect((await start(MALIK).order('')).status).toBe(400)
})

test('a prescription is checked, and a paper of a doubtful kind can still be ordered by', async () => {
  const { send, order } = start(MARGAUX)
  const problems = async (prescription_id: number, content: object = {}, beneficiary_user_id = MARGAUX) =>
    (
      await send<{ type: string }[]>('POST /eyewear/prescriptions/check', {
        beneficiary_user_id,
        prescription_id,
        prescription_content: { prescription_id, ...content },
      })
    ).answer.map(({ type }) => type)

  // A sphere of 8 either way is still accepted, and 0 counts as a value like any other.
  expect(await problems(1221, { left_eye_sphere: -8, right_eye_sphere: 0 })).toEqual([])
  expect(await problems(1221, { left_eye_sphere: -9, right_eye_sphere: 8.25 })).toEqual([
    'left-sphere',
    'right-sphere',
  ])
  // Three years are 1095 or 1096 days, so 1097 is too old with or without a leap day.
  expect(await problems(1221, { prescription_date: day(-1097) })).toEqual(['date'])
  expect(await problems(1221, {}, 144)).toEqual(['beneficiary'])
  expect([await problems(1222), await problems(1222)]).toEqual([['type'], ['type']])
  // The same paper is refused in the test above, where no check came first. Here the check has
  // noted it as doubted, and that lets the order through.
  expect((await order(1222)).status).toBe(200)
})
