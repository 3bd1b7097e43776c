import { answer } from '../http'
import type { Area } from '../world'

/** The ids of the Canadian members who have yet to accept the terms. Read it with `world.state`. */
export const stillOnboarding = () => new Set([603])

export const caMembers: Area = (world) => {
  world.api.get('/ca/users/:userId', (c) => {
    const { id, email, firstName, lastName } = world.self(c)
    return answer({ id, email, firstName, lastName })
  })

  world.api.get('/ca/users/:userId/capabilities', (c) =>
    answer({ employeeOnboarding: world.state(stillOnboarding).has(world.self(c).id) }),
  )
}
