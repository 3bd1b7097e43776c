import { PASSWORD } from '../../local-server/people'
import { expect, member, test } from '../harness'
import { pressByKeyboard, tabTo } from '../harness/keyboard'

// Without a stored choice, as after a sign-out, the phone's region decides the country.
test.use({ locale: 'en-CA' })

const sarah = member(601)

const wordsByLanguage = {
  en: {
    welcome: 'Welcome to Kivo',
    start: 'Get started',
    slides: ['Health insurance made simple', 'Thinking of you'],
    next: 'Next',
    logIn: 'Log in',
    email: 'Email',
    hello: 'Hello',
    profile: 'Profile',
    logOut: 'Log out',
    forgot: 'Forgot your password?',
    sendLink: 'Send me a link',
    checkAddress: 'Check the email address.',
    failed: 'An error occurred.',
    sent: `If ${sarah.email} has an account`,
    backToLogIn: 'Back to log in',
  },
  fr: {
    welcome: 'Bienvenue chez Kivo',
    start: 'Commencer',
    slides: ['Une assurance santé qui fait simple', 'Pensée pour vous'],
    next: 'Suivant',
    logIn: 'Me connecter',
    email: 'E-mail',
    hello: 'Bonjour',
    profile: 'Profil',
    logOut: 'Me déconnecter',
    forgot: 'Mot de passe oublié',
    sendLink: 'M’envoyer un lien',
    checkAddress: 'Vérifiez l’adresse e-mail.',
    failed: 'Une erreur est survenue',
    sent: `Si ${sarah.email} a un compte`,
    backToLogIn: 'Retour à la connexion',
  },
}

for (const [language, words] of Object.entries(wordsByLanguage)) {
  test(`a first visit with the keyboard alone, from the landing to the sign-out (${language})`, async ({
    app,
    page,
  }) => {
    const button = (name: string) => page.getByRole('button', { name, exact: true }).last()
    const greeting = page.getByText(`${words.hello} ${sarah.email}`).last()

    await app.open({ country: 'ca', language })
    await app.expectAccessible()
    await pressByKeyboard(button(words.start))
    for (const name of words.slides) {
      await expect(page.getByRole('heading', { name })).toBeInViewport()
      await app.expectAccessible()
      await pressByKeyboard(button(words.next))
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
    await tabTo(button(words.logOut))
    await app.expectAccessible()
    await page.keyboard.press('Enter')

    await expect(page.getByText(words.welcome)).toBeVisible()
    await expect(button(words.logIn)).toBeVisible()
    expect(Object.keys(await app.storage()).sort()).toEqual(['@ca-mobile:locale', 'caRoot'])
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

    await app.fault({ path: '/password_reset_request', status: 500, times: 1 })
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
