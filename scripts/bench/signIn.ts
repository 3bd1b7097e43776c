import { downloadedKilobytes } from '../../e2e/harness/weight'
import { percentile, timeUntil, typingDelays, type Benchmark } from '../lib/slowBrowser'

const STARTS = 5

const signIn: Benchmark = async (newApp) => {
  const starts: number[] = []
  while (starts.length < STARTS) {
    const app = await newApp()
    const drawnAfter = await timeUntil(app.page, 'input[type=password]')
    await app.openSignIn('ca')
    starts.push(await drawnAfter())
    await app.page.close()
  }

  const app = await newApp()
  await app.openSignIn('ca')
  await app.page.waitForLoadState('networkidle')
  const weight = await downloadedKilobytes(app.page)
  const delays = await typingDelays(
    app.passwordField,
    'a long sentence that somebody types as their password',
  )
  return [
    { name: 'Sign-in: JavaScript and fonts, gzipped', value: weight, unit: 'kB', goal: 600 },
    { name: 'Sign-in: cold start to usable, median', value: percentile(starts, 50), unit: 'ms', goal: 1800 },
    { name: 'Sign-in: typing delay, p98', value: percentile(delays, 98), unit: 'ms', goal: 80 },
  ]
}
export default signIn
