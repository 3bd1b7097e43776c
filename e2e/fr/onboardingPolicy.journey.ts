/*
 * Takes new employees from the terms and the bank account to being insured, with the side roads on
 * the way: a lost answer, a child, the offers at the tabs, a cover that starts later, and unpaid
 * leave. identifyBasile signs Basile up through the API, so that his journeys can start at the
 * address or the terms; the others open as members 130 and 150. Three of the five end by asking
 * the server which policies it has, because the screens alone wouldn't show a policy made twice.
 */
import type { Page } from '@playwright/test'
import type { UnpaidLeave } from '../../local-server/fr/leaving/unpaidLeaves'
import { PASSWORD, type Person } from '../../local-server/people'
import { prehashPassword } from '../../src/api-sdk/core/http/prehash'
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
import { signatures, signingPage } from '../harness/signing'

const IBAN = 'FR1420041010050500013M02606'
/**
 * Written out here because he signs up during the test. The id must be the one that the sign-up
 * gives him, since identifyBasile uses 131 in its paths and bodies.
 */
const basile: Person = {
  id: 131,
  country: 'fr',
  firstName: 'Basile',
  lastName: 'Renaud',
  email: 'basile@home.example.test',
}
/**
 * The keys are those of the request body, into which identifyBasile spreads this object as it is.
 */
const atHome = { street: '12 rue des Lilas', postal_code: '69007', city: 'Lyon' }

/** Basile has signed up, and told who he is. */
async function identifyBasile({ request }: Page, more: { address?: object } = {}) {
  const prehashed = prehashPassword(PASSWORD, new Uint8Array(64), 54)
  const account = { email: basile.email, prehashed_password: prehashed, token: 'fr-employee-1' }
  // A refusal throws here, instead of showing up later as a screen that never comes.
  const signUp = await request.post('/api/employee-signup', { data: account, failOnStatusCode: true })
  // The writes below are made in his name with this token, so the sign-up has to come first.
  const headers = { Authorization: `Bearer ${(await signUp.json()).token}` }
  const send = (method: string, path: string, data: object) =>
    request.fetch(`/api${path}`, { method, data, headers, failOnStatusCode: true })
  await send('PATCH', '/users/131', { birth_date: '1993-03-12' })
  // The number fits the birth date: after the 1 come 93 and 03, for March 1993.
  await send('POST', '/insurance_profiles', { user_id: 131, ssn: '193036938401288' })
  // Left out, the app asks for the address itself, as the first journey expects.
  if (more.address) await send('POST', '/addresses', { ...more.address, user_id: 131 })
}

const newPolicies = async (page: Page) => (await page.request.get('/local/fr/new-policies')).json()

function stepsOf({ page }: Journey, language: 'fr' | 'en') {
  const t = textsOf('fr', language)
  const step = (key: string) => t(`onboarding:${key}`)
  // Both questions have a yes and a no, so the radio is sought within the group of its question.
  const answer = (question: string, which: 'yes' | 'no') =>
    page
      .getByRole('radiogroup', { name: step(`addDependentScreen.${question}`) })
      .getByRole('radio', { name: t(`app:cta.${which}`) })
      .click()
  // The tab is sought as selected, so seeing it means that the insurance tab is the current one,
  // not merely that it exists.
  return {
    t,
    step,
    next: button(page, t('onboardingFeature:cta.next')),
    start: button(page, step('onboardingIntroductionScreen.cta')),
    agree: button(page, t('onboardingFeature:employeeOnboardingTermsScreen.cta')),
    iban: page.getByRole('textbox', { name: 'IBAN' }).last(),
    goOn: button(page, step('addBeneficiary.continue')),
    open: button(page, step('onboardingFinishedScreen.cta')),
    tab: page.getByRole('tab', { name: t('app:tabs.insurance'), selected: true }),
    async declare(partner: 'yes' | 'no', children: 'yes' | 'no') {
      await answer('hasPartner', partner)
      await answer('hasChildren', children)
    },
  }
}

