/*
 * Leads a member from the front page of the walking challenge to the steps screen, once through
 * the whole activation and once with some of its pages left out. The page's clock starts at noon
 * and is moved by hand, walk supplies the steps, and heldOf shows what the server holds in the
 * end. The parts of the first journey build on each other and can't change places: the berries for
 * joining and for the challenge add up to the total that its last part expects.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, pressTwice, shown, test, textsOf } from '../harness'
import { healthTab } from '../harness/clinic'
import { pressByKeyboard, pressEscape } from '../harness/keyboard'
import { heldOf, stepsToday, walk } from '../harness/walk'

const fr = textsOf('fr', 'fr')
const malik = member(140)
const FRONT_PAGE = 'kivomobile://walking_challenge'
const FLAG = { name: 'walk_activation_v2' }

const goOn = (page: Page) => button(page, fr('walkingChallenge:common.continue'))
const later = (page: Page) => button(page, fr('walkingChallenge:common.later'), { exact: true })
const frontPage = (page: Page) => heading(page, fr('walkingChallenge:activation.title'))
const page2 = (page: Page) => heading(page, fr('walkingChallenge:activation.screen6.title'))
const page3 = (page: Page) => heading(page, fr('walkingChallenge:activation.screen7.title'))
/**
 * The suffix names the plural form outright, so count only fills in the number.
 */
const berries = (page: Page, count: number) =>
  button(page, fr('walkingChallenge:common.berries_other', { count }), { exact: true })
const challenge = (page: Page) =>
  button(page, fr('walkingChallenge:activation.screen8.challenge1.title', { steps: 30 }))
const startingIn = (page: Page) =>
  shown(page, fr('walkingChallenge:activation.challengeProgressScreen.startingIn'))
const cancel = (page: Page) => button(page, fr('walkingChallenge:activation.challengeProgressScreen.cancel'))

