/*
 * Answers content queries from spaces that are plain functions. A request passes the token check,
 * then the space is looked up by name and called for the asked locale and host. What it gives is
 * filtered by content type and slug, cut to the limit, and completed with whatever the remaining
 * items link to. A second route hands out single pictures as SVG.
 */
import type { Context } from 'hono'
import { olderTree } from '../fr/help/olderTree'
import { helpPicture, helpSpace } from '../fr/help/space'
import type { Area } from '../world'

export type Language = 'fr' | 'en'
export type LinkType = 'Entry' | 'Asset'

/** An entry of that content type, or an asset. */
export interface Stored {
  id: string
  contentType?: string
  fields: Record<string, unknown>
}

/** `outside` is the address of the services, without a scheme. Assets lie below it. */
type Space = (language: Language, outside: string) => Stored[]

const spaces = new Map<string, Space>([
  ['help-center', helpSpace],
  ['blog', olderTree],
])

const fail = (c: Context, status: 400 | 401 | 404, id: string, message: string) =>
  c.json({ sys: { type: 'Error', id }, message }, status)

/**
 * Walks objects and arrays to any depth. A link yields its id and is not entered further; text,
 * numbers and null yield nothing. So `{ a: [{ sys: { type: 'Link', id: 'x' } }], b: 't' }` gives
 * `['x']`.
 */
function linkedIds(value: unknown): string[] {
  if (typeof value !== 'object' || value === null) return []
  const { sys } = value as { sys?: { type: string; id: string } }
  return sys?.type === 'Link' ? [sys.id] : Object.values(value).flatMap(linkedIds)
}

/** What the items link to, so many links deep. A link that leads nowhere is left as it is. */
function includedBy(items: Stored[], all: Stored[], depth: number) {
  let reached = items
  for (let level = 0; level < depth; level++) {
    // The ids reached so far stay in the set, so each round only adds. With A linking to B and B
    // to C, depth 1 reaches A and B, and depth 2 also C.
    const ids = new Set([...reached.map(({ id }) => id), ...linkedIds(reached)])
    reached = all.filter(({ id }) => ids.has(id))
  }
  // Compares by identity, which works because the items were themselves taken from `all`. At depth
  // 0 nothing is left.
  return reached.filter((one) => !items.includes(one))
}

function matches({ contentType, fields }: Stored, query: Record<string, string>) {
  // Assets have no content type, so they never match and are sent only as includes. Without
  // `content_type` the entry is compared with its own type and passes.
  if (!contentType || contentType !== (query.content_type ?? contentType)) return false
  // The list wins over the single slug. With neither, the entry's own slug is looked for, so it
  // passes.
  const slugs = query['fields.slug[in]']?.split(',') ?? [query['fields.slug'] ?? fields.slug]
  return slugs.includes(fields.slug as string)
}

/** The content service's delivery API. The token of every space is "local". */
export const contentful: Area = (world) => {
  world.outside
    .get('/contentful/spaces/:space/environments/master/entries', (c) => {
      if (c.req.header('Authorization') !== 'Bearer local')
        return fail(
          c,
          401,
          'AccessTokenInvalid',
          'The access token you sent could not be found or is invalid.',
        )
      const space = spaces.get(c.req.param('space'))
      if (!space) return fail(c, 404, 'NotFound', 'The resource could not be found.')
      const query = c.req.query()
      // Query values are text while the defaults are numbers, hence the `Number()` calls further
      // down.
      const { locale = 'fr', include = 1, limit = 100 } = query
      if (locale !== 'fr' && locale !== 'en') return fail(c, 400, 'BadRequest', `Unknown locale: ${locale}`)

      const all = space(locale, `//${new URL(c.req.url).host}/outside`)
      const matching = all.filter((one) => matches(one, query))
      const items = matching.slice(0, Number(limit))
      const included = includedBy(items, all, Math.min(Number(include), 10))
      const sent = ({ id, contentType, fields }: Stored) => ({
        sys: contentType
          ? {
              id,
              type: 'Entry',
              locale,
              contentType: { sys: { type: 'Link', linkType: 'ContentType', id: contentType } },
            }
          : { id, type: 'Asset', locale },
        fields,
      })
      // `total` counts the matches before the cut: 120 matches with a limit of 100 give a total of
      // 120 and 100 items.
      return c.json({
        sys: { type: 'Array' },
        total: matching.length,
        skip: 0,
        limit: Number(limit),
        items: items.map(sent),
        includes: {
          Entry: included.filter(({ contentType }) => contentType).map(sent),
          Asset: included.filter(({ contentType }) => !contentType).map(sent),
        },
      })
    })
    .get('/contentful/files/:name', (c) => {
      const picture = helpPicture(c.req.param('name'))
      return picture ? c.body(picture, 200, { 'Content-Type': 'image/svg+xml' }) : c.notFound()
    })
}
