import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { EXPO } from './setUp.mjs'
import { runNode } from './runNode.mjs'

const WEB_BUILD = 'dist/web'
const STAMP = join(WEB_BUILD, '.sources')
const SOURCES = [
  'src',
  'public',
  'scripts/metro',
  'index.ts',
  'app.config.js',
  'babel.config.js',
  'metro.config.js',
  'package.json',
  'package-lock.json',
]

/** Checks and benchmarks never talk to a real server, whatever this machine's settings say. */
export const withoutSettings = () => ({
  ...Object.fromEntries(Object.entries(process.env).filter(([name]) => !/^(KIVO_|RELEASE$)/.test(name))),
  EXPO_NO_DOTENV: '1',
})

const filesOf = (path) =>
  statSync(path).isDirectory() ? readdirSync(path).flatMap((name) => filesOf(join(path, name))) : [path]

export function fingerprint(env) {
  const dotenv = env.EXPO_NO_DOTENV ? [] : readdirSync('.').filter((name) => /^\.env(?!\.example)/.test(name))
  const files = [...SOURCES, ...dotenv].flatMap(filesOf).map((file) => [file, statSync(file).mtimeMs])
  const settings = Object.entries(env).filter(([name]) => name.startsWith('KIVO_'))
  return createHash('sha1')
    .update(JSON.stringify([files, settings]))
    .digest('hex')
}

const isWebBuildFresh = (env) => existsSync(STAMP) && readFileSync(STAMP, 'utf8') === fingerprint(env)

export function exportApp(platform, env, folder = platform, flags = []) {
  const command = [EXPO, 'export', '--platform', platform, '--output-dir', `dist/${folder}`, ...flags]
  if (platform !== 'web') return runNode(command, { env })
  // Metro then leaves the imports of the modules as they are, and scripts/metro/bundleWeb.js does the rest.
  return runNode([...command, '--no-minify'], { env: { ...env, EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1' } })
}

export async function buildWeb(env) {
  const sources = fingerprint(env)
  const result = await exportApp('web', env)
  if (result.ok) writeFileSync(STAMP, sources)
  return result
}

/** Builds only when a source or a setting has changed since the last time. */
export async function ensureWebBuild(env) {
  if (isWebBuildFresh(env)) return
  console.log('Building the app (about a minute the first time)…')
  const { ok, output } = await buildWeb(env)
  if (!ok) throw new Error(`${output}\nThe app could not be built: mend the error above and try again.`)
}
