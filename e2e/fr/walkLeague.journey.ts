/*
 * Checks the weekly league as three kinds of walker see it: one who is ranked and withdraws, one
 * who joins a league still too small, and one who joins a full one. The steps screen's card is the
 * way in, and its numbers show the size of the league before and after. The last two tests begin
 * with openConsent, which starts the walk through the API and stops at the question of being
 * shown, so agreeing is left to the test.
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
import { pressEscape } from '../harness/keyboard'
import { storedAtSignIn } from '../harness/session'
import { openStepsAtNoon } from '../harness/walk'

const fr = textsOf('fr', 'fr')
const [camille, malik] = [member(101), member(140)]

const card = (page: Page) => button(page, /Ligue Lumen/)
/**
 * A row's name begins with the rank, or with "?" for a colleague without one. That sets it apart
 * from podium, whose buttons bear the name alone.
 */
const row = (page: Page, name: string) => button(page, new RegExp(`^[\\d?]+\\s*${name}`))
const agree = (page: Page) => button(page, fr('walkingChallenge:leaderboardConsent.cta'))
const podium = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last()

test('the league ranks those who agree, names the best inviter, and forgets whoever withdraws', async ({
  app,
  page,
}) => {
  await openStepsAtNoon(app, page, camille)
  await expect(card(page)).toContainText('3 / 7')
  await card(page).click()
  await expect(heading(page, 'Ligue Lumen')).toBeVisible()
  for (const name of ['Nadia Roche', 'Théo Garcin', 'Camille Moreau'])
    await expect(podium(page, name)).toBeVisible()
  await expect(row(page, 'Camille Moreau')).toContainText(/^3/)
  // A colleague without a rank is still listed by name, with both rank and steps hidden.
  await expect(row(page, 'Arthur Caron')).toHaveText(/^\?\s*Arthur Caron\s*\?$/)
  await expect(shown(page, /^17 collègues/)).toHaveCount(1)
  await expect(shown(page, /^100 baies/)).toHaveCount(1)
  await app.expectAccessible()

  await test.step('she looks at last week, and at who wears the crown', async () => {
    await button(page, fr('walkingChallenge:common.currentWeek')).click()
    await page.getByRole('radio').nth(1).click()
    await expect(row(page, 'Camille Moreau')).toContainText('57 945')
    await button(page, fr('walkingChallenge:leaderboardScreen.crown')).click()
    const sheet = page.getByRole('dialog')
    // The inviters stand in falling order, and she is addressed as "Vous". The optional spaces
    // allow for texts of neighbouring elements that run together.
    await expect(sheet).toContainText(/Nadia Roche\s*3 collègues\s*Vous\s*1 collègue/)
    await pressEscape(page)
    await expect(sheet).toBeHidden()
  })

  await test.step('a colleague has a page', async () => {
    await row(page, 'Nadia Roche').click()
    await expect(heading(page, 'Nadia Roche', { level: 1 })).toBeVisible()
    await expect(shown(page, '10 000 pas en un jour')).toBeVisible()
    await app.expectAccessible()
    await goBack(page)
  })

  await test.step('she withdraws in the settings', async () => {
    await row(page, 'Camille Moreau').click()
    await button(page, 'Réglages').click()
    const consent = page.getByRole('switch', { name: fr('walkingChallenge:playerSettings.league.title') })
    await consent.click()
    await expect(consent).not.toBeChecked()
    await goBack(page)
    // Waits until the settings have gone, so the second Back starts from her profile.
    await expect(consent).toBeHidden()
    await goBack(page)
    await expect(agree(page)).toBeVisible()
    await goBack(page)
    // Seven less herself leaves six, and she has no rank any more.
    await expect(card(page)).toContainText('? / 6')
    await card(page).click()
    await expect(agree(page)).toBeVisible()
  })
})

/** He has begun to walk, and hasn't been asked yet whether he wants to be shown. */
async function openConsent(app: Journey, page: Page) {
  const session = await storedAtSignIn(page.request, malik)
  // Swedish writes dates as 2024-03-09, in local time; toISOString would give the UTC day, which
  // can be another one near midnight.
  const day = new Date().toLocaleDateString('sv')
  const counts = { day_steps_count: 0, week_steps_count: 0, month_steps_count: 0, total_steps_count: 0 }
  await page.request.patch('/api/gamification/walking_challenge/progress', {
    headers: { Authorization: `Bearer ${session['@KivoMobile:token']}` },
    data: { day, start_date: day, ...counts },
    failOnStatusCode: true,
  })
  // Only after the start above, since the steps screen is for those who already walk.
  await openStepsAtNoon(app, page, malik)
  await card(page).click()
  await expect(agree(page)).toBeVisible()
}

test('a league that lacks one player keeps the middle free, and asks to invite', async ({ app, page }) => {
  await page.request.post(`/local/fr/members/${malik.id}/switches/walk-league-of-three`, {
    failOnStatusCode: true,
  })
  await openConsent(app, page)
  await app.expectAccessible()
  await app.fault({
    method: 'POST',
    path: '/gamification/walking_challenge/leaderboard_consent',
    status: 400,
    times: 1,
  })
  await agree(page).click()
  await expect(shown(page, fr('walkingChallenge:leaderboardConsent.failed'))).toBeVisible()

  // The fault served one request, so this consent is accepted.
  await pressTwice(agree(page))
  await expect(heading(page, /^Encore 1 collègue/)).toBeVisible()
  // He makes four; with one more colleague to come, the league is complete at five.
  for (const name of ['Nadia Roche', 'Théo Garcin', 'Camille Moreau', 'Malik Benali'])
    await expect(shown(page, name)).toBeVisible()
  await app.expectAccessible()
  await button(page, fr('walkingChallenge:leaderboardScreen.cta')).click()
  await expect(heading(page, fr('walkingChallenge:guidedInvite.title'))).toBeVisible()
  await goBack(page)
  await button(page, fr('walkingChallenge:common.later')).click()
  await expect(card(page)).toContainText('/ 4')
})

test('whoever agrees in a full league finds their own row', async ({ app, page }) => {
  await openConsent(app, page)
  await agree(page).click()
  // Stricter than being visible, which also holds for a row further down the page: the list has to
  // bring him into view.
  await expect(row(page, 'Malik Benali')).toBeInViewport()
  await goBack(page)
  // The seven of the full league and himself.
  await expect(card(page)).toContainText('/ 8')
})
