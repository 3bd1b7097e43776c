/*
 * Runs a contact lens shop in memory: carts, orders, payment intents and remarks live inside
 * frLenses and are shared by its routes. Items go from the catalogue into a member's cart, and an
 * order copies the cart with its amounts and empties it. An order with nothing to pay is submitted
 * at once. Any other waits as unpaid until the card service reports the money, then becomes
 * submitted after a few more reads. The allowance isn't stored but worked out from the orders each
 * time, so placing or cancelling one changes it without further bookkeeping.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import type { ContactLensCart, ContactLensCartLine } from '../../../src/api-sdk/fr/contactLensCart'
import type { ContactLensOrder } from '../../../src/api-sdk/fr/contactLensOrders'
import type { ContactLensProduct } from '../../../src/api-sdk/fr/contactLenses'
import type { OpticalOrderStatus } from '../../../src/api-sdk/fr/eyewear'
import { answer, body, checked, day, found, refuse } from '../../http'
import { CardAccount, createIntent } from '../../outside/cardService'
import type { Area } from '../../world'
import { showOptics } from '../glasses/catalogue'
import { frOpticians } from '../glasses/eligibility'
import { optionInForce } from '../heldOption'
import { frMembers } from '../members'
import { delivery } from './delivery'
import { manyLenses } from './manyLenses'
import { isPrescriptionOf } from './prescriptions'
import {
  barcodes,
  findBySku,
  formerSolution,
  lensFilters,
  lensProducts,
  lensSuggestions,
  variationWith,
} from './products'

const MARGAUX = 143
/** An order that holds up the next. */
const UNDER_WAY: OpticalOrderStatus[] = [
  'paid',
  'submitted',
  'confirmed_by_kivo',
  'confirmed_by_optician',
  'shipped',
]
/** Overseas, where the opticians' partner doesn't deliver lenses. */
const UNSERVED = /^(97[1-8]|98[4678])/

/**
 * Quantities start at 1, because a negative one would lower a line already in the cart.
 */
const itemsBody = z.strictObject({
  items: z
    .array(
      z.strictObject({
        sku: z.string(),
        type: z.enum(['left_eye', 'right_eye', 'solution']),
        quantity: z.int().min(1),
      }),
    )
    .min(1),
})
/**
 * The empty text has to come first in the union: coercion alone would turn it into 0, and "no
 * prescription" would look like an id.
 */
const orderBody = z.strictObject({
  ...delivery,
  gender: z.enum(['M', 'F']),
  first_name: z.string(),
  last_name: z.string(),
  prescription_id: z.union([z.literal(''), z.coerce.number()]),
})
const opinion = z.strictObject({ rating: z.int().min(1).max(5).optional(), feedback: z.string() })
/**
 * The route uses only the order and the amount. The other fields are checked for their form and
 * then dropped.
 */
const intentBody = z.strictObject({
  order_id: z.int(),
  amount: z.int().positive(),
  user_full_name: z.string().min(1),
  user_email: z.email(),
  preferred_locales: z.array(z.enum(['fr', 'en'])),
})

/**
 * A line here must have its product, since prices, limits and the allowance are all read from it.
 */
type Line = ContactLensCartLine & { product: ContactLensProduct }
interface Order extends ContactLensOrder {
  owner: number
  feedback?: string
  /** The insurer hears of a payment a little later: at the third question. */
  questionsSincePaid: number
}

const sum = (numbers: number[]) => numbers.reduce((total, one) => total + one, 0)
const priceOf = ({ unitPrice, quantity }: Line) => unitPrice * quantity

/**
 * Contact lenses: the catalogue, a cart for each member, what the yearly allowance pays, and the orders.
 * `GET /local/fr/lenses` tells what members have said, `POST /local/fr/lenses/many-products` fills the catalogue, and
 * `POST /local/fr/lenses/orders/8501` with a status moves an order on.
 */
