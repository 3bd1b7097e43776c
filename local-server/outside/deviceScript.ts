import { randomToken } from '../http'
import type { Area } from '../world'

const script = (address: string) => `{
  const stored = {}
  const listeners = []
  window.Startup = {
    Store: (name, value) => (stored[name] = value),
    AfterResult: (listener) => listeners.push(listener),
    async Init() {
      const response = await fetch('${address}', { method: 'POST', body: JSON.stringify(stored) })
      const result = await response.json()
      for (const listener of listeners) listener(result)
    },
  }
  IPQ.Callback()
}`

/** The service against fraud: its script gives each browser an id, which web pages send with a paper. */
export const deviceScript: Area = ({ outside }) => {
  outside
    .get('/device-script/api/:host/:key/device.js', (c) =>
      c.body(script('/outside/device-script/devices'), 200, { 'Content-Type': 'text/javascript' }),
    )
    .post('/device-script/devices', (c) => c.json({ device_id: randomToken() }))
}
