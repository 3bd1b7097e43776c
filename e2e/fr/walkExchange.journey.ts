/*
 * Spends berries on avatars, good causes and vouchers, and shows a new badge, checking the French
 * pages against the server's own record. The amounts build on what the members start with: 640
 * berries for member 101 and 120 for member 151. Within a test each purchase lowers the counter
 * that later lines expect, so steps can't be moved or dropped without changing the numbers after
 * them. Faults and double presses stand before the purchases, and heldOf then tells what was
 * really bought, worn or seen.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, pressTwice, shown, test, textsOf } from '../harness'
import { follow } from '../harness/arrivals'
import { browserBack } from '../harness/browserBack'
import { pressEscape } from '../harness/keyboard'
import { heldOf, openStepsAtNoon } from '../harness/walk'

const fr = textsOf('fr', 'fr')
const [camille, sofia] = [member(101), member(151)]
const STEPS = 'kivomobile://walk/steps'
const PURCHASES = '/gamification/purchases'
/**
 * The button on the page and the one that confirms in the dialog carry this same label, which is
 * why the second is looked for inside the dialog.
 */
const GIVE = fr('walkingChallenge:charityScreen.give', { berries: '100 baies' })

/**
 * Exact, because a name is otherwise matched as a part: 20 berries would also be found in "120
 * baies", and a purchase that took nothing would pass.
 */
const counter = (page: Page, berries: number) => button(page, `${berries} baies`, { exact: true })
const tab = (page: Page, name: 'charity' | 'voucher') =>
  page.getByRole('tab', { name: fr(`walkingChallenge:exchangeScreen.tabs.${name}`) })
/**
 * The label holds the price, so pressing it also checks what the app is about to charge.
 */
const accept = (page: Page, berries: string) =>
  button(page, fr('walkingChallenge:exchangeConfirmation.yes', { berries }))
const profile = (page: Page) => button(page, fr('walkingChallenge:stepsScreen.myProfile'))

test('berries buy an avatar and help a good cause once each, and every page tells the same', async ({
  app,
  page,
}) => {
  // Splitting gives one piece more than there are occurrences: two events leave three pieces, and
  // less one makes 2. It asks anew at each call, so it can be polled.
  const events = async () =>
    JSON.stringify(await app.outside('segment')).split('walking_challenge_warn_shop_launch').length - 1
  // The shop would take the place of the walk's own vouchers.
  await page.request.post('/local/fr/members/101/switches/no-shop', { failOnStatusCode: true })
  await openStepsAtNoon(app, page, camille)
  await counter(page, 640).click()

  await test.step('an avatar, which she wears at once', async () => {
    await button(page, 'Héron').click()
    await app.expectAccessible()
    await pressTwice(accept(page, '150 baies'))
    await expect(shown(page, fr('walkingChallenge:exchangeConfirmation.done'))).toBeVisible()
    // 640 less 150, taken once. A second purchase from the double press would leave 340.
    await expect(counter(page, 490)).toBeVisible()
    await expect(button(page, 'Héron')).toBeHidden()
    // Another avatar is still on offer, so the bought one has gone from a list that did load.
    await expect(button(page, 'Lynx')).toBeVisible()
    await app.expectAccessible()
  })
  await test.step('a gift', async () => {
    await tab(page, 'charity').click()
    await button(page, 'Des plages sans plastique').click()
    await expect(shown(page, '12 400 / 20 000')).toBeVisible()
    await app.expectAccessible()
    await button(page, GIVE).click()
    await pressTwice(page.getByRole('dialog').getByRole('button', { name: GIVE }))
    await expect(shown(page, fr('walkingChallenge:charityConfirmation.done'))).toBeVisible()
    // One gift of 100 moves both sums: 12 400 becomes 12 500 for the cause, and her 490 become
    // 390.
    await expect(shown(page, '12 500 / 20 000')).toBeVisible()
    await expect(counter(page, 390)).toBeVisible()
    await expect(
      heading(page, fr('walkingChallenge:charityScreen.contributors.title_other', { count: 6 })),
    ).toBeVisible()
    // Of these two contributors she must come first, as the first match in the page is the higher
    // one.
    await expect(shown(page, /^(Camille Moreau|Nadia Roche)$/).first()).toHaveText('Camille Moreau')
    // Her gifts are added up: 100 from before this test and the 100 just given.
    await expect(page.getByRole('img', { name: '200 baies' })).toBeVisible()
    await goBack(page)
  })
  await test.step('a word when vouchers can be had, which costs nothing', async () => {
    await tab(page, 'voucher').click()
    await button(page, '10\u00a0€').click()
    await app.expectAccessible()
    await pressTwice(button(page, fr('walkingChallenge:voucherDescription.confirm')))
    await expect(shown(page, fr('walkingChallenge:voucherDescription.toast'))).toBeVisible()
    // Polled, as the event may arrive after the message on the page. The double press must count
    // as one request, and the counter stays at 390.
    await expect.poll(events).toBe(1)
    await expect(counter(page, 390)).toBeVisible()
  })

  await test.step('the steps screen, the league and her profile agree', async () => {
    await goBack(page)
    await expect(counter(page, 390)).toBeVisible()
    await expect(profile(page).locator('img[src*="heron"]')).toBeVisible()
    await button(page, /Ligue Lumen/).click()
    // The exact name leaves out her row in the ranking, whose name begins with a number.
    const podium = page.getByRole('button', { name: 'Camille Moreau', exact: true }).last()
    await expect(podium.locator('img[src*="heron"]')).toBeVisible()
    await goBack(page)
    await profile(page).click()
    const portrait = button(page, fr('walkingChallenge:playerProfile.changeAvatar'))
    await expect(portrait.locator('img[src*="heron"]')).toBeVisible()
    await expect(page.getByRole('img', { name: '390 baies' }).last()).toBeVisible()
    await expect(shown(page, '200 baies offertes')).toBeVisible()
  })
  // In the order of spending. The first gift was there before the test; the avatar and the second
  // gift are new, and neither double press nor voucher has added an entry.
  expect((await heldOf(page, 101)).spent.map(({ code }) => code)).toEqual(['plages', 'heron', 'plages'])
})

