import { PASSWORD, people } from '../../local-server/people'
import { percentile, typingDelays, type Benchmark } from '../lib/slowBrowser'

const SENTENCE = 'My back is better, but I have slept badly since Monday.'

const exerciseAssistant: Benchmark = async (newApp) => {
  const app = await newApp()
  const { page } = app
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click()
  await app.openSignIn('fr')
  await app.submitSignIn(people.find(({ id }) => id === 160)!.email, PASSWORD)
  await page.getByRole('tab', { selected: true }).first().waitFor()
  // The exercise belongs to a day that this member has yet to reach: testers choose it.
  await app.open({ link: 'kivomobile://dogfood-on' })
  await app.open({ link: 'kivomobile://space?space=back-pain' })
  await press('Settings')
  await page.getByRole('combobox', { name: 'Day' }).selectOption({ index: 6 })
  await page.getByTestId('back_button').last().click()
  await press(/Talk about what weighs/)
  await press(/^Start$/)

  const box = page.getByRole('textbox').last()
  await page.getByText('Hello Paul').first().waitFor()
  await box.fill('My work')
  await press('Send')
  await page.getByText('What thought').first().waitFor()
  const delays = await typingDelays(box, SENTENCE)
  return [
    { name: 'Exercise assistant: typing delay, p98', value: percentile(delays, 98), unit: 'ms', goal: 80 },
  ]
}
export default exerciseAssistant
