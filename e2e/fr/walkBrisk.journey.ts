/*
 * Takes brisk walks of ten and twenty minutes without waiting for them. openSteps comes first, as
 * it installs the clock that the other steps move; begin then goes from an offer to a running
 * walk, walk supplies the steps, and a jump of the clock brings the end. The results on screen are
 * compared with the walks that the server holds for the member. Between them the journeys complete
 * a walk, stop one, fail one, lose an answer and sign out during a walk.
 */
import type { Page } from '@playwright/test'
import {
  button,
  expect,
  goBack,
  heading,
  member,
  pressTwice,
  shown,
  test,
  textsOf,
  type Journey,
} from '../harness'
import { follow } from '../harness/arrivals'
import { signOut } from '../harness/session'
import { setAway } from '../harness/setAway'
import { heldOf, walk } from '../harness/walk'

const fr = textsOf('fr', 'fr')
const STEPS = 'kivomobile://walk/steps'
const NOTIFICATION = fr('walkingChallenge:brisk.completionNotification.title')

const offer = (page: Page, duration: number) =>
  button(page, fr('walkingChallenge:brisk.card.title', { duration }))
const start = (page: Page) => button(page, fr('walkingChallenge:brisk.startScreen.start'))
const started = (page: Page) => button(page, fr('walkingChallenge:brisk.card.inProgressTitle'))

/** Camille stands on the steps screen at noon, on a clock that the journey moves. */
async function openSteps(app: Journey, page: Page) {
  await app.outside() // the samples are dated by the real day
  await page.clock.install({ time: new Date().setHours(12, 0, 0, 0) })
  // Granted before the app opens, so the steps screen has its access from the start.
  await app.store('browser:stepAccess', 'granted')
  await app.openAs(member(101), { language: 'fr', link: STEPS })
}

/**
 * Ends when the time left is on screen. Two presses on start must give one countdown, and its five
 * seconds pass on the clock that openSteps installed, so this can't be called before it.
 */
async function begin(page: Page, duration: number) {
  await offer(page, duration).click()
  await pressTwice(start(page))
  await expect(button(page, fr('walkingChallenge:brisk.startScreen.cancel'))).toBeVisible()
  await page.clock.runFor(5000)
  await expect(shown(page, fr('walkingChallenge:brisk.mainScreen.timeLeft'))).toBeVisible()
}

test('ten minutes that a reload and a closed page don’t stop end in berries and a longer streak', async ({
  app,
  page,
}) => {
  await openSteps(app, page)
  await test.step('she cancels once, then walks', async () => {
    await offer(page, 10).click()
    await app.expectAccessible()
    await start(page).click()
    await button(page, fr('walkingChallenge:brisk.startScreen.cancel')).click()
    await goBack(page)
    await begin(page, 10)
    await walk(page, 1150)
    // The space in the number is a no-break one, written as an escape because the eye can't tell
    // it from a plain one.
    await expect(shown(page, '1\u00a0150 pas')).toBeVisible()
    await app.expectAccessible()
  })
  await test.step('half way, the time left outlasts a reload', async () => {
    await page.clock.fastForward('05:00')
    await app.open({ link: STEPS })
    // Some seconds had already passed before the jump of five minutes, so a little less than half
    // of the ten is left: 04 and any number of seconds.
    await expect(started(page)).toContainText(/Encore 04:\d\d/)
  })
  await test.step('the notification leads to the second goal', async () => {
    await goBack(page)
    // Together with the first five minutes this makes 10:10, just past the end of the walk, which
    // falls while she is away from the steps screen.
    await page.clock.fastForward('05:10')
    await button(page, NOTIFICATION).click()
    // The 1 150 steps in ten minutes reach the second goal, and 15 berries go with it.
    await expect(shown(page, '15 baies')).toBeVisible()
    await expect(
      page.getByRole('img', { name: fr('walkingChallenge:brisk.result.goalsReached', { score: 2 }) }),
    ).toBeVisible()
    await app.expectAccessible()
  })
  await test.step('her streak grows, and there is no second walk today', async () => {
    await button(page, fr('walkingChallenge:common.continue')).click()
    await expect(shown(page, fr('walkingChallenge:streakScreen.title_other'))).toBeVisible()
    // Nothing is pressed on the streak screen. It gives way to the steps screen by itself once the
    // clock has moved on.
    await page.clock.runFor(10_000)
    await expect(shown(page, fr('walkingChallenge:stepsScreen.dailyChallenges'))).toBeVisible()
    await expect(offer(page, 10)).toBeHidden()
    await expect(started(page)).toBeHidden()
    // The day depends on when the journey runs, so any text will do. One entry shows that neither
    // the reload nor the return recorded the walk twice.
    expect((await heldOf(page, 101)).walks).toEqual([{ day: expect.any(String), steps: 1150, type: '10min' }])
  })
})

