import type { ContentfulClientApi } from 'contentful'

export interface ContentSpace {
  /** A bare host, which is reached by HTTPS, or a whole address. */
  host: string
  space: string
  accessToken: string
}

/** A link that wasn't resolved, or that was cut, has no `fields`. */
export interface Entry<Fields> {
  sys?: { id?: string; contentType?: { sys?: { id?: string } } }
  fields?: Fields
}

export interface EntryQuery extends Record<string, string | number | undefined> {
  content_type: string
  /** How many links deep entries are resolved. */
  include: number
}

const addressOf = (host: string) => new URL(host.includes('://') ? host : `https://${host}`)

const clients = new WeakMap<ContentSpace, ContentfulClientApi<undefined>>()

async function clientOf(space: ContentSpace) {
  const { createClient } = await import('contentful')
  const { host, protocol, pathname } = addressOf(space.host)
  const client =
    clients.get(space) ??
    createClient({
      ...space,
      host,
      insecure: protocol === 'http:',
      basePath: pathname === '/' ? '' : pathname,
      // Its own retries would keep a member waiting for half a minute.
      retryOnError: false,
      timeout: 15_000,
    })
  clients.set(space, client)
  return client
}

/**
 * The client resolves links in place, so entries that name each other become loops, which JSON can't hold.
 * A link back is cut, and so is one deeper than was asked for: the paths through a dense web are countless.
 */
export function withoutLoops(value: unknown, depth: number, path: readonly object[] = []): unknown {
  if (typeof value !== 'object' || value === null) return value
  if (Array.isArray(value)) return value.map((item) => withoutLoops(item, depth, path))
  const isEntry = 'sys' in value && 'fields' in value
  if (isEntry && (path.length > depth || path.includes(value))) return {}
  const below = isEntry ? [...path, value] : path
  return Object.fromEntries(
    Object.entries(value).map(([key, inner]) => [key, withoutLoops(inner, depth, below)]),
  )
}

/** The matching entries, as plain data. */
export async function getEntries<Fields>(space: ContentSpace, query: EntryQuery) {
  const { items } = await (await clientOf(space)).getEntries(query as object)
  return withoutLoops(items, query.include) as Entry<Fields>[]
}

/** The service gives the address of a file without a scheme. */
export const assetAddress = ({ host }: ContentSpace, url: string) =>
  url.startsWith('//') ? addressOf(host).protocol + url : undefined
