import type { App } from '../../e2e/harness/App'
import { downloadedKilobytes } from '../../e2e/harness/weight'
import { percentile, timeUntil, typingDelays, type Benchmark, type Figure } from '../lib/slowBrowser'

const STARTS = 5
const COUNTRIES = { be: 'Belgium', ca: 'Canada', es: 'Spain', fr: 'France' }
const TYPED = 'a long sentence that somebody types as their password'

/** The splash is all that the page holds before its scripts run, so the first paint is the splash. */
async function coldStart(app: App, country: string) {
  const drawnAfter = await timeUntil(app.page, 'input[type=password]')
  await app.openSignIn(country)
  const usable = await drawnAfter()
  const splash = await app.page.evaluate(
    () => performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? NaN,
  )
  await app.page.close()
  return { splash, usable }
}

async function figuresOf(country: string, newApp: () => Promise<App>): Promise<Figure[]> {
  const starts: { splash: number; usable: number }[] = []
  while (starts.length < STARTS) starts.push(await coldStart(await newApp(), country))
  const median = (moment: 'splash' | 'usable') =>
    percentile(
      starts.map((start) => start[moment]),
      50,
    )

  const app = await newApp()
  await app.openSignIn(country)
  await app.page.waitForLoadState('networkidle')
  const weight = await downloadedKilobytes(app.page)
  const delays = await typingDelays(app.passwordField, TYPED)
  await app.page.close()
  return [
    { name: 'splash painted, median', value: median('splash'), unit: 'ms', goal: 500 },
    { name: 'cold start to sign-in, median', value: median('usable'), unit: 'ms', goal: 1800 },
    { name: 'sign-in’s code and fonts, gzipped', value: weight, unit: 'kB', goal: 350 },
    { name: 'typing delay in a field, p98', value: percentile(delays, 98), unit: 'ms', goal: 80 },
  ]
}

const signIn: Benchmark = async (newApp) => {
  const figures: Figure[] = []
  for (const [country, label] of Object.entries(COUNTRIES))
    for (const figure of await figuresOf(country, newApp))
      figures.push({ ...figure, name: `${label}: ${figure.name}` })
  return figures
}
export default signIn
