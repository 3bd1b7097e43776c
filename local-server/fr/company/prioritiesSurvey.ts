/*
 * Serves a short survey from memory: its options, whether it is enabled, and the latest posted
 * answer. The administrator check is registered ahead of the routes under the same path, so it
 * runs before their handlers. Reads and posts share one variable, so a later post replaces the
 * earlier answer.
 */
import { z } from 'zod'
import { answer, body, checked } from '../../http'
import { forbidden, type Area } from '../../world'
import { ACCOUNT, administratorCheck } from './administrators'

const PATH = '/customer_health_partner/customer_priorities_survey'
/**
 * Ids run from 1 without a gap, because `priority` accepts whole numbers from 1 to the length,
 * here 1 to 2.
 */
const OPTIONS = [
  { id: 1, label: 'Le prix' },
  { id: 2, label: 'La prévention' },
]

const priority = z.strictObject({
  account_id: z.coerce.string(),
  option_id: z.int().min(1).max(OPTIONS.length),
  other_text: z.string().nullable(),
})

/** What matters most to the account of the sample companies. */
export const frPrioritiesSurvey: Area = (world) => {
  const check = administratorCheck(world)
  // Null until the first post, and the answer route then returns that null.
  let given: z.infer<typeof priority> | null = null

  const checkAccount = (account: string) => account === ACCOUNT || forbidden()
  const asked = (query: unknown) =>
    checkAccount(checked(query, z.strictObject({ account_id: z.string() })).account_id)

  world.api
    .use(`${PATH}/*`, (c, next) => {
      check(c)
      return next()
    })
    .get(`${PATH}/options`, () => answer(OPTIONS))
    .get(`${PATH}/enabled`, (c) => answer({ enabled: asked(c.req.query()) }))
    .get(`${PATH}/answer`, (c) => answer(asked(c.req.query()) && given))
    .post(`${PATH}/answer`, async (c) => {
      given = await body(c, priority)
      return answer(checkAccount(given.account_id) && { id: 1 })
    })
}
