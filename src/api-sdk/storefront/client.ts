import { localOrigin, setting } from '@/platform/settings'
import { ApiError } from '../core'
import { decodeAnswer, send } from '../core/http/executeHttpRequest'

const domain = setting('SHOPIFY_DOMAIN')
const version = setting('SHOPIFY_API_VERSION') ?? '2026-07'

/** The storefront that sells the shop's products. Without a domain the local server plays it. */
const address = domain
  ? `https://${domain}/api/${version}/graphql.json`
  : `${localOrigin}/outside/storefront/graphql`
/** A public one, as every visitor of a shop page gets. */
const token = setting('SHOPIFY_STOREFRONT_TOKEN') ?? 'local'

/** Asks the storefront one thing, and gives the answer's data. */
export async function askStorefront<Data>(query: string, variables: Record<string, unknown>): Promise<Data> {
  const answer = (await send(address, decodeAnswer, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', 'X-Shopify-Storefront-Access-Token': token },
    body: JSON.stringify({ query, variables }),
  })) as { data?: Data; errors?: unknown[] }
  // It refuses a query with the status of a success, for instance when it has too much to do.
  if (answer.errors?.length || !answer.data) throw new ApiError(503, answer)
  return answer.data
}
