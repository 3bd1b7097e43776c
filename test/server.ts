import type { Fault } from '@local-server/faults'
import { createServer } from '@local-server/server'
import type { Area } from '@local-server/world'
import { authHelpers } from '@/api-sdk/core'
import { FetchingXhr, PhoneFormData } from './xhr'

/** Call it once at the top of a test file: every test then talks to a fresh local server, without a port. */
export function withLocalServer(...testAreas: Area[]) {
  let server = createServer()

  const local = {
    /** "GET /users/101", for each request that the app has sent in this test. */
    requests: [] as string[],
    /** While true, requests fail as they do without a network. */
    offline: false,
    get world() {
      return server.world
    },
    fault: (fault: Fault) => server.fault(fault),
    /** Sends one of the /local controls. */
    control: (path: string, body: unknown = {}) =>
      server.fetch(new Request(`http://local/local${path}`, { method: 'POST', body: JSON.stringify(body) })),
    /** Stores a session of that member, as a sign-in would. */
    signIn(id: number) {
      const account = server.world.accounts.find((account) => account.id === id)
      if (!account) throw new Error(`Nobody has the id ${id}`)
      const session = server.world.openSession(account)
      authHelpers.set('token', session.token)
      authHelpers.set('refreshToken', session.refresh_token)
      authHelpers.set('tokenPayload', JSON.stringify(session.token_payload))
    },
  }

  beforeEach(() => {
    server = createServer(...testAreas)
    local.requests = []
    local.offline = false
    Object.assign(globalThis, { XMLHttpRequest: FetchingXhr, FormData: PhoneFormData })
    globalThis.fetch = async (address, init) => {
      const request = new Request(address as string, init)
      local.requests.push(`${request.method} ${new URL(request.url).pathname.replace(/^\/api/, '')}`)
      if (local.offline) throw new TypeError('Network request failed')
      return server.fetch(request)
    }
  })

  return local
}
