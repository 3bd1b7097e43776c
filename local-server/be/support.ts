import { z } from 'zod'
import { supportDesk } from '../common/support'
import { body, checked, randomToken } from '../http'
import type { Area } from '../world'

/** What the messenger needs of the insurer. `GET /local/be/support-contexts` lists what members were asking about. */
export const beSupport: Area = (world) => {
  const { hashes } = world.state(supportDesk)
  const contexts: { userId: number; context: object }[] = []

  world.api
    .get('/users/:userId/intercom_identity', (c) => {
      const userId = String(world.self(c).id)
      checked(c.req.query(), z.strictObject({ platform: z.enum(['ios', 'android']) }))
      if (!hashes.has(userId)) hashes.set(userId, randomToken())
      return c.json(hashes.get(userId))
    })
    .get('/users/:userId/data', (c) => c.json({ user_id: world.self(c).id, country: 'be' }))
    .post('/users/:userId/intercom_message_context', async (c) => {
      const userId = world.self(c).id
      const { context } = await body(c, z.strictObject({ context: z.record(z.string(), z.json()) }))
      contexts.push({ userId, context })
      return c.json({}, 201)
    })

  world.local.get('/be/support-contexts', (c) => c.json(contexts))
}
