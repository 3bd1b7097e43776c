/*
 * Drives a payment card and insurance cards through the app as a Spanish member would, in a
 * browser set to Madrid time. Most payment card tests start with openIrenesCard and go through
 * answerPrompt wherever the phone would check its owner. The small locators at the top are
 * functions of the page, so they are looked up afresh at each use. Server trouble is arranged with
 * app.fault before the press that should meet it.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Journey } from '../harness'
import { pressNotification } from '../harness/arrivals'
import { setAway } from '../harness/setAway'

// The clipboard permissions let the page's own readText answer; without them the checks of copied
// numbers would fail in the browser and not in the app.
test.use({ locale: 'es-ES', timezoneId: 'Europe/Madrid', permissions: ['clipboard-read', 'clipboard-write'] })

const t = textsOf('es', 'es')
const NUMBER = '5500 0000 0000 0004'

/**
 * A name matches as part of a label, and where several tabs fit, the last in the document is
 * taken.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).last()
const cardsTab = (page: Page) => tab(page, t('app:cards.title'))
const sheet = (page: Page) => page.getByRole('dialog')
const clipboard = (page: Page) => page.evaluate(() => navigator.clipboard.readText())
const pin = (page: Page) => shown(page, '2580', { exact: true })
const lockedTag = (page: Page) => shown(page, t('app:paymentProfile.cardDetails.locked'), { exact: true })
const action = (page: Page, name: 'details' | 'lock' | 'unlock' | 'settings') =>
  button(page, t(`app:paymentProfile.actions.${name}`), { exact: true })

/** The page's stand-in for the phone's prompt has the sensor first, then the way out. */
const answerPrompt = (page: Page, isOwner: boolean) =>
  page
    .getByRole('alertdialog')
    .getByRole('button')
    .nth(isOwner ? 0 : 1)
    .click()

/**
 * Leaves member 6105 on her card, past the first greeting. It returns after the server has
 * answered the onboarding POST, so a test can go on or reload without racing that call.
 */
async function openIrenesCard(app: Journey) {
  await app.openAs(member(6105))
  await cardsTab(app.page).click()
  // The wait is set up before the click and awaited after it, because a response that came earlier
  // would go unseen and the wait would time out.
  const recorded = app.page.waitForResponse(
    (answer) => answer.request().method() === 'POST' && /onboarding_status/.test(answer.url()),
  )
  await button(app.page, t('app:paymentProfile.firstTimeGreeting.cta')).click()
  await recorded
}