export const frLenses: Area = (world) => {
  const members = world.state(frMembers)
  const opticians = world.state(frOpticians)
  // Cart lines and orders draw from the same counter, which starts above the fixed ids 8301, 8501
  // and 8502. It must be set up before carts and orders, as building those already calls lineOf.
  let lastId = 8600
  const nextId = () => (lastId += 1)
  // A copy, so that products added through the local route don't end up in the list that the
  // module shares.
  const catalogue = [...lensProducts]
  const intents = new Map<string, Order>()
  const remarks: { userId: number; context: string; otherFeedback: string }[] = []

  // Makes a new line from the catalogue at today's price. It doesn't check the quantity against
  // the product's limit: callers that take a member's wish do so with atMost.
  function lineOf(sku: string, type: Line['type'], quantity: number): Line {
    const sold = findBySku(catalogue, sku) ?? refuse(404, 404, 'NOT_SOLD')
    // Only a solution has no variation. Solution sent as 'left_eye' gives false on the left and
    // true on the right, and is refused.
    if ((type === 'solution') !== (sold.variation === null)) refuse(400, 400, 'WRONG_KIND')
    return { id: nextId(), type, ...sold, quantity, unitPrice: sold.product.price }
  }

  const carts: Record<number, Line[]> = {
    [MARGAUX]: [{ ...lineOf('8201/-2.25/8.6/14.2', 'left_eye', 2), id: 8301 }],
  }
  const orders = sampleOrders()

  function sampleOrders(): Order[] {
    const both = (boxes: number): Line[] => [
      lineOf('8201/-2.25/8.6/14.2', 'left_eye', boxes),
      lineOf('8201/-1.75/8.6/14.2', 'right_eye', boxes),
    ]
    const former: Line = {
      id: nextId(),
      type: 'solution',
      product: formerSolution,
      quantity: 1,
      unitPrice: formerSolution.price,
    }
    // The allowance pays the whole total unless own says otherwise. As own is spread last, it
    // replaces any of the values above it.
    const delivered = (id: number, on: number, lines: Line[], own: Partial<Order>): Order => {
      const totalAmount = sum(lines.map(priceOf))
      return {
        id,
        owner: MARGAUX,
        status: 'delivered',
        createdAt: `${day(on)}T10:00:00Z`,
        firstName: null,
        items: lines.map((line) => ({ ...line, status: 'delivered' })),
        totalAmount,
        coveredAmount: totalAmount,
        outOfPocket: 0,
        prescriptionId: 1221,
        address: {
          recipientName: 'Margaux Delorme',
          street: '9 rue Saint-Michel',
          postalCode: '69007',
          city: 'Lyon',
          country: 'France',
        },
        contact: { phone: '+33612345678' },
        rating: null,
        trackingUrl: null,
        isInvoiced: true,
        questionsSincePaid: 0,
        ...own,
      }
    }
    // Both are more than 366 days old, so they fall in an earlier calendar year and take nothing
    // from this year's allowance. The newest comes first, as with orders placed later.
    return [
      delivered(8501, -400, both(2), {}),
      delivered(8502, -760, [...both(1), former], { rating: 4, coveredAmount: 4980, outOfPocket: 1290 }),
    ]
  }

  // This doesn't refuse anyone. Reading, cancelling, rating and paying orders go through it, so a
  // member who may no longer enter the shop can still settle what was ordered. Catalogue, cart and
  // new orders ask customer instead.
  const me = (c: Context) => {
    const member = members.me(c)
    return { member, id: member.user.id, canAccess: opticians.canAccess(member) }
  }
  const customer = (c: Context) => {
    const asking = me(c)
    return asking.canAccess ? asking : refuse(403, 403, 'NO_STORE')
  }

  /** What the cover pays in a year, less the orders of this year. Before it starts and after it ends, it pays nothing. */
  function allowanceLeft({ member, id }: ReturnType<typeof me>) {
    if (opticians.verdictOn(member).problem?.startsWith('enrollment')) return 0
    const policy = member.profile?.currentPolicy
    const yearly = policy && optionInForce(policy) ? 20_000 : 10_000
    // An unpaid order counts already, otherwise two orders could spend the same money. A cancelled
    // one doesn't: with 9960 covered out of 10,000, 40 is left, and after the cancellation 10,000
    // again.
    const used = orders.filter(
      ({ owner, status, createdAt }) =>
        owner === id && !status.startsWith('canceled') && createdAt.slice(0, 4) === day().slice(0, 4),
    )
    return yearly - sum(used.map(({ coveredAmount }) => coveredAmount))
  }

  // The new list is stored as well as returned, so callers that change it change the member's
  // cart.
  const linesOf = (id: number) => (carts[id] ??= [])

  function cartOf(asking: ReturnType<typeof me>): ContactLensCart {
    const items = linesOf(asking.id)
    const totalAmount = sum(items.map(priceOf))
    // Solution counts in the total but not here. Lenses for 9960 and solution for 1290 make
    // 11,250, of which at most 9960 is covered.
    const lenses = sum(items.filter(({ product }) => product.type !== 'solution').map(priceOf))
    const coveredAmount = Math.min(lenses, allowanceLeft(asking))
    return { items, totalAmount, coveredAmount, outOfPocket: totalAmount - coveredAmount }
  }

  // Takes off the fields that Order adds for the server's own use. Answers to members have to pass
  // through here.
  const toPublic = ({
    owner: _owner,
    feedback: _feedback,
    questionsSincePaid: _questions,
    ...order
  }: Order): ContactLensOrder => order

  // The order and its items each carry a status. Changing it only here keeps them equal.
  function move(order: Order, status: Order['status']) {
    order.status = status
    for (const item of order.items) item.status = status
  }
  // Both the list of orders and the payment status call this, so each such read of a paid order
  // counts. The first two leave it paid and the third submits it; after that the count stands
  // still.
  function hearOfPayment(order: Order) {
    if (order.status !== 'paid') return
    order.questionsSincePaid += 1
    if (order.questionsSincePaid >= 3) move(order, 'submitted')
  }

  const product = (id: string | undefined): ContactLensProduct =>
    found(catalogue.find((one) => String(one.id) === id))
  // Somebody else's order is treated just like one that doesn't exist.
  const myOrder = (c: Context, id: string | number | undefined) => {
    const asking = me(c)
    return found(orders.find((order) => order.owner === asking.id && String(order.id) === String(id)))
  }
  // The limit holds for one line, so each eye has its own. The quantity is handed back to be used
  // in place.
  const atMost = ({ product: { maxQuantityToOrder } }: Line, quantity: number) =>
    quantity <= maxQuantityToOrder ? quantity : refuse(400, 400, 'TOO_MANY_BOXES')

  const base = '/eyewear/contact_lens'
  world.api
    .get('/eyewear/user_eligibility', (c) => {
      const asking = me(c)
      return answer({
        canAccessStore: asking.canAccess,
        ...opticians.verdictOn(asking.member),
        contactLensesRemainingForfaitAmount: asking.canAccess ? allowanceLeft(asking) : 0,
      })
    })
    .post('/eyewear/ratings', async (c) => {
      const { id: userId } = customer(c)
      const remark = z.strictObject({ context: z.string(), other_feedback: z.string().regex(/\S/) })
      const { context, other_feedback: otherFeedback } = await body(c, remark)
      remarks.push({ userId, context, otherFeedback })
      return answer({})
    })
    .get(`${base}/filters`, (c) => customer(c) && answer(lensFilters))
    .get(`${base}/search/suggestions`, (c) => customer(c) && answer(lensSuggestions))
    .get(`${base}/products/variations/search_by_ean/:ean{\\d+}`, (c) => {
      const scanned = found(findBySku(catalogue, barcodes[c.req.param('ean')] ?? ''))
      return showOptics(c, { ...scanned.variation, product: scanned.product })
    })
    .get(`${base}/products/:id/variations/search`, (c) =>
      answer(found(variationWith(product(c.req.param('id')), (type) => c.req.query(type)))),
    )
    .get(`${base}/products/:id`, (c) => showOptics(c, product(c.req.param('id'))))
    .get(`${base}/products`, (c) => {
      const type = c.req.query('type')
      return showOptics(
        c,
        catalogue.filter((one) => !type || one.type === type),
      )
    })
    .get(`${base}/cart`, (c) => showOptics(c, cartOf(customer(c))))
    .post(`${base}/cart/items`, async (c) => {
      const asking = customer(c)
      // All of them are added, or none.
      const lines = linesOf(asking.id).map((line) => ({ ...line }))
      for (const { sku, type, quantity } of (await body(c, itemsBody)).items) {
        const added = lineOf(sku, type, quantity)
        // The same lens for the other eye stays a line of its own. Solution has no variation, so
        // its product's sku is compared.
        const same = lines.find(
          (line) => line.type === type && (line.variation?.sku ?? line.product.sku) === sku,
        )
        // The limit applies to the sum of old and new boxes, not just to those being added.
        if (same) same.quantity = atMost(same, same.quantity + quantity)
        else lines.push({ ...added, quantity: atMost(added, quantity) })
      }
      // A refusal in the loop never gets here, and the loop changed only copies, so the stored
      // cart keeps its old lines and quantities.
      carts[asking.id] = lines
      return showOptics(c, cartOf(asking))
    })
    .delete(`${base}/cart/items/:id`, (c) => {
      const asking = customer(c)
      const lines = linesOf(asking.id)
      // An unknown id must stop at found: indexOf would give -1, and splice would then remove the
      // last line.
      lines.splice(lines.indexOf(found(lines.find(({ id }) => String(id) === c.req.param('id')))), 1)
      return showOptics(c, cartOf(asking))
    })
    .patch(`${base}/cart/items/:id/quantity/:quantity`, (c) => {
      const asking = customer(c)
      const line = found(linesOf(asking.id).find(({ id }) => String(id) === c.req.param('id')))
      // This replaces the quantity rather than adding to it. Text that isn't a number becomes NaN,
      // which the whole-number rule refuses.
      line.quantity = atMost(line, checked(Number(c.req.param('quantity')), z.int().min(1)))
      return showOptics(c, cartOf(asking))
    })
    .get(`${base}/orders`, (c) => {
      const { id } = me(c)
      const mine = orders.filter(({ owner }) => owner === id)
      // Done before the answer is built, so the third read already shows the order as submitted.
      mine.forEach(hearOfPayment)
      return showOptics(c, mine.map(toPublic))
    })
    .post(`${base}/orders`, async (c) => {
      const asking = customer(c)
      const { address, contact, first_name, last_name, prescription_id } = await body(c, orderBody)
      const cart = cartOf(asking)
      const hasLenses = cart.items.some(({ type }) => type !== 'solution')
      // The prescription check needs a profile. A member without one can still order solution.
      const wearer = asking.member.profile ? { ...asking.member, profile: asking.member.profile } : undefined
      if (!cart.items.length) refuse(400, 400, 'EMPTY_CART')
      // Unpaid isn't among these statuses, so an order waiting for money doesn't block another.
      if (orders.some((order) => order.owner === asking.id && UNDER_WAY.includes(order.status)))
        refuse(400, 400, 'ORDER_UNDER_WAY')
      if (UNSERVED.test(address.postal_code)) refuse(400, 400, 'ADDRESS_NOT_SERVED')
      if (hasLenses && !(wearer && isPrescriptionOf(world, wearer, Number(prescription_id))))
        refuse(400, 400, 'NO_PRESCRIPTION')

      const status = cart.outOfPocket > 0 ? 'unpaid' : 'submitted'
      const { recipient_name: recipientName, postal_code: postalCode, ...place } = address
      const order: Order = {
        ...cart,
        id: nextId(),
        owner: asking.id,
        status,
        createdAt: new Date().toISOString(),
        firstName: first_name || last_name || null,
        items: cart.items.map((item) => ({ ...item, status })),
        prescriptionId: hasLenses ? Number(prescription_id) : null,
        address: { recipientName, postalCode, ...place },
        contact,
        rating: null,
        trackingUrl: null,
        isInvoiced: false,
        questionsSincePaid: 0,
      }
      orders.unshift(order)
      // The cart is emptied even if the order is still unpaid, and cancelling doesn't fill it
      // again.
      carts[asking.id] = []
      return showOptics(c, toPublic(order))
    })
    .post(`${base}/orders/:id/cancel`, (c) => {
      const order = myOrder(c, c.req.param('id'))
      if (order.status !== 'unpaid') refuse(400, 400, 'ORDER_UNDER_WAY')
      move(order, 'canceled_by_user')
      return showOptics(c, toPublic(order))
    })
    .patch(`${base}/orders/:id`, async (c) => {
      const order = myOrder(c, c.req.param('id'))
      if (order.status !== 'delivered') refuse(400, 400, 'NOT_DELIVERED')
      // A rating that isn't sent is absent from the body, so an earlier one stays.
      Object.assign(order, await body(c, opinion))
      return showOptics(c, toPublic(order))
    })
    .post(`${base}/stripe/intent`, async (c) => {
      const { order_id, amount } = await body(c, intentBody)
      const order = myOrder(c, order_id)
      if (order.status !== 'unpaid' || order.outOfPocket !== amount) refuse(400, 400, 'NOTHING_TO_PAY')
      const intent = createIntent(world, {
        account: CardAccount.optics,
        owner: order.owner,
        amount,
        debt: `lenses-${order.id}`,
        // Reads the status when it is called, so an intent made before a cancellation can't be
        // paid after it.
        canBePaid: () => order.status === 'unpaid',
        // Paid is not yet submitted: hearOfPayment takes the order further.
        onPaid: () => move(order, 'paid'),
      })
      intents.set(intent.id, order)
      return answer(intent)
    })
    .get(`${base}/stripe/status/:id`, (c) => {
      // The intent leads to an order, and myOrder then makes sure that it belongs to whoever asks.
      const order = myOrder(c, found(intents.get(c.req.param('id'))).id)
      hearOfPayment(order)
      return answer({ valid: order.questionsSincePaid >= 3 })
    })

  world.local
    .get('/fr/lenses', (c) => c.json({ carts, orders, remarks }))
    .post('/fr/lenses/many-products', async (c) => {
      catalogue.push(...manyLenses((await body(c, z.strictObject({ count: z.int().positive() }))).count))
      return c.json({ products: catalogue.length })
    })
    .post('/fr/lenses/orders/:id', async (c) => {
      // Goes by the id alone, whoever owns the order. A status that begins with "canceled" also
      // gives its allowance back.
      const order = found(orders.find(({ id }) => String(id) === c.req.param('id')))
      move(order, (await body(c, z.strictObject({ status: z.string() }))).status)
      return c.json(order)
    })
}
