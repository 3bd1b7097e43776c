import { PASSWORD, people } from '../../local-server/people'
import { percentile, scrollFrames, typingDelays, type Benchmark } from '../lib/slowBrowser'

// A first letter finds the most. After a pause the field is emptied.
const SEARCHES = ['toric', 'e', 'lumiere multifocal', 'opale', 'azur 1-day']

const lensStore: Benchmark = async (newApp) => {
  const app = await newApp()
  const { page } = app
  await page.request.post('/local/fr/lenses/many-products', { data: { count: 500 }, failOnStatusCode: true })
  await app.open({ country: 'fr', language: 'fr', link: 'kivomobile://contact-lenses' })
  await app.submitSignIn(people.find(({ id }) => id === 101)!.email, PASSWORD)
  const first = page.getByText('Azur 1-Day').first()
  await first.waitFor()
  // What follows a sign-in isn't the store's work.
  await page.waitForTimeout(3000)
  const frames = await scrollFrames(first)

  // The button is back at the top.
  await page.getByRole('button', { name: 'Rechercher' }).click()
  const box = page.getByPlaceholder('Marque ou nom des lentilles')
  await box.waitFor()
  await page.waitForTimeout(1000)
  const delays: number[] = []
  for (const text of SEARCHES) {
    await box.clear()
    await page.waitForTimeout(300)
    delays.push(...(await typingDelays(box, text)))
  }
  await page.getByText('Azur 1-Day').last().waitFor()
  return [
    { name: '500 lenses: typing delay, p98', value: percentile(delays, 98), unit: 'ms', goal: 80 },
    { name: '500 lenses: longest scrolling frame', value: Math.max(...frames), unit: 'ms' },
  ]
}
export default lensStore
