import { PASSWORD, people } from '../../local-server/people'
import { percentile, typingDelays, type Benchmark } from '../lib/slowBrowser'

// A first letter finds the most, and replaces the categories by its results.
const SEARCHES = ['hospitalisatie', 'kinesitherapeut', 'zorg in het buitenland', 'optics', 'psychiater']

const coverSearch: Benchmark = async (newApp) => {
  const app = await newApp()
  const { page } = app
  await app.openSignIn('be')
  await app.submitSignIn(people.find(({ id }) => id === 2101)!.email, PASSWORD)
  await page.getByRole('tab', { name: 'Profile' }).waitFor()
  await app.open({ country: 'be', language: 'nl', link: 'zadizizavedi://coverage' })
  await page.getByRole('button', { name: /^Tandzorg/ }).waitFor()

  const box = page.getByRole('searchbox')
  const delays: number[] = []
  for (const text of SEARCHES) {
    await box.clear()
    delays.push(...(await typingDelays(box, text)))
  }
  await page.getByRole('button', { name: 'Psychiater' }).waitFor()
  return [{ name: 'Belgian cover: typing delay, p98', value: percentile(delays, 98), unit: 'ms', goal: 80 }]
}
export default coverSearch
