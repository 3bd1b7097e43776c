import type { Page } from '@playwright/test'
import { day } from '../../local-server/http'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Journey } from '../harness'
import { pressNotification } from '../harness/arrivals'
import { bank, paymentIntents, paymentSheet } from '../harness/payments'
import { signatures, signingPage } from '../harness/signing'

const typed = (date: string) => date.split('-').reverse().join('')
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).last()

function sentTo(page: Page, path: RegExp) {
  const bodies: unknown[] = []
  page.on('request', (request) => {
    if (request.method() === 'POST' && path.test(request.url())) bodies.push(request.postDataJSON())
  })
  return bodies
}

function flowOf({ page }: Journey, language: 'fr' | 'en') {
  const t = textsOf('fr', language)
  const step = (key: string, values?: Record<string, string>) => t(`onboarding:${key}`, values)
  const identity = (name: string) => field(page, step(`addBeneficiaryIdentityScreen.${name}`))
  const goOn = () => button(page, step('addBeneficiary.continue')).click()
  const openProfile = () => page.getByRole('tab', { name: t('app:tabs.profile') }).click()
  return {
    t,
    step,
    identity,
    goOn,
    openProfile,
    async start() {
      await openProfile()
      await button(page, t('app:userProfileTabScreen.body.listItem.addBeneficiary.title')).click()
    },
    async declareFamily() {
      for (const group of ['hasPartner', 'hasChildren']) {
        const question = page.getByRole('radiogroup', { name: step(`addDependentScreen.${group}`) })
        await question.getByRole('radio').first().click()
      }
      await goOn()
    },
    choose: (type: 'partner' | 'child') =>
      button(page, step(`addBeneficiaryHomeScreen.${type}`), { exact: true }).click(),
    async enter(firstName: string, lastName: string, birthDate: string) {
      await identity('firstName').fill(firstName)
      await identity('lastName').fill(lastName)
      await identity('birthDate').fill(typed(birthDate))
    },
    async pickStart(firstName: string) {
      const title = step('addBeneficiaryStartDateScreen.title', { firstName })
      await page.getByRole('radiogroup', { name: title }).getByRole('radio').first().click()
      await goOn()
    },
    consent: () => page.getByRole('checkbox', { name: /^(J’accepte|I agree)/ }).click(),
  }
}

test('a newborn is added once, at the price shown, and the profile tab says so', async ({ app, page }) => {
  const { t, step, ...flow } = flowOf(app, 'fr')
  const enrollments = sentTo(page, /\/enrollments$/)
  await app.openAs(member(101), { language: 'fr' })
  await flow.start()
  await expect(button(page, step('addBeneficiaryHomeScreen.partner'))).toBeHidden()
  await flow.choose('child')

  await flow.enter('Léo', 'Doublon', '1990-01-01')
  await flow.goOn()
  await expect(shown(page, /moins de 25/)).toBeVisible()
  await flow.identity('birthDate').fill(typed(day(-10)))
  await flow.goOn()
  await button(page, step('addBeneficiaryIdentityScreen.doubleCoverage.correct')).click()
  await expect(page.getByRole('dialog')).toBeHidden()
  await flow.identity('lastName').fill('Moreau')
  await app.expectAccessible()
  await flow.goOn()

  await page.getByRole('checkbox', { name: /Camille/ }).click()
  await page.getByRole('checkbox', { name: /Julien/ }).click()
  await flow.goOn()
  // She has agreed to prevention already.
  await expect(heading(page, step('addChildBeneficiaryProactiveCareConsentScreen.titleOn'))).toBeVisible()
  await flow.goOn()

  await page.getByRole('radio', { name: t('frShared:beneficiaryStartDate.otherDate') }).click()
  const start = field(page, step('addBeneficiaryStartDateScreen.label'))
  await start.fill(typed(day(-3)))
  await flow.goOn()
  await expect(shown(page, /^Choisissez une date entre/)).toBeVisible()
  await start.fill(typed(day(1)))
  await flow.goOn()

  // The household's option covers him too.
  await expect(shown(page, /^14,90\s€ par mois$/)).toBeVisible()
  await expect(shown(page, /^4,50\s€ par mois$/)).toBeVisible()
  await page.getByRole('radio', { name: step('addBeneficiaryConfirmationScreen.account.other') }).click()
  await field(page, 'IBAN').fill('FR1420041010050500013M02607')
  await button(page, 'Ajouter Léo').click()
  await expect(shown(page, step('validationError.badIban'))).toBeVisible()
  await expect(shown(page, step('addBeneficiaryConfirmationScreen.body.error'))).toBeVisible()
  await field(page, 'IBAN').fill('FR1420041010050500013M02606')
  await flow.consent()
  await app.expectAccessible()
  // Only the answer is lost.
  await app.fault({ path: '/enrollments', method: 'POST', cut: 'answer', times: 1 })
  await button(page, 'Ajouter Léo').dblclick()

  await expect(heading(page, /^Kivo couvre Léo à partir du/)).toBeVisible()
  expect(enrollments).toMatchObject([
    {
      start_date: day(1),
      insurance_profile_params: { referent_ssns: ['286116912304561', '185067800608410'] },
      settlement_iban_params: { name: 'Léo Moreau', iban: 'FR1420041010050500013M02606' },
    },
  ])
  await button(page, t('app:cta.close')).click()
  await expect(button(page, /^Léo Moreau/)).toBeVisible()
  await expect(heading(page, /^Kivo couvre Léo/)).toBeHidden()

  await button(page, t('app:userProfileTabScreen.body.listItem.coverage.title')).click()
  // He costs nothing until tomorrow.
  await expect(heading(page, /^89,20\s€ par mois$/)).toBeVisible()
  await expect(
    shown(page, /La couverture de Léo commence le .* pour 14,90\s€ de plus par mois/),
  ).toBeVisible()
  await expect(button(page, /^Option 1\s*22,50\s€ par mois$/)).toBeVisible()
})

