/*
 * Covers a walker's own page and what hangs on it: avatar, settings, leaving, the crown, and the
 * end of a walk by staff. Most changes are refused once before they succeed, and heldOf compares
 * the page with what the server kept. The first test is one long session that ends by leaving the
 * walk, so that step has to stay last. Another test changes members without reloading, to show
 * that memory left by one walker doesn't reach the next.
 */
import type { Page } from '@playwright/test'
import { signInLinks } from '../../local-server/people'
import { button, expect, goBack, heading, member, pressTwice, shown, test, textsOf } from '../harness'
import { follow } from '../harness/arrivals'
import { watchOutgoingLinks } from '../harness/outgoingLinks'
import { signOut } from '../harness/session'
import { heldOf } from '../harness/walk'

const fr = textsOf('fr', 'fr')
const en = textsOf('fr', 'en')
const [camille, sofia] = [member(101), member(151)]
const STEPS = 'kivomobile://walk/steps'

/**
 * Matches the beginning only, so a switch may have further text in its name after the title.
 */
const toggle = (page: Page, name: string) => page.getByRole('switch', { name: new RegExp(`^${name}`) })
const portrait = (page: Page) => button(page, fr('walkingChallenge:playerProfile.changeAvatar'))
const settings = (page: Page) => button(page, fr('ondrel:NavButton.settings'))

/**
 * Works only where step access hasn't been stored beforehand; otherwise the app has no reason to
 * ask.
 */
async function answerAboutSteps(page: Page, answer: 'buttonPositive' | 'buttonNegative') {
  await button(page, fr('walkingChallenge:authorizationScreen.cta')).click()
  const name = fr(`walkingChallenge:authorizationRationale.${answer}`)
  await page.getByRole('alertdialog').getByRole('button', { name, exact: true }).click()
}

test('a walker who keeps her steps to herself changes her avatar and her settings, and leaves', async ({
  app,
  page,
}) => {
  // Watching begins before the app opens. The same list fills up as links leave, which is why
  // polling it further down works.
  const opened = await watchOutgoingLinks(page)
  await app.openAs(sofia, { language: 'fr', link: STEPS })
  await answerAboutSteps(page, 'buttonNegative')
  await expect(shown(page, fr('walkingChallenge:stepsScreen.unableToAccessSteps'))).toBeVisible()
  await shown(page, 'réglages de Santé').last().click()
  await expect.poll(() => opened).toContainEqual(expect.stringMatching(/^app-prefs:/i))

  await button(page, fr('walkingChallenge:stepsScreen.myProfile')).click()
  await expect(heading(page, 'Sofia', { level: 1 })).toBeVisible()
  await app.expectAccessible()

  await test.step('her avatar, at the second try', async () => {
    const choose = button(page, fr('walkingChallenge:avatar.choose'), { exact: true })
    await portrait(page).click()
    await page.getByRole('radio', { name: 'Renard' }).click()
    await app.fault({ method: 'PATCH', path: '/gamification/player', status: 400, times: 1 })
    await choose.click()
    await expect(shown(page, fr('walkingChallenge:avatar.failed'))).toBeVisible()
    // The refusal must not leave the avatar half changed: the server still holds none.
    expect((await heldOf(page, 151)).characterId).toBeNull()
    // Pressed without picking again, so the choice has to survive the failure.
    await choose.click()
    await expect(portrait(page).locator('img[src*="renard"]')).toBeVisible()
    expect((await heldOf(page, 151)).characterId).toBe('renard')
  })

  await test.step('her settings, which tell what the server holds', async () => {
    await settings(page).click()
    const league = toggle(page, fr('walkingChallenge:playerSettings.league.title'))
    await app.fault({ path: '/gamification/walking_challenge/leaderboard_consent', status: 400, times: 1 })
    await league.click()
    await expect(shown(page, fr('walkingChallenge:playerSettings.failed'))).toBeVisible()
    // The switch falls back to what the server holds, which is still her consent. The next press
    // is therefore again one that withdraws it.
    await expect(league).toBeChecked()
    await league.click()
    await expect(league).not.toBeChecked()

    const reminder = button(page, new RegExp(`^${fr('walkingChallenge:playerSettings.reminder.title')}`))
    const morning = fr('walkingChallenge:reminderModal.morning')
    await reminder.click()
    await app.fault({ path: '/gamification/walking_challenge/reminder', status: 400, times: 1 })
    await button(page, morning, { exact: true }).click()
    await expect(shown(page, fr('walkingChallenge:reminderModal.failed'))).toBeVisible()
    // The choice stays open after the failure and can be pressed again. The name is exact because
    // the reminder button comes to contain this word too.
    await button(page, morning, { exact: true }).click()
    await expect(reminder).toContainText(morning)

    const notifications = toggle(page, fr('walkingChallenge:playerSettings.notifications.title'))
    await notifications.click()
    // Turning notifications off asks first; staying must leave the switch on.
    await button(page, fr('walkingChallenge:notificationSettings.stay')).click()
    await expect(notifications).toBeChecked()
    await notifications.click()
    await button(page, fr('walkingChallenge:notificationSettings.leave')).click()
    await expect(notifications).not.toBeChecked()
    await app.expectAccessible()
    // The page could show changes it never saved, so the three settings are read from the server
    // as well.
    expect(await heldOf(page, 151)).toMatchObject({
      hasGivenConsentForWalkingLeaderboard: false,
      hasWalkNotifications: false,
      walkReminder: 'morning',
    })
  })

  await test.step('leaving, which ends her brisk walk too, on the front page', async () => {
    const startOfWalk = 'BRISK_WALK_STARTED_AT'
    // Puts a brisk walk under way by its stored start time, so that there is one for leaving to
    // end.
    await page.evaluate((key) => localStorage.setItem(key, new Date().toISOString()), startOfWalk)
    const path = '/gamification/walking_challenge/progress'
    const leave = button(page, fr('walkingChallenge:terminationConfirmation.yes'))
    let departures = 0
    // The count goes up only if both conditions hold. Listening starts before the first attempt,
    // so refused and repeated requests are counted as well.
    page.on('request', (one) => one.method() === 'DELETE' && one.url().endsWith(path) && departures++)

    await button(page, fr('walkingChallenge:playerSettings.leave')).click()
    await app.fault({ method: 'DELETE', path, status: 400, times: 1 })
    await leave.click()
    await expect(shown(page, fr('walkingChallenge:terminationConfirmation.failed'))).toBeVisible()
    await app.fault({ method: 'DELETE', path, cut: 'answer', times: 1 })
    // The second press adds no request of its own, or the count below would be higher than three.
    await pressTwice(leave)
    await expect(heading(page, fr('walkingChallenge:splashScreen.title'))).toBeVisible()
    // One was refused; of the next, the answer was lost, so it left twice.
    expect(departures).toBe(3)
    expect((await heldOf(page, 151)).walkStartDate).toBeNull()
    // Leaving has removed the start time from the phone, not just the walk from the server.
    expect(await page.evaluate((key) => localStorage.getItem(key), startOfWalk)).toBeNull()
    await goBack(page)
    await expect(page.getByRole('tab', { name: fr('app:tabs.profile') })).toBeVisible()
  })
})

