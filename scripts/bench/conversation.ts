import { expect } from '@playwright/test'
import { PASSWORD, people } from '../../local-server/people'
import { percentile, scrollFrames, typingDelays, type Benchmark } from '../lib/slowBrowser'

const MEMBER = people.find(({ id }) => id === 101)!
const SENTENCE = 'The fever has gone down since this morning, and she drinks well. Thank you.'

/** Typing is measured last, once all 500 messages are on the page. */
const conversation: Benchmark = async (newApp) => {
  const app = await newApp()
  const { page } = app
  await app.openSignIn('fr')
  await app.submitSignIn(MEMBER.email, PASSWORD)
  await page.getByRole('tab', { name: /Health/ }).click()
  await page.getByText(/^Bonjour Camille/).click()
  // The server refuses until the app has made the member's key.
  const fill = () => page.request.post('/local/clinic/conversations/mc-1/fill', { failOnStatusCode: true })
  await expect(fill).toPass({ timeout: 60_000 })

  const box = page.getByRole('textbox')
  const newest = page.getByText(/^499\. /)
  await newest.waitFor()
  // The older messages are decrypted a moment later, which isn't the scroll's work.
  await page.waitForTimeout(8000)

  const frames = await scrollFrames(newest, -120)
  await page.getByText(/^1\. /).waitFor()
  const delays = await typingDelays(box, SENTENCE)
  return [
    { name: '500 messages: scrolling frame, p99', value: percentile(frames, 99), unit: 'ms', goal: 50 },
    { name: '500 messages: typing delay, p98', value: percentile(delays, 98), unit: 'ms', goal: 80 },
  ]
}
export default conversation
