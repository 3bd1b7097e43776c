import { localOrigin } from './settings'

let lastTold: Promise<unknown> = Promise.resolve()

/**
 * How a browser reaches an outside service: the local server lists these calls at /local/outside.
 * They go one after the other, so that the list keeps their order. It never fails: nobody waits for such a service.
 */
export function tellLocalServer(service: string, kind: string, body: object = {}) {
  const request = {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  }
  lastTold = lastTold.then(() => fetch(`${localOrigin}/outside/${service}/${kind}`, request)).catch(() => {})
}
