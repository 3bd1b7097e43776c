/*
 * Covers the way into the French app and out again: landing pages, sign-in, sign-out, a forgotten
 * password and a change of country. appWords gathers the texts once per language under the same
 * keys, so the first two tests run unchanged in French and in English. Besides the screens, they
 * look into the app's storage, and the password test also into what went to outside services, to
 * see that nothing personal or secret stays behind. The last test runs once, in English.
 */
import { PASSWORD } from '../../local-server/people'
import { button, expect, member, test, textsOf, type Texts } from '../harness'

const [camille, sarah] = [member(101), member(601)]
const NEW_PASSWORD = 'girafe tiroir cumulus 41'

const appWords = (t: Texts) => ({
  start: t('commonMobile:landing.cta.start'),
  next: t('commonMobile:landing.cta.next'),
  signUp: t('app:landingOnboardingOrLoginModal.cta.signup'),
  employee: t('onboarding:onboardingChoiceModal.cta.employee'),
  haveAccount: t('onboarding:employeeOnboardingStart.login'),
  insurance: t('app:tabs.insurance'),
  profile: t('app:tabs.profile'),
  logOut: t('app:logoutSubmit'),
  welcome: t('commonMobile:landing.headline'),
  email: t('commonMobile:login.email'),
  forgot: t('commonMobile:login.forgotPassword'),
  sendLink: t('commonMobile:passwordResetRequest.submit'),
  changed: t('commonMobile:login.passwordResetAlertTitle'),
  expired: t('auth:passwordResetScreen.title.error'),
  newLink: t('auth:passwordResetScreen.cta'),
})

/**
 * The country is France in both cases; the language alone differs.
 */
const wordsByLanguage = {
  fr: appWords(textsOf('fr', 'fr')),
  en: appWords(textsOf('fr', 'en')),
}

for (const [language, words] of Object.entries(wordsByLanguage)) {
  test.describe(language, () => {
    // Gives fr-FR and en-FR, so the browser asks for the language while the region stays France.
    test.use({ locale: `${language}-FR` })

    test('a new member finds the way in, sees the tabs and signs out', async ({ app, page }) => {
      const press = (name: string) => button(page, name).click()
      await app.open()
      await app.expectAccessible()
      await press(words.start)
      await press(words.next)
      // The dot matches the separator of either language, a comma in English or a space in French.
      // Being in the viewport is more than being visible, which a slide beside the screen could be
      // as well.
      await expect(page.getByText(/500.000/)).toBeInViewport()
      await press(words.next)
      // Looked up inside the dialog, so that a button of the same name on the page behind can't be
      // meant.
      await page.getByRole('dialog').getByRole('button', { name: words.signUp }).click()
      await expect(page.getByRole('button', { name: words.employee })).toBeVisible()
      await app.expectAccessible()
      await press(words.employee)
      await press(words.haveAccount)

      await app.signIn(camille)
      await expect(page.getByRole('tab', { name: words.insurance })).toHaveAttribute('aria-selected', 'true')
      await page.getByRole('tab', { name: words.profile }).click()
      await expect(page.getByText(camille.email)).toBeVisible()
      await app.expectAccessible()

      await press(words.logOut)
      // The button that asks and the one that confirms have the same name, so the second is looked
      // for in the alert.
      await page.getByRole('alertdialog').getByRole('button', { name: words.logOut }).click()
      await expect(page.getByRole('heading', { name: words.welcome })).toBeVisible()
      // Polled, because the clearing may end after the landing page is already there. Neither part
      // of the member's name may be left in what is stored.
      await expect.poll(async () => JSON.stringify(await app.storage())).not.toMatch(/camille|moreau/i)
    })

    test('a forgotten password is reset through the link in the mailbox, once', async ({ app, page }) => {
      const ok = page.getByRole('button', { name: 'OK', exact: true })
      // Used twice without a new mail in between, so the second call opens the link that has
      // already been used.
      async function followMail() {
        await page.goto('/local/mailbox')
        await page.getByRole('link', { name: camille.email }).click()
      }

      await app.openSignIn('fr')
      await page.getByLabel(words.email).fill(camille.email)
      await page.getByRole('button', { name: words.forgot }).click()
      await page.getByRole('button', { name: words.sendLink }).click()
      await expect(page.getByText(camille.email)).toBeVisible()

      await followMail()
      // Too weak a password: even after Enter the button stays disabled, and the same field is
      // then filled with a better one.
      await app.passwordField.fill('motdepasse')
      await app.passwordField.press('Enter')
      await expect(ok).toBeDisabled()
      await app.expectAccessible()
      await app.passwordField.fill(NEW_PASSWORD)
      // The wait starts before the click and is awaited after it. Started later, it could miss the
      // request.
      const sent = page.waitForRequest('**/api/password_reset')
      await ok.click()
      const { token } = (await sent).postDataJSON()
      await expect(page.getByText(words.changed)).toBeVisible()
      await app.signIn(camille, NEW_PASSWORD)
      await expect(page.getByRole('tab', { name: words.profile })).toBeVisible()

      // Announced beforehand, as the second use of the link makes this request fail on purpose.
      app.expectFailure('/password_reset')
      await followMail()
      await app.passwordField.fill(NEW_PASSWORD)
      await ok.click()
      await expect(page.getByRole('heading', { name: words.expired })).toBeVisible()
      await app.expectAccessible()
      await page.getByRole('button', { name: words.newLink }).click()
      await expect(page.getByRole('button', { name: words.sendLink })).toBeVisible()

      // Read at the very end, so that it covers both the successful reset and the refused one.
      const kept = JSON.stringify([await app.outside(), await app.storage()])
      for (const secret of [token, NEW_PASSWORD]) expect(kept).not.toContain(secret)
    })
  })
}

test('the country changes from France to Canada and back, with what was typed', async ({ app, page }) => {
  await app.openSignIn('fr')
  await page.getByLabel('Email').fill(sarah.email)
  await app.passwordField.fill(PASSWORD)
  // The second pass undoes the first, so the sign-in below happens in France again. Email and
  // password are compared after both changes.
  for (const [from, to] of [
    ['France', 'Canada'],
    ['Canada', 'France'],
  ]) {
    await page.getByRole('button', { name: `Kivo ${from}, change country` }).click()
    await page.getByRole('radio', { name: `Kivo ${to}` }).click()
    await expect(page.getByRole('button', { name: `Kivo ${to}, change country` })).toBeVisible()
    await expect(page.getByLabel('Email')).toHaveValue(sarah.email)
    await expect(app.passwordField).toHaveValue(PASSWORD)
    await app.expectAccessible()
  }
  // Signs in as another member than the one typed above, whose details served only to show that
  // they are kept.
  await app.signIn(camille)
  await expect(page.getByRole('tab', { name: 'Insurance' })).toBeVisible()
})
