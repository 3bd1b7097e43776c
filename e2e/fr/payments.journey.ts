import type { Page } from '@playwright/test'
import { formatDay } from '../../src/foundation/dates'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { pressNotification } from '../harness/arrivals'
import { paymentIntents, paymentSheet } from '../harness/payments'

const t = textsOf('fr', 'en')
const PAY = 'Pay €22.50 by card'
const HISTORY = '/users/101/billing_history'
const dayIn = (days: number) => new Date(Date.now() + days * 24 * 3600 * 1000)

/** What the server tells of Camille's option: its last debit failed. */
const pressRecovery = (page: Page) =>
  pressNotification(page, {
    name: 'news',
    redirect_screen: 'BillingRecovery',
    redirect_params: JSON.stringify({
      contractId: 451,
      contractType: 'policy_option',
      unpaidInvoiceStatus: {
        currentStep: 'not_in_recovery',
        nextStep: 'formal_notice_sent',
        nextStepDate: dayIn(6).toISOString().slice(0, 10),
      },
    }),
  })

async function openPayments(page: Page) {
  await page.getByRole('tab', { name: /^Profil/ }).click()
  await button(page, t('app:userProfileTabScreen.body.listItem.usefulDocuments.title')).click()
  await button(page, t('app:payments.title')).click()
}

test('a notification tells of a debt; its payment says why it failed, and is settled once by card', async ({
  app,
  page,
}) => {
  await app.stayInToday()
  await app.openAs(member(101), { language: 'en' })
  await expect(page.getByRole('tab', { name: /^Profil/ })).toBeVisible()
  await pressRecovery(page)
  await expect(shown(page, `a formal notice on ${formatDay(dayIn(6), 'date', 'en')}`)).toBeVisible()
  await expect(button(page, PAY)).toBeVisible()
  await app.expectAccessible()
  await goBack(page)

  await openPayments(page)
  await button(page, /€22.50.*Refused/).click()
  await app.expectAccessible()

  await test.step('what puts it right, and the invoice', async () => {
    await shown(page, 'Check or change them').click()
    await expect(page.getByRole('textbox', { name: 'IBAN' })).toBeVisible()
    await goBack(page)
    await button(page, t('app:paymentDetails.invoice'), { exact: true }).click()
    await expect(shown(page, t('app:invoiceStatus.unpaid'))).toBeVisible()
    await button(page, t('app:invoiceDetails.download')).click()
    await expect(page.locator('canvas').first()).toBeVisible()
    await goBack(page)
    await goBack(page)
  })

  await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
  await button(page, /^IBAN/).click()
  await expect(shown(page, t('app:paymentOptions.copied', { name: 'IBAN' }))).toBeVisible()
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/^FR\d{25}$/)

  await button(page, PAY).dblclick()
  await paymentSheet(page).close.click()
  await expect(button(page, PAY)).toBeEnabled()
  expect(await paymentIntents(page)).toMatchObject([{ status: 'open' }])

  await button(page, PAY).click()
  await expect(paymentSheet(page).validCard).toBeVisible()
  // The server may name the old sum for a while.
  const releases = [
    await app.hold({ path: '/policy_option_contracts/451/balance' }),
    await app.hold({ path: HISTORY }),
  ]
  await paymentSheet(page).validCard.click()
  await expect(shown(page, t('app:paymentOptions.awaited'))).toBeVisible()
  await expect(button(page, PAY)).toBeHidden()
  for (const release of releases) await release()
  await expect(shown(page, t('app:paymentOptions.awaited'))).toBeHidden()
  await expect(button(page, PAY)).toBeHidden()
  expect((await paymentIntents(page)).filter(({ status }) => status === 'paid')).toHaveLength(1)

  await goBack(page)
  await expect(page.getByRole('button', { name: /€22.50.*Paid/ })).toHaveCount(3)
  await pressRecovery(page)
  await expect(heading(page, t('app:billingRecovery.nothingDue.title'))).toBeVisible()
})

test('of two contracts, each failed payment asks for its own debt, until that is paid', async ({
  app,
  page,
}) => {
  const bill = (daysAgo: number, isRejected: boolean) =>
    page.request.post('/local/fr/bills', {
      data: { owner: 101, contractId: 999, contractType: 'health', premium: 7900, daysAgo, isRejected },
      failOnStatusCode: true,
    })
  await bill(12, true)
  await app.openAs(member(101), { language: 'en' })
  await openPayments(page)
  await button(page, /€79.*Refused/).click()
  await button(page, 'Pay €79 by card').click()
  await paymentSheet(page).validCard.click()
  await expect(button(page, 'Pay €79 by card')).toBeHidden()
  await goBack(page)

  await bill(6, false)
  await page.reload()
  await openPayments(page)
  await expect(button(page, /€79.*Paid/).first()).toBeVisible()
  await button(page, /€22.50.*Refused/).click()
  await button(page, PAY).click()
  await paymentSheet(page).validCard.click()
  await expect(button(page, PAY)).toBeHidden()
  expect((await paymentIntents(page)).map(({ amount, status }) => [amount, status])).toEqual([
    [7900, 'paid'],
    [2250, 'paid'],
  ])
})

test('a payment of a new kind is listed, and what can’t be loaded or paid says so', async ({ app, page }) => {
  await page.route(`**${HISTORY}`, async (route) => {
    const history = await (await route.fetch()).json()
    const strange = { ...history.payments[0], id: 1, contract_type: 'pet', type: 'cheque', status: 'lost' }
    await route.fulfill({ json: { ...history, payments: [strange, {}, ...history.payments] } })
  })
  await app.openAs(member(101), { language: 'en' })
  await expect(page.getByRole('tab', { name: /^Profil/ })).toBeVisible()
  await app.fault({ path: '/policy_option_contracts/451/balance', status: 400, times: 1 })
  await pressRecovery(page)
  await expect(heading(page, t('app:errorScreen.title'))).toBeVisible()
  await button(page, t('app:cta.retry')).click()
  await expect(button(page, PAY)).toBeVisible()
  await goBack(page)

  await openPayments(page)
  await expect(shown(page, t('commonMobile:incompleteNotice'))).toBeVisible()
  await button(page, /^Payment/).click()
  await expect(heading(page, /^Payment, .*€22.50/)).toBeVisible()
  await goBack(page)

  await app.fault({ path: '/policy_option_contracts/451/balance', status: 400, times: 1 })
  await button(page, /Incorrect bank account/).click()
  await button(page, t('app:cta.retry')).click()
  app.expectFailure(/Error making a Stripe payment/)
  await button(page, PAY).click()
  await paymentSheet(page).declinedCard.click()
  await expect(shown(page, t('app:cardPayment.failed'))).toBeVisible()
})
