import type { LiteClient, SearchParamsObject } from 'algoliasearch/lite'
import { localOrigin } from './settings'

/** Without an application, the local server answers. */
export interface SearchApplication {
  appId?: string
  apiKey?: string
}

export type SearchParameters = SearchParamsObject
export type Hit<Fields> = Fields & { objectID: string }

async function connect({ appId, apiKey = '' }: SearchApplication) {
  const { liteClient } = await import('algoliasearch/lite')
  if (appId) return liteClient(appId, apiKey)
  const [protocol, host] = localOrigin.split('://') as ['http' | 'https', string]
  return liteClient('local', 'local', {
    hosts: [{ protocol, url: `${host}/outside/algolia`, accept: 'readWrite' }],
    // It is one host, with no other to turn to, and it may be busy bundling.
    timeouts: { connect: 10_000, read: 10_000, write: 10_000 },
  })
}

/** The kit loads with the first search, and keeps the answers that it has had. */
export function openSearchIndex<Fields>(application: SearchApplication, indexName: string) {
  let client: LiteClient | undefined
  return {
    async search(parameters: SearchParameters): Promise<{ hits?: Hit<Fields>[] } | undefined> {
      client ??= await connect(application)
      const { results } = await client.searchForHits<Fields>({ requests: [{ indexName, ...parameters }] })
      return results[0]
    },
    clearCache: async () => client?.clearCache(),
  }
}
