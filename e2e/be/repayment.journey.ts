import type { Page } from '@playwright/test'
import { button, expect, heading, member, shown, test, textsOf } from '../harness'
import { pressNotification } from '../harness/arrivals'
import { pressEscape } from '../harness/keyboard'
import { bank, paymentIntents, paymentSheet } from '../harness/payments'

const nl = textsOf('be', 'nl')

const DETAILS = 'app:overpayment.details'
const SUCCESS = 'app:overpayment.cardOverpaymentSuccessfulScreen'
const INTENT = '/users/2102/create_overpayment_payment_intent'

const debt = (page: Page) => button(page, nl('app:careCaseJournal.overpayment.mutuality_correction.title'))
const byCard = (page: Page) => button(page, nl(`${DETAILS}.button.creditcard`))
const byBancontact = (page: Page) => button(page, nl(`${DETAILS}.button.bancontact`))
const failure = (page: Page) => shown(page, nl('app:cardPayment.failed'))
const success = (page: Page) => heading(page, nl(`${SUCCESS}.title`))
const statuses = async (page: Page) => (await paymentIntents(page)).map(({ status }) => status)

async function expectDebtGone(page: Page) {
  await expect(success(page)).toBeVisible()
  await button(page, nl(`${SUCCESS}.cta`)).click()
  await expect(button(page, nl('app:careCaseJournal.careType.medicines'))).toBeVisible()
  await expect(debt(page)).toBeHidden()
}

test.beforeEach(async ({ app, page }) => {
  await app.openAs(member(2101), { language: 'nl' })
  await debt(page).click()
})

test('a refusal at the bank leaves the debt; she comes back by the notification and pays', async ({
  app,
  page,
}) => {
  app.expectFailure(/Failed to confirm BanContact payment/)
  await expect(byBancontact(page)).toBeVisible()
  await expect(shown(page, '€ 18,60')).toBeVisible()
  await app.expectAccessible()
  await byBancontact(page).click()
  await bank(page).refuse.click()
  await expect(failure(page)).toBeVisible()
  await expect(success(page)).toBeHidden()

  await page.reload()
  await expect(debt(page)).toBeVisible()
  await pressNotification(page, { name: 'claim_overpayment', user_id: '2102' })
  await byBancontact(page).click()
  await bank(page).pay.click()
  await expect(success(page)).toBeVisible()
  await app.expectAccessible()
  await expectDebtGone(page)
  expect(await statuses(page)).toEqual(['refused', 'paid'])
  expect(JSON.stringify([await app.outside(), await app.storage()])).not.toContain('_secret_')
})

test('by card: a closed sheet says nothing, a failure does, and a double press pays once', async ({
  app,
  page,
}) => {
  await shown(page, nl(`${DETAILS}.why`)).click()
  await expect(shown(page, 'Het ziekenfonds heeft meer betaald')).toBeVisible()
  await pressEscape(page)

  await byCard(page).click()
  await paymentSheet(page).close.click()
  await expect(byBancontact(page)).toBeEnabled()
  await expect(failure(page)).toBeHidden()

  app.expectFailure(/Failed creating overpayment intent/)
  await app.fault({ path: INTENT, status: 400, times: 1 })
  await byCard(page).click()
  await expect(failure(page)).toBeVisible()

  const release = await app.hold({ path: INTENT })
  await byCard(page).dblclick()
  await expect(byBancontact(page)).toBeDisabled()
  await release()
  await paymentSheet(page).secureCard.click()
  await bank(page).pay.click()
  await expectDebtGone(page)
  expect(await statuses(page)).toEqual(['open', 'paid'])
})

test('when the app was ended at the bank, the balance decides what its link shows', async ({ page }) => {
  async function decideInTheBanksApp(decision: string) {
    await byBancontact(page).click()
    await bank(page).leaveApp.click()
    await button(page, decision).click()
  }

  await decideInTheBanksApp('Refuse')
  // The debt's own page, which the member had left for the bank.
  await expect(byBancontact(page)).toBeEnabled()
  await expect(success(page)).toBeHidden()

  await decideInTheBanksApp('Pay')
  await expectDebtGone(page)
  expect(await statuses(page)).toEqual(['refused', 'paid'])
})

test('the bank’s link tells the next member on this phone nothing', async ({ app, page }) => {
  await byBancontact(page).click()
  await bank(page).leaveApp.click()
  await page.waitForURL('**/outside/bank/*')
  const bankPage = page.url()
  await page.goto('/app')
  await page.getByRole('tab', { name: nl('app:tabProfile') }).click()
  await button(page, nl('app:logoutSubmit')).click()
  await expect(button(page, nl('app:logoutSubmit'))).toBeHidden()
  await app.openSignIn('be')
  await app.signIn(member(2110))

  await page.goto(bankPage)
  await button(page, 'Pay').click()
  await expect(shown(page, nl('app:careCaseJournal.noEvents')).or(success(page))).toBeVisible()
  await expect(success(page)).toBeHidden()
  expect(await statuses(page)).toEqual(['paid'])
})

test('a debt that was just paid isn’t asked for again while the insurer hasn’t heard of it', async ({
  app,
  page,
}) => {
  const answer = page.waitForResponse('**/overpayments/balance')
  await page.reload()
  await app.fault({ path: '/overpayments/balance', body: await (await answer).json() })
  await debt(page).click()
  await byCard(page).click()
  await app.fault({ path: '/outside/cards/confirm', cut: 'after', times: 2 })
  await paymentSheet(page).validCard.click()
  await expectDebtGone(page)
  await page.reload()
  await expect(button(page, nl('app:careCaseJournal.careType.medicines'))).toBeVisible()
  await expect(debt(page)).toBeHidden()
  await pressNotification(page, { name: 'claim_overpayment', user_id: '2102' })
  await expect(heading(page, nl(`${DETAILS}.none.title`))).toBeVisible()
  expect(await statuses(page)).toEqual(['paid'])
})
