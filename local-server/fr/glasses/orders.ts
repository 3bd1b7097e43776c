/*
 * Takes orders for glasses, lists them, and moves them on to delivery or return. A new order
 * passes a chain of checks, then goes into two places: the shared list, which members read, and
 * the opticians' record of who has had a pair, which decides on the next order. A return, loss or
 * cancellation must clear the second while the order stays in the first. Status changes from
 * members and from the local route therefore go through one function.
 */
import { z } from 'zod'
import type { EyewearFrame } from '../../../src/api-sdk/fr/glasses'
import type { EyewearBeneficiaryEligibility, EyewearOrder } from '../../../src/api-sdk/fr/glassesOrders'
import { answer, body, day, found, refuse } from '../../http'
import { forbidden, type Area } from '../../world'
import { frRights } from '../family/privacy'
import { delivery } from '../lenses/delivery'
import { isPrescriptionOf } from '../lenses/prescriptions'
import { frMembers } from '../members'
import { frFrames, showOptics } from './catalogue'
import { frOpticians } from './eligibility'
import { formerFrame, frames } from './frames'

const [CAMILLE, ZOE] = [101, 103]
/**
 * New ids count on from here by the length of the list: three sample orders make the next one
 * 8104. This holds as long as orders are never removed from it.
 */
const FIRST_ID = 8101
/** Overseas, where the opticians' partner doesn't deliver glasses. */
const UNSERVED = /^98[468]/

/**
 * Unknown keys are refused, not ignored. `delivery` brings the address and the contact, with their
 * own checks.
 */
const orderBody = z.strictObject({
  ...delivery,
  frame_id: z.int(),
  beneficiary_user_id: z.int(),
  blue_filter_selected: z.boolean(),
  clip_on_selected: z.boolean(),
  prescription_id: z.int(),
  pupillary_distance: z.number().min(40).max(75).optional(),
})
/**
 * A body is either feedback or a return. Both forms are strict, so one that mixes them, or an
 * empty one, fits neither; that is why testing for a single key is enough later on.
 */
const update = z.union([
  z.strictObject({ feedback: z.string(), rating: z.int().min(1).max(5).optional() }),
  z.strictObject({
    return_reason: z.enum(['bad_correction', 'bad_fit', 'bad_look', 'bad_quality', 'other']),
    return_comment: z.string().optional(),
  }),
])

/**
 * `owner` placed the order and `wearer` gets the glasses. Lists and changes go by the owner, the
 * allowance and the children's filter by the wearer.
 */
interface Order extends EyewearOrder {
  owner: number
  wearer: number
  prescriptionId?: number
  pupillaryDistance?: number
  returnReason?: string
  returnComment?: string
}

/** Everybody's orders, the newest first: `const orders = world.state(frGlassesOrders)`. */
export function frGlassesOrders(): Order[] {
  // `on` counts days from today, so the samples never grow old: 8102 was always ordered 14 days
  // ago and delivered 6 days ago.
  const order = (id: number, on: number, frame: EyewearFrame, own: Partial<Order>): Order => ({
    id,
    owner: CAMILLE,
    wearer: CAMILLE,
    status: 'delivered',
    createdAt: `${day(on)}T10:00:00Z`,
    deliveredAt: null,
    frame,
    isInvoiced: false,
    isPartOfTestProgram: false,
    testimonial: null,
    trackingUrl: null,
    firstName: null,
    address: {
      recipientName: 'Camille Moreau',
      street: '12 rue des Teinturiers',
      postalCode: '69007',
      city: 'Lyon',
      country: 'France',
    },
    contact: { phone: '+33612345678' },
    blueFilterSelected: false,
    clipOnSelected: false,
    ...own,
  })
  // Looks among the frames on sale, where the former one is missing; that is why the oldest order
  // below is handed its frame directly.
  const sold = (id: number) => found(frames.find((frame) => frame.id === id))
  // One order for each stage that the rules tell apart: on its way, delivered but not invoiced,
  // and invoiced.
  return [
    order(8103, -5, sold(801), {
      status: 'shipped',
      trackingUrl: 'https://parcel.example.test/8103',
      blueFilterSelected: true,
      clipOnSelected: true,
    }),
    order(8102, -14, sold(851), { wearer: ZOE, firstName: 'Zoé', deliveredAt: `${day(-6)}T12:00:00Z` }),
    order(FIRST_ID, -820, formerFrame, {
      deliveredAt: `${day(-812)}T15:00:00Z`,
      isInvoiced: true,
      testimonial: { rating: 4 },
    }),
  ]
}

/**
 * Glasses: who in the family may get some, and the orders. `POST /local/fr/glasses/orders/8103` with a status moves an
 * order on.
 */