test('a partner is paid by card once, whatever happens to the sheet, the bank’s page and the answer', async ({
  app,
  page,
}) => {
  const { t, step, ...flow } = flowOf(app, 'en')
  const pay = button(page, /^Pay €54 and add Sam$/)
  const added = heading(page, step('AddBeneficiarySuccessfulScreen.title.success', { firstName: 'Sam' }))
  async function toPayment() {
    await flow.goOn()
    await flow.pickStart('Sam')
    await expect(shown(page, /costs €54 a month/)).toBeVisible()
    await button(page, t('app:cta.next')).click()
    await flow.consent()
    await pay.dblclick()
  }

  await app.openAs(member(170), { language: 'en' })
  await flow.start()
  await flow.declareFamily()
  await flow.choose('partner')
  await flow.enter('Sam', 'Petit', '1991-02-03')
  await toPayment()
  await paymentSheet(page).close.click()
  expect(await paymentIntents(page)).toHaveLength(1)

  await page.reload()
  await flow.start()
  await flow.declareFamily()
  await flow.choose('partner')
  await expect(flow.identity('firstName')).toHaveValue('Sam')
  await toPayment()
  app.expectFailure(/Error making a Stripe payment/)
  await paymentSheet(page).declinedCard.click()
  await expect(shown(page, t('app:cardPayment.failed'))).toBeVisible()
  await pay.click()
  await paymentSheet(page).secureCard.click()
  await bank(page).close.click()
  await expect(pay).toBeEnabled()
  const intents = (await paymentIntents(page)).length
  await pay.click()
  await expect(paymentSheet(page).dialog).toBeVisible()
  await app.fault({ path: '/outside/cards/confirm', cut: 'after', times: 2 })
  const release = await app.hold({ path: '/outside/cards/read' })
  await paymentSheet(page).validCard.click()
  await expect(pay).toHaveAttribute('aria-busy', 'true')
  await release()

  await expect(heading(page, step('AddBeneficiarySuccessfulScreen.title.ongoing'))).toBeVisible()
  await expect(added).toBeVisible()
  await app.expectAccessible()
  await page.goBack()
  await expect(shown(page, t('app:cardPayment.failed'))).toBeHidden()
  await flow.goOn()
  await expect(added).toBeVisible()
  expect(await paymentIntents(page)).toHaveLength(intents)
  expect((await paymentIntents(page)).filter(({ status }) => status === 'paid')).toMatchObject([
    { amount: 5400 },
  ])
  await button(page, step('AddBeneficiarySuccessfulScreen.body.button')).click()
  await expect(button(page, /Sam/)).toBeVisible()
})

