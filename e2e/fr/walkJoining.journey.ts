/*
 * Follows members into the walking challenge: a colleague who joins by invitation, a walker who
 * sees the joining pages again, and two members before the launch. A start is a PATCH to PROGRESS,
 * and heldOf lists the starts the server recorded, so the tests can tell a start made once from
 * one repeated or never made. In the first test the copied invitation passes from one member to
 * the other on the same phone, and both then collect their berries from the mascot. Signing out
 * between members is therefore part of the path.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, pressTwice, shown, test, textsOf } from '../harness'
import { follow } from '../harness/arrivals'
import { healthTab } from '../harness/clinic'
import { pressEscape } from '../harness/keyboard'
import { signOut } from '../harness/session'
import { heldOf, stepsToday } from '../harness/walk'

const fr = textsOf('fr', 'fr')
const [camille, malik, sofia, yanis] = [member(101), member(140), member(151), member(171)]
const STEPS = 'kivomobile://walk/steps'
const FRONT_PAGE = 'kivomobile://walking_challenge'
const PROGRESS = '/gamification/walking_challenge/progress'

const goOn = (page: Page) => button(page, fr('walkingChallenge:common.continue'))
const frontPage = (page: Page) => heading(page, fr('walkingChallenge:splashScreen.title'))
const mascot = (page: Page) => button(page, fr('walkingChallenge:gauge.tooltip'))
/**
 * Exact, since a name is otherwise matched as a part and 50 would also be found in 150.
 */
const berries = (page: Page, count: number) =>
  button(page, fr('walkingChallenge:common.berries_other', { count }), { exact: true })

/**
 * Picking a picture isn't enough; the choice counts once it is confirmed, which leads on to the
 * question of how they heard of the walk.
 */
async function takeAvatar(page: Page, name: string) {
  await page.getByRole('radio', { name }).click()
  await button(page, fr('walkingChallenge:avatar.choose'), { exact: true }).click()
}

/** A league rests from Sunday evening to Monday morning. */
const atNoon = (page: Page) => page.clock.setSystemTime(new Date().setHours(12, 0, 0, 0))

test('a colleague joins by an invitation, and both earn berries', async ({ app, page, context }) => {
  // Triples the time allowed, as three sign-ins follow one another here.
  test.slow()
  // The page reads the clipboard below, which the browser refuses without this permission.
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await atNoon(page)
  await app.openAs(camille, { language: 'fr', link: 'kivomobile://walk/invite' })
  await button(page, fr('walkingChallenge:guidedInvite.copy')).click()
  await expect(shown(page, fr('walkingChallenge:guidedInvite.copied'))).toBeVisible()
  // The link is used just as the app copied it, so a wrong invitation would fail the colleague's
  // part.
  const invitation = await page.evaluate(() => navigator.clipboard.readText())
  await expect(page.getByRole('img', { name: fr('walkingChallenge:guidedInvite.code') })).toBeVisible()
  await app.expectAccessible()
  await button(page, fr('walkingChallenge:guidedInvite.done')).click()
  await signOut(page, fr)

  await test.step('he signs in and joins, though a first start fails and the answer to the second is lost', async () => {
    // Opened while nobody is signed in: the invitation has to outlast the sign-in, after which the
    // front page appears.
    await app.open({ link: invitation })
    await app.signIn(malik)
    await expect(frontPage(page)).toBeVisible()
    await app.expectAccessible()
    // The rays behind the trophy reach over the edge, which must not make the page wider.
    expect(await page.evaluate(() => document.documentElement.scrollWidth - innerWidth)).toBe(0)
    await app.fault({ method: 'PATCH', path: PROGRESS, status: 400, times: 1 })
    await goOn(page).click()
    // Closing what the first press opened must leave the page usable, so the same button is
    // pressed again.
    await pressEscape(page)
    await goOn(page).click()
    await button(page, fr('walkingChallenge:authorizationScreen.cta')).click()
    await button(page, fr('walkingChallenge:authorizationRationale.buttonPositive'), { exact: true }).click()
    await expect(shown(page, fr('walkingChallenge:splashScreen.startFailed'))).toBeVisible()
    // The refused start left nothing behind, so the single start expected below can come from the
    // second attempt alone.
    expect((await heldOf(page, 140)).starts).toEqual([])

    await app.fault({ method: 'PATCH', path: PROGRESS, cut: 'answer', times: 1 })
    // Steps were allowed in the first attempt, so this one goes straight on to the avatar. Neither
    // the double press nor the lost answer may lead to another start.
    await pressTwice(goOn(page))
    await takeAvatar(page, 'Renard')
    await button(page, fr('walkingChallenge:howDidYouHearScreen.options.colleague')).click()
    await button(page, fr('walkingChallenge:inviteScreen.skip')).click()
    await expect(stepsToday(page, '6 240')).toBeVisible()
    // The list must match in length, so this allows exactly one start. It still carries the code
    // of the invitation after the sign-in and the failed attempt.
    expect(await heldOf(page, 140)).toMatchObject({
      characterId: 'renard',
      starts: [{ referral_code: 'CAMILLE7', day_steps_count: 6240 }],
    })
  })

  await test.step('his berries, and one step back out of the walk', async () => {
    await mascot(page).click()
    await expect(heading(page, /^50 /)).toBeVisible()
    await expect(berries(page, 50)).toBeVisible()
    // One step is enough because the joining pages no longer lie behind the steps screen.
    await goBack(page)
    await expect(healthTab(page, fr)).toBeVisible()
    await signOut(page, fr)
  })

  await test.step('hers', async () => {
    await app.store('browser:stepAccess', 'granted')
    await app.open({ link: STEPS })
    await app.signIn(camille)
    await expect(berries(page, 640)).toBeVisible()
    await mascot(page).click()
    await expect(heading(page, /^200 /)).toBeVisible()
    await expect(shown(page, '2x')).toBeVisible()
    // 640 and the 200 for her invitation make 840.
    await expect(berries(page, 840)).toBeVisible()
  })
})

