import { PASSWORD } from '../../local-server/people'
import { button, expect, member, test, textsOf, type Texts } from '../harness'
import { pressByKeyboard, tabTo } from '../harness/keyboard'

// Without a stored choice, as after a sign-out, the phone's region decides the country.
test.use({ locale: 'en-CA' })

const sarah = member(601)

const appWords = (t: Texts) => ({
  welcome: t('commonMobile:landing.headline'),
  start: t('commonMobile:landing.cta.start'),
  slides: [t('app:landing.slideshow.first.title'), t('app:landing.slideshow.second.title')],
  next: t('commonMobile:landing.cta.next'),
  logIn: t('commonMobile:login.submit'),
  email: t('commonMobile:login.email'),
  hello: t('app:tabTitleHome'),
  profile: t('app:tabProfile'),
  logOut: t('app:logoutSubmit'),
  forgot: t('commonMobile:login.forgotPassword'),
  sendLink: t('commonMobile:passwordResetRequest.submit'),
  checkAddress: t('commonMobile:passwordResetRequest.invalidEmail'),
  failed: t('app:errorGeneric'),
  backToLogIn: t('commonMobile:passwordResetRequest.back'),
})

const wordsByLanguage = {
  en: {
    ...appWords(textsOf('ca', 'en')),
    sent: `If ${sarah.email} has an account`,
  },
  fr: {
    ...appWords(textsOf('ca', 'fr')),
    sent: `Si ${sarah.email} a un compte`,
  },
}

for (const [language, words] of Object.entries(wordsByLanguage)) {
  test(`a first visit with the keyboard alone, from the landing to the sign-out (${language})`, async ({
    app,
    page,
  }) => {
    const greeting = page.getByText(`${words.hello} ${sarah.email}`).last()

    await app.open({ country: 'ca', language })
    await app.expectAccessible()
    await pressByKeyboard(button(page, words.start, { exact: true }))
    for (const name of words.slides) {
      await expect(page.getByRole('heading', { name })).toBeInViewport()
      await app.expectAccessible()
      await pressByKeyboard(button(page, words.next, { exact: true }))
    }
    await expect(page.getByRole('dialog')).toBeVisible()
    await app.expectAccessible()
    await pressByKeyboard(page.getByRole('dialog').getByRole('button', { name: words.logIn }))

    await tabTo(page.getByRole('textbox', { name: words.email }))
    await app.expectAccessible()
    await page.keyboard.type(`${sarah.email}\n`)
    await expect(app.passwordField).toBeFocused()
    await page.keyboard.type(`${PASSWORD}\n`)
    await expect(greeting).toBeVisible()
    await app.expectAccessible()

    await page.reload()
    await expect(greeting).toBeVisible()
    await expect.poll(async () => JSON.stringify(await app.storage())).toContain(sarah.email)
    await pressByKeyboard(page.getByRole('tab', { name: words.profile }))
    await tabTo(button(page, words.logOut, { exact: true }))
    await app.expectAccessible()
    await page.keyboard.press('Enter')

    await expect(page.getByText(words.welcome)).toBeVisible()
    await expect(button(page, words.logIn, { exact: true })).toBeVisible()
    await expect
      .poll(async () => Object.keys(await app.storage()).sort())
      .toEqual(['@ca-mobile:locale', 'LAST_COUNTRY', 'caRoot'])
    expect((await app.storage()).caRoot).not.toMatch(/sarah|601/i)
  })

  test(`asking for a new password (${language})`, async ({ app, page }) => {
    const email = page.getByRole('textbox', { name: words.email })
    const send = page.getByRole('button', { name: words.sendLink })

    await app.open({ country: 'ca', language, link: 'kivomobile://ca/login' })
    await email.fill('sarah.tremblay')
    await pressByKeyboard(page.getByRole('button', { name: words.forgot }))
    await pressByKeyboard(send)
    await expect(email).toHaveValue('sarah.tremblay')
    await expect(page.getByText(words.checkAddress)).toBeVisible()
    await app.expectAccessible()

    await app.fault({ path: '/password_reset_request', status: 400, times: 1 })
    await email.fill(sarah.email)
    await email.press('Enter')
    await expect(page.getByText(words.failed)).toBeVisible()
    await expect(email).toHaveValue(sarah.email)

    await send.dblclick()
    await expect(page.getByText(words.sent)).toBeVisible()
    await app.expectAccessible()
    const mailbox = await (await page.request.get('/local/mailbox')).text()
    expect(mailbox.split('Choose a new password')).toHaveLength(2)

    await pressByKeyboard(page.getByRole('button', { name: words.backToLogIn }))
    await expect(app.passwordField).toBeVisible()
  })
}
