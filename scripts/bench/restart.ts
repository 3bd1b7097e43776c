import type { App } from '../../e2e/harness/App'
import { downloadedKilobytes } from '../../e2e/harness/weight'
import { PASSWORD, people } from '../../local-server/people'
import { percentile, timeUntil, type Benchmark } from '../lib/slowBrowser'

const STARTS = 7
const MEMBER = people.find(({ id }) => id === 101)!
const CLAIMS = ['[role=heading]', 'In progress'] as const

async function signInStart(app: App) {
  const drawnAfter = await timeUntil(app.page, 'input[type=password]')
  await app.openSignIn('fr')
  const time = await drawnAfter()
  await app.page.close()
  return time
}

/** All that a visit to her claims leaves on the device: the session, the store and the saved answers. */
async function storedByVisit(app: App) {
  const { page } = app
  await app.openSignIn('fr')
  await app.submitSignIn(MEMBER.email, PASSWORD)
  await page.getByRole('heading', { name: CLAIMS[1] }).waitFor()
  // The cache is saved a moment later.
  await page.waitForTimeout(3000)
  const stored = await page.context().storageState({ indexedDB: true })
  await page.close()
  return stored
}

async function restartOf(app: App, stored: Awaited<ReturnType<typeof storedByVisit>>) {
  const { page } = app
  await page.context().setStorageState(stored)
  const drawnAfter = await timeUntil(page, ...CLAIMS)
  await app.open()
  const time = await drawnAfter()
  const requests = await page.evaluate(
    (drawn) => performance.getEntriesByType('resource').filter(({ startTime }) => startTime < drawn).length,
    time,
  )
  await page.waitForLoadState('networkidle')
  const weight = await downloadedKilobytes(page)
  await page.close()
  return { time, requests, weight }
}

/** Each start has a new browser, so no HTTP cache. The two take turns: a busy machine then slows both alike. */
const restart: Benchmark = async (newApp) => {
  const stored = await storedByVisit(await newApp())
  const starts: Record<'time' | 'requests' | 'weight' | 'ratio', number>[] = []
  while (starts.length < STARTS) {
    const signIn = await signInStart(await newApp())
    const start = await restartOf(await newApp(), stored)
    starts.push({ ...start, ratio: start.time / signIn })
  }
  const median = (figure: keyof (typeof starts)[number]) =>
    percentile(
      starts.map((start) => start[figure]),
      50,
    )
  const name = 'Restart to the claims'
  return [
    { name: `${name}: time, median`, value: median('time'), unit: 'ms' },
    { name: `${name}: to the sign-in’s`, value: median('ratio') * 100, unit: '%', goal: 130 },
    { name: `${name}: requests`, value: median('requests'), unit: '' },
    { name: `${name}: code and fonts`, value: median('weight'), unit: 'kB', goal: 390 },
  ]
}
export default restart