test('whoever walks already sees the pages again without a second start, and one step back leaves the walk', async ({
  app,
  page,
}) => {
  await atNoon(page)
  // She has allowed steps already, so the front page leads to the avatar without asking.
  await app.store('browser:stepAccess', 'granted')
  await app.openAs(sofia, { language: 'fr', link: STEPS })
  await button(page, fr('walkingChallenge:stepsScreen.myProfile')).click()
  await expect(heading(page, 'Sofia', { level: 1 })).toBeVisible()

  await follow(page, FRONT_PAGE)
  await goOn(page).click()
  await takeAvatar(page, 'Renard')
  await button(page, fr('walkingChallenge:howDidYouHearScreen.none')).click()
  await app.expectAccessible()
  await button(page, fr('walkingChallenge:inviteScreen.cta')).click()
  await button(page, fr('walkingChallenge:guidedInvite.done')).click()
  await expect(stepsToday(page, '6 240')).toBeVisible()
  // She went through the same pages as a newcomer, yet no start was sent.
  expect((await heldOf(page, 151)).starts).toEqual([])
  await goBack(page)
  await expect(healthTab(page, fr)).toBeVisible()
})

test('before the launch, the front page takes names for the waiting list or tells the day', async ({
  app,
  page,
}) => {
  // The launch date and the "6 jours" on the page are both counted from today, so the day mustn't
  // turn in between.
  await app.stayInToday()
  const launch = new Date()
  // Days past the end of a month roll over: 28 January plus 6 becomes 3 February.
  launch.setDate(launch.getDate() + 6)
  await app.openAs(yanis, { language: 'fr', link: FRONT_PAGE })
  await expect(shown(page, fr('walkingChallenge:splashScreen.titlePrelaunchSoon'))).toBeVisible()
  await app.expectAccessible()
  await pressTwice(button(page, fr('walkingChallenge:splashScreen.waitingListCTA')))
  await expect(shown(page, fr('walkingChallenge:splashScreen.waitingListRegistered'))).toBeVisible()
  await expect(page.getByRole('tab', { name: fr('app:tabs.profile') })).toBeVisible()
  // Counts the event's name in everything sent outside; the pieces of the split are one more than
  // the events.
  const signUps = async () =>
    JSON.stringify(await app.outside()).split('walking_challenge_waiting_list').length - 1
  await expect.poll(signUps).toBe(1)
  await signOut(page, fr)

  // Switched on for member 140 alone, who is told the day instead of being offered the waiting
  // list.
  await page.request.post('/local/fr/members/140/switches/walk-launch-soon', { failOnStatusCode: true })
  await app.openAs(malik, { language: 'fr' })
  await healthTab(page, fr).click()
  await button(page, /6 jours/).click()
  const weekday = launch.toLocaleDateString('fr-FR', { weekday: 'long' })
  await expect(heading(page, new RegExp(weekday), { level: 1 })).toBeVisible()
  await expect(button(page, fr('walkingChallenge:splashScreen.waitingListCTA'))).toBeHidden()
})
