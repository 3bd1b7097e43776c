/*
 * Follows a member through changing accounts, signing a mandate, saving a card and paying back
 * debts. The tests press through the app, and hold, cut or fail answers at chosen moments to see
 * whether it waits, recovers or says what went wrong. Afterwards many of them read the signatures
 * or payment intents, because a screen alone can't show that a payment was taken once. Amounts on
 * screen are in euros, those of the intents in cents. The order of steps matters throughout: a
 * fault or hold has to be in place before the press that meets it.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { follow, pressNotification } from '../harness/arrivals'
import { bank, decidePayment, paymentIntents, paymentSheet, slowBank } from '../harness/payments'
import { signatures, signingPage } from '../harness/signing'

const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]
const ON_FILE = 'FR7630006000011234567890189'
const [FIRST, SECOND] = ['FR1420041010050500013M02606', 'DE89370400440532013000']
const ROW = 'app:updateBankingInfoScreen.selectOptionItem.title'
const OVERPAYMENTS = 'kivomobile://insurance/overpayments'
const BALANCES = '/users/101/claims_balances_public'

const ibanField = (page: Page) => page.getByRole('textbox', { name: 'IBAN' })
/**
 * Leaves out intents that are open or refused and gives the amounts in cents, so a payment of €24
 * appears as 2400.
 */
const paid = async (page: Page) =>
  (await paymentIntents(page)).filter(({ status }) => status === 'paid').map(({ amount }) => amount)

/** The app starts anew, and the member comes back to what they owe. */
async function restart(page: Page) {
  await page.reload()
  // Waits until the app has started before handing it the link. The pattern fits the French and
  // the English name of the tab.
  await expect(page.getByRole('tab', { name: /^Profil/ })).toBeVisible()
  await follow(page, OVERPAYMENTS)
}

async function openBankDetails(page: Page, name: string) {
  await page.getByRole('tab', { name: /^Profil/ }).click()
  await button(page, name).click()
}

test('a member changes both accounts, and signs the mandate at the second try', async ({ app, page }) => {
  await app.openAs(member(101), { language: 'en' })
  await openBankDetails(page, 'Bank details')
  await button(page, en(`${ROW}.third`)).click()
  for (const [iban, error] of [
    [ON_FILE.toLowerCase(), 'sameIban'],
    ['FR7630006000011234567890188', 'invalidIban'],
  ] as const) {
    await ibanField(page).fill(iban)
    await ibanField(page).press('Enter')
    await expect(shown(page, en(`app:formIban.errorMessage.${error}`))).toBeVisible()
  }
  await ibanField(page).fill(FIRST)
  await button(page, 'Save').click()
  // The success screen shows the account in groups of four characters, whereas it was typed
  // without spaces.
  await expect(shown(page, 'FR14 2004 1010 0505 0001 3M02 606')).toBeVisible()
  await button(page, 'OK', { exact: true }).click()
  // This account changes without a signature; the other one, below, needs a mandate.
  expect(await signatures(page)).toEqual([])

  await button(page, 'Bank details').click()
  await button(page, en(`${ROW}.first`)).click()
  await ibanField(page).fill(SECOND)
  // Pressed twice, yet one mandate may result: the list at the end holds one canceled signature
  // from this try and one signed from the next.
  await button(page, 'Continue').dblclick()
  await signingPage(page).cancel.click()
  await expect(shown(page, en('app:updateBillingIbanScreen.unsigned'))).toBeVisible()

  // The account is on file by now, and must not be refused for that, even after leaving the flow.
  await goBack(page)
  await expect(shown(page, en('app:updateBankingInfoScreen.unsigned'))).toBeVisible()
  await button(page, en(`${ROW}.first`)).click()
  await ibanField(page).fill(SECOND)
  await button(page, 'Continue').click()
  await signingPage(page).sign.click()
  await expect(shown(page, 'DE89 3704 0044 0532 0130 00')).toBeVisible()
  await button(page, 'OK', { exact: true }).click()

  await button(page, 'Bank details').click()
  // The buttons name the last four digits: 2606 from the first account, 3000 from the second.
  await expect(button(page, '2606, last digits')).toBeVisible()
  await expect(button(page, '3000, last digits')).toBeVisible()
  await expect(shown(page, en('app:updateBankingInfoScreen.unsigned'))).toBeHidden()
  await app.expectAccessible()
  expect((await signatures(page)).map(({ status }) => status)).toEqual(['canceled', 'signed'])
})

