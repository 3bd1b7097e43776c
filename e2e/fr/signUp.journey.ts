/*
 * Takes people from an invitation link to an account: new employees, one whose address already has
 * an account, a partner and an exempted employee. The common path is an email, then a password,
 * then the onboarding, and the tests branch off where an answer is lost or an invitation has
 * expired, was cancelled or has been used. Lists of requests are filled by listeners while a test
 * runs, so they must be set up before the step they observe. Several tests go on to reuse the same
 * link or start the app again, to check what a second visit does.
 */
import type { Page } from '@playwright/test'
import { PASSWORD } from '../../local-server/people'
import { button, expect, goBack, heading, member, pressTwice, shown, test, textsOf } from '../harness'
import type { App } from '../harness/App'
import { follow } from '../harness/arrivals'
import { signingPage } from '../harness/signing'

/**
 * Expects the English texts of the French app. The first journey starts in French and can use
 * these only after the language has been changed.
 */
const t = textsOf('fr', 'en')
const NEW_PASSWORD = 'grive-tambour-92-lune'
const invitation = (token: string) => `kivomobile://employee-signup/${token}`

const next = (page: Page) => button(page, t('onboardingFeature:cta.next'))
const alert = (page: Page, text: string) => page.getByRole('alert').filter({ hasText: text })
const onboarding = (page: Page) => heading(page, t('onboarding:onboardingIntroductionScreen.title'))
const emailField = (page: Page) =>
  page.getByRole('textbox', { name: t('onboardingFeature:onboardingEmailScreen.title') })

async function giveEmail(page: Page, email: string) {
  await emailField(page).fill(email)
  await next(page).click()
}

/**
 * Begins at the email field, so the caller must have come that far. This lets it serve the
 * invitation from the mailbox, the partner and the exemption alike.
 */
async function signUpAs({ page, passwordField }: App, email: string) {
  await giveEmail(page, email)
  await passwordField.fill(NEW_PASSWORD)
  await next(page).click()
}

/** The bodies of the requests that would make an account, or join one. */
function watchSignUps(page: Page) {
  // The list is returned at once and grows with each matching POST, so a caller reads it after the
  // step in question. Other methods are left out, because merely looking up an invitation makes no
  // account.
  const sent: Record<string, unknown>[] = []
  page.on('request', (request) => {
    if (/signup|migrate_existing/.test(request.url()) && request.method() === 'POST')
      sent.push(request.postDataJSON())
  })
  return sent
}

test('an employee changes the language, and makes one account although the first answer is lost', async ({
  app,
  page,
}) => {
  const email = 'basile@home.example.test'
  const fr = textsOf('fr', 'fr')
  const logged: Promise<unknown>[] = []
  // The arguments of each console line are read as it arrives. One that can't be turned into a
  // value counts as empty text, so it does not make the Promise.all at the end fail.
  page.on('console', (line) => logged.push(...line.args().map((arg) => arg.jsonValue().catch(() => ''))))
  const signUps = watchSignUps(page)

  await app.open({ country: 'fr', language: 'fr', link: invitation('fr-employee-1') })
  await expect(heading(page, fr('onboardingFeature:onboardingEmailScreen.title'))).toBeVisible()
  await button(page, 'Français').click()
  await app.expectAccessible()
  await page.getByRole('radio', { name: 'English' }).click()
  // The space at the end is deliberate: the sign-in further down must show the address without it.
  await giveEmail(page, `${email} `)

  await app.passwordField.fill(NEW_PASSWORD)
  await expect(next(page)).toBeEnabled()
  // The request gets through and only its answer is lost, so the account exists although the app
  // has seen a failure. The sign-in with the new password below relies on that.
  await app.fault({ path: '/employee-signup', cut: 'after', times: 1 })
  await pressTwice(next(page))
  const exists = alert(page, t('onboarding:onboardingPasswordScreen.error.emailExists'))
  await expect(exists).toBeVisible()
  await expect(app.passwordField).toHaveValue(NEW_PASSWORD)
  // Neither the second press nor the lost answer may lead to another request that would make an
  // account.
  expect(signUps).toHaveLength(1)
  await app.expectAccessible()

  // The link in the alert carries the address over to the sign-in, so only the password has to be
  // typed again.
  await exists.getByRole('link').click()
  await expect(page.getByRole('textbox', { name: t('commonMobile:login.email'), exact: true })).toHaveValue(
    email,
  )
  await app.passwordField.fill(NEW_PASSWORD)
  await app.passwordField.press('Enter')
  await expect(onboarding(page)).toBeVisible()

  // It has served, and only opens the app.
  app.expectFailure('/users/employee_from_invite')
  await follow(page, invitation('fr-employee-1'))
  // The onboarding was on the screen before the link was followed and can't show that the link has
  // been handled. This report can, so the test waits for it first.
  await expect.poll(async () => JSON.stringify(await app.outside())).toContain('employeeSignupLink')
  await expect(onboarding(page)).toBeVisible()
  // Gathers what went to outside services, what the app stored and what it logged, and looks for
  // the invitation's token and the password in all of it as one text.
  const traces = JSON.stringify([await app.outside(), await app.storage(), await Promise.all(logged)])
  expect(traces).not.toMatch(new RegExp(`fr-employee-1|${NEW_PASSWORD}`))
})