test('a partner whose payment was put off joins once a notification has led to it', async ({ app, page }) => {
  const { t, ...flow } = flowOf(app, 'fr')
  const openPremium = () => pressNotification(page, { name: 'news', redirect_screen: 'DirectBilling' })
  await app.openAs(member(170), { language: 'fr' })
  await flow.start()
  await flow.declareFamily()
  await flow.choose('partner')
  await flow.enter('Sam', 'Petit', '1991-02-03')
  await flow.goOn()
  await flow.pickStart('Sam')
  await button(page, t('app:cta.next')).click()
  await flow.consent()
  await button(page, /^Payer 54\s€ et ajouter Sam$/).click()
  await paymentSheet(page).close.click()
  await expect(paymentSheet(page).dialog).toBeHidden()

  await openPremium()
  await expect(heading(page, t('app:directBillingCardPaymentScreen.title'))).toBeVisible()
  await app.expectAccessible()
  await button(page, /^Payer 54\s€$/).click()
  await paymentSheet(page).validCard.click()
  await expect(
    shown(page, t('app:cardHealthPaymentSuccessfulScreen.body.paragraph.first.successful')),
  ).toBeVisible()
  await button(page, t('app:cardHealthPaymentSuccessfulScreen.cta')).click()
  // The insurer learns of the payment a little later.
  await expect(async () => {
    await page.getByRole('tab', { name: t('app:tabs.insurance') }).click()
    await flow.openProfile()
    await expect(button(page, /Sam/)).toBeVisible({ timeout: 2000 })
  }).toPass()

  await openPremium()
  await expect(shown(page, t('app:directBillingCardPaymentScreen.nothingDue'))).toBeVisible()
  await goBack(page)
  await expect(button(page, /Sam/)).toBeVisible()
  expect((await paymentIntents(page)).filter(({ status }) => status === 'paid')).toMatchObject([
    { amount: 5400 },
  ])
})

test('a child is paid by direct debit, and the partner is invited once', async ({ app, page }) => {
  const { t, step, ...flow } = flowOf(app, 'fr')
  const invitations = sentTo(page, /invite_beneficiary$/)
  await app.openAs(member(171), { language: 'fr' })
  await flow.start()
  await flow.choose('child')
  await flow.enter('Inaya', 'Haddad', '2020-04-05')
  await flow.goOn()
  await page.getByRole('checkbox', { name: /Yanis/ }).click()
  await flow.goOn()
  await button(page, step('addChildBeneficiaryProactiveCareConsentScreen.cta.no')).click()
  await flow.pickStart('Inaya')
  await expect(shown(page, /FR76[ *]+143/)).toBeVisible()
  await button(page, t('app:cta.next')).click()
  await expect(shown(page, /^26\s€ par mois$/)).toBeVisible()
  await flow.consent()
  // The contract is made, but not the child's entry. The next press uses the same contract.
  app.expectFailure(/./)
  await app.fault({ path: '/enrollments', status: 400, times: 1 })
  await app.fault({ path: '/policies/*/direct_billing_settings', status: 502, times: 3 })
  await button(page, 'Ajouter Inaya').click()
  const failed = heading(page, step('addBeneficiaryErrorScreen.title', { firstName: 'Inaya' }))
  await expect(failed).toBeVisible()
  await page.request.delete('/local/faults')
  await page.goBack()
  await button(page, 'Ajouter Inaya').dblclick()
  await expect(
    heading(page, step('AddBeneficiarySuccessfulScreen.title.success', { firstName: 'Inaya' })),
  ).toBeVisible()
  await expect(shown(page, /FR76[ *]+143/)).toBeVisible()
  await expect(button(page, step('addBeneficiaryInviteScreen.cta'))).toBeHidden()
  await button(page, step('AddBeneficiarySuccessfulScreen.body.button')).click()

  await button(page, /Élise/).click()
  await button(page, 'Inviter Élise').click()
  app.expectFailure('/users/171/invite_beneficiary')
  await app.fault({ path: '/users/171/invite_beneficiary', status: 400, times: 1 })
  await button(page, step('addBeneficiaryInviteScreen.cta')).click()
  await expect(shown(page, t('frShared:apiError.unknownError'))).toBeVisible()
  // Only the answer is lost, and the family's list shows that she has been invited.
  await field(page, step('addBeneficiaryInviteScreen.label')).fill('elise@example.test')
  await app.fault({ path: '/users/171/invite_beneficiary', cut: 'answer', times: 1 })
  await button(page, step('addBeneficiaryInviteScreen.cta')).dblclick()
  await expect(button(page, /Inaya/)).toBeVisible()
  expect(invitations).toEqual([
    { beneficiary_invite_id: 172, beneficiary_invite_email: 'elise.haddad@example.test' },
    { beneficiary_invite_id: 172, beneficiary_invite_email: 'elise@example.test' },
  ])
})