test('a mandate or a signing page that fails says so, and can be tried again', async ({ app, page }) => {
  await app.openAs(member(101), { language: 'fr' })
  await openBankDetails(page, 'Coordonnées bancaires')
  await button(page, fr(`${ROW}.first`)).click()
  // Both faults are set at once but strike in turn. The first press fails on the mandate, the
  // second gets past it and meets the broken signing page, and the refresh then finds the page
  // working.
  await app.fault({ path: '/sepa_signed_documents', status: 400, times: 1 })
  await app.fault({ path: '/outside/web/document-signing/*', status: 500, times: 1 })
  await ibanField(page).fill(SECOND)
  await button(page, 'Continuer').click()
  await expect(shown(page, fr('frShared:apiError.invalidData'))).toBeVisible()
  await button(page, 'Continuer').click()
  await expect(shown(page, fr('app:webviewErrorScreen.body.paragraph.first'))).toBeVisible()
  await button(page, fr('app:cta.refresh')).click()
  await signingPage(page).sign.click()
  await expect(heading(page, fr('app:updateBillingIbanNavigator.title.updateIbanSuccess'))).toBeVisible()
})

test('a new bank card shows once the server reports it', async ({ app, page }) => {
  await app.openAs(member(171), { language: 'fr' })
  await openBankDetails(page, 'Coordonnées bancaires')
  await button(page, /4242/).click()
  await button(page, fr('app:updatePaymentCardScreen.cta')).click()
  await paymentSheet(page).validCard.click()
  await expect(heading(page, fr('app:updatePaymentCardSuccessScreen.title.second'))).toBeVisible()
  // The card on file ended in 4242, so 4444 can't be left over from before.
  await expect(shown(page, '**** 4444')).toBeVisible()
})

test('from a claim, a member pays her own debt and part of her partner’s', async ({ app, page }) => {
  await app.openAs(member(101), {
    language: 'en',
    link: 'https://kivo.example/app/dashboard/care-event/9007',
  })
  await button(page, /overpaid/i).click()
  await button(page, 'What happens next?').click()
  await button(page, en('app:overpayment.modal.details.button')).click()
  await expect(shown(page, '€115 to pay back for Julien')).toBeVisible()
  // The sums belong together: €150 overpaid less €35 withheld leaves the €115 asked for above.
  await expect(shown(page, 'We overpaid €150. We have already withheld €35')).toBeVisible()
  await app.expectAccessible()

  await button(page, 'Pay back €24').dblclick()
  await paymentSheet(page).close.click()
  // The double press made a single intent, and closing the sheet leaves it open and unpaid.
  expect(await paymentIntents(page)).toMatchObject([{ status: 'open' }])

  await button(page, 'Pay back €24').click()
  // Holds the balances back before the card is confirmed. The app then knows of the payment while
  // its list still shows the debt, and the button has to stay busy so that €24 isn't paid again.
  const release = await app.hold({ path: BALANCES })
  await paymentSheet(page).validCard.click()
  await button(page, en('app:overpayment.modal.backToBalances')).click()
  await expect(shown(page, en('app:overpayment.modal.reimburse.awaited'))).toBeVisible()
  await expect(button(page, 'Pay back €24')).toHaveAttribute('aria-busy', 'true')
  await release()
  await expect(shown(page, 'Nothing to pay back for Camille')).toBeVisible()

  await shown(page, 'Choose an amount').click()
  const amount = page.getByRole('textbox', { name: 'Amount in euros' })
  // One cent below the least amount and one cent above the debt. The upper bound of €114 leaves
  // €1, which can still be paid on its own.
  for (const wrong of ['0.99', '115.01']) {
    await amount.fill(wrong)
    await amount.press('Enter')
    await expect(shown(page, 'Enter €115, or an amount between €1 and €114.')).toBeVisible()
  }
  await amount.fill('15')
  await button(page, 'Pay back €15').click()
  await paymentSheet(page).validCard.click()
  await button(page, en('app:overpayment.modal.backToBalances')).click()
  // €115 less the €15 just paid.
  await expect(button(page, 'Pay back €100')).toBeVisible()
  expect(await paid(page)).toEqual([2400, 1500])
})

