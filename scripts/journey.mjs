// Runs journeys against the dev server, with no build: `npm run journey -- e2e/start.journey.ts -g "a test's name"`.
import { spawnSync } from 'node:child_process'
import { findChromium } from './lib/chromium.mjs'
import { setUp, stop } from './lib/setUp.mjs'

setUp()
const origin = `http://localhost:${process.env.PORT ?? 8081}`
await fetch(`${origin}/status`).catch(() => stop(`Nothing answers at ${origin}: start "npm run dev" first.`))
const browser = await findChromium().catch((error) => stop(error.message))

const { status } = spawnSync(
  process.execPath,
  ['node_modules/@playwright/test/cli.js', 'test', '-c', 'e2e', '--workers=1', ...process.argv.slice(2)],
  {
    stdio: 'inherit',
    env: { ...process.env, JOURNEY_ORIGIN: origin, JOURNEY_ON_METRO: '1', CHROMIUM_PATH: browser },
  },
)
process.exitCode = status ?? 1
