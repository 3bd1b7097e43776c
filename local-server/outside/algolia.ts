import { z } from 'zod'
import { medicines } from '../fr/medicines'
import type { Area } from '../world'

type SearchRecord = Record<string, unknown> & { objectID: string }

const indexes = new Map<string, SearchRecord[]>([['prod_fr_medicines', medicines]])

const searches = z.object({
  requests: z.array(
    z.object({
      indexName: z.string(),
      query: z.string().default(''),
      page: z.number().default(0),
      hitsPerPage: z.number().min(1).default(20),
      restrictSearchableAttributes: z.array(z.string()).optional(),
    }),
  ),
})
type Search = z.infer<typeof searches>['requests'][number]

const wordsOf = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .match(/[\p{L}\d]+/gu) ?? []

/** Every word of the query must begin a word of the record, whatever its case and accents. */
function search({ indexName, query, page, hitsPerPage, restrictSearchableAttributes: only }: Search) {
  const wanted = wordsOf(query)
  const found = (indexes.get(indexName) ?? []).filter(({ objectID: _id, ...record }) => {
    const words = wordsOf((only ?? Object.keys(record)).map((name) => record[name]).join(' '))
    return wanted.every((start) => words.some((word) => word.startsWith(start)))
  })
  const hits = found.slice(page * hitsPerPage, (page + 1) * hitsPerPage)
  const nbPages = Math.ceil(found.length / hitsPerPage)
  return {
    index: indexName,
    query,
    hits,
    nbHits: found.length,
    page,
    nbPages,
    hitsPerPage,
    processingTimeMS: 1,
  }
}

/** The search service. Its key is "local". */
export const algolia: Area = (world) => {
  world.outside.post('/algolia/1/indexes/:all/queries', async (c) => {
    const fail = (status: 400 | 403 | 404, message: string) => c.json({ message, status }, status)
    if ((c.req.query('x-algolia-api-key') ?? c.req.header('x-algolia-api-key')) !== 'local')
      return fail(403, 'Invalid Application-ID or API key')
    const { data } = searches.safeParse(await c.req.json().catch(() => null))
    if (!data) return fail(400, 'Invalid request')
    const unknown = data.requests.find(({ indexName }) => !indexes.has(indexName))
    if (unknown) return fail(404, `Index ${unknown.indexName} does not exist`)
    world.outsideCalls.push({ service: 'algolia', kind: 'queries', body: data })
    return c.json({ results: data.requests.map(search) })
  })
}
