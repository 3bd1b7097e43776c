import { z } from 'zod'
import { careActs } from '../es/claims/careActs'
import { sampleDoctors } from '../es/network/sampleDoctors'
import { specialtyRecords } from '../es/network/specialties'
import { medicines } from '../fr/medicines'
import type { Area } from '../world'
import { helpIndex } from './helpIndex'
import { hospitalIndex } from './hospitalIndex'
import { matchesWords, metresBetween, nearestFirst, type Point } from './matching'
import { professionalIndex } from './professionalIndex'
import { parseFilters } from './searchFilters'

type SearchRecord = Record<string, unknown> & { objectID: string; _geoloc?: Point }

const indexes = new Map<string, { records: SearchRecord[]; searchable?: string[] }>([
  ['prod_fr_medicines', { records: medicines }],
  ['prod_fr_health_professionals', professionalIndex],
  ['prod_help_center_articles', helpIndex],
  ['prod_be_hospitals', hospitalIndex],
  [
    'prod_es_doctors',
    { records: sampleDoctors, searchable: ['professional_name', 'network_name', 'specialties'] },
  ],
  ['prod_es_care_acts', { records: careActs, searchable: ['service', 'specialty'] }],
  ['prod_es_specialties', { records: specialtyRecords }],
])

const searches = z.object({
  requests: z.array(
    z.object({
      indexName: z.string(),
      query: z.string().default(''),
      /** All words of the query, of which then any will do. */
      optionalWords: z.string().optional(),
      page: z.number().default(0),
      hitsPerPage: z.number().min(1).default(20),
      restrictSearchableAttributes: z.array(z.string()).optional(),
      facetFilters: z.array(z.union([z.string(), z.array(z.string())])).default([]),
      filters: z.string().default('').refine(parseFilters),
      aroundRadius: z.union([z.literal('all'), z.number().int().positive()]).default('all'),
      aroundLatLng: z
        .string()
        .regex(/^-?[\d.]+, ?-?[\d.]+$/)
        .optional(),
      insideBoundingBox: z.array(z.tuple([z.number(), z.number(), z.number(), z.number()])).optional(),
    }),
  ),
})
type Search = z.infer<typeof searches>['requests'][number]

/** Where the service takes a request to come from. */
const LYON = { lat: 45.764, lng: 4.8357 }

/** Each entry must hold. One that is a list holds by any of its own, and an empty one asks nothing. */
const fitsFacets = (record: SearchRecord, facetFilters: Search['facetFilters']) =>
  facetFilters.every((entry) => {
    const anyOf = [entry].flat()
    return !anyOf.length || Object.entries(record).some(([name, value]) => anyOf.includes(`${name}:${value}`))
  })

const isInside = ({ _geoloc: at }: SearchRecord, boxes: Search['insideBoundingBox']) =>
  !boxes ||
  boxes.some(
    ([south, west, north, east]) =>
      at && at.lat >= south && at.lat <= north && at.lng >= west && at.lng <= east,
  )

function centerOf({ aroundLatLng }: Search) {
  const [lat = LYON.lat, lng = LYON.lng] = aroundLatLng?.split(',').map(Number) ?? []
  return { lat, lng }
}

const isNear = ({ _geoloc: at }: SearchRecord, request: Search) =>
  request.aroundRadius === 'all' || metresBetween(centerOf(request), at) <= request.aroundRadius

function search(request: Search) {
  const { indexName, query, page, hitsPerPage, facetFilters, insideBoundingBox } = request
  const { records = [], searchable } = indexes.get(indexName) ?? {}
  const only = request.restrictSearchableAttributes ?? searchable
  const textOf = ({ objectID: _id, ...record }: SearchRecord) =>
    (only ?? Object.keys(record)).map((name) => record[name]).join(' ')
  const fitsFilters = parseFilters(request.filters)
  const anyOf = request.optionalWords?.split(' ') ?? [query]
  const matching = records.filter(
    (record) =>
      anyOf.some((words) => matchesWords(words, textOf(record))) &&
      fitsFacets(record, facetFilters) &&
      fitsFilters?.(record) &&
      isNear(record, request) &&
      isInside(record, insideBoundingBox),
  )
  // What matches by the attribute that an index names first comes first.
  const matchesFirst = (record: SearchRecord) => Number(matchesWords(query, String(record[only?.[0] ?? ''])))
  const ranked = matching.sort((a, b) => matchesFirst(b) - matchesFirst(a))
  const found = nearestFirst(ranked, centerOf(request), (record) => record._geoloc)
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