test('a purchase that fails says so, one whose answer is lost isn’t made twice, and an avatar that stays off is kept', async ({
  app,
  page,
}) => {
  await app.store('browser:stepAccess', 'granted')
  // A category the app doesn't know must still open a usable exchange: the avatar is found without
  // choosing a tab.
  await app.openAs(camille, { language: 'fr', link: 'kivomobile://walk/exchange?category=unknown' })
  // Limited to POST and to one request, so reading the purchases isn't disturbed and the next
  // attempt gets through.
  const buy = { path: PURCHASES, method: 'POST', times: 1 }
  await app.fault({ ...buy, status: 500 })
  await button(page, 'Héron').click()
  await accept(page, '150 baies').click()
  await expect(shown(page, fr('walkingChallenge:exchangeScreen.failed'))).toBeVisible()
  await expect(counter(page, 640)).toBeVisible()

  await app.fault({ ...buy, cut: 'answer' })
  // Buying and wearing are two requests. The purchase is made though its answer is lost, while
  // putting the avatar on is refused, so she owns it and pays 150 but keeps her old look.
  await app.fault({ path: '/gamification/player', method: 'PATCH', status: 400, times: 1 })
  await button(page, 'Héron').click()
  await accept(page, '150 baies').click()
  await expect(shown(page, fr('walkingChallenge:exchangeConfirmation.notWorn'))).toBeVisible()
  await expect(counter(page, 490)).toBeVisible()
  await expect(button(page, 'Héron')).toBeHidden()
  const { characterId, spent } = await heldOf(page, 101)
  // Two entries are the earlier gift and this avatar; an app that bought again after the lost
  // answer would leave three.
  expect([characterId, spent.length]).toEqual(['loutre', 2])
})

test('whoever has few berries sees what they don’t buy, and an unknown cause has a way back', async ({
  app,
  page,
}) => {
  await openStepsAtNoon(app, page, sofia)
  await counter(page, 120).click()
  // It costs 150 and she has 120.
  await expect(button(page, 'Héron')).toBeDisabled()
  await follow(page, 'kivomobile://walk/charity?code=plages')
  await button(page, GIVE).click()
  await page.getByRole('dialog').getByRole('button', { name: GIVE }).click()
  await expect(counter(page, 20)).toBeVisible()
  // With 20 left of 120, the button can still be pressed, but explains what is missing instead of
  // asking to confirm.
  await button(page, GIVE).click()
  await expect(heading(page, fr('walkingChallenge:notEnoughBerriesModal.title'))).toBeVisible()
  await app.expectAccessible()
  await button(page, fr('walkingChallenge:common.continue')).click()

  await follow(page, 'kivomobile://walk/charity?code=unknown')
  await expect(shown(page, fr('commonMobile:errorScreen.gone'))).toBeVisible()
  await goBack(page)
  await expect(counter(page, 20)).toBeVisible()
})

test('a new badge waits for the steps screen, and returns until she has gone on from it', async ({
  app,
  page,
}) => {
  const badge = heading(page, '20 000 pas en un jour')
  await page.request.post('/local/fr/members/101/switches/walk-new-badge', { failOnStatusCode: true })
  // Held before the app opens, so the badge can't arrive until the sheet is up.
  const release = await app.hold({ path: '/gamification/badges/series' })
  await openStepsAtNoon(app, page, camille)

  await test.step('not over a sheet', async () => {
    await button(page, fr('walkingChallenge:feedback.cta')).click()
    await expect(page.getByRole('dialog')).toBeVisible()
    // Listening starts before the release, or the answer could pass unheard and the wait would
    // never end.
    const answered = page.waitForResponse((answer) => answer.url().includes('/badges/series'))
    await release()
    await answered
    await expect(page.getByRole('dialog')).toBeVisible()
    await expect(badge).toBeHidden()
    await pressEscape(page)
    // The badge was kept waiting, not lost: closing the sheet is enough to bring it up.
    await expect(badge).toBeVisible()
    await app.expectAccessible()
  })
  await test.step('left by Back, it returns with the next opening', async () => {
    await browserBack(page)
    await expect(profile(page)).toBeVisible()
    await expect(badge).toBeHidden()
    // Going back didn't count as having seen it, so a new opening shows it again.
    await app.open({ link: STEPS })
    await expect(badge).toBeVisible()
  })
  await test.step('continued, it is hers for good, although the server hears of it late', async () => {
    await app.fault({ path: '/gamification/badges/mark_as_displayed', status: 500, times: 1 })
    await pressTwice(button(page, fr('walkingChallenge:common.continue')))
    await expect(badge).toBeHidden()
    await app.open({ link: STEPS })
    // The first report failed, so the server still held the badge as new. Waiting until it no
    // longer does shows that the report was made again.
    await expect.poll(async () => (await heldOf(page, 101)).badges.some(({ isNew }) => isNew)).toBe(false)
    await expect(badge).toBeHidden()
    await profile(page).click()
    await expect(shown(page, '20 000 pas en un jour')).toBeVisible()
    await expect(shown(page, /^\d+ (fois|baies offertes)$/)).toHaveCount(4)
  })
})