test('an expired invitation is sent again, once, and the new one works', async ({ app, page }) => {
  const send = button(page, t('onboarding:signupEmployeeInviteExpiredScreen.cta'))
  // Counts how often the address occurs: splitting at it gives one piece more than there are
  // occurrences, so no mail gives 0 and one mail gives 1.
  const mails = async () =>
    (await (await page.request.get('/local/mailbox')).text()).split('brenaud@').length - 1
  app.expectFailure('/users/employee_from_invite')
  await app.open({ country: 'fr', language: 'en', link: invitation('fr-employee-expired') })
  // The first try fails and must leave the button usable, as the second try needs it.
  await app.fault({ path: '/users/resend_employee_invite_email', status: 500, times: 1 })
  await send.click()
  await expect(alert(page, t('app:errorGeneric'))).toBeVisible()
  await app.expectAccessible()
  await pressTwice(send)
  await expect(shown(page, t('onboarding:signupEmployeeInviteExpiredScreen.toast.title'))).toBeVisible()
  await expect(send).toBeDisabled()
  // After one failed try and a double press, a single mail has gone out.
  expect(await mails()).toBe(1)
  await button(page, t('app:cta.ok')).click()
  await expect(heading(page, t('commonMobile:landing.headline'))).toBeVisible()

  // Opens the mailbox in the same page and follows the link in the mail, so the new invitation is
  // used as its receiver would use it.
  await page.goto('/local/mailbox')
  await page.getByRole('link', { name: 'brenaud@' }).click()
  await signUpAs(app, 'basile@home.example.test')
  await expect(onboarding(page)).toBeVisible()
  // Opened without a link this time, so the app has to find its way back to the onboarding from
  // what it has stored.
  await app.open()
  await expect(onboarding(page)).toBeVisible()
})

test('a cancelled or incomplete invitation says so, and a failed check is tried again', async ({
  app,
  page,
}) => {
  app.expectFailure('/users/employee_from_invite')
  await app.open({ country: 'fr', language: 'en', link: invitation('fr-employee-cancelled') })
  await expect(heading(page, t('onboarding:signupEmployeeInviteCancelledScreen.title'))).toBeVisible()
  await app.expectAccessible()
  await goBack(page)
  await expect(heading(page, t('commonMobile:landing.headline'))).toBeVisible()

  // This link names the kind of invitation but carries no token, so there is nothing to check and
  // the screen must say so.
  await follow(page, 'kivomobile://employee-onboarding?subscription_type=signup&invite_type=invite')
  await expect(alert(page, t('onboarding:invitation.missing'))).toBeVisible()
  await button(page, t('app:navigationBack')).click()

  // The path fails three times and then works again, so the press on retry can lead to the email
  // field without the fault being lifted.
  await app.fault({ path: '/users/employee_from_invite', status: 503, times: 3 })
  await follow(page, invitation('fr-employee-1'))
  await expect(alert(page, t('onboarding:invitation.unchecked'))).toBeVisible()
  await app.expectAccessible()
  await button(page, t('app:cta.retry')).click()
  await expect(emailField(page)).toBeVisible()
})