test('whoever joins walks 30 steps at once, and has 80 berries, an avatar and one start', async ({
  app,
  page,
}) => {
  test.slow()
  await app.outside() // the samples are dated by the real day
  // setHours returns milliseconds, which the clock takes as its time. Starting at noon keeps the
  // moved seconds within the real day, to which the samples belong. The clock comes before openAs,
  // so the app never starts on another time.
  await page.clock.install({ time: new Date().setHours(12, 0, 0, 0) })
  await page.request.post('/local/fr/members/140/flags', { data: FLAG, failOnStatusCode: true })
  await app.openAs(malik, { language: 'fr', link: FRONT_PAGE })

  await test.step('joining earns 50 berries, which the keyboard can pick', async () => {
    await expect(frontPage(page)).toBeVisible()
    // The second press must not join him twice. The count of starts at the end of the journey
    // would show it.
    await pressTwice(goOn(page))
    await button(page, fr('walkingChallenge:authorizationScreen.cta')).click()
    await button(page, fr('walkingChallenge:authorizationRationale.buttonPositive'), { exact: true }).click()
    await expect(heading(page, /6\s240/)).toBeVisible()
    await app.expectAccessible()
    await pressByKeyboard(button(page, fr('walkingChallenge:gauge.tooltip')))
    await expect(heading(page, /^50 /)).toBeVisible()
    // Runs the page's timers through two seconds, so nothing has to be waited for in real time.
    await page.clock.runFor(2000)
    await goOn(page).click()
    await expect(page2(page)).toBeVisible()
  })

  await test.step('back at the front page, he goes on where he left, without a second start', async () => {
    await goOn(page).click()
    await expect(page3(page)).toBeVisible()
    await app.expectAccessible()
    // Two steps back from the third page reach the front page. From there he continues at the
    // second page and doesn't meet the authorization again.
    await goBack(page)
    await goBack(page)
    await expect(frontPage(page)).toBeVisible()
    await goOn(page).click()
    await expect(page2(page)).toBeVisible()
    await goOn(page).click()
    await expect(page3(page)).toBeVisible()
    await goOn(page).click()
    await expect(berries(page, 50)).toBeVisible()
    await app.expectAccessible()
  })

  await test.step('he cancels the challenge once, then walks it, with a look at the list on the way', async () => {
    await button(page, fr('walkingChallenge:activation.screen8.challenge3.title')).click()
    await expect(shown(page, fr('walkingChallenge:activation.screen8.locked'))).toBeVisible()
    await challenge(page).click()
    await expect(startingIn(page)).toBeVisible()
    await app.expectAccessible()
    // Cancelled during the countdown, the challenge can be chosen again and counts down anew.
    await cancel(page).click()
    await challenge(page).click()
    await expect(startingIn(page)).toBeVisible()
    // Takes the countdown to its end. The walk below begins only once it is gone.
    await page.clock.runFor(5000)
    await expect(startingIn(page)).toBeHidden()
    await walk(page, 20)
    await expect(shown(page, '20', { exact: true })).toBeVisible()
    await app.expectAccessible()
    await goBack(page)
    // A challenge under way opens at its 20 steps again, with no new countdown.
    await challenge(page).click()
    await expect(shown(page, '20', { exact: true })).toBeVisible()
  })

  await test.step('the answer to the last step is lost, and its 30 berries still come once', async () => {
    // Set before the last steps, because 20 + 10 = 30 completes the challenge and sends the
    // achievement. With the method given, other requests to this path are left alone.
    await app.fault({ method: 'POST', path: '/gamification/achievements', cut: 'answer', times: 1 })
    await walk(page, 10)
    await expect(heading(page, fr('walkingChallenge:activation.challengeResultScreen.title'))).toBeVisible()
    await app.expectAccessible()
    await button(page, fr('walkingChallenge:activation.challengeResultScreen.cta')).click()
    await expect(heading(page, /^30 /)).toBeVisible()
    await page.clock.runFor(5000)
  })

  await test.step('he meets the league, and puts off the avatar', async () => {
    await app.expectAccessible()
    await button(page, fr('walkingChallenge:activation.leaderboardScreen.cta')).click()
    await expect(heading(page, 'Ligue Lumen')).toBeVisible()
    await goOn(page).click()
    // Escape closes the avatar's sheet without an answer, so the page behind it can open the sheet
    // again. Only then is the choice put off, with two presses that must count as one.
    await pressEscape(page)
    await goOn(page).click()
    await pressTwice(later(page))
    // The 30 steps of the challenge come on top of the 6 240 seen at the start.
    await expect(stepsToday(page, '6 270')).toBeVisible()
    // 50 for joining and 30 for the challenge. A reward given twice after the lost answer would
    // show as 110.
    await expect(berries(page, 80)).toBeVisible()
  })

  // He chose no avatar but holds one all the same. It can be either of the two, and it may reach
  // the server after the screen has changed.
  await expect.poll(async () => (await heldOf(page, 140)).characterId).toMatch(/^(loutre|renard)$/)
  expect((await heldOf(page, 140)).starts).toHaveLength(1)
  await goBack(page)
  await expect(healthTab(page, fr)).toBeVisible()
})

test('pages without content are left out, and a chosen avatar is worn', async ({ app, page }) => {
  await app.outside()
  await page.clock.install({ time: new Date().setHours(12, 0, 0, 0) })
  await page.request.post('/local/fr/members/151/flags', { data: FLAG, failOnStatusCode: true })
  // Stored before the app opens, so no authorization page comes between the front page and the
  // second page.
  await app.store('browser:stepAccess', 'granted')
  await app.openAs(member(151), { language: 'fr', link: FRONT_PAGE })
  // With no leaderboard to show, the way goes from the challenges to the avatar without the
  // league's page.
  await app.fault({ path: '/gamification/walking_challenge/leaderboards', status: 404 })

  // Sofia walks already: she has no berries to pick.
  await goOn(page).click()
  await expect(page2(page)).toBeVisible()
  await goOn(page).click()
  await expect(page3(page)).toBeVisible()
  await goOn(page).click()
  await button(page, fr('walkingChallenge:activation.screen8.discoverLater')).click()
  await button(page, fr('walkingChallenge:activation.tryAvatarModal.cta')).click()
  await page.getByRole('radio', { name: 'Renard' }).click()
  await button(page, fr('walkingChallenge:avatar.choose'), { exact: true }).click()
  await expect(stepsToday(page, '6 240')).toBeVisible()
  // She was walking before she came here, so going through the pages must not record a start.
  const { characterId, starts } = await heldOf(page, 151)
  expect({ characterId, starts }).toEqual({ characterId: 'renard', starts: [] })
})
