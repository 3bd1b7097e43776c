import { once } from 'node:events'
import { readdirSync, readFileSync, statSync } from 'node:fs'
import { createServer as createHttpServer, type IncomingMessage, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { extname, join, sep } from 'node:path'
import { gzipSync } from 'node:zlib'
import { getMimeType } from 'hono/utils/mime'
import { localServer } from '../../local-server/node'
import { createServer } from '../../local-server/server'

const COMPRESSIBLE = ['.js', '.html', '.css', '.json', '.svg', '.ttf', '.wasm']

/** Serves from memory: no request can name a file outside the build, and a new build can't disturb a running one. */
function staticFiles(folder: string) {
  const files = new Map<string, { plain: Buffer; packed?: Buffer }>()
  for (const name of readdirSync(folder, { recursive: true, encoding: 'utf8' }))
    if (statSync(join(folder, name)).isFile())
      files.set(encodeURI(`/${name.replaceAll(sep, '/')}`), { plain: readFileSync(join(folder, name)) })

  return (request: IncomingMessage, response: ServerResponse) => {
    const [asked = ''] = (request.url ?? '').split('?')
    const path = /^\/app(\/|$)/.test(asked) ? '/index.html' : asked
    const file = files.get(path)
    if (!file) return void response.writeHead(404).end('Not found')
    const isPacked =
      COMPRESSIBLE.includes(extname(path)) && request.headers['accept-encoding']?.includes('gzip')
    response.writeHead(200, {
      'content-type': getMimeType(path) ?? 'application/octet-stream',
      // These files carry the hash of their content in their names.
      'cache-control': /^\/(_expo|assets)\//.test(path) ? 'max-age=31536000, immutable' : 'no-cache',
      vary: 'accept-encoding',
      ...(isPacked && { 'content-encoding': 'gzip' }),
    })
    response.end(isPacked ? (file.packed ??= gzipSync(file.plain)) : file.plain)
  }
}

/** The web build and the local server on one port of the loopback address. Port 0 takes any free one. */
export async function serve(port = 0, build = 'web') {
  const local = localServer(() => createServer)
  const app = staticFiles(join(__dirname, '../../dist', build))
  const server = createHttpServer((request, response) =>
    local(request, response, () => app(request, response)),
  )
  // A connection that closes just as a client uses it again would fail that request.
  server.keepAliveTimeout = 0
  await once(server.listen(port, '127.0.0.1'), 'listening')
  return {
    origin: `http://localhost:${(server.address() as AddressInfo).port}`,
    close: () => server.close().closeAllConnections(),
  }
}
