import { PASSWORD, people } from '../../local-server/people'
import { percentile, typingDelays, type Benchmark } from '../lib/slowBrowser'

// Each is followed by a pause about as long as the search's own, so that results are drawn while keys arrive.
const PIECES = ['e', 'n', 'tiste ', 'lunettes ', 'hospitalisation ', 'medecin generaliste']

const search: Benchmark = async (newApp) => {
  const app = await newApp()
  const { page } = app
  await page.request.post('/local/many-guarantees', { data: { count: 200 }, failOnStatusCode: true })
  await app.open({ country: 'fr', language: 'fr', link: 'kivomobile://coverage' })
  await app.submitSignIn(people.find(({ id }) => id === 101)!.email, PASSWORD)
  await page.getByRole('button', { name: /^Dentaire/ }).waitFor()

  const box = page.getByRole('searchbox')
  const delays: number[] = []
  for (const piece of PIECES) {
    delays.push(...(await typingDelays(box, piece)))
    await page.waitForTimeout(280)
    if (piece.endsWith(' ')) await box.clear()
  }
  await page.getByText('Médecin généraliste 2').waitFor()
  return [{ name: '200 guarantees: typing delay, p98', value: percentile(delays, 98), unit: 'ms', goal: 80 }]
}
export default search
