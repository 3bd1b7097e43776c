/*
 * Gives the messenger a token for the signed-in member, along with the member's id and country.
 */
import { z } from 'zod'
import { checked, randomToken } from '../http'
import type { Area } from '../world'
import { supportDesk } from './support'

/** What the messenger needs of the insurer to know a member. */
export const messengerIdentity: Area = (world) => {
  // Shared with the support desk, which sees the tokens made here.
  const { hashes } = world.state(supportDesk)

  world.api
    .get('/users/:userId/intercom_identity', (c) => {
      const userId = String(world.self(c).id)
      checked(c.req.query(), z.strictObject({ platform: z.enum(['ios', 'android', 'web']) }))
      // Made once, so later requests get the same token on any platform.
      if (!hashes.has(userId)) hashes.set(userId, randomToken())
      return c.json(hashes.get(userId))
    })
    .get('/users/:userId/data', (c) => {
      const { id, country } = world.self(c)
      return c.json({ user_id: id, country })
    })
}
