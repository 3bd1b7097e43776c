/*
 * Takes a member on unpaid leave from the price of her cover, through the bank account and the
 * signature, to a contract attached to a policy. The first journey enters by the profile and goes
 * through refusals, a cancelled signature and ways back. The second enters by a notification and
 * meets costs that don't load and a confirmation that never comes. contractOfMaud and signatures
 * read the server's side, which shows whether the retries kept to one contract.
 */
import type { Page } from '@playwright/test'
import type { UnpaidLeave } from '../../local-server/fr/leaving/unpaidLeaves'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Journey } from '../harness'
import { pressNotification } from '../harness/arrivals'
import { signatures, signingPage } from '../harness/signing'

const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]
const IBAN = 'FR1420041010050500013M02606'
const NEWS = { name: 'news', redirect_screen: 'UnpaidLeave' }
const SETTINGS = '/employments/957/unpaid_leave_settings'

const ibanField = (page: Page) => page.getByRole('textbox', { name: 'IBAN' })

/**
 * Finds the leave of employment 957 in the server's full list. The result is undefined when no
 * leave there belongs to that employment.
 */
async function contractOfMaud(page: Page) {
  const leaves: UnpaidLeave[] = await (await page.request.get('/local/fr/unpaid-leaves')).json()
  return leaves.find(({ employmentId }) => employmentId === 957)?.contract
}

async function openUnpaidLeave(app: Journey, page: Page, language: string) {
  await app.openAs(member(157), { language })
  // Waits for the tabs, so that the notification is pressed in an app that has finished opening.
  await expect(page.getByRole('tab', { name: /^Profil/ })).toBeVisible()
  await pressNotification(page, NEWS)
}

test('the cover page leads to the mandate, and the signed leave is attached to the policy', async ({
  app,
  page,
}) => {
  await app.openAs(member(157), { language: 'fr' })
  await page.getByRole('tab', { name: /^Profil/ }).click()
  await button(page, fr('app:userProfileTabScreen.body.listItem.coverage.title')).click()
  await button(page, fr('app:unpaidLeave.row.title')).click()
  // \s also matches the no-break space that French puts before the euro sign. The first debit
  // below covers two months: 2 × 62 = 124.
  await expect(shown(page, /^62\s€ par mois$/)).toBeVisible()
  await expect(shown(page, fr('app:unpaidLeave.firstDebit.title'))).toBeVisible()
  await expect(shown(page, /deux mois\s: 124\s€/)).toBeVisible()
  await app.expectAccessible()
  await button(page, 'Continuer').click()

  await ibanField(page).fill(IBAN)
  await app.fault({ path: '/ibans/157/set_user_iban', status: 400, times: 1 })
  await button(page, 'Continuer').click()
  await expect(shown(page, fr('app:unpaidLeaveBillingIban.reimbursedElsewhere'))).toBeVisible()

  // This try ends without an address to sign at. The next uses the same contract.
  await app.fault({ path: '/sepa_signed_documents', body: { id: 1 }, times: 1 })
  await button(page, 'Continuer').dblclick()
  await expect(shown(page, fr('frShared:apiError.default'))).toBeVisible()
  // Read between the failed try and the next one, so that its id can be compared at the end with
  // that of the signed contract.
  const contract = await contractOfMaud(page)
  await button(page, 'Continuer').click()
  // Four characters stay at the front and three at the end: FR1420041010050500013M02606 shows as
  // FR14, then stars or spaces, then 606.
  await expect(shown(page, /^FR14[ *]+606$/)).toBeVisible()
  await app.expectAccessible()

  const sign = button(page, fr('app:unpaidLeaveSummary.sign'))
  await sign.click()
  await expect(signingPage(page).sign).toBeVisible()
  // Whoever only goes back signs at another address.
  await goBack(page)
  await sign.click()
  await signingPage(page).cancel.click()
  await expect(sign).toBeVisible()
  await goBack(page)
  await expect(shown(page, fr('app:updateBillingIbanScreen.unsigned'))).toBeVisible()
  await button(page, 'Continuer').click()
  await sign.dblclick()
  await signingPage(page).sign.click()
  await expect(shown(page, fr('app:unpaidLeaveWaitingHellosign.message.default'))).toBeVisible()
  await app.expectAccessible()

  // The way back leads to no second signature.
  await goBack(page)
  await expect(heading(page, fr('app:unpaidLeaveSummary.title.signed'))).toBeVisible()
  await button(page, 'Continuer').click()
  await expect(shown(page, fr('app:unpaidLeave.done'))).toBeVisible()
  await expect(page.getByRole('tab', { name: fr('app:tabs.health'), selected: true })).toBeVisible()
  expect(await contractOfMaud(page)).toMatchObject({ id: contract?.id, isSigned: true, policyId: 457 })
  // In order: the address left by going back stays open, the next is canceled by its button, the
  // last is signed. The double click before the last one must not add a fourth.
  expect((await signatures(page)).map(({ status }) => status)).toEqual(['open', 'canceled', 'signed'])

  await page.getByRole('tab', { name: /^Profil/ }).click()
  await button(page, fr('app:userProfileTabScreen.body.listItem.coverage.title')).click()
  await expect(shown(page, 'Atelier Lumen ne paie rien')).toBeVisible()
  // The same notification now leads to a page about the cover, as the leave is signed for.
  await pressNotification(page, NEWS)
  await expect(heading(page, fr('app:unpaidLeaveInfo.title.covered'))).toBeVisible()
})

test('a load that fails can be tried again, and a signature that is never confirmed ends the wait', async ({
  app,
  page,
}) => {
  await app.fault({ path: '/users/157/simulate_unpaid_leave_contract_costs', status: 400, times: 1 })
  await openUnpaidLeave(app, page, 'en')
  await button(page, en('app:cta.retry')).click()
  await button(page, 'Continue').click()
  await ibanField(page).fill(IBAN)
  await button(page, 'Continue').click()
  await button(page, en('app:unpaidLeaveSummary.sign')).click()
  // Hovering waits for the signing page without pressing anything, so the clock and the fault are
  // in place before the signature.
  await signingPage(page).sign.hover()

  await page.clock.install()
  // Without times the settings go on failing, so the app never learns that the leave was signed.
  await app.fault({ path: SETTINGS, status: 400 })
  await signingPage(page).sign.click()
  await expect(shown(page, en('app:unpaidLeaveWaitingHellosign.message.default'))).toBeVisible()
  const contactUs = page.getByRole('link', { name: 'contact us' })
  // Each round moves the page's clock by five seconds and looks once, as isVisible doesn't wait:
  // twelve rounds make a minute. The 50 real milliseconds between rounds leave time for answers to
  // arrive.
  await expect(async () => {
    await page.clock.runFor(5000)
    expect(await contactUs.isVisible()).toBe(true)
  }).toPass({ intervals: [50] })
  await app.expectAccessible()
  await contactUs.click()
  await expect(contactUs).toBeHidden()
})
