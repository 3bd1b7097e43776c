import type { Context } from 'hono'
import { z } from 'zod'
import { answer, body, found, refuse } from '../../http'
import type { Area } from '../../world'
import { frMembers } from '../members'
import { frOpticians } from './eligibility'
import { campaigns, frames, testimonials, traitCategories } from './frames'
import { manyFrames } from './manyFrames'

/**
 * Glasses: the frames, and what each member has put aside. `GET /local/fr/glasses` tells what members have done, and
 * `POST /local/fr/glasses/many-frames` with a count fills the catalogue.
 */
export const frGlasses: Area = (world) => {
  const members = world.state(frMembers)
  const opticians = world.state(frOpticians)
  const catalogue = [...frames]
  /** By user id: the ids of frames. */
  const favorites: Record<number, number[]> = {}
  const restockAlerts: { userId: number; frameId: number }[] = []

  function customer(c: Context) {
    const member = members.me(c)
    return opticians.canAccess(member) ? member.user.id : refuse(403, 403, 'NO_STORE')
  }
  const frame = (c: Context) => found(catalogue.find(({ id }) => String(id) === c.req.param('id')))

  /** Their pictures get the address under which this request reached the server. */
  const show = (c: Context, value: unknown) =>
    answer(
      JSON.parse(JSON.stringify(value), (key, inner: unknown) =>
        key.endsWith('Uri') && inner ? new URL(`/outside/media/${String(inner)}.svg`, c.req.url).href : inner,
      ),
    )

  world.api
    .get('/eyewear/frames/favorites', (c) => answer(favorites[customer(c)] ?? []))
    .post('/eyewear/frames/:id/favorites', (c) => {
      const mine = (favorites[customer(c)] ??= [])
      const { id } = frame(c)
      if (!mine.includes(id)) mine.push(id)
      return answer({})
    })
    .delete('/eyewear/frames/:id/favorites', (c) => {
      const userId = customer(c)
      const { id } = frame(c)
      favorites[userId] = (favorites[userId] ?? []).filter((one) => one !== id)
      return answer({})
    })
    .post('/eyewear/frames/:id/restock-alerts', (c) => {
      const userId = customer(c)
      const { id: frameId, status } = frame(c)
      if (status !== 'out_of_stock') refuse(400, 400, 'IN_STOCK')
      if (!restockAlerts.some((one) => one.userId === userId && one.frameId === frameId))
        restockAlerts.push({ userId, frameId })
      return answer({})
    })
    .get('/eyewear/frames/:id/testimonials', (c) => {
      customer(c)
      const { id } = frame(c)
      return answer(testimonials.filter((one) => one.frame.id === id))
    })
    .get('/eyewear/frames/:id', (c) => {
      customer(c)
      return show(c, frame(c))
    })
    .get('/eyewear/frames', (c) => {
      customer(c)
      const withOutOfStock = c.req.query('with_out_of_stock') === 'true'
      const withKids = c.req.query('with_kids') === 'true'
      return show(
        c,
        catalogue.filter(
          ({ status, forKid }) => (withOutOfStock || status !== 'out_of_stock') && (withKids || !forKid),
        ),
      )
    })
    .get('/eyewear/trait_categories', (c) => {
      customer(c)
      return answer(traitCategories)
    })
    .get('/eyewear/campaigns', (c) => {
      customer(c)
      return show(c, campaigns)
    })
    .get('/eyewear/testimonials', (c) => {
      customer(c)
      return answer(testimonials)
    })
    .get('/eyewear/user', (c) => answer({ id: customer(c) }))

  world.local
    .get('/fr/glasses', (c) => c.json({ favorites, restockAlerts }))
    .post('/fr/glasses/many-frames', async (c) => {
      catalogue.push(...manyFrames((await body(c, z.strictObject({ count: z.int().positive() }))).count))
      return c.json({ frames: catalogue.length })
    })
}
