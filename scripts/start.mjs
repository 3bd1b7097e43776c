import { createRequire } from 'node:module'
import { freePort, setUp, stop } from './lib/setUp.mjs'
import { ensureWebBuild } from './lib/webBuild.mjs'

setUp()
const port = await freePort(8080, 'npm start')
await ensureWebBuild(process.env).catch((error) => stop(error.message))

const tsx = await import('tsx/cjs/api')
tsx.register()
const { origin } = await createRequire(import.meta.url)('./lib/serve.ts').serve(port)
console.log(`Kivo is running at ${origin} (Ctrl+C stops it)`)
