// Checks everything. `npm test -- lint jest` runs only the steps named, and what they need.
// `npm test -- --changed` runs what the uncommitted changes can break; `--changed=main` counts from that commit.
import { availableParallelism, totalmem } from 'node:os'
import { checkBytecode } from './lib/bytecode.mjs'
import { filesChangedSince, stepsFor } from './lib/changes.mjs'
import { findChromium } from './lib/chromium.mjs'
import { checkNativeKits } from './lib/nativeKits.mjs'
import { checkNativeProjects } from './lib/nativeProjects.mjs'
import { runNode } from './lib/runNode.mjs'
import { setUp, stop } from './lib/setUp.mjs'
import { buildWeb, exportApp, withoutSettings } from './lib/webBuild.mjs'

setUp()
const env = { ...withoutSettings(), CI: '1' }
const node = (...args) => runNode(args, { env })

const gigabytes = Math.min(totalmem(), process.constrainedMemory() || Infinity) / 2 ** 30
const capacity = Math.min(gigabytes * 0.7, availableParallelism() * 1.5)
const count = (output, lines) => output.match(lines)?.length ?? 0
const withFailures = (done, failed) => (failed ? `${done}, ${failed} failed` : done)

function jest(only, tell) {
  return runNode(['node_modules/jest/bin/jest.js', '--ci', '--maxWorkers=90%', ...only], {
    env,
    onOutput: (output) =>
      tell(withFailures(`${count(output, /^(PASS|FAIL) /gm)} files`, count(output, /^FAIL /gm))),
  })
}

async function journeys(only, tell) {
  // A browser keeps one core busy, and takes up to a gigabyte.
  const workers = Math.max(1, Math.floor(Math.min(availableParallelism(), capacity)))
  const playwright = ['node_modules/@playwright/test/cli.js', 'test', '-c', 'e2e', `--workers=${workers}`]
  return runNode([...playwright, ...only], {
    env: { ...env, CHROMIUM_PATH: await findChromium() },
    onOutput(output) {
      const [, all] = output.match(/^Running (\d+) test/m) ?? []
      const failed = count(output, /^ +(✘|x) /gm)
      if (all) tell(withFailures(`${count(output, /^ +(✓|ok) /gm) + failed} of ${all}`, failed))
    },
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
  jest: { weight: 6, run: jest },
  kits: { weight: 1, run: () => checkNativeKits(env) },
  prebuild: { weight: 1, run: () => checkNativeProjects(env) },
  ios: { weight: 3, run: () => exportApp('ios', env) },
  android: { weight: 3, run: () => checkBytecode(env) },
  // They take every core, so they wait until no more than one build is left beside them.
  journeys: { weight: Math.max(5, capacity - 3), after: 'web', run: journeys },
}

/** The steps that were asked for, each with the arguments that narrow it. */
function readArguments(args) {
  const [changed, commit = 'HEAD'] = args[0]?.match(/^--changed(?:=(.+))?$/) ?? []
  if (changed && args.length === 1) return stepsFor(filesChangedSince(commit))
  const unknown = args.find((name) => !Object.hasOwn(STEPS, name))
  if (unknown)
    stop(
      `There is no step "${unknown}": choose from ${Object.keys(STEPS).join(', ')}, or give --changed alone.`,
    )
  return Object.fromEntries((args.length ? args : Object.keys(STEPS)).map((name) => [name, []]))
}

const asked = readArguments(process.argv.slice(2))
const names = Object.keys(STEPS).filter((name) =>
  Object.keys(asked).some((step) => step === name || STEPS[step].after === name),
)
const results = new Map()
const running = new Map()
const progress = new Map()

async function runStep(name) {
  const { after, run } = STEPS[name]
  const began = Date.now()
  const { ok, output } =
    after && !results.get(after).ok
      ? { ok: false, output: `Could not run, because "${after}" failed.` }
      : await run(asked[name], (words) => progress.set(name, words)).catch((error) => ({
          ok: false,
          output: error.message,
        }))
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

function printProgress() {
  const steps = [...running.keys()].map((name) =>
    progress.has(name) ? `${name} (${progress.get(name)})` : name,
  )
  console.log(`${String(Math.round(process.uptime())).padStart(4)} s  ${steps.join(', ')}`)
}

console.log(`Checking ${names.join(', ')}…`)
const ticker = setInterval(printProgress, 15_000)
while (results.size < names.length) {
  for (const name of names) if (canStart(name)) running.set(name, Promise.resolve(name).then(runStep))
  await Promise.race(running.values())
}
clearInterval(ticker)

console.log()
for (const name of names) {
  const { ok, tests, seconds } = results.get(name)
  const passed = ok && tests ? `  ${tests} tests` : ''
  const part = asked[name]?.length ? '  (only those near the change)' : ''
  console.log(
    `${ok ? 'ok    ' : 'FAILED'}  ${name.padEnd(8)} ${String(seconds).padStart(4)} s${passed}${part}`,
  )
}
const failed = names.filter((name) => !results.get(name).ok).length
const left = Object.keys(STEPS).filter((name) => !names.includes(name))
console.log(
  `\n${names.length - failed} passed, ${failed} failed${left.length ? `; not run: ${left.join(', ')}` : ''}`,
)
process.exitCode = failed ? 1 : 0
