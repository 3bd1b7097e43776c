/*
 * Keeps a register of phones by their push token, which members add to and delete from through the
 * API, and which the local routes list or prune. It lives as long as the area and sends nothing
 * itself.
 */
import { z } from 'zod'
import { body, found } from '../http'
import { forbidden, type Area } from '../world'

const registration = z.strictObject({
  registration_token: z.string().min(1),
  platform: z.enum(['ios', 'android']),
  has_permission: z.boolean(),
  user_id: z.number().optional(),
  app: z.string().optional(),
})

/** The phones that take notifications. `GET /local/push-tokens` lists them. */
export const pushTokens: Area = (world) => {
  const phones = new Map<string, z.infer<typeof registration> & { id: number; user_id: number }>()
  // Raised before use, so the first phone gets id 1. A deleted phone's id isn't given out again.
  let lastId = 0

  world.api.post('/push_notification_tokens', async (c) => {
    const member = world.member(c)
    const phone = await body(c, registration)
    if ((phone.user_id ?? member.id) !== member.id) forbidden()
    // A phone belongs to whoever registered it last.
    const id = phones.get(phone.registration_token)?.id ?? ++lastId
    // The member's id replaces whatever the request held, so ownership moves with the latest
    // registration while the id stays.
    phones.set(phone.registration_token, { ...phone, id, user_id: member.id })
    return c.json({ id }, 201)
  })

  world.api.delete('/push_notification_tokens/:id', (c) => {
    const member = world.member(c)
    const phone = found([...phones.values()].find(({ id }) => String(id) === c.req.param('id')))
    if (phone.user_id !== member.id) forbidden()
    phones.delete(phone.registration_token)
    return c.body(null, 204)
  })

  world.local.get('/push-tokens', (c) => c.json([...phones.values()]))

  // What the push service does when a phone gives its token up.
  world.local.post('/push-tokens/give-up', async (c) => {
    // Goes by the token itself, without asking for a member. A token that isn't registered changes
    // nothing and gets the same answer.
    phones.delete((await body(c, z.strictObject({ token: z.string().nullable() }))).token ?? '')
    return c.json({})
  })
}
