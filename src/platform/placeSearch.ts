import { localOrigin } from './settings'

/** The service's own parameters: `country` is a list with commas, `proximity` is "lng,lat". */
type Question = Record<'q' | 'country' | 'language' | 'proximity' | 'limit', string>

const TIMEOUT_MS = 10_000

/** The place search's answer, unchecked. Without a key, the local server answers. */
export async function geocode(question: Question, apiKey?: string): Promise<unknown> {
  const host = apiKey ? 'https://api.mapbox.com' : `${localOrigin}/outside/mapbox`
  const query = new URLSearchParams({ ...question, access_token: apiKey ?? 'local' })
  const stop = new AbortController()
  const timer = setTimeout(() => stop.abort(), TIMEOUT_MS)
  try {
    const response = await fetch(`${host}/search/geocode/v6/forward?${query}`, { signal: stop.signal })
    if (!response.ok) throw new Error(`The place search answered ${response.status}`)
    return await response.json()
  } finally {
    clearTimeout(timer)
  }
}