test('an invitation joins the account that has the address, and then leads to the sign-in', async ({
  app,
  page,
}) => {
  const victor = member(148)
  const logIn = button(page, t('commonMobile:login.submit'))
  app.expectFailure(/check_email_does_not_exist|migrate_existing|employee_from_invite/)
  const signUps = watchSignUps(page)
  const asked: string[] = []
  page.on('request', (request) => asked.push(request.url()))

  await app.open({ country: 'fr', language: 'en', link: invitation('fr-employee-1') })
  await giveEmail(page, victor.email)
  await expect(shown(page, victor.email)).toBeVisible()
  await app.expectAccessible()
  // Takes what follows the last question mark: "A? B" gives "B". A text without a question mark
  // would be used whole.
  await shown(page, t('onboarding:employeeKnownEmailScreen.contactCare').split('?').at(-1)!.trim()).click()
  await expect(heading(page, t('app:contactCareScreen.body.header'))).toBeVisible()
  // Nobody is signed in on the contact screen, so it must not ask for a member's data or features.
  // An address with "null" would come from a request built without a member.
  expect(asked.filter((address) => /api\/(users\/(\d|null)|features)/.test(address))).toEqual([])
  await goBack(page)

  await button(page, t('onboarding:employeeKnownEmailScreen.cta')).click()
  await app.passwordField.fill('not-it')
  await logIn.click()
  await expect(shown(page, t('onboarding:migrationPasswordCheck.wrongPassword'))).toBeVisible()
  // A wrong password stays in the field, so that it can be corrected instead of typed anew.
  await expect(app.passwordField).toHaveValue('not-it')
  await app.expectAccessible()
  await app.passwordField.fill(PASSWORD)
  await logIn.click()
  await expect(onboarding(page)).toBeVisible()
  // Takes the latest request, since the wrong password may have caused one before it. Fields not
  // named here are ignored.
  expect(signUps.at(-1)).toMatchObject({ source_user_token: 'fr-employee-1', exempted: false })
  // The stored token belongs to member 148, so the invitation has joined the existing account and
  // not made another.
  expect((await app.storage())['@KivoMobile:tokenPayload']).toContain('148')

  // Without the stored session the same invitation meets a known account, and leads to the sign-in
  // instead of the email field.
  await page.evaluate(() => localStorage.clear())
  await app.open({ country: 'fr', language: 'en', link: invitation('fr-employee-1') })
  await expect(heading(page, t('onboarding:signupEmployeeKnownAccountScreen.title'))).toBeVisible()
  await app.expectAccessible()
  await button(page, t('app:landingOnboardingOrLoginModal.cta.login')).click()
  await app.signIn(victor)
  await expect(onboarding(page)).toBeVisible()
})

test('a partner signs up and reaches the tabs', async ({ app, page }) => {
  await app.open({
    country: 'fr',
    language: 'en',
    link: 'kivomobile://beneficiary-signup?token=fr-beneficiary-1',
  })
  await signUpAs(app, 'elise@home.example.test')
  // The offer of a health check opens by itself, and would cover the tab sooner or later.
  await button(page, t('consent:healthServicesConsentRevamp.later')).click()
  // Putting the offer off brings up a reminder, which has to be declined as well before the tab
  // can be pressed.
  await button(page, t('consent:healthServicesConsentReminderModal.noThanks')).click()
  await page.getByRole('tab', { name: t('app:tabs.profile') }).click()
  await expect(shown(page, 'elise@home.example.test')).toBeVisible()
})

test('an employee signs up for an exemption', async ({ app, page }) => {
  const signUps = watchSignUps(page)
  const name = (part: string) => t(`onboardingFeature:employeeOnboardingNameScreen.body.label.${part}`)
  await app.open({ country: 'fr', language: 'en', link: 'kivomobile://exemption-signup/fr-exemption-1' })
  await app.expectAccessible()
  await button(page, t('onboarding:employeeExemptionWelcomeScreen.cta.exempt')).click()
  // The space before the name is deliberate, and the request checked at the end must hold the name
  // without it.
  await page.getByLabel(name('firstName')).fill(' Samir')
  await page.getByLabel(name('lastName')).fill('Tessier')
  await next(page).click()
  await signUpAs(app, 'samir@home.example.test')
  await expect(signingPage(page).sign).toBeVisible()
  // A list of one also fixes the number of requests: a second one would fail the comparison, while
  // further fields in the body would not.
  expect(signUps).toMatchObject([{ first_name: 'Samir', last_name: 'Tessier', token: 'fr-exemption-1' }])
})