export const frOrderingGlasses: Area = (world) => {
  const members = world.state(frMembers)
  const rights = world.state(frRights)
  const opticians = world.state(frOpticians)
  const catalogue = world.state(frFrames)
  const orders = world.state(frGlassesOrders)

  // A wearer who isn't found counts as an adult, so the order stays visible.
  const isForChild = ({ wearer }: Order) => members.byId(wearer)?.profile?.lastEnrollmentType === 'child'

  // Deleting does nothing for an order that was never recorded, such as the samples, so a status
  // may be set twice.
  function move(order: Order, status: Order['status']) {
    order.status = status
    // The allowance is there again.
    if (/returned|lost|canceled/.test(status)) opticians.ordered.delete(order.id)
    // A later return leaves this date in place.
    if (status === 'delivered') order.deliveredAt = new Date().toISOString()
  }

  world.api
    .get('/eyewear/beneficiaries_eligibility', (c) => {
      const me = members.me(c)
      // People whose care the member may not see are left out altogether, not shown as refused.
      // The verdict is spread in, so its three fields arrive beside the name.
      return answer(
        members
          .household(me)
          .filter((person) => rights.seesCaresOf(me, person))
          .map((person): EyewearBeneficiaryEligibility => ({
            userId: person.user.id,
            firstName: person.user.firstName ?? '',
            type: person.profile.lastEnrollmentType ?? 'primary',
            ...opticians.verdictOn(person),
          })),
      )
    })
    .post('/eyewear/users/set-inactive-tt', (c) => {
      members.me(c)
      return answer({})
    })
    .get('/eyewear/orders', (c) => {
      const { user } = members.me(c)
      // Without the flag Camille sees 8103 and 8101; with it, Zoé's 8102 as well.
      const withKids = c.req.query('with_kids') === 'true'
      return showOptics(
        c,
        orders.filter((order) => order.owner === user.id && (withKids || !isForChild(order))),
      )
    })
    .post('/eyewear/orders', async (c) => {
      // Access is checked before the body is read, so a member without the store gets NO_STORE
      // whatever they send.
      const me = members.me(c)
      if (!opticians.canAccess(me)) refuse(403, 403, 'NO_STORE')
      const wanted = await body(c, orderBody)
      const frame = found(catalogue.find(({ id }) => id === wanted.frame_id))
      // Somebody outside the household and somebody whose care is hidden from this member get the
      // same refusal.
      const wearer =
        members
          .household(me)
          .find(
            (person) => person.user.id === wanted.beneficiary_user_id && rights.seesCaresOf(me, person),
          ) ?? forbidden()

      // The first check that fails names the refusal, and the app sees only that one. None of them
      // changes anything, so a refused order leaves no trace.
      if (frame.status === 'out_of_stock') refuse(400, 400, 'FRAME_OUT_OF_STOCK')
      if (wanted.clip_on_selected && !frame.clipOnAvailable) refuse(400, 400, 'NO_CLIP_ON')
      if (wanted.blue_filter_selected && frame.forKid) refuse(400, 400, 'NO_BLUE_FILTER')
      // FORFAIT_ALREADY_USED, TELETRANSMISSION_INACTIVE…
      const { canSubmitOrder, problem } = opticians.verdictOn(wearer)
      // The verdict's own word becomes the code: 'forfait_already_used' is sent as
      // 'FORFAIT_ALREADY_USED'.
      if (!canSubmitOrder) refuse(400, 400, String(problem).toUpperCase())
      // The prescription must be the wearer's, not that of the member who orders.
      if (!isPrescriptionOf(world, wearer, wanted.prescription_id)) refuse(400, 400, 'NO_PRESCRIPTION')
      // '98600' is refused, while '97400' gets through.
      if (UNSERVED.test(wanted.address.postal_code)) refuse(400, 400, 'ADDRESS_NOT_SERVED')

      const { recipient_name: recipientName, postal_code: postalCode, ...place } = wanted.address
      // `firstName` stays null for one's own glasses. That test compares objects, so the household
      // must hold the very member that `me` returned.
      const order: Order = {
        id: FIRST_ID + orders.length,
        owner: me.user.id,
        wearer: wearer.user.id,
        status: 'submitted',
        createdAt: new Date().toISOString(),
        deliveredAt: null,
        frame,
        isInvoiced: false,
        isPartOfTestProgram: false,
        testimonial: null,
        trackingUrl: null,
        firstName: wearer === me ? null : wearer.user.firstName,
        address: { recipientName, postalCode, ...place },
        contact: wanted.contact,
        blueFilterSelected: wanted.blue_filter_selected,
        clipOnSelected: wanted.clip_on_selected,
        prescriptionId: wanted.prescription_id,
        pupillaryDistance: wanted.pupillary_distance,
      }
      orders.unshift(order)
      // Keyed by the order's id so that `move` can take it out again. `day()` gives the same form
      // as the claims' care dates, which are sorted together with it as text. Nothing is awaited
      // between the verdict and this line, so two requests at once can't both use the same
      // allowance.
      opticians.ordered.set(order.id, { wearer: order.wearer, on: day() })
      return showOptics(c, order)
    })
    .patch('/eyewear/orders/:id', async (c) => {
      const { user } = members.me(c)
      // The owner is part of the search, so another member's order looks like one that doesn't
      // exist.
      const order = found(
        orders.find(({ id, owner }) => owner === user.id && String(id) === c.req.param('id')),
      )
      const given = await body(c, update)
      // Whoever has returned theirs without a word may still say why.
      const isReturned = 'return_reason' in given && order.status === 'returned'
      // Feedback needs a delivered order; a return also passes on one that is already returned, so
      // repeating it is harmless.
      if (order.status !== 'delivered' && !isReturned) refuse(400, 400, 'NOT_DELIVERED')
      // What was said before stays unless it is given again: a rating of 4 survives feedback sent
      // without a rating.
      if ('feedback' in given) order.testimonial = { ...order.testimonial, ...given }
      else {
        // Stands in the return branch alone, so invoiced glasses may still get feedback.
        if (order.isInvoiced) refuse(400, 400, 'ALREADY_INVOICED')
        // The latest reason replaces the earlier one, and a return sent without a comment clears
        // the former comment.
        Object.assign(order, { returnReason: given.return_reason, returnComment: given.return_comment })
        move(order, 'returned')
      }
      return showOptics(c, order)
    })

  world.local.post('/fr/glasses/orders/:id', async (c) => {
    const order = found(orders.find(({ id }) => String(id) === c.req.param('id')))
    // Any status is taken, from any other, and the member's next list shows it, since both routes
    // work on the same order object.
    move(order, (await body(c, z.strictObject({ status: z.string() }))).status)
    return c.json(order)
  })
}
