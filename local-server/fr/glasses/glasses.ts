/*
 * Serves the glasses store to members and lets a developer steer it through local routes. Member
 * routes first pass one check that the member's contract gives access, then read the catalogue or
 * the member's own lists, and texts leave through the translating answer. Favorites and restock
 * alerts live as long as this server's world, while the catalogue is shared state that the
 * ordering routes read too. It is therefore changed in place, never reassigned.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { answer, body, found, refuse } from '../../http'
import type { Area } from '../../world'
import { frMembers } from '../members'
import { frFrames, showOptics } from './catalogue'
import { frOpticians } from './eligibility'
import { campaigns, testimonials, traitCategories } from './frames'
import { manyFrames } from './manyFrames'
import { frGlassesOrders } from './orders'

/**
 * Glasses: the frames, and what each member has put aside. `GET /local/fr/glasses` tells what members have done,
 * `POST /local/fr/glasses/many-frames` with a count fills the catalogue, and `POST /local/fr/glasses/frames/802` with a
 * status sells one out.
 */
export const frGlasses: Area = (world) => {
  const members = world.state(frMembers)
  const opticians = world.state(frOpticians)
  const catalogue = world.state(frFrames)
  /** By user id: the ids of frames. */
  const favorites: Record<number, number[]> = {}
  // One list for all members; a pair of user and frame is entered once at most.
  const restockAlerts: { userId: number; frameId: number }[] = []

  // Gives the user's id, or ends the request with a refusal. Routes that ignore the result call it
  // for that check alone.
  function customer(c: Context) {
    const member = members.me(c)
    return opticians.canAccess(member) ? member.user.id : refuse(403, 403, 'NO_STORE')
  }
  // Compares ids as text, so '0802' doesn't find 802. An unknown id ends in a NOT_FOUND refusal.
  const frame = (c: Context) => found(catalogue.find(({ id }) => String(id) === c.req.param('id')))

  // Hono tries routes in the order they are added, so `favorites` has to stand before `:id`, which
  // would otherwise take that word for a frame's id.
  world.api
    .get('/eyewear/frames/favorites', (c) => answer(favorites[customer(c)] ?? []))
    .post('/eyewear/frames/:id/favorites', (c) => {
      const mine = (favorites[customer(c)] ??= [])
      const { id } = frame(c)
      // Sending the same favorite twice changes nothing, so the app may repeat a request.
      if (!mine.includes(id)) mine.push(id)
      return answer({})
    })
    .delete('/eyewear/frames/:id/favorites', (c) => {
      const userId = customer(c)
      const { id } = frame(c)
      // Removing a frame that isn't a favorite is no error either; the list just stays as it was.
      favorites[userId] = (favorites[userId] ?? []).filter((one) => one !== id)
      return answer({})
    })
    .post('/eyewear/frames/:id/restock-alerts', (c) => {
      const userId = customer(c)
      const { id: frameId, status } = frame(c)
      // `refuse` doesn't return, so an alert is never stored for a frame that can be bought.
      if (status !== 'out_of_stock') refuse(400, 400, 'IN_STOCK')
      if (!restockAlerts.some((one) => one.userId === userId && one.frameId === frameId))
        restockAlerts.push({ userId, frameId })
      return answer({})
    })
    .get('/eyewear/frames/:id/testimonials', (c) => {
      customer(c)
      const { id } = frame(c)
      return showOptics(
        c,
        testimonials.filter((one) => one.frame.id === id),
      )
    })
    .get('/eyewear/frames/:id', (c) => {
      customer(c)
      return showOptics(c, frame(c))
    })
    .get('/eyewear/frames', (c) => {
      customer(c)
      // Only the exact word 'true' switches a flag on. With neither, the 26 sample frames come
      // down to 19: the six for children and 803 are left out.
      const withOutOfStock = c.req.query('with_out_of_stock') === 'true'
      const withKids = c.req.query('with_kids') === 'true'
      return showOptics(
        c,
        catalogue.filter(
          ({ status, forKid }) => (withOutOfStock || status !== 'out_of_stock') && (withKids || !forKid),
        ),
      )
    })
    .get('/eyewear/trait_categories', (c) => {
      customer(c)
      return showOptics(c, traitCategories)
    })
    .get('/eyewear/campaigns', (c) => {
      customer(c)
      return showOptics(c, campaigns)
    })
    .get('/eyewear/testimonials', (c) => {
      customer(c)
      return showOptics(c, testimonials)
    })
    .get('/eyewear/user', (c) => answer({ id: customer(c) }))

  world.local
    .get('/fr/glasses', (c) => c.json({ favorites, restockAlerts, orders: world.state(frGlassesOrders) }))
    .post('/fr/glasses/many-frames', async (c) => {
      // Appends to the shared list, so the answer gives the new total: 26 sample frames and a
      // count of 100 make 126.
      catalogue.push(...manyFrames((await body(c, z.strictObject({ count: z.int().positive() }))).count))
      return c.json({ frames: catalogue.length })
    })
    .post('/fr/glasses/frames/:id', async (c) => {
      const { status } = await body(c, z.strictObject({ status: z.string() }))
      // The frame itself belongs to every server that this process starts.
      const changed = { ...frame(c), status }
      // The copy takes the old frame's place, so the order of the catalogue stays. Orders already
      // placed keep the frame object they were made with.
      catalogue.splice(catalogue.indexOf(frame(c)), 1, changed)
      return c.json(changed)
    })
}
