import { PASSWORD, people } from '../../local-server/people'
import { percentile, typingDelays, type Benchmark } from '../lib/slowBrowser'

// Each is followed by a pause just longer than the search's own, so that results are drawn while keys arrive.
const PIECES = ['g', 'la', 'sses ', 'insurance card ', 'reimbursement ', 'change my iban']

const helpSearch: Benchmark = async (newApp) => {
  const app = await newApp()
  const { page } = app
  await page.request.post('/local/many-guarantees', { data: { count: 200 }, failOnStatusCode: true })
  await app.openSignIn('fr')
  await app.submitSignIn(people.find(({ id }) => id === 101)!.email, PASSWORD)
  await page.getByRole('button', { name: 'Help', exact: true }).click()
  await page.getByRole('button', { name: 'New to Kivo?' }).waitFor()

  const box = page.getByRole('searchbox')
  const delays: number[] = []
  for (const piece of PIECES) {
    delays.push(...(await typingDelays(box, piece)))
    await page.waitForTimeout(520)
    if (piece.endsWith(' ')) await box.clear()
  }
  await page.getByRole('tab', { name: /^Articles/ }).waitFor()
  return [{ name: 'Help center: typing delay, p98', value: percentile(delays, 98), unit: 'ms', goal: 80 }]
}
export default helpSearch
