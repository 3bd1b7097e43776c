import { z } from 'zod'
import { messengerIdentity } from '../common/messengerIdentity'
import { supportDesk } from '../common/support'
import { body } from '../http'
import type { Area } from '../world'

/** What the messenger needs of the insurer. `GET /local/be/support-contexts` lists what members were asking about. */
export const beSupport: Area = (world) => {
  messengerIdentity(world)
  const { origins } = world.state(supportDesk)
  const contexts: { userId: number; context: object }[] = []

  world.api.post('/users/:userId/intercom_message_context', async (c) => {
    const userId = world.self(c).id
    const { context } = await body(c, z.strictObject({ context: z.record(z.string(), z.json()) }))
    contexts.push({ userId, context })
    origins.set(String(userId), context)
    return c.json({}, 201)
  })

  world.local.get('/be/support-contexts', (c) => c.json(contexts))
}
