import { localOrigin } from './settings'

let untold: string[] = []
let lastTold: Promise<unknown> = Promise.resolve()

function tell() {
  const body = `[${untold.join()}]`
  untold = []
  return fetch(`${localOrigin}/local/outside`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body,
  })
}

/**
 * How a browser reaches an outside service: the local server lists these calls, in their order.
 * Those made while others are on their way go together. It never fails: nobody waits for such a service.
 */
export function tellLocalServer(service: string, kind: string, body: object = {}) {
  untold.push(JSON.stringify({ service, kind, body }))
  if (untold.length === 1) lastTold = lastTold.then(tell).catch(() => {})
}