test('a new employee agrees, gives an account and is insured once, although an answer is lost', async ({
  app,
  page,
}) => {
  const { t, step, next, ...on } = stepsOf(app, 'fr')
  // The account must exist before the app is opened as Basile.
  await identifyBasile(page)
  await app.openAs(basile, { language: 'fr' })
  await on.start.click()
  const address = (field: string) => page.getByRole('textbox', { name: step(`onboardingAddress.${field}`) })
  await address('street').fill(atHome.street)
  await address('postalCode').fill(atHome.postal_code)
  await address('city').fill(atHome.city)
  await next.click()

  await page.getByRole('link', { name: 'Notice d’information' }).click()
  await expect(button(page, t('commonMobile:documentPreview.zoomIn'))).toBeVisible()
  await goBack(page)
  await page.getByRole('link', { name: 'Notice de prévoyance' }).click()
  await expect(button(page, t('commonMobile:documentPreview.zoomIn'))).toBeVisible()
  await goBack(page)
  await app.expectAccessible()
  // The second press must not carry him past the screen for the bank account, which is filled in
  // next.
  await on.agree.dblclick()

  // Changing the last digit from 6 to 7 breaks the check modulo 97 that the two digits after FR
  // provide for.
  await on.iban.fill(IBAN.replace(/6$/, '7'))
  await next.click()
  await expect(shown(page, step('validationError.badIban'))).toBeVisible()
  await on.iban.fill(IBAN)
  // A well-formed IBAN can still be refused by the server. The app must say so and keep what was
  // typed.
  await app.fault({ path: '/ibans/131/set_user_iban', status: 400, times: 1 })
  await next.click()
  await expect(shown(page, t('frShared:apiError.ibanInvalid'))).toBeVisible()
  await expect(on.iban).toHaveValue(/^FR14 2004/)
  await app.expectAccessible()
  // Takes off the last 6 and types it again: the IBAN is the same, but the field has been edited
  // since the refusal.
  await on.iban.press('End')
  await on.iban.press('Backspace')
  await on.iban.press('6')

  app.expectFailure(/employee policy while onboarding/)
  // Two troubles wait for the next press: the answer to the creation of the policy is lost, and
  // the step that completes the onboarding is refused once. The retry therefore meets a server
  // that may already have the policy, and must not add another.
  await app.fault({ path: '/policies', cut: 'after', times: 1 })
  await app.fault({ path: '/policies/*/employee_completed_onboarding', status: 400, times: 1 })
  await pressTwice(next)
  await expect(heading(page, step('onboardingFinishedScreen.error.title'))).toBeVisible()
  await app.expectAccessible()
  await button(page, t('app:cta.retry')).dblclick()

  await expect(heading(page, t('app:notificationPermissionScreen.insurance.title'))).toBeVisible()
  await app.expectAccessible()
  await button(page, t('app:cta.later')).click()
  await on.declare('no', 'no')
  await on.goOn.dblclick()
  await expect(heading(page, step('onboardingFinishedScreen.title'))).toBeVisible()
  await app.expectAccessible()
  await on.open.click()
  await expect(on.tab).toBeVisible()
  // toMatchObject also compares the length of an array, so a second policy would fail here.
  expect(await newPolicies(page)).toMatchObject([{ owner: 131, policy: { isActive: true } }])
})

test('a new employee adds his daughter before he reaches the tabs', async ({ app, page }) => {
  const { step, next, ...on } = stepsOf(app, 'en')
  const field = (name: string) =>
    page.getByRole('textbox', { name: step(`addBeneficiaryIdentityScreen.${name}`), exact: true })
  // With the permission granted beforehand, the screen that asks for it doesn't come between the
  // bank account and the questions.
  await app.store('browser:notificationPermission', 'granted')
  await identifyBasile(page, { address: atHome })
  await app.openAs(basile, { language: 'en' })
  await on.start.click()
  await on.agree.click()
  await on.iban.fill(IBAN)
  const release = await app.hold({ path: '/policies', method: 'POST' })
  // Waiting starts before the press, or a quick request could be missed; it is awaited only after
  // the press.
  const request = page.waitForRequest('**/api/policies')
  await next.click()
  await request
  // He goes back while the creation of his policy is still held. Once it is released, the
  // questions must come without another press.
  await goBack(page)
  await expect(on.agree).toBeVisible()
  await release()

  await on.declare('no', 'yes')
  await on.goOn.click()
  await button(page, step('addBeneficiaryHomeScreen.child'), { exact: true }).click()
  await field('firstName').fill('Lila')
  await field('lastName').fill('Renaud')
  await field('birthDate').fill('04052022')
  await on.goOn.click()
  await page.getByRole('checkbox', { name: /Basile/ }).click()
  await on.goOn.click()
  await button(page, step('addChildBeneficiaryProactiveCareConsentScreen.cta.no')).click()
  await page.getByRole('radio').first().click()
  await on.goOn.click()
  await page.getByRole('checkbox', { name: /^I agree/ }).click()
  await button(page, 'Add Lila').click()

  await expect(shown(page, 'Lila is on your contract.')).toBeVisible()
  await app.expectAccessible()
  await on.goOn.click()
  await on.open.click()
  await expect(on.tab).toBeVisible()
})

