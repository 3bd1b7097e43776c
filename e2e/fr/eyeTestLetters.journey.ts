/*
 * Plays the eye test with rows of letters, for a member who is asked the survey questions first
 * and measures the distance by hand. The local walkAway leads from the link to the start of the
 * test. Verdicts set with judge then decide how the rows go on, and the uploads show which rows
 * were judged. The second test takes away the image of one letter and expects the error page
 * instead.
 */
import type { Page } from '@playwright/test'
import { button, expect, member, shown, test, textsOf, type Journey } from '../harness'
import { answerUntil, hurryEyeTest, judge, uploads } from '../harness/eyeTest'

const fr = textsOf('fr', 'fr')

// Holds for both tests here, so the rows and the accessibility checks are seen on a small screen.
test.use({ viewport: { width: 320, height: 568 } })

/** His company hasn't switched the turning E on, and his profile knows nothing yet. */
async function walkAway(app: Journey, page: Page) {
  await hurryEyeTest(page)
  await app.openAs(member(171), { language: 'fr', link: 'kivomobile://eyecare/acuity' })
  await button(page, fr('eyecare:introduction.start')).click()
  await button(page, fr('eyecare:surveyEyesight.none')).click()
  await button(page, fr('eyecare:surveyNeedFollowUp.none')).click()
  await button(page, fr('eyecare:surveyDiabetes.none')).click()
  await button(page, fr('eyecare:chooseDistanceSetupFlow.manual.title')).click()
  await button(page, fr('eyecare:setupPhoneVertical.continue')).click()
}

const rowsRead = async (page: Page, eye: string) =>
  (await uploads(page)).flatMap(({ kind, fields }) =>
    kind === 'letters' && fields.eye === eye ? [fields] : [],
  )

test('rows of letters get smaller after each right one, and a wrong row is followed by another', async ({
  app,
  page,
}) => {
  await walkAway(app, page)
  const ready = true
  // Ready is accepted, the first row is wrong, and the last verdict holds for the rows after it,
  // also those of the right eye.
  await judge(page, ready, false, true)
  await answerUntil(page, page.getByRole('img', { name: fr('eyecare:testFlow.letters') }))
  await app.expectAccessible()
  await answerUntil(page, fr('eyecare:results.success.title'))

  const [left, right] = [await rowsRead(page, 'left'), await rowsRead(page, 'right')]
  // The wrong row of size 1 is followed by another of the same size. attempt_number counts on
  // through the sizes, while size_attempt_number is missing on the first row of a size and is 1 on
  // the repeated one.
  expect(
    left.map(({ size, attempt_number, size_attempt_number }) => [size, attempt_number, size_attempt_number]),
  ).toEqual([
    [1, 1, undefined],
    [1, 2, 1],
    [2, 3, undefined],
    [3, 4, undefined],
  ])
  // Nothing goes wrong here, so three rows are enough where the left eye took four.
  expect(right.map(({ size }) => size)).toEqual([1, 2, 3])
  const rows = [...left, ...right]
  // Seven rows, seven different sets of letters: neither the repeated size nor the other eye
  // brings back a row already read.
  expect(new Set(rows.map(({ letter_optotypes }) => letter_optotypes)).size).toBe(rows.length)
})

// The first row has an R.
test('a row with a missing letter is never judged', async ({ app, page }) => {
  // Set before the app opens, so that the image is missing from its first request on.
  await app.fault({ path: '/outside/assets/fr-web/eyecare/acuity/letters/R1.png', status: 404 })
  await walkAway(app, page)
  await answerUntil(page, fr('eyecare:errors.text'))
  await expect(shown(page, fr('eyecare:errors.text'))).toBeVisible()
  expect((await uploads(page)).map(({ kind }) => kind)).toEqual(['ready'])
})