test('two debts pressed at once open one sheet, and a page that was left opens none', async ({
  app,
  page,
}) => {
  await app.openAs(member(101), { language: 'en', link: OVERPAYMENTS })
  const his = button(page, 'Pay back €115')
  // His intent is held while hers goes ahead, so his answer arrives when the sheet is already open
  // for €24. It must not open a second one.
  let release = await app.hold({ path: '/users/102/create_overpayment_intent' })
  await his.click()
  await button(page, 'Pay back €24').click()
  await expect(paymentSheet(page).dialog).toBeVisible()
  await release()
  // One busy button is left, the one whose sheet is open; the other must be released although its
  // payment never started.
  await expect(page.locator('[aria-busy=true]')).toHaveCount(1)
  await paymentSheet(page).close.click()

  release = await app.hold({ path: '/users/102/create_overpayment_intent' })
  await his.click()
  // Opens the details of the debt and so leaves the page while the answer is still on its way.
  await button(page, /€150/).click()
  await release()
  // Has to come before the check of the sheet: a hidden sheet would pass at once, even if the late
  // answer hadn't been dealt with yet.
  await expect(page.locator('[aria-busy=true]')).toHaveCount(0)
  await expect(paymentSheet(page).dialog).toBeHidden()
})

test('a payment whose answer is lost is found again, and taken once', async ({ app, page }) => {
  // Starts listening before the app opens, because the balances are requested during the start and
  // the answer would otherwise be missed.
  const balances = page.waitForResponse(`**${BALANCES}`)
  await app.openAs(member(101), { language: 'en', link: OVERPAYMENTS })
  // The insurer doesn't hear of the payment yet.
  await app.fault({ path: BALANCES, body: await (await balances).json() })
  await shown(page, 'Choose an amount').click()
  await page.getByRole('textbox', { name: 'Amount in euros' }).fill('50')
  const pay = button(page, 'Pay back €50')
  await pay.click()
  await expect(paymentSheet(page).dialog).toBeVisible()
  app.expectFailure(/Error making a Stripe payment/)
  // The payment goes through but its answer is lost, as the €50 found at the end shows. The app
  // can't know the outcome and must neither report a failure nor allow another press.
  await app.fault({ path: '/outside/cards/*', cut: 'after' })
  await paymentSheet(page).validCard.click()
  await expect(shown(page, en('app:cardPayment.unknown'))).toBeVisible()
  await expect(pay).toHaveAttribute('aria-busy', 'true')

  // The newer fault holds, and does no harm: the line is back.
  await app.fault({ path: '/outside/cards/*', delay: 0 })
  await button(page, en('app:overpayment.modal.backToBalances')).click()
  // The first pass looks at the running app, the second at one started anew, so the memory of the
  // pending payment has to outlive a reload.
  for (const isRestarted of [false, true]) {
    if (isRestarted) await restart(page)
    await expect(shown(page, en('app:overpayment.modal.reimburse.awaited'))).toBeVisible()
    await expect(button(page, 'Pay back €115')).toHaveAttribute('aria-busy', 'true')
  }
  // Without the faults the true balance comes through: €115 less €50 is €65, and the button is
  // free again.
  await page.request.delete('/local/faults')
  await expect(button(page, 'Pay back €65')).toBeEnabled()
  // One payment of 5000 cents, in spite of the lost answer and the restart.
  expect(await paid(page)).toEqual([5000])
})