test('at the tabs a new employee is offered the screening, declines it, and is welcomed once', async ({
  app,
  page,
}) => {
  const { t, next, ...on } = stepsOf(app, 'fr')
  const postOnboarding = { postOnboardingReason: 'onboarding' }
  const welcome = heading(page, t('app:welcomeModal.title', { firstName: 'Basile' }))
  // What his sign-up has left in the store.
  await app.store('frRoot', JSON.stringify({ version: 16, state: { postOnboarding } }))
  await identifyBasile(page, { address: atHome })
  await app.openAs(basile, { language: 'fr' })
  await on.start.click()
  await on.agree.click()
  await on.iban.fill(IBAN)
  await next.click()
  await button(page, t('app:notificationPermissionScreen.insurance.cta')).click()
  await on.declare('no', 'no')
  await on.goOn.click()
  await on.open.click()

  // The screening comes first; the welcome appears only after it has been put off and then
  // declined.
  await expect(heading(page, t('consent:healthServicesConsentRevamp.title'))).toBeVisible()
  await button(page, t('consent:healthServicesConsentRevamp.later')).click()
  await button(page, t('consent:healthServicesConsentReminderModal.noThanks')).click()
  await expect(welcome).toBeVisible()
  await app.expectAccessible()
  await goBack(page)
  await expect(welcome).toBeHidden()

  // Reopening before the reason is cleared from the store could bring the welcome back. The quotes
  // matter: "postOnboarding" as a key doesn't match, only the value does.
  await expect.poll(async () => (await app.storage()).frRoot).not.toContain('"onboarding"')
  await app.open()
  // The tabs must be there first, because toBeHidden would also pass on a page that is still
  // empty.
  await expect(on.tab).toBeVisible()
  await expect(welcome).toBeHidden()
})

test('without a social-security number nobody can be added, and a cover to come says when it starts', async ({
  app,
  page,
}) => {
  const { t, step, next, ...on } = stepsOf(app, 'en')
  await app.store('browser:notificationPermission', 'granted')
  await app.openAs(member(130), { language: 'en' })
  const field = (name: string) => page.getByRole('textbox', { name, exact: true }).last()
  await on.start.click()
  await button(page, step('onboardingSSNScanScreen.cta')).click()
  await field(t('onboardingFeature:employeeOnboardingNameScreen.body.label.firstName')).fill('Inès')
  await field(t('onboardingFeature:employeeOnboardingNameScreen.body.label.lastName')).fill('Faure')
  await next.click()
  await button(page, step('onboardingSSNScreen.temporary.cta')).click()
  await field(step('onboardingSSNScreen.temporary.label')).fill('2356000000ab12')
  await next.click()
  await button(page, t('onboardingFeature:employeeOnboardingBirthdateScreen.body.label.birthdate')).click()
  await page.getByRole('dialog').getByRole('textbox').fill('11021991')
  await page.getByRole('dialog').getByRole('textbox').press('Enter')
  await next.click()
  await field(step('onboardingAddress.street')).fill(atHome.street)
  await field(step('onboardingAddress.postalCode')).fill(atHome.postal_code)
  await field(step('onboardingAddress.city')).fill(atHome.city)
  await next.click()
  await on.agree.click()
  await on.iban.fill(IBAN)
  await next.click()

  // The end follows the bank account directly: with only a temporary number, the questions about a
  // partner and children are not put.
  await expect(heading(page, step('onboardingFinishedScreen.titleLater'))).toBeVisible()
  await on.open.click()
  await expect(on.tab).toBeVisible()
  // The policy exists but isn't active yet, in keeping with the title for a later start.
  expect(await newPolicies(page)).toMatchObject([{ owner: 130, policy: { isActive: false } }])
})

test('on unpaid leave, a new employee signs the mandate on the second try and is insured', async ({
  app,
  page,
}) => {
  const { t, step, ...on } = stepsOf(app, 'fr')
  await app.openAs(member(150), { language: 'fr' })
  await on.start.click()
  await on.agree.click()
  // Not the goOn of stepsOf: on unpaid leave, the button below the IBAN has a text of its own.
  const goOn = button(page, t('app:unpaidLeave.continue'))
  await on.iban.fill(IBAN)
  // Two presses may open only one signature; the list at the end would show another.
  await goOn.dblclick()
  await signingPage(page).cancel.click()
  await expect(on.iban).toHaveValue(/^FR14 2004/)
  await goOn.click()
  await app.fault({ path: '/unpaid_leaves/*', status: 503, times: 1 })
  // Waiting starts before he signs, so that the answer can't slip by. It is awaited before the app
  // is reopened, so that the reload doesn't break off the request.
  const refusal = page.waitForResponse('**/affiliate_to_health_coverage')
  await signingPage(page).sign.click()
  await expect(shown(page, t('app:unpaidLeaveWaitingHellosign.message.default'))).toBeVisible()
  await refusal

  // Whoever comes back doesn't sign again.
  await app.open()
  await on.start.click()
  await expect(heading(page, step('onboardingFinishedScreen.title'))).toBeVisible()
  await on.open.click()
  await expect(on.tab).toBeVisible()
  // One entry for each try, in order. A third would mean that the double press or the reopening
  // had asked for another signature.
  expect((await signatures(page)).map(({ status }) => status)).toEqual(['canceled', 'signed'])
  const leaves: UnpaidLeave[] = await (await page.request.get('/local/fr/unpaid-leaves')).json()
  const [{ owner, policy }] = await newPolicies(page)
  // The policy must be the very one that the contract of his leave points to. Without a leave or a
  // contract, the last value is undefined and doesn't equal an id.
  expect([owner, policy.isActive, policy.id]).toEqual([
    150,
    true,
    leaves.find(({ employmentId }) => employmentId === 950)?.contract?.policyId,
  ])
})
