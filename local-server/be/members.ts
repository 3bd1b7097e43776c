import { z } from 'zod'
import type { Capabilities } from '../../src/api-sdk/be/records/user'
import { answer, body } from '../http'
import type { Area } from '../world'
import { beFamilies, toDependent } from './families'

const userChange = z.strictObject({ lang: z.enum(['nl', 'fr', 'en']) })

/** A Belgian member's own record and rights, and the list of their family. */
export const beMembers: Area = (world) => {
  const families = world.state(beFamilies)

  world.api
    .get('/users/:userId', (c) => answer(families.self(c).user))
    .patch('/users/:userId', async (c) =>
      answer(Object.assign(families.self(c).user, await body(c, userChange))),
    )
    .get('/users/:userId/capabilities', (c) => {
      const { capabilities, healthCoverage } = families.self(c)
      return answer({
        ...capabilities,
        hospitalization: healthCoverage.hospitalization,
        severeIllnesses: healthCoverage.severeIllness,
        waitingPeriod: healthCoverage.waitingPeriod,
      } satisfies Capabilities)
    })
    .get('/users/:userId/dependents', (c) => {
      const member = families.self(c)
      const { use_privacy_settings, include_own } = c.req.query()
      const people = use_privacy_settings === 'true' ? families.seenBy(member) : families.household(member)
      return answer(people.filter((one) => one !== member || include_own !== 'false').map(toDependent))
    })
}
