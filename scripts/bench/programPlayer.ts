import { PASSWORD, people } from '../../local-server/people'
import { percentile, watchFrames, type Benchmark } from '../lib/slowBrowser'

const SECONDS = 8

const programPlayer: Benchmark = async (newApp) => {
  const app = await newApp()
  const { page } = app
  await app.open({ country: 'fr', language: 'fr', link: 'kivomobile://space?space=back-pain' })
  await app.submitSignIn(people.find(({ id }) => id === 101)!.email, PASSWORD)
  // A day with two films.
  await page.getByRole('button', { name: 'Voir le programme' }).click()
  await page.getByRole('button', { name: /Assouplir/ }).click()
  await page.getByRole('button', { name: 'Recommencer' }).last().click()
  const pause = page.getByRole('button', { name: 'Mettre en pause' })
  await pause.waitFor({ state: 'attached' })
  // What else a member's start brings isn't the player's work.
  await page.waitForTimeout(8000)
  const playing = await watchFrames(page, SECONDS)

  await pause.press('Enter')
  const bar = (await page.getByRole('slider').boundingBox())!
  const dragTo = (part: number) => page.mouse.move(bar.x + bar.width * part, bar.y + 22)
  await dragTo(0.1)
  await page.mouse.down()
  const dragged = watchFrames(page, SECONDS)
  const end = Date.now() + SECONDS * 1000
  // There and back, also over the border between the films.
  for (let step = 0; Date.now() < end; step++) await dragTo(0.5 - 0.4 * Math.cos(step / 40))
  const dragging = await dragged
  await page.mouse.up()

  return [
    { name: 'Session of films, playing: frame, p99', value: percentile(playing, 99), unit: 'ms', goal: 50 },
    {
      name: 'Session of films, bar dragged: frame, p99',
      value: percentile(dragging, 99),
      unit: 'ms',
      goal: 50,
    },
  ]
}
export default programPlayer
