const { subscribe } = require('node:diagnostics_channel')
const { statSync } = require('node:fs')
const { resolve, sep } = require('node:path')
const tsx = require('tsx/cjs/api')

const root = resolve(__dirname, '../..')
const START_PAGE = '/local/start-page'

const fileOf = (id) => id.split('?')[0]
const changedAt = (id) => statSync(fileOf(id), { throwIfNoEntry: false })?.mtimeMs ?? Infinity
const loadedSources = () =>
  Object.keys(require.cache).filter(
    (id) => id.startsWith(root + sep) && !id.includes('node_modules') && /\.(tsx?|json)$/.test(fileOf(id)),
  )

/** Gives the newest `createServer`: the sources are read again once one of them has changed. */
function freshLoader(load) {
  let createServer
  let loadedAt = 0
  return () => {
    if (createServer && loadedSources().every((id) => changedAt(id) < loadedAt)) return createServer
    for (const id of loadedSources()) delete require.cache[id]
    createServer = undefined
    loadedAt = Date.now()
    createServer = load('server.ts').createServer
    return createServer
  }
}

/** Puts the local server on Metro's port, so that the app has one address and needs no CORS. */
function withLocalServer(metro) {
  // Expo answers "/" before any middleware of ours. Phones fetch their manifest there; a browser's request
  // is renamed as it arrives, so that it gets through to the start page.
  subscribe('http.server.request.start', ({ request }) => {
    if (request.url === '/' && !request.headers['expo-platform']) request.url = START_PAGE
  })

  let serve
  return (request, response, next) => {
    if (!serve) {
      const scope = tsx.register({ namespace: 'local-server' })
      const load = (file) => scope.require(resolve(root, 'local-server', file), __filename)
      serve = load('node.ts').localServer(freshLoader(load))
    }
    if (request.url === START_PAGE) request.url = '/'
    serve(request, response, () => metro(request, response, next))
  }
}

module.exports = { withLocalServer }