for (const [id, firstName, lastName] of [
  [101, 'Léo', 'Moreau'],
  [171, 'Inaya', 'Haddad'],
] as const)
  test(`${id} signs for the account that is debited before a child is added`, async ({ app, page }) => {
    const { t, step, ...flow } = flowOf(app, 'en')
    const unsigned = shown(page, t('app:updateBankingInfoScreen.unsigned'))
    await app.openAs(member(id), { language: 'en' })
    await flow.openProfile()
    await button(page, 'Bank details').click()
    await button(page, t('app:updateBankingInfoScreen.selectOptionItem.title.first')).click()
    await page.getByRole('textbox', { name: 'IBAN' }).fill('DE89370400440532013000')
    await button(page, 'Continue').click()
    await signingPage(page).cancel.click()
    await expect(shown(page, t('app:updateBillingIbanScreen.unsigned'))).toBeVisible()
    await goBack(page)
    await expect(unsigned).toBeVisible()
    await goBack(page)

    await flow.start()
    await flow.choose('child')
    await flow.enter(firstName, lastName, day(-10))
    await flow.goOn()
    await page.getByRole('checkbox').first().click()
    await flow.goOn()
    if (id === 101) await flow.goOn()
    else await button(page, step('addChildBeneficiaryProactiveCareConsentScreen.cta.no')).click()
    await flow.pickStart(firstName)
    await expect(shown(page, /DE89[ *]+0 00/)).toBeVisible()
    await expect(unsigned).toBeVisible()
    await app.expectAccessible()
    const sign = button(page, step('addBeneficiaryDirectBillingSummaryScreen.sign'))
    await sign.click()
    await signingPage(page).cancel.click()
    await sign.dblclick()
    await signingPage(page).sign.click()
    await flow.consent()
    await button(page, `Add ${firstName}`).click()
    await expect(heading(page, new RegExp(firstName))).toBeVisible()
    expect((await signatures(page)).map(({ status }) => status)).toEqual(['canceled', 'canceled', 'signed'])
  })

test('a wrong number stops at its field; a taken one or a price range adds nobody', async ({ app, page }) => {
  const { t, step, ...flow } = flowOf(app, 'en')
  const failed = heading(page, step('addBeneficiaryErrorScreen.title', { firstName: 'Alex' }))
  await page.route('**/health_pricing/simulation', async (route) => {
    const response = await route.fetch()
    const json = await response.json()
    const { partner } = json.base
    const end_date = `${Number(day().slice(0, 4)) + 1}-12-31`
    if (partner?.enrollment_id === null && (route.request().postDataJSON().on_date ?? day()) <= end_date) {
      for (const payer of ['employee', 'total']) partner[`${payer}_cost_after_discount_in_cents`] -= 1500
      const validity_period = { start_date: day(-30), end_date }
      partner.discounts = [{ origin: 'other', validity_period }]
    }
    await route.fulfill({ response, json })
  })
  await app.openAs(member(140), { language: 'en' })
  await flow.start()
  await flow.declareFamily()
  await flow.choose('partner')
  await flow.enter('Alex', 'Roy', '1985-07-02')
  for (const [ssn, message] of [
    ['185067800608411', t('frShared:formError.ssnInvalidChecksum')],
    ['185067800608410', step('addBeneficiary.ssn.contradictsBirthDate')],
  ] as const) {
    await flow.identity('ssn').fill(ssn)
    await flow.goOn()
    await expect(shown(page, message)).toBeVisible()
  }
  await flow.identity('birthDate').fill('02061985')
  await flow.goOn()
  await flow.pickStart('Alex')
  await expect(
    page.getByRole('checkbox', { name: /for €\d+ a month.* until .*31.*, then it is €\d+ a month/ }),
  ).toBeVisible()
  await flow.consent()
  app.expectFailure('/enrollments')
  await button(page, 'Add Alex').click()
  await expect(failed).toBeVisible()
  await expect(shown(page, step('addBeneficiary.apiError.ssnAlreadyExists.partner'))).toBeVisible()
  expect(JSON.stringify(await app.outside())).not.toContain('185067800608410')

  await goBack(page)
  await page.request.post('/local/fr/members/140/switches/salary-prices', { failOnStatusCode: true })
  await flow.goOn()
  await expect(shown(page, step('addBeneficiaryHomeScreen.covered', { names: 'Malik' }))).toBeVisible()
  await flow.choose('partner')
  await flow.enter('Alex', 'Roy', '1975-06-02')
  await flow.goOn()
  await expect(failed).toBeVisible()
})
