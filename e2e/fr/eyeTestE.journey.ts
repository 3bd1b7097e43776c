/*
 * Plays the eye test with the turning E: one run with a failing eye, three that break off without
 * a result, a new try after the first of these, and a refused microphone. learnTheWords brings
 * each test to the page before the distance set-up, and walkAway takes it from there. What the app
 * did is then read from three sides: the uploads that were judged, the analytics events and the
 * files left in storage. Faults and verdicts have to be in place before the answer they are meant
 * for is given.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Journey } from '../harness'
import { sendNotification } from '../harness/arrivals'
import { healthTab } from '../harness/clinic'
import { answerUntil, hurryEyeTest, judge, uploads, walkAway } from '../harness/eyeTest'
import { storedFiles } from '../harness/papers'
import { setAway } from '../harness/setAway'

const fr = textsOf('fr', 'fr')
const ADDRESS = '/eyecare/v2/visual-acuity/validate'

/** Her profile knows all that the test would ask, also that she wears glasses. */
async function putOnGlasses(page: Page) {
  await button(page, fr('eyecare:introduction.start')).click()
  await button(page, fr('eyecare:setupGlasses.continue')).click()
}

async function learnTheWords(app: Journey, page: Page) {
  await hurryEyeTest(page)
  await app.openAs(member(101), { language: 'fr', link: 'kivomobile://eyecare/acuity' })
  await putOnGlasses(page)
  await expect(heading(page, fr('eyecare:prepareRotatingTest.title'))).toBeVisible()
}

/**
 * The exact name matters: without it, an image whose longer name merely contains this text would
 * match too.
 */
const letterE = (page: Page) => page.getByRole('img', { name: fr('eyecare:testFlow.letterE'), exact: true })

/** Where the arms of the E on the screen point. */
const directionShown = (page: Page) =>
  letterE(page).evaluate((letter) => {
    // For a rotation, a is the cosine and b the sine. Unturned gives a = 1, right; a half turn a =
    // -1, left; a quarter turn clockwise b = 1, down, because y grows downwards on a screen.
    // Rounding is needed as the cosine of a quarter turn comes out as a tiny fraction, not as 0.
    const { a, b } = new DOMMatrix(getComputedStyle(letter).transform)
    return Math.round(a) ? (a > 0 ? 'right' : 'left') : b > 0 ? 'down' : 'up'
  })

/**
 * Leaves out the uploads of kind ready, which come before the first letter.
 */
const judged = async (page: Page, eye: string) =>
  (await uploads(page)).filter(({ kind, fields }) => kind === 'e' && fields.eye === eye)

/** The results of both eyes and of the whole test, as analytics got them. */
async function results(app: Journey) {
  const events = (await app.outside('segment')).map(({ body }) => body) as {
    event?: string
    properties?: { result?: string }
  }[]
  // A completed event without a result stays in the list as undefined, so it fails the comparisons
  // below instead of going unseen.
  return events.flatMap(({ event, properties }) =>
    event === 'acuity_test_completed' ? [properties?.result] : [],
  )
}

test('an eye that misses the largest E makes way for the other, and a check-up is advised', async ({
  app,
  page,
}) => {
  await learnTheWords(app, page)
  await app.expectAccessible()
  // The first verdict is for the ready answer, the next three for the left eye, which misses size
  // 1 three times. The last one holds for whatever follows, so the right eye gets through its nine
  // letters.
  await judge(page, true, false, false, false, true)
  await walkAway(page)

  await answerUntil(page, letterE(page))
  await app.expectAccessible()
  // Read while the first letter is still up, to be compared with what its upload says.
  const direction = await directionShown(page)
  await answerUntil(page, fr('eyecare:results.failure.title'))

  const left = await judged(page, 'left')
  expect(left.map(({ fields }) => fields.size)).toEqual([1, 1, 1])
  expect(left[0]!.fields.e_direction).toBe(direction)
  const right = await judged(page, 'right')
  expect(right.map(({ fields }) => fields.size)).toEqual([1, 1, 1, 2, 2, 2, 3, 3, 3])
  // Both eyes belong to one test, so their twelve uploads share a single id.
  expect(new Set([...left, ...right].map(({ fields }) => fields.test_correlation_id)).size).toBe(1)
  // In the order left eye, right eye, whole test: one failing eye makes the whole a failure.
  await expect.poll(() => results(app)).toEqual(['failure', 'success', 'failure'])
  expect(String(await storedFiles(page))).not.toContain('voice')

  await button(page, fr('eyecare:results.findOphthalmologist')).click()
  await expect(heading(page, 'Ophtalmo')).toBeVisible()
  await goBack(page)
  await expect(healthTab(page, fr)).toBeVisible()
})

/** The test has ended on its error page. */
async function expectNoResult(app: Journey, page: Page) {
  await answerUntil(page, fr('eyecare:errors.text'))
  // Waiting for the error event first gives the empty list of results its meaning. Read too early,
  // the list would be empty in a good run as well.
  await expect.poll(async () => JSON.stringify(await app.outside('segment'))).toContain('AcuityError')
  expect(await results(app)).toEqual([])
  await expect.poll(async () => String(await storedFiles(page))).not.toContain('voice')
}

test('a lost line ends the test without a result, and the next try shows that both eyes are fine', async ({
  app,
  page,
}) => {
  await learnTheWords(app, page)
  await walkAway(page)
  await answerUntil(page, letterE(page))
  // Nobody waits for this answer, as it is the first.
  await app.fault({ path: ADDRESS, cut: 'answer' })
  await expectNoResult(app, page)
  // Three letters of one size would decide about the eye, so the test must have stopped before the
  // third.
  expect((await judged(page, 'left')).length).toBeLessThan(3)

  // The fault would otherwise cut the answers of the second try too.
  await page.request.delete('/local/faults')
  await button(page, fr('eyecare:errors.button')).click()
  // The button on the error page leads back to the introduction, so the way in is walked again
  // from its start.
  await putOnGlasses(page)
  await walkAway(page)
  await answerUntil(page, fr('eyecare:results.success.title'))
  await expect.poll(() => results(app)).toEqual(['success', 'success', 'success'])
  await button(page, fr('eyecare:results.finish')).click()
  await expect(healthTab(page, fr)).toBeVisible()
})

test('a hidden page ends the test without a result', async ({ app, page }) => {
  await learnTheWords(app, page)
  await walkAway(page)
  await answerUntil(page, letterE(page))
  await setAway(page, true)
  await expectNoResult(app, page)
  // The page was hidden during the first letter, before an answer to it had been sent.
  expect(await judged(page, 'left')).toEqual([])
})

test('a page that opens over the test ends it without a result', async ({ app, page }) => {
  await learnTheWords(app, page)
  await walkAway(page)
  await answerUntil(page, letterE(page))
  await sendNotification(page, {
    name: 'mfa_operation_pending_push_notification',
    operation_id: 'a1',
    description: 'IBAN',
  })
  await button(page, fr('app:mfaPendingOperation.understood')).click()
  await expectNoResult(app, page)
})

test('a refused microphone says how to allow it before she walks away', async ({ app, page }) => {
  // Init scripts run when a page loads, so this must come before learnTheWords opens the app.
  // NotAllowedError is the name browsers give to a refused permission.
  await page.addInitScript(() => {
    navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('', 'NotAllowedError'))
  })
  await learnTheWords(app, page)
  await walkAway(page)
  await expect(shown(page, fr('eyecare:microphone.refused'))).toBeVisible()
  await app.expectAccessible()
  // Not even a ready answer has gone out.
  expect(await uploads(page)).toEqual([])
})