test('whoever wears the crown finds the league behind it, and a badge that failed to load can be tried again', async ({
  app,
  page,
}) => {
  // Puts her at the top of the inviters with four accepted invitations, whatever the server holds,
  // so that her page shows the crown.
  const crowned = { player_id: 'pl-101', app_user_id: '101', name: 'Camille Moreau', accepted_invites: 4 }
  await app.fault({
    path: '/gamification/walking_challenge/invites_stats',
    body: { top_inviters: [crowned], current_user_accepted_invites: 4 },
  })
  const badges = { path: '/gamification/badges/series' }
  // Without a limit of times, the refusal lasts until it is replaced below, and the page has to
  // offer a retry.
  await app.fault({ ...badges, status: 400 })
  await app.store('browser:stepAccess', 'granted')
  await app.openAs(camille, { language: 'fr', link: STEPS })
  await button(page, fr('walkingChallenge:stepsScreen.myProfile')).click()
  await expect(button(page, fr('app:cta.retry'))).toBeVisible()
  // Set for the same path but without a status, so that the retry brings the badges.
  await app.fault({ ...badges, delay: 0 })
  await button(page, fr('app:cta.retry')).click()
  await expect(shown(page, 'Grand cœur')).toBeVisible()

  await button(page, new RegExp(`^${fr('walkingChallenge:playerProfile.youHaveTheCrown')}`)).click()
  await expect(page.getByRole('dialog')).toBeVisible()
  // The first Back closes just the dialog and shows the league beneath; the second returns to her
  // page.
  await goBack(page)
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(shown(page, 'Nadia Roche')).not.toHaveCount(0)
  await goBack(page)
  await expect(heading(page, 'Camille', { level: 1 })).toBeVisible()
})

test('nothing of one walker shows for the next member on the phone', async ({ app, page }) => {
  await app.store('browser:stepAccess', 'granted')
  await app.openAs(sofia, { language: 'fr', link: STEPS })
  await button(page, fr('walkingChallenge:stepsScreen.myProfile')).click()
  await expect(page.getByRole('img', { name: '120 baies' }).last()).toBeVisible()
  // The first Back leaves the profile for the steps screen, the second leaves the walk.
  await goBack(page)
  await goBack(page)
  await signOut(page, fr)

  // Without a reload, which would empty the memory.
  await expect(page.getByRole('tab')).toHaveCount(0)
  await follow(page, signInLinks.fr!)
  await app.signIn(camille)
  // With these answers held back, whatever the steps screen shows of a walker can only come from
  // memory.
  const release = await app.hold({ path: '/gamification/*' })
  await follow(page, STEPS)
  // Checked first: it proves that the screen is waiting for its data, without which the absence of
  // the other name would prove little.
  await expect(page.getByRole('progressbar')).not.toHaveCount(0)
  await expect(shown(page, 'Sofia')).toHaveCount(0)
  await release()
  // Once the answers are in, name, berries and avatar must be her own: 640, where the walker
  // before her had 120.
  await button(page, fr('walkingChallenge:stepsScreen.myProfile')).click()
  await expect(heading(page, 'Camille', { level: 1 })).toBeVisible()
  await expect(page.getByRole('img', { name: '640 baies' }).last()).toBeVisible()
  await expect(portrait(page).locator('img[src*="loutre"]')).toBeVisible()
})

test('staff end a walk from the profile tab, as long as there is one', async ({ app, page }) => {
  const terminate = button(page, 'Terminate Walking challenge')
  // This link turns on the staff tools, which the profile tab then lists.
  await app.openAs(camille, { language: 'en', link: 'kivomobile://dogfood-on' })
  await page.getByRole('tab', { name: en('app:tabs.profile') }).click()
  await terminate.click()
  // The tools have gone from view, so the confirmation is pressed on the page that followed.
  await expect(button(page, 'Gamification Debug')).toBeHidden()
  await button(page, en('walkingChallenge:terminationConfirmation.yes')).click()
  await expect(heading(page, en('walkingChallenge:splashScreen.title'))).toBeVisible()
  await goBack(page)
  // Exact, since "Terminate Walking challenge" contains the same words. The entry to the walk
  // remains, while the one that ends it goes with the walk.
  await expect(button(page, 'Walking challenge', { exact: true })).toBeVisible()
  await expect(terminate).toBeHidden()
})
