// Prints the figures of every file in scripts/bench/, or of those named: `npm run bench -- signIn`.
import { readdirSync } from 'node:fs'
import { basename, join } from 'node:path'
import { chromium } from '@playwright/test'
import { findChromium } from './lib/chromium.mjs'
import { serve } from './lib/serve'
import { setUp, stop } from './lib/setUp.mjs'
import { slowApp, SLOWDOWN, type Benchmark, type Figure } from './lib/slowBrowser'
import { ensureWebBuild, withoutSettings } from './lib/webBuild.mjs'

/**
 * The verdict compares the unrounded value: 100.4 against a goal of 100 prints as 100, yet OVER. A
 * figure without a goal gets no verdict.
 */
function line({ name, value, unit, goal }: Figure) {
  const shown = value < 20 ? value.toFixed(1) : value.toFixed(0)
  const verdict = goal === undefined ? '' : `${value <= goal ? 'within' : 'OVER'} ${goal} ${unit}`
  return `${name.padEnd(44)} ${shown.padStart(6)} ${unit.padEnd(6)} ${verdict}`
}

/**
 * Names are compared with the files before the build and the browser start, so a mistyped one
 * shows early. Benchmarks run one after another, as they share one browser and server.
 */
async function bench() {
  setUp()
  const known = readdirSync(join(__dirname, 'bench')).map((file) => basename(file, '.ts'))
  const asked = process.argv.slice(2)
  if (asked.some((name) => !known.includes(name))) stop(`Choose from ${known.join(', ')}.`)

  await ensureWebBuild(withoutSettings())
  const { origin, close } = await serve()
  const browser = await chromium.launch({ executablePath: await findChromium() })
  console.log(`The browser is slowed ${SLOWDOWN} times. Other work on this machine slows it further.\n`)
  for (const name of asked.length ? asked : known) {
    try {
      // Loaded inside the `try`, so a file that fails to load is reported like one that fails
      // while measuring.
      const measure: Benchmark = require(`./bench/${name}`).default
      for (const figure of await measure(() => slowApp(browser, origin))) console.log(line(figure))
    } catch (error) {
      console.error(`${name} could not be measured: ${String(error)}`)
      // Setting the code instead of exiting lets the remaining benchmarks run, and the process
      // still ends as failed.
      process.exitCode = 1
    }
    // Runs after a failure too, so pages left open don't slow the next benchmark.
    for (const context of browser.contexts()) await context.close()
  }
  await browser.close()
  close()
}

bench().catch((error: Error) => stop(error.message))
