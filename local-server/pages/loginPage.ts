import { html } from 'hono/html'
import { toolPage } from './page'

const HERE = 'http://here'

/**
 * The address, if it is a path of this site. A browser takes "//elsewhere" and "/\elsewhere" for another one, and
 * "/.//elsewhere" becomes such a path once it is resolved.
 */
export function ownPath(address = '') {
  if (!address.startsWith('/') || !URL.canParse(address, HERE)) return undefined
  const { origin, pathname, search, hash } = new URL(address, HERE)
  return origin === HERE && !pathname.startsWith('//') ? pathname + search + hash : undefined
}

/** Where a web page of the insurer sends a member whose session has ended. */
export function loginPage(nextLocation?: string) {
  const next = ownPath(nextLocation)
  return toolPage(
    'Your session has ended',
    html`<p>The insurer’s own sign-in page would ask for the password here, and then lead back.</p>
      ${next ? html`<p><a href="${next}">Back to where you were</a></p>` : null}`,
  )
}
