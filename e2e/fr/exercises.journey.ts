/*
 * Two journeys play breathing exercises under a stopped browser clock, so that seconds can be
 * counted exactly. stopAtFirstBreath holds back the content, freezes time and lets the content in;
 * the tests then move the clock by hand and check the instruction and the time left. Once the
 * clock runs freely again, reportsOf shows what analytics received.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Journey } from '../harness'

const t = textsOf('fr', 'fr')
const camille = member(101)
const linkTo = (id: string) => `kivomobile://breathing-exercise?id=${id}`

const tabs = (page: Page) => page.getByRole('tab', { name: t('app:tabs.profile') })
/** It stands there twice: once for screen readers. */
const instruction = (page: Page, step: string, time: number) =>
  shown(page, t(`commonMobile:breathing.instruction.${step}`, { time })).first()

/** Stops the clock at the first breath: `begin` opens the exercise, whose content comes only then. */
async function stopAtFirstBreath(app: Journey, begin: () => Promise<void>, firstSeconds: number) {
  const { page } = app
  // The hold must come before begin; otherwise the exercise could start on real time before the
  // clock is in place.
  const release = await app.hold({ path: '/outside/content' })
  await begin()
  await expect(page.getByTestId('back_button').last()).toBeVisible()
  await page.clock.install()
  // The clock can only be paused at a time still to come, hence the ten seconds of margin.
  await page.clock.pauseAt(Date.now() + 10_000)
  await release()
  // Creeps forward 10 ms of page time per try until the first inhale shows, so the count starts
  // within a few milliseconds of the breath. isVisible answers at once, and toPass does the
  // repeating.
  await expect(async () => {
    await page.clock.runFor(10)
    expect(await instruction(page, 'inhale', firstSeconds).isVisible()).toBe(true)
  }).toPass({ intervals: [20] })
}

/** What analytics has heard of exercises. */
const reportsOf = async (app: Journey) =>
  (await app.outside('segment'))
    .map(({ body }) => body as { event?: string; properties?: object })
    .filter(({ event }) => event?.startsWith('meditation_breathing_exercise'))

test('a link leads through the sign-in to an exercise, which plays and closes by itself', async ({
  app,
  page,
}) => {
  await stopAtFirstBreath(
    app,
    async () => {
      await app.open({ country: 'fr', language: 'fr', link: linkTo('b-2') })
      await app.signIn(camille)
    },
    1,
  )
  await expect(heading(page, 'Une respiration', { level: 1 })).toBeVisible()
  // One second of inhaling ends here and the exhale starts at 2. Two seconds later the display is
  // at 0:00, and one more second closes the exercise.
  await page.clock.runFor(1000)
  await expect(instruction(page, 'exhale', 2)).toBeVisible()
  await page.clock.runFor(2000)
  await expect(shown(page, '0:00')).toBeVisible()
  await expect(button(page, t('player:play'), { exact: true })).toBeDisabled()
  await page.clock.runFor(1000)
  await expect(tabs(page)).toBeVisible()
  await page.clock.resume()

  const about = { exercise: 'Une respiration', exerciseType: 'breathing' }
  // The list must match in length and order: one start at 0, then one finish at 1, and no skip
  // between them.
  await expect
    .poll(() => reportsOf(app))
    .toEqual([
      expect.objectContaining({
        event: 'meditation_breathing_exercise_started',
        properties: expect.objectContaining({ ...about, percentCompleted: 0 }),
      }),
      expect.objectContaining({
        event: 'meditation_breathing_exercise_done',
        properties: expect.objectContaining({ ...about, percentCompleted: 1 }),
      }),
    ])
})

test('an exercise that is left after a quarter reports that once', async ({ app, page }) => {
  await stopAtFirstBreath(app, () => app.openAs(camille, { language: 'fr', link: linkTo('b-1') }), 4)
  // One minute played with 3:00 left makes 60 of 240 seconds, the 0.25 expected in the report
  // below.
  await page.clock.runFor(60_000)
  await expect(shown(page, '3:00')).toBeVisible()
  await button(page, t('player:pause'), { exact: true }).click()
  await expect(button(page, t('player:play'), { exact: true })).toBeVisible()
  await page.clock.resume()
  await app.expectAccessible()
  await goBack(page)
  await expect(tabs(page)).toBeVisible()
  await expect
    .poll(async () => (await reportsOf(app)).filter(({ event }) => event?.endsWith('skipped')))
    .toEqual([expect.objectContaining({ properties: expect.objectContaining({ percentCompleted: 0.25 }) })])
})
