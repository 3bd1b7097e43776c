import { PASSWORD, people } from '../../local-server/people'
import { percentile, typingDelays, type Benchmark } from '../lib/slowBrowser'

// Each is followed by a pause just longer than the search's own, so that results are drawn while keys arrive.
const PIECES = ['de', 'n', 'tiste ', 'specialiste ', 'psychologue ', 'claire dumont']

const doctorSearch: Benchmark = async (newApp) => {
  const app = await newApp()
  const { page } = app
  await app.open({ country: 'fr', language: 'fr', link: 'kivomobile://health/doctors' })
  await app.submitSignIn(people.find(({ id }) => id === 101)!.email, PASSWORD)
  await page.getByRole('heading', { name: 'Mes favoris' }).waitFor()

  const box = page.getByRole('searchbox')
  const delays: number[] = []
  for (const piece of PIECES) {
    delays.push(...(await typingDelays(box, piece)))
    await page.waitForTimeout(320)
    if (piece.endsWith(' ')) await box.clear()
  }
  await page.getByRole('heading', { name: 'Professionnels' }).waitFor()
  return [{ name: 'Doctor search: typing delay, p98', value: percentile(delays, 98), unit: 'ms', goal: 80 }]
}
export default doctorSearch
