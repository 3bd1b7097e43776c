import { z } from 'zod'
import { answer, body, found } from '../http'
import type { Area } from '../world'
import { beFamilies } from './families'

const USUAL_FLAGS = {
  meditationAndBreathingExercises: true,
  allowEditMutuality: true,
  beneficiaryPrivacySetting: true,
  unblockHospitalization: true,
  reimbursementRequestCommentFromUser: true,
  quoteRequest: false,
}

const flagChange = z.strictObject({ name: z.string(), enabled: z.boolean().default(true) })

/** A Belgian member's flags. `POST /local/be/members/2101/flags` with `{ name, enabled }` switches one. */
export const beFlags: Area = (world) => {
  const families = world.state(beFamilies)
  const changed = new Map<number, Record<string, boolean>>()

  world.api.get('/users/:userId/features', (c) =>
    answer({ ...USUAL_FLAGS, ...changed.get(world.self(c).id) }),
  )

  world.local.post('/be/members/:userId/flags', async (c) => {
    const { id } = found(families.byId(c.req.param('userId'))).user
    const { name, enabled } = await body(c, flagChange)
    changed.set(id, { ...changed.get(id), [name]: enabled })
    return c.json({})
  })
}
