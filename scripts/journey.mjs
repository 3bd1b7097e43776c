// Runs some journeys on a build of their own, so that several runs can go side by side:
// `npm run journey -- e2e/shell/start.journey.ts -g "a test's name"`.
import { spawnSync } from 'node:child_process'
import { rmSync } from 'node:fs'
import { findChromium } from './lib/chromium.mjs'
import { setUp, stop } from './lib/setUp.mjs'
import { exportApp, withoutSettings } from './lib/webBuild.mjs'

setUp()
const browser = await findChromium().catch((error) => stop(error.message))
const name = `journey-${process.pid}`
const env = { ...withoutSettings(), CHROMIUM_PATH: browser, JOURNEY_BUILD: name }

console.log('Building the app…')
const { ok, output } = await exportApp('web', env, name)
if (!ok) stop(`${output}\nThe app could not be built: mend the error above and try again.`)

const { status } = spawnSync(
  process.execPath,
  ['node_modules/@playwright/test/cli.js', 'test', '-c', 'e2e', '--workers=2', ...process.argv.slice(2)],
  { stdio: 'inherit', env },
)
rmSync(`dist/${name}`, { recursive: true })
process.exitCode = status ?? 1
