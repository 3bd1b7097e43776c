import { PASSWORD, people } from '../../local-server/people'
import type { Benchmark } from '../lib/slowBrowser'

const EARLIER = 'Votre carte de tiers payant se trouve dans l’app. '.repeat(4)
const earlier = Array.from({ length: 50 }, (_, index) => ({ text: EARLIER, isFromMember: index % 2 === 0 }))

const stored = {
  AUTOMATED_ANSWER_CONVERSATION: earlier,
  // The way back from a payment can lead to any screen.
  'secure:clinic-booking-stripe-3D-secure-callback-state': {
    stripeIntentId: 'x',
    navigationState: { routes: [{ name: 'Dashboard' }, { name: 'AutomatedAnswersScreen' }] },
  },
}
const LINK = 'kivomobile://clinic-booking-stripe-callback?payment_intent=x&payment_intent_client_secret=x'

/** An answer of 500 pieces, one every ten milliseconds, under 50 earlier messages. */
const assistant: Benchmark = async (newApp) => {
  const app = await newApp()
  const { page } = app
  await app.openSignIn('fr')
  await app.submitSignIn(people.find(({ id }) => id === 101)!.email, PASSWORD)
  await page.getByRole('tab', { selected: true }).first().waitFor()
  await page.waitForTimeout(5000) // a link that follows another sooner counts as its echo
  await page.request.post('/local/fr/assistant/pace', { data: { milliseconds: 10 } })
  await page.evaluate((values) => {
    for (const [key, value] of Object.entries(values)) localStorage.setItem(key, JSON.stringify(value))
  }, stored)
  await page.evaluate((detail) => dispatchEvent(new CustomEvent('kivo-link', { detail })), LINK)

  await page.getByRole('textbox').fill('Expliquez-moi mes garanties en détail')
  await page.getByRole('button').last().click()
  const frames = await page.getByText(/mot mot/).evaluate(async (answer) => {
    const lengths: number[] = []
    let last = await new Promise<number>(requestAnimationFrame)
    while (!answer.textContent.endsWith('fin.')) {
      const now = await new Promise<number>(requestAnimationFrame)
      lengths.push(now - last)
      last = now
    }
    return lengths
  })
  return [{ name: 'Assistant: longest frame of an answer', value: Math.max(...frames), unit: 'ms' }]
}
export default assistant
