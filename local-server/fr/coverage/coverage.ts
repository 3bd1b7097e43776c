/*
 * Serves the member's coverage table as data or as a PDF, and answers the comparison routes. Both
 * table routes go through `tableOf`, which checks the name and option against the caller's own
 * plan and picks the language. The local route sets a count that is shared by all callers and
 * reaches the data table, but not the PDF.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { answer, body, checked, found } from '../../http'
import type { Area } from '../../world'
import { frMembers } from '../members'
import type { Edition } from './pen'
import { sampleCoverage } from './plan'
import { tablePdf } from './tablePdf'

/**
 * Query values arrive as text, hence the coercion. An option of 0 is refused: the table without
 * options is asked for by leaving the parameter out.
 */
const asked = z.object({
  version: z.coerce.number().int().min(1).max(2).default(1),
  option: z.coerce.number().int().min(1).optional(),
})

const texts = z.array(z.string().min(1)).min(1)
const editions = { builder_product_version_ref: texts }
/** Tables side by side, and what each must be asked. */
const COMPARISONS: Record<string, z.ZodType> = {
  '/plans/comparison': z.strictObject({ plan_bundle_version: texts, fetch_options: texts.optional() }),
  '/plans/comparison_base_and_options': z.strictObject({ plan_bundle_version: texts }),
  '/health_coverages/comparison': z
    .strictObject({
      ...editions,
      plan_bundle_version: texts,
      competitor_product_ref: texts,
      coverage_display_name: texts,
    })
    .partial(),
  '/health_coverages/guarantees': z.strictObject({ ...editions, short_code: texts }),
  '/health_coverages/builder_comparison_base_and_options': z.strictObject({
    ...editions,
    reference_builder_product_version_ref: texts.optional(),
  }),
}

const filling = z.strictObject({ count: z.number().int().min(0).max(1000).default(200) })

/** The coverage table of the member's plan. `POST /local/many-guarantees` fills it up to 200, or to `count`. */
export const frCoverage: Area = (world) => {
  const members = world.state(frMembers)
  // Undefined until the local route is called, which leaves the size to `sampleCoverage`.
  let count: number | undefined

  function tableOf(c: Context) {
    const { version, option = 0 } = checked(c.req.query(), asked)
    const { plan } = found(members.coverOf(members.me(c)))
    // `found` works as a guard here. For a plan of version 3 with 2 options, `v3` with option 2
    // passes, while `v4` or option 3 turns the value into null.
    found(c.req.param('name') === `v${plan.bundleVersion}` && option <= plan.numberOfOptions ? plan : null)
    // French is the fallback for a header that is absent or not exactly `en`, such as `en-GB`.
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

  for (const [path, question] of Object.entries(COMPARISONS))
    world.api.get(path, (c) => {
      members.me(c)
      // `queries` gives a list for each parameter, even one sent once, which is the shape that
      // `texts` expects.
      checked(c.req.queries(), question)
      return answer({})
    })

  world.local.post('/many-guarantees', async (c) => {
    count = (await body(c, filling)).count
    return answer({ count })
  })
}
