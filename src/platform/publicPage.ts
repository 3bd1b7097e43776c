const WAIT_MS = 4000
const LONGEST = 200_000

/** The beginning of an https page, fetched as a stranger would: no cookie, no token, no copy kept. Never rejects. */
export async function readPublicPage(url: string): Promise<string | undefined> {
  if (!/^https:\/\//i.test(url)) return undefined
  const request = new AbortController()
  const timer = setTimeout(() => request.abort(), WAIT_MS)
  try {
    const response = await fetch(url, {
      credentials: 'omit',
      headers: { Accept: 'text/html', 'Cache-Control': 'no-store' },
      signal: request.signal,
    })
    const isPage = response.ok && response.headers.get('Content-Type')?.includes('html')
    return isPage ? (await response.text()).slice(0, LONGEST) : undefined
  } catch {
    return undefined
  } finally {
    clearTimeout(timer)
    // The link may have led to a large file.
    request.abort()
  }
}
