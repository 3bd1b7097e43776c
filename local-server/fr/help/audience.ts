import type { Area } from '../../world'
import { frProofs } from '../leaving/proofs'
import { frMembers } from '../members'

export const frAudience: Area = (world) => {
  const members = world.state(frMembers)
  const proofs = world.state(frProofs)
  world.api.get('/users/:userId/audience_tags', (c) => {
    const policy = members.self(c).profile?.currentPolicy
    return c.json({ insured: Boolean(policy), ani: Boolean(policy && proofs.statusOf(policy)) })
  })
}
