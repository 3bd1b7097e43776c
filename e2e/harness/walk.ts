import { expect, type Page } from '@playwright/test'
import type { Player } from '../../local-server/fr/walk/samplePlayers'
import { shown } from './find'
import type { Journey, member } from './index'

/** The large number on the steps screen. On Mondays the week below it has the same. */
export const stepsToday = (page: Page, steps: string) => shown(page, steps).first()

/** What the server holds of a walker. */
export const heldOf = async (page: Page, userId: number): Promise<Player> =>
  (await page.request.get(`/local/fr/walk/${userId}`, { failOnStatusCode: true })).json()

const countedPieces = (page: Page) =>
  page.evaluate(() => JSON.parse(localStorage.getItem('browser:stepsAdded') ?? '[]').length as number)

/** The phone counts steps. The journey must have installed its clock. */
export async function walk(page: Page, steps: number) {
  const before = await countedPieces(page)
  await page.request.post('/local/phone/steps', { data: { steps }, failOnStatusCode: true })
  await page.clock.runFor(2000)
  // They count at the moment when the page has them: a clock that moves on sooner puts them after the walk.
  await expect.poll(() => countedPieces(page)).toBeGreaterThan(before)
}

/** The ranking stands still from Sunday evening to Monday morning, but never at noon. */
export async function openStepsAtNoon(app: Journey, page: Page, person: ReturnType<typeof member>) {
  await app.outside() // the samples are dated by the real day
  await page.clock.setSystemTime(new Date().setHours(12, 0, 0, 0))
  await app.store('browser:stepAccess', 'granted')
  await app.openAs(person, { language: 'fr', link: 'kivomobile://walk/steps' })
}
