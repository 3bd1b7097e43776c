import type { Page } from '@playwright/test'
import { PASSWORD, people } from '../../local-server/people'
import { percentile, type Benchmark } from '../lib/slowBrowser'

const ROUNDS = 15
const QUESTIONS = 5

/** For each answer that is pressed, the milliseconds to the frame that shows the next question. */
const answerDelays = (page: Page) =>
  page.evaluateHandle(() => {
    const measured: number[] = []
    document.addEventListener(
      'click',
      ({ target, timeStamp }) => {
        if (!(target as Element).closest('[aria-pressed]')) return
        requestAnimationFrame(() => setTimeout(() => measured.push(performance.now() - timeStamp)))
      },
      { capture: true },
    )
    return measured
  })

const lifestyleScreening: Benchmark = async (newApp) => {
  const app = await newApp()
  const { page } = app
  await app.open({ country: 'fr', language: 'fr', link: 'kivomobile://sms/prevention_assessment' })
  await app.submitSignIn(people.find(({ id }) => id === 140)!.email, PASSWORD)
  await page.getByRole('button', { name: 'Accepter et commencer' }).click()
  await page.getByRole('button', { name: 'Répondre aux questions' }).click()
  const isAt = (question: number) =>
    page.getByText(`${question} / ${QUESTIONS}`, { exact: true }).filter({ visible: true }).waitFor()
  await isAt(1)
  // What else a member's start brings isn't the survey's work.
  await page.waitForTimeout(8000)

  const delays = await answerDelays(page)
  for (let round = 0; round < ROUNDS; round++) {
    for (let next = 2; next <= QUESTIONS; next++) {
      await page.locator('[aria-pressed]:visible').first().click()
      await isAt(next)
    }
    for (let previous = QUESTIONS - 1; previous > 0; previous--) {
      await page.getByTestId('back_button').last().click()
      await isAt(previous)
    }
  }
  const value = percentile(await delays.jsonValue(), 98)
  return [{ name: 'From an answer to the next question, p98', value, unit: 'ms', goal: 80 }]
}
export default lifestyleScreening
