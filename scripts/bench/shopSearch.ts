import { PASSWORD, people } from '../../local-server/people'
import { percentile, typingDelays, type Benchmark } from '../lib/slowBrowser'

// Each is followed by a pause just longer than the search's own, so that rows are drawn while keys arrive. A space
// ends a search: the field is emptied, which brings every row back.
const PIECES = ['l', 'avande ', 'baum', 'e menthe ', 'e', 'ucalyptus ', 'zebra ', 'magne', 'sium']

const shopSearch: Benchmark = async (newApp) => {
  const app = await newApp()
  const { page } = app
  await page.request.post('/local/storefront/many-products', { data: { count: 500 }, failOnStatusCode: true })
  await app.open({ country: 'fr', language: 'fr', link: 'kivomobile://shop?tab=wellbeing' })
  await app.submitSignIn(people.find(({ id }) => id === 101)!.email, PASSWORD)
  await page.getByText('Magnésium marin').waitFor()
  // What follows a sign-in isn't the search's work.
  await page.waitForTimeout(3000)

  const box = page.getByPlaceholder('Rechercher un produit')
  const delays: number[] = []
  for (const piece of PIECES) {
    delays.push(...(await typingDelays(box, piece)))
    await page.waitForTimeout(210)
    if (piece.endsWith(' ')) await box.clear()
  }
  await page.getByText('Tisane du soir').waitFor({ state: 'hidden' })
  await page.getByText('Magnésium marin').waitFor()
  return [{ name: '500 products: typing delay, p98', value: percentile(delays, 98), unit: 'ms', goal: 80 }]
}
export default shopSearch
