// Checks everything. `npm test -- lint jest` runs only the steps named, and what they need.
import { availableParallelism, totalmem } from 'node:os'
import { findChromium } from './lib/chromium.mjs'
import { checkNativeProjects } from './lib/nativeProjects.mjs'
import { runNode } from './lib/runNode.mjs'
import { setUp, stop } from './lib/setUp.mjs'
import { buildWeb, exportApp, withoutSettings } from './lib/webBuild.mjs'

setUp()
const env = { ...withoutSettings(), CI: '1' }
const node = (...args) => runNode(args, { env })

async function journeys() {
  const browser = { CHROMIUM_PATH: await findChromium() }
  return runNode(['node_modules/@playwright/test/cli.js', 'test', '-c', 'e2e'], {
    env: { ...env, ...browser },
  })
}

/** `weight` is roughly the gigabytes that a step takes. They start in this order. */
const STEPS = {
  web: { weight: 3, run: () => buildWeb(env) },
  types: { weight: 1, run: () => node('node_modules/typescript/bin/tsc', '--noEmit') },
  lint: {
    weight: 1,
    run: () => node('node_modules/oxlint/bin/oxlint', '-c', 'oxlint.config.mjs', '--deny-warnings'),
  },
  format: { weight: 1, run: () => node('node_modules/prettier/bin/prettier.cjs', '--check', '.') },
  texts: { weight: 0, run: () => node('scripts/check-texts.mjs') },
  jest: { weight: 5, run: () => node('node_modules/jest/bin/jest.js', '--ci', '--maxWorkers=50%') },
  prebuild: { weight: 1, run: () => checkNativeProjects(env) },
  journeys: { weight: 5, after: 'web', run: journeys },
  ios: { weight: 3, run: () => exportApp('ios', env) },
  android: { weight: 3, run: () => exportApp('android', env) },
}

const asked = process.argv.slice(2)
const unknown = asked.find((name) => !Object.hasOwn(STEPS, name))
if (unknown) stop(`There is no step "${unknown}": choose from ${Object.keys(STEPS).join(', ')}.`)
const names = Object.keys(STEPS).filter(
  (name) => !asked.length || asked.some((step) => step === name || STEPS[step].after === name),
)

const gigabytes = Math.min(totalmem(), process.constrainedMemory() || Infinity) / 2 ** 30
const capacity = Math.min(gigabytes * 0.7, availableParallelism() * 1.5)
const results = new Map()
const running = new Map()

async function runStep(name) {
  const { after, run } = STEPS[name]
  const began = Date.now()
  const { ok, output } =
    after && !results.get(after).ok
      ? { ok: false, output: `Could not run, because "${after}" failed.` }
      : await run().catch((error) => ({ ok: false, output: error.message }))
  console.log(ok ? `${name} is done` : `\n── ${name} failed ──\n${output.trim()}\n`)
  const [, tests] = output.match(/^(?:Tests:.*?)?\s+(\d+) passed/m) ?? []
  results.set(name, { ok, tests, seconds: Math.round((Date.now() - began) / 1000) })
  running.delete(name)
}

function canStart(name) {
  const { after, weight } = STEPS[name]
  if (results.has(name) || running.has(name) || (after && !results.has(after))) return false
  return (
    !running.size || [...running.keys()].reduce((sum, other) => sum + STEPS[other].weight, weight) <= capacity
  )
}

console.log(`Checking ${names.join(', ')}…`)
while (results.size < names.length) {
  for (const name of names) if (canStart(name)) running.set(name, Promise.resolve(name).then(runStep))
  await Promise.race(running.values())
}

console.log()
for (const name of names) {
  const { ok, tests, seconds } = results.get(name)
  const count = ok && tests ? `  ${tests} tests` : ''
  console.log(`${ok ? 'ok    ' : 'FAILED'}  ${name.padEnd(8)} ${String(seconds).padStart(4)} s${count}`)
}
const failed = names.filter((name) => !results.get(name).ok).length
console.log(`\n${names.length - failed} passed, ${failed} failed`)
process.exitCode = failed ? 1 : 0
