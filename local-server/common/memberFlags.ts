/*
 * Answers a member's flags as the country's usual ones with that member's own changes laid over
 * them.
 */
import { z } from 'zod'
import { answer, body, found } from '../http'
import type { Country } from '../people'
import type { Area } from '../world'

const flagChange = z.strictObject({ name: z.string(), enabled: z.boolean().default(true) })

/** A member's flags as a record. `POST /local/<country>/members/<id>/flags` with `{ name, enabled }` switches one. */
export const memberFlags =
  (country: Country, usual: Record<string, boolean>): Area =>
  (world) => {
    // Holds only what differs by account, so `usual` stays the same for everybody.
    const changed = new Map<number, Record<string, boolean>>()

    world.api.get('/users/:userId/features', (c) => answer({ ...usual, ...changed.get(world.self(c).id) }))

    world.local.post(`/${country}/members/:userId/flags`, async (c) => {
      const { id } = found(world.accounts.find((account) => String(account.id) === c.req.param('userId')))
      const { name, enabled } = await body(c, flagChange)
      // Keeps the member's earlier changes, so switching one flag leaves the others alone.
      changed.set(id, { ...changed.get(id), [name]: enabled })
      return c.json({})
    })
  }