test('the PIN shows for eight seconds, only to the phone’s owner, and is kept nowhere', async ({
  app,
  page,
}) => {
  // Collects the address of each request that mentions "reveal", so that a refused prompt can be
  // shown to have asked the server nothing.
  const asked: string[] = []
  page.on('request', (request) => request.url().includes('reveal') && asked.push(request.url()))
  // The clock has to be in place before the app loads, so that the app's timers run on it and
  // runFor can move them.
  await page.clock.install()
  await openIrenesCard(app)
  await expect(button(page, t('app:paymentProfile.pinAlert.action'))).toBeVisible()
  await app.expectAccessible()
  await action(page, 'settings').click()
  const showPin = button(page, t('app:paymentProfile.cardSettings.viewCardPinTitle'))

  await showPin.click()
  await answerPrompt(page, false)
  await expect(sheet(page)).toBeHidden()
  expect(asked).toEqual([])

  // Ten seconds pass with the prompt still open, longer than the PIN is shown. If the count began
  // at the press, the PIN would be gone before the owner answered.
  await showPin.click()
  await page.clock.runFor(10_000)
  await answerPrompt(page, true)
  // The seconds behind the prompt haven't counted. The clock also runs by itself.
  await expect(pin(page)).toBeVisible()
  // The range leaves room for up to three seconds that slip by between the prompt and this check.
  await expect(sheet(page)).toContainText(/[5-8] segundos/)
  // Leaving the app hides the PIN and coming back shows it again, as long as its seconds aren't
  // over.
  await setAway(page, true)
  await expect(pin(page)).toBeHidden()
  await setAway(page, false)
  await expect(pin(page)).toBeVisible()
  // Eight seconds cover whatever is left of the count, so the sheet must close by itself.
  await page.clock.runFor(8000)
  await expect(sheet(page)).toBeHidden()
  await goBack(page)
  await expect(button(page, t('app:paymentProfile.pinAlert.action'))).toBeHidden()

  await action(page, 'details').click()
  await answerPrompt(page, true)
  // The year after "5/" is left open, while the order of the values is fixed.
  await expect(sheet(page)).toContainText(new RegExp(`${NUMBER}.*5/\\d\\d.*314.*481 205`))
  await app.expectAccessible()
  await button(page, t('app:paymentProfile.cardDetails.cardNumber')).click()
  // The copy has the digits without the spaces of NUMBER. Writing to the clipboard takes a moment,
  // hence the poll.
  await expect.poll(() => clipboard(page)).toBe('5500000000000004')
  await setAway(page, true)
  await expect(sheet(page)).not.toContainText(/5500|314|481/)
  await setAway(page, false)
  await expect(sheet(page)).toContainText(NUMBER)

  await page.clock.runFor(5000)
  // Waiting for the holder's name proves that storage has been written. Otherwise the check for
  // secrets below could pass on a store that is still empty.
  await expect.poll(async () => JSON.stringify(await app.storage())).toContain('IRENE IGLESIAS')
  const kept = JSON.stringify([await app.storage(), await app.outside()])
  // Stored values may be JSON inside JSON, where the closing quote is escaped: 2580 then ends in
  // \" and not in ". The \\* accepts any number of backslashes, and " ?" finds the numbers with or
  // without their space.
  expect(kept).not.toMatch(/"2580\\*"|5500 ?0000|481 ?205|RevealPublicKey|encrypted_/)

  await page.reload()
  await cardsTab(page).click()
  await expect(action(page, 'details')).toBeVisible()
  await expect(sheet(page)).toBeHidden()
})

test('Irene is led away from her card’s number, and the phone asks again when she is back', async ({
  app,
  page,
}) => {
  await openIrenesCard(app)
  // Works the second time only if the prompt comes up again, since answerPrompt needs a button in
  // it to click.
  const reveal = async () => {
    await action(page, 'details').click()
    await answerPrompt(page, true)
    await expect(sheet(page)).toContainText(NUMBER)
  }
  await reveal()
  await pressNotification(page, { name: 'news', redirect_screen: 'Profile' })
  await expect(button(page, t('app:logoutSubmit'))).toBeVisible()
  await goBack(page)
  await expect(action(page, 'details')).toBeVisible()
  await expect(sheet(page)).toBeHidden()
  await reveal()
})

test('the card is locked and unlocked, and always shows the server’s state', async ({ app, page }) => {
  await openIrenesCard(app)
  const path = '/users/6105/lock_payment_card/*'
  const confirm = button(page, t('app:paymentProfile.cardLockInfo.lock_card'))
  // The fault holds for one call. The sheet must stay open after it, as the next confirm is
  // pressed without opening the sheet again.
  await app.fault({ path, status: 400, times: 1 })
  await action(page, 'lock').click()
  await confirm.click()
  await expect(shown(page, t('app:paymentProfile.notLocked'))).toBeVisible()
  await expect(lockedTag(page)).toBeHidden()

  // The server locks the card, and its answer is lost.
  await app.fault({ path, cut: 'after' })
  await confirm.click()
  await expect(sheet(page)).toBeHidden()
  await expect(lockedTag(page)).toBeVisible()

  // With the card's own path answering 403, the tag still has to go once the card is unlocked.
  await app.fault({ path: '/users/6105/payment_card', status: 403 })
  await action(page, 'unlock').click()
  await expect(lockedTag(page)).toBeHidden()

  await action(page, 'settings').click()
  await button(page, t('app:paymentProfile.cardSettings.replaceCardTitle')).click()
  await button(page, t('app:paymentProfile.cardReplace.cta')).click()
  await page.getByLabel('Tu mensaje').click()
  await expect(page.getByLabel('Tu mensaje')).toHaveValue(t('app:paymentProfile.cardReplace.intercom'))
  await expect(page.getByLabel('Tu mensaje')).toBeFocused()
})

