import type { IncomingMessage, Server as Port, ServerResponse } from 'node:http'
import type { Socket } from 'node:net'
import { getRequestListener } from '@hono/node-server'
import type { Line } from './faults'
import type { Connect } from './outside/liveService'
import { answerSockets } from './sockets'

interface Server {
  fetch(request: Request, line: Line): Response | Promise<Response>
  live(): { connect: Connect; drop(): void }
}
type CreateServer = () => Server

const MAX_WORLDS = 100
const OWN_PATHS = /^\/($|\?|(api|services|outside|local)\/|(login|ping)(\?|$))/

/**
 * The local server as Node middleware. Each value of the cookie `world` has a server of its own, so browsers
 * that run side by side never meet. `load` may answer with newer code: a named world keeps what it began
 * with, the default one starts again.
 */
export function localServer(load: () => CreateServer) {
  const worlds = new Map<string, Server>()
  let common: { create: CreateServer; server: Server } | undefined
  let port: Port | undefined

  function defaultWorld() {
    const create = load()
    if (common?.create !== create) {
      common?.server.live().drop()
      common = { create, server: create() }
    }
    return common.server
  }

  function namedWorld(name: string) {
    const server = worlds.get(name) ?? load()()
    // A map keeps its order, so the world that has been idle longest stands first.
    worlds.delete(name)
    worlds.set(name, server)
    const [idlest] = worlds.keys()
    if (idlest && worlds.size > MAX_WORLDS) worlds.delete(idlest)
    return server
  }

  /** An address that the app fetches without cookies names its world itself. */
  function worldOf(cookies: string | null | undefined, url = '') {
    const name = (/(?:^|;\s*)world=([^;]+)/.exec(cookies ?? '') ?? /\?world=([^&]+)/.exec(url))?.[1]
    return name ? namedWorld(name) : defaultWorld()
  }

  const answer = getRequestListener(
    (request, { incoming }) => {
      const line = { reset: () => void incoming.socket.resetAndDestroy() }
      try {
        return worldOf(request.headers.get('cookie'), request.url).fetch(request, line)
      } catch (error) {
        return new Response(`The local server could not start: ${String(error)}`, { status: 500 })
      }
    },
    { overrideGlobalObjects: false },
  )

  return (request: IncomingMessage, response: ServerResponse, next: () => void) => {
    // Metro hands its middleware no port, so the first request tells which one it is.
    if (!port) {
      port = (request.socket as Socket & { server: Port }).server
      answerSockets(port, ({ headers }) => worldOf(headers.cookie).live().connect)
    }
    return OWN_PATHS.test(request.url ?? '') ? void answer(request, response) : next()
  }
}
