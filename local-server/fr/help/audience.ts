import type { Area } from '../../world'
import { frMembers } from '../members'

export const frAudience: Area = (world) => {
  const members = world.state(frMembers)
  world.api.get('/users/:userId/audience_tags', (c) => {
    const policy = members.self(c).profile?.currentPolicy
    return c.json({ insured: Boolean(policy), ani: Boolean(policy?.aniStartOn) })
  })
}
