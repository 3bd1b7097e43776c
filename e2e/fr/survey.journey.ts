/*
 * One browser journey through the satisfaction survey of a member whose app is locked with a code.
 * The test asks the local server for a survey, follows its state there from sent to answered or
 * dismissed, and counts the calls to the app store. A second survey in the same journey checks
 * that a best mark doesn't lead to another review.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { healthTab } from '../harness/clinic'

const fr = textsOf('fr', 'fr')
const malik = member(140)
const CODE = '0742'

const survey = (page: Page) => heading(page, fr('app:npsSurveyModal.title'), { level: 1 })
const score = (page: Page, value: number) =>
  page.getByRole('radio', {
    name: fr('app:npsSurveyModal.scoreOutOf', { score: value, best: 10 }),
    exact: true,
  })
const unlock = async (page: Page) => {
  for (const digit of CODE) await button(page, digit, { exact: true }).click()
}
/**
 * A refused request throws here, instead of showing up later as a survey that never opens.
 */
const ask = (page: Page) =>
  page.request.post('/local/fr/members/140/switches/survey', { failOnStatusCode: true })
const asked = async (page: Page): Promise<{ state: string; answers?: object }[]> =>
  (await page.request.get('/local/fr/surveys', { failOnStatusCode: true })).json()

test('a survey waits for the lock, opens once, and a best mark asks for a store review once', async ({
  app,
  page,
}) => {
  const reviews = async () => (await app.outside('app-store')).length
  await ask(page)
  // The lock has to be in storage before the app starts: the profile part says that a code exists,
  // the secure entry holds it.
  const pinCode = { userId: malik.id, hasPinCode: true, hasMigrated: true }
  await app.store('frRoot', JSON.stringify({ version: 16, state: { pinCode } }))
  await app.store('secure:appLockPinCode', CODE)
  // Waiting for this answer proves that the app knows of the survey while the keypad is still up.
  // Without it, a survey that had not yet been fetched would pass for one that waits.
  const request = page.waitForResponse('**/active_net_promoter_score_request')
  await app.openAs(malik, { language: 'fr' })
  await request
  await expect(button(page, '7', { exact: true })).toBeVisible()
  expect(await asked(page)).toMatchObject([{ state: 'sent' }])
  await unlock(page)

  await expect(survey(page)).toBeVisible()
  await score(page, 10).click()
  await page.getByRole('textbox', { name: fr('app:npsSurveyModal.comment') }).fill('Des réponses rapides')
  await app.expectAccessible()
  await button(page, fr('app:npsSurveyModal.send')).click()
  await expect(shown(page, fr('app:npsSurveyModal.sent'))).toBeVisible()
  expect(await asked(page)).toMatchObject([
    { state: 'answered', answers: { nps_score: 10, comment: 'Des réponses rapides' } },
  ])
  await expect.poll(reviews).toBe(1)

  await test.step('the next one doesn’t ask for a review again', async () => {
    await ask(page)
    await healthTab(page, fr).click()
    await page.getByRole('tab', { name: fr('app:tabs.insurance') }).click()
    // Moving between tabs must not bring up the new survey; it comes after the reload and the
    // code.
    await expect(survey(page)).toBeHidden()
    await page.reload()
    await unlock(page)
    await score(page, 10).click()
    // The mark is chosen but not sent, so going back counts as dismissed, and the number of
    // reviews stays at one.
    await goBack(page)
    await expect(healthTab(page, fr)).toBeVisible()
    await expect
      .poll(async () => (await asked(page)).map(({ state }) => state))
      .toEqual(['answered', 'dismissed'])
    expect(await reviews()).toBe(1)
  })
})