for (const fault of [
  { path: '/healthy_benefits/cards/pan_reveal_public_key', status: 403 },
  {
    path: '/healthy_benefits/cards/*/reveal_pan',
    body: { encrypted_data: 'ab'.repeat(32), password: '481205' },
  },
])
  test(`a bad answer to ${fault.path} shows an error, and the next opening starts over`, async ({
    app,
    page,
  }) => {
    app.expectFailure(/Error occured when fetching and decrypting card PAN/)
    await openIrenesCard(app)
    await app.fault({ ...fault, times: 1 })
    // The first round meets the single fault and expects the error; the second finds the server
    // well and expects the number. Going back in between closes the sheet, so the second opening
    // starts from nothing.
    for (const text of [t('app:somethingWentWrong'), NUMBER]) {
      await action(page, 'details').click()
      await answerPrompt(page, true)
      await expect(sheet(page)).toContainText(text)
      await goBack(page)
    }
  })

test('a mother copies her child’s insurance number', async ({ app, page }) => {
  await app.openAs(member(6101))
  // A list in toHaveText fixes the number and order of the tabs as well as their names.
  await expect(page.getByRole('tablist').last().getByRole('tab')).toHaveText([
    /Salud/,
    /Reembolsos/,
    /Cobertura/,
    /Tarjetas/,
  ])
  await cardsTab(page).click()
  await tab(page, 'Leo').click()
  await app.expectAccessible()
  await button(page, 'Leo Molina Iglesias').click()
  await expect(shown(page, t('app:cardTabCopyNumberToast'))).toBeVisible()
  // The toast is awaited first, so one reading of the clipboard is enough.
  expect(await clipboard(page)).toBe('40 512 345 603')
})

test('who holds both kinds of card reaches them from the profile, and returns', async ({ app, page }) => {
  // The payment card is added before the app opens, so that it is there when the member's data is
  // first loaded.
  await page.request.post('/local/es/members/6101/payment-card')
  await app.openAs(member(6101))
  await button(page, t('app:topNavigation.profile')).click()
  await button(page, t('app:cards.title')).click()
  await expect(button(page, '40 512 345 601')).toBeVisible()
  await tab(page, t('app:profile.tabs.food_and_transportation')).click()
  await button(page, t('app:paymentProfile.firstTimeGreeting.cta')).click()
  await expect(shown(page, '•• 5100')).toBeVisible()
  await expect(sheet(page)).toBeHidden()
  await goBack(page)
  await expect(button(page, t('app:logoutSubmit'))).toBeVisible()
})

test('a member with meals alone has a virtual card, and nothing of an insurance', async ({ app, page }) => {
  await app.openAs(member(6109))
  await expect(page.getByRole('tab')).toHaveText([/Pagos/, /Beneficios/, /Tarjetas/])
  await cardsTab(page).click()
  await button(page, t('app:paymentProfile.firstTimeGreeting.cta')).click()
  await action(page, 'settings').click()
  await expect(heading(page, t('app:paymentProfile.cardSettings.title'))).toBeVisible()
  // A count of zero also holds on a screen that hasn't loaded, so the heading is awaited first.
  // The same goes for the check after the profile opens.
  await expect(shown(page, /PIN/)).toHaveCount(0)
  await goBack(page)
  await button(page, t('app:topNavigation.profile')).click()
  await expect(button(page, t('app:logoutSubmit'))).toBeVisible()
  await expect(shown(page, /familia|Documentos/i)).toHaveCount(0)
})