test('a walk can be stopped or too slow, and one whose answer is lost waits for its member', async ({
  app,
  page,
}) => {
  await openSteps(app, page)
  await test.step('stopped, after the phone was put away before its start', async () => {
    await offer(page, 10).click()
    await start(page).click()
    await expect(button(page, fr('walkingChallenge:brisk.startScreen.cancel'))).toBeVisible()
    // The cancel button shows that the walk hasn't begun. Here it begins while the phone is away,
    // without the jump of the clock that begin makes.
    await setAway(page, true)
    await expect(shown(page, fr('walkingChallenge:brisk.mainScreen.timeLeft'))).toBeVisible()
    await setAway(page, false)
    await button(page, fr('walkingChallenge:brisk.mainScreen.stop')).click()
    await app.expectAccessible()
    await button(page, fr('walkingChallenge:brisk.stopModal.stop')).click()
    await expect(offer(page, 20)).toBeVisible()
  })
  await test.step('too slow, seen from the steps screen', async () => {
    await begin(page, 10)
    // 999 steps in ten minutes are too few, where 1 150 reached the second goal in the journey
    // above.
    await walk(page, 999)
    await goBack(page)
    await page.clock.fastForward('10:00')
    await started(page).click()
    await expect(heading(page, fr('walkingChallenge:brisk.result.failure.title'))).toBeVisible()
    await button(page, fr('walkingChallenge:common.continue')).click()
    await expect(offer(page, 10)).toBeVisible()
    // A failed walk isn't recorded and doesn't use up the day. That is why an offer is there again
    // for the walk of twenty minutes below.
    expect((await heldOf(page, 101)).walks).toEqual([])
  })
  await test.step('lost', async () => {
    await begin(page, 20)
    await walk(page, 2000)
    // Set before the time runs out, as the end of the walk sends it. The server records the walk
    // though the app misses the answer, so trying again must still leave one entry.
    await app.fault({ path: '/gamification/walking_challenge/brisk', cut: 'answer', times: 1 })
    await page.clock.fastForward('20:00')
    await expect(shown(page, '20 baies')).toBeVisible()
    expect((await heldOf(page, 101)).walks).toHaveLength(1)
  })
  await test.step('its berries wait with those that she hadn’t picked yet', async () => {
    await button(page, fr('walkingChallenge:common.continue')).click()
    await expect(shown(page, fr('walkingChallenge:streakScreen.title_other'))).toBeVisible()
    await page.clock.runFor(10_000)
    await button(page, fr('walkingChallenge:gauge.tooltip')).click()
    // The 20 berries of this walk are part of the 120. The rest were waiting before it.
    await expect(heading(page, /^120 /)).toBeVisible()
  })
})

test('a walk ends with its member’s sign-out, and tells the next one nothing', async ({ app, page }) => {
  await openSteps(app, page)
  await begin(page, 10)
  await walk(page, 1150)
  await goBack(page)
  await goBack(page)
  await signOut(page, fr)
  // Waits until the tabs are gone, so the sign-in below doesn't start while the sign-out is still
  // going on.
  await expect(page.getByRole('tab')).toHaveCount(0)
  await app.openSignIn('fr')
  await app.signIn(member(151))
  await follow(page, STEPS)
  await expect(offer(page, 10)).toBeVisible()
  await expect(offer(page, 20)).toBeVisible()
  // One minute more than the ten of the walk, so a notification left over from the first member
  // would have come by now.
  await page.clock.runFor('11:00')
  await expect(button(page, NOTIFICATION)).toBeHidden()
  await expect(offer(page, 10)).toBeVisible()
  // The unfinished walk is recorded for neither of them, though its 1 150 steps would have been
  // enough.
  expect([(await heldOf(page, 101)).walks, (await heldOf(page, 151)).walks]).toEqual([[], []])
})
