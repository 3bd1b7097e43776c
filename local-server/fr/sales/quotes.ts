/*
 * Serves two sample quotes to whoever sends the matching token. `idOf` guards every route; changes
 * are kept per quote and merged into what `quoteOf` returns.
 */
import type { Context } from 'hono'
import { z, type ZodType } from 'zod'
import { answer, body, checked, found } from '../../http'
import { forbidden, type Area } from '../../world'
import { anyFields } from '../company/administrators'

const rate = z.number().min(0).max(1)
const changes: Record<string, ZodType<object>> = {
  demographics: z.strictObject({ demographics: anyFields }),
  settings: z.strictObject({
    settings: z.strictObject({
      participation_primary: rate,
      participation_partner: rate,
      participation_children: rate,
    }),
  }),
}

/** Our offer beside a competitor's, for whoever has the link with the quote's token. */
export const frInstantQuotes: Area = (world) => {
  // The first token contains `+` and `&`, which only arrive intact if the link percent-encodes
  // them.
  const tokens = new Map([
    ['71', 'a+b&c'],
    ['72', 'sample'],
  ])
  const quotes = new Map<string, object>()

  function idOf(c: Context) {
    const id = c.req.param('quoteId') ?? ''
    const { token } = checked(c.req.query(), z.strictObject({ token: z.string() }))
    // An unknown quote is reported as not found before tokens are compared; a wrong token is
    // forbidden.
    return found(tokens.get(id)) === token ? id : forbidden()
  }
  const quoteOf = (id: string) => ({ id, ...quotes.get(id) })

  world.api
    .get('/instant_quotes/:quoteId', (c) => answer(quoteOf(idOf(c))))
    .get(
      '/instant_quotes/:quoteId/:figure{(kivo|competitor)_offer_(estimated_costs|price_scenarios|coverage_table)}',
      (c) => answer({ id: idOf(c) }),
    )
    .patch('/instant_quotes/:quoteId/:part', async (c) => {
      const id = idOf(c)
      // The path's last part picks the schema. The merge is shallow: new settings replace the old
      // ones whole, while demographics stay.
      quotes.set(id, { ...quotes.get(id), ...(await body(c, found(changes[c.req.param('part')]))) })
      return answer({ id })
    })
}