test('whatever stops a payment, the next try goes on with it or begins anew, and one is taken', async ({
  app,
  page,
}) => {
  // A locator is looked up at each use, so this one stays good across the restarts.
  const mine = button(page, 'Pay back €24')
  await app.openAs(member(101), { language: 'en', link: OVERPAYMENTS })
  await mine.click()
  await expect(paymentSheet(page).dialog).toBeVisible()
  // Leaves the first payment behind with its sheet open, before a card was chosen.
  await restart(page)
  await mine.click()
  await paymentSheet(page).secureCard.click()
  // Closing the bank's page decides nothing, so the button must come free for another try.
  await bank(page).close.click()
  await expect(mine).toBeEnabled()

  app.expectFailure(/Error making a Stripe payment/)
  // From here on a payment stays undecided until `decidePayment` settles it, which gives the test
  // time to look at the unknown state.
  await slowBank(page, true)
  // The first round ends in a refusal and shows the failure. The second restarts the app while the
  // payment is undecided, and must still find it unknown before it is accepted.
  for (const isAccepted of [false, true]) {
    await mine.click()
    await paymentSheet(page).validCard.click()
    await expect(shown(page, en('app:cardPayment.unknown'))).toBeVisible()
    if (isAccepted) await restart(page)
    await expect(shown(page, en('app:cardPayment.unknown'))).toBeVisible()
    await expect(mine).toHaveAttribute('aria-busy', 'true')
    await decidePayment(page, isAccepted)
    if (!isAccepted) await expect(shown(page, en('app:cardPayment.failed'))).toBeVisible()
  }
  await button(page, en('app:overpayment.modal.backToBalances')).click()
  await expect(shown(page, 'Nothing to pay back for Camille')).toBeVisible()
  // The first was given up, the second went on from the bank's page, and the third followed a refusal.
  expect((await paymentIntents(page)).map(({ status }) => status)).toEqual(['open', 'refused', 'paid'])
})

test('balances, key and card that fail each say so', async ({ app, page }) => {
  await app.openAs(member(101), { language: 'en' })
  await expect(page.getByRole('tab', { name: /^Profil/ })).toBeVisible()
  // Set after the start, so that the first thing to fail is the balances asked for by the link.
  await app.fault({ path: BALANCES, status: 400 })
  await follow(page, OVERPAYMENTS)
  await expect(heading(page, en('app:errorScreen.title'))).toBeVisible()
  // A failed request must not read as having no debts.
  await expect(shown(page, 'Nothing to pay back')).toHaveCount(0)

  await page.request.delete('/local/faults')
  await app.fault({ path: '/card_payment/claims_stripe_public_key/101', status: 400 })
  await button(page, en('app:cta.retry')).click()
  // Two messages, one for each debt on the page, as neither can be paid by card without the key.
  await expect(shown(page, en('app:paymentOptions.errors.cardPaymentNotAvailable'))).toHaveCount(2)
  await page.request.delete('/local/faults')
  await button(page, en('app:cta.retry')).click()

  app.expectFailure(/Error making a Stripe payment/)
  const failure = shown(page, en('app:cardPayment.failed'))
  app.expectFailure(/Failed to init payment sheet/)
  // Fails before a sheet can open, while the declined card below fails inside it; both must end in
  // the same message.
  await app.fault({ path: '/outside/cards/*', status: 500 })
  await button(page, 'Pay back €24').click()
  await expect(failure).toBeVisible()
  await page.request.delete('/local/faults')
  await button(page, 'Pay back €24').click()
  await paymentSheet(page).declinedCard.click()
  await expect(failure).toBeVisible()
  await button(page, 'Pay back €24').click()
  await paymentSheet(page).close.click()
  // Closing the sheet is the member's own choice, so the message of the declined card goes and no
  // new one appears.
  await expect(failure).toHaveCount(0)
  // None of the three tries took money.
  expect(await paid(page)).toEqual([])
})

test('a notification leads a former employee to save a card', async ({ app, page }) => {
  await app.openAs(member(154), { language: 'fr' })
  await expect(page.getByRole('tab', { name: /^Profil/ })).toBeVisible()
  await pressNotification(page, { name: 'news', redirect_screen: 'AniCreditCardRecovery' })
  await button(page, fr('app:aniCreditCardRecovery.cta.title')).click()
  app.expectFailure(/Error making a Stripe payment/)
  // The confirmation's answer is lost twice, and the member must still arrive at the success
  // screen.
  await app.fault({ path: '/outside/cards/confirm', cut: 'after', times: 2 })
  await paymentSheet(page).validCard.click()
  await expect(heading(page, fr('app:cardSaveSuccessful.title'))).toBeVisible()
  // One paid intent in the whole list, so asking again after the lost answers didn't start another
  // payment.
  expect(await paymentIntents(page)).toMatchObject([{ owner: 154, status: 'paid' }])
  await button(page, fr('app:cardSaveSuccessful.cta')).click()
  await expect(page.getByRole('tab', { name: /^Profil/ })).toBeVisible()
})
