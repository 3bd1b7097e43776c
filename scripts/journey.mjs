// Runs some journeys: `npm run journey -- e2e/shell/start.journey.ts -g "a test's name"`.
// Each state of the sources has a build of its own, so runs can go side by side, and only a change builds anew.
import { spawnSync } from 'node:child_process'
import { existsSync, readdirSync, renameSync, rmSync, statSync } from 'node:fs'
import { findChromium } from './lib/chromium.mjs'
import { setUp, stop } from './lib/setUp.mjs'
import { exportApp, fingerprint, withoutSettings } from './lib/webBuild.mjs'

const HOUR = 3_600_000
const remove = (folder) => rmSync(`dist/${folder}`, { recursive: true, force: true })

/** A younger one may belong to a run that is just starting. */
function removeOldBuilds() {
  for (const folder of readdirSync('dist').filter((name) => name.startsWith('journey-')))
    if (statSync(`dist/${folder}`, { throwIfNoEntry: false })?.mtimeMs < Date.now() - HOUR) remove(folder)
}

/** The build gets its name once it is whole, so no other run takes half of one. */
async function build(name, env) {
  console.log('Building the app…')
  const unfinished = `${name}-${process.pid}`
  const { ok, output } = await exportApp('web', env, unfinished)
  if (!ok) stop(`${output}\nThe app could not be built: mend the error above and try again.`)
  if (existsSync(`dist/${name}`)) remove(unfinished)
  else renameSync(`dist/${unfinished}`, `dist/${name}`)
  removeOldBuilds()
}

setUp()
const browser = await findChromium().catch((error) => stop(error.message))
const env = withoutSettings()
const name = `journey-${fingerprint(env).slice(0, 12)}`
if (!existsSync(`dist/${name}`)) await build(name, env)

const { status } = spawnSync(
  process.execPath,
  ['node_modules/@playwright/test/cli.js', 'test', '-c', 'e2e', '--workers=2', ...process.argv.slice(2)],
  {
    stdio: 'inherit',
    env: { ...env, CHROMIUM_PATH: browser, JOURNEY_BUILD: name, JOURNEY_RUN: String(process.pid) },
  },
)
process.exitCode = status ?? 1
