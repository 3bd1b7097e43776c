import type { Context } from 'hono'
import { z } from 'zod'
import { answer, body, checked, found } from '../../http'
import type { Area } from '../../world'
import { frMembers } from '../members'
import type { Edition } from './pen'
import { sampleCoverage } from './plan'
import { tablePdf } from './tablePdf'

const asked = z.object({
  version: z.coerce.number().int().min(1).max(2).default(1),
  option: z.coerce.number().int().min(1).optional(),
})

const filling = z.strictObject({ count: z.number().int().min(0).max(1000).default(200) })

/** The coverage table of the member's plan. `POST /local/many-guarantees` fills it up to 200, or to `count`. */
export const frCoverage: Area = (world) => {
  const members = world.state(frMembers)
  let count: number | undefined

  function tableOf(c: Context) {
    const { version, option = 0 } = checked(c.req.query(), asked)
    const { plan } = found(members.coverOf(members.me(c)))
    found(c.req.param('name') === `v${plan.bundleVersion}` && option <= plan.numberOfOptions ? plan : null)
    const language = c.req.header('X-APP-LANGUAGE') === 'en' ? 'en' : 'fr'
    return { plan, version, edition: { language, option } satisfies Edition }
  }

  world.api.get('/health_coverages/by_short_name/:name', (c) => {
    const { edition, version } = tableOf(c)
    return answer(sampleCoverage(edition, version, count))
  })

  world.api.get('/health_coverages/by_short_name/:name/pdf', async (c) => {
    const { plan, edition } = tableOf(c)
    return c.body(await tablePdf(plan.fullDisplayName, edition), 200, {
      'Content-Type': 'application/pdf',
      'Content-Disposition': 'attachment; filename="garanties.pdf"',
    })
  })

  world.local.post('/many-guarantees', async (c) => {
    count = (await body(c, filling)).count
    return answer({ count })
  })
}
