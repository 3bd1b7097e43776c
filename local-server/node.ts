import type { IncomingMessage, ServerResponse } from 'node:http'
import { getRequestListener } from '@hono/node-server'

interface Server {
  fetch(request: Request): Response | Promise<Response>
}
type CreateServer = () => Server

const MAX_WORLDS = 100
const OWN_PATHS = /^\/($|\?|(api|outside|local)\/)/

/**
 * The local server as Node middleware. Each value of the cookie `world` has a server of its own, so browsers
 * that run side by side never meet. `load` may answer with newer code: a named world keeps what it began
 * with, the default one starts again.
 */
export function localServer(load: () => CreateServer) {
  const worlds = new Map<string, Server>()
  let common: { create: CreateServer; server: Server } | undefined

  function defaultWorld() {
    const create = load()
    if (common?.create !== create) common = { create, server: create() }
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

  const answer = getRequestListener(
    (request) => {
      const name = /(?:^|;\s*)world=([^;]+)/.exec(request.headers.get('cookie') ?? '')?.[1]
      try {
        return (name ? namedWorld(name) : defaultWorld()).fetch(request)
      } catch (error) {
        return new Response(`The local server could not start: ${String(error)}`, { status: 500 })
      }
    },
    { overrideGlobalObjects: false },
  )

  return (request: IncomingMessage, response: ServerResponse, next: () => void) =>
    OWN_PATHS.test(request.url ?? '') ? void answer(request, response) : next()
}
