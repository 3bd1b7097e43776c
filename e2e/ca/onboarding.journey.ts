import type { Locator, Page } from '@playwright/test'
import { expect, goBack, member, pressTwice, test, textsOf, type Texts } from '../harness'
import { pressByKeyboard, pressEscape, tabTo } from '../harness/keyboard'

const TOKEN = 'ca-invite-1'
const EMAIL = 'emile@home.example.test'
const PASSWORD = 'grive-tambour-92-lune'
const invitation = (token = TOKEN) => `kivomobile://ca/employee-onboarding?token=${token}`

const appWords = (t: Texts) => ({
  texts: t,
  offline: t('app:errorNetwork'),
  used: t('error:ONBOARDING_USER_WITH_EMAIL_IS_ALREADY_LINKED_TO_THE_ONBOARDING'),
  unknown: t('app:invitation.unknown'),
  missing: t('app:invitation.missing'),
  taken: t('error:ONBOARDING_USER_HAS_ACCOUNT_ERROR_CODE'),
  back: t('app:navigationBack'),
  home: t('app:tabIconLabelHome'),
})

const languages = [
  {
    language: 'en',
    ...appWords(textsOf('ca', 'en')),
    born: 'When were you born?',
    savedDay: 'August 17, 1991',
    weak: 'Weak',
  },
  {
    language: 'fr',
    ...appWords(textsOf('ca', 'fr')),
    born: 'Quand êtes-vous né(e) ?',
    savedDay: '17 août 1991',
    weak: 'faible',
  },
]
type Words = (typeof languages)[number]

function screens(page: Page, { texts, born, home }: Words) {
  const t = (key: string) => texts(`onboardingFeature:${key}`)
  const button = (key: string) => page.getByRole('button', { name: t(key) })
  const field = (key: string) => page.getByRole('textbox', { name: t(key), exact: true })
  return {
    t,
    next: button('cta.next'),
    email: field('onboardingEmailScreen.title'),
    start: button('onboardingIntroductionScreen.cta'),
    introduction: page.getByRole('heading', { name: t('onboardingIntroductionScreen.title') }),
    firstName: field('employeeOnboardingNameScreen.body.label.firstName'),
    lastName: field('employeeOnboardingNameScreen.body.label.lastName'),
    born: page.getByRole('heading', { name: born }),
    birthdate: button('employeeOnboardingBirthdateScreen.body.label.birthdate'),
    day: page.getByRole('dialog').getByRole('textbox'),
    street: field('employeeOnboardingAddressScreen.body.label.street'),
    postalCode: field('employeeOnboardingAddressScreen.body.label.postalCode'),
    accept: button('employeeOnboardingTermsScreen.cta'),
    home: page.getByRole('tab', { name: home }),
    alert: (text: string) => page.getByRole('alert').filter({ hasText: text }),
  }
}

/** Types each text and presses the return key after it. */
async function typeFrom(field: Locator, ...texts: string[]) {
  await tabTo(field)
  for (const text of texts) {
    await field.page().keyboard.type(text)
    await field.page().keyboard.press('Enter')
  }
}

/** The writes of the onboarding that the server has accepted, by the end of their path. */
function watchWrites(page: Page) {
  const writes: [string | undefined, unknown][] = []
  page.on('response', (response) => {
    const request = response.request()
    if (response.ok() && request.method() !== 'GET' && request.url().includes('/onboarding/'))
      writes.push([request.url().split('/').at(-1), request.postDataJSON()])
  })
  return writes
}

for (const words of languages) {
  const { language } = words

  test(`an invited employee reaches the dashboard with the keyboard alone (${language})`, async ({
    app,
    page,
  }) => {
    const on = screens(page, words)
    const writes = watchWrites(page)
    const logged: Promise<unknown>[] = []
    page.on('console', (line) => logged.push(...line.args().map((arg) => arg.jsonValue().catch(() => ''))))
    const traces = async () =>
      JSON.stringify([await app.outside(), await app.storage(), await Promise.all(logged)])
    async function arriveAt(element: Locator) {
      await expect(element).toBeVisible()
      await app.expectAccessible()
      expect(await traces()).not.toMatch(new RegExp(`${TOKEN}|${PASSWORD}|1990-03-01`))
    }

    await app.open({ country: 'ca', language, link: invitation(), timezone: 'America/Toronto' })
    await arriveAt(on.email)
    await typeFrom(on.email, `${EMAIL} `)
    await arriveAt(app.passwordField)
    await tabTo(app.passwordField)
    await page.keyboard.type(PASSWORD)
    await expect(on.next).toBeEnabled()
    await page.keyboard.press('Enter')
    await arriveAt(on.introduction)
    await pressByKeyboard(on.start)
    await arriveAt(on.firstName)
    await typeFrom(on.firstName, 'Émile', 'Gagnon')
    await arriveAt(on.born)
    await pressByKeyboard(on.birthdate)
    await arriveAt(on.day)
    await typeFrom(on.day, '01031990')
    await expect(on.day).toBeHidden()
    await pressByKeyboard(on.next)
    await arriveAt(on.street)
    await typeFrom(on.street, '48 Harbour Street', 'Toronto', 'Ontario', 'M5J 2R5')
    await arriveAt(on.accept)
    await pressByKeyboard(on.accept)
    await arriveAt(on.home)

    const signup = { token: TOKEN, email: EMAIL }
    expect(writes).toEqual([
      ['check_email', signup],
      ['signup', { ...signup, person_onboarding_id: 7101, prehashed_password: expect.any(String) }],
      ['7101', { first_name: 'Émile', last_name: 'Gagnon' }],
      ['7101', { birthdate: '1990-03-01' }],
      ['7101', { street: '48 Harbour Street', city: 'Toronto', province: 'Ontario', postal_code: 'M5J 2R5' }],
      ['7101', { viewed_terms_at: expect.any(String) }],
    ])
    await expect.poll(traces).toContain('deeplink_clicked')

    await Promise.all([page.waitForResponse('**/capabilities'), page.reload()])
    await arriveAt(on.home)
    await expect(on.introduction).toBeHidden()
  })

  test(`each step says what is wrong, keeps what was typed and sends once (${language})`, async ({
    app,
    page,
  }) => {
    const on = screens(page, words)
    const writes = watchWrites(page)
    app.expectFailure('/onboarding/')
    let line: 'cut' | 'whole' = 'whole'
    await page.route('**/api/onboarding/**', (route) =>
      line === 'cut' ? route.abort('internetdisconnected') : route.continue(),
    )
    /** Sends without a connection, then with one, twice in one tick and by the return key as well. */
    async function sendDespiteCut(button: Locator, field?: Locator) {
      const typed = await field?.inputValue()
      line = 'cut'
      await button.click()
      await expect(on.alert(words.offline)).toBeVisible()
      expect(await field?.inputValue()).toBe(typed)
      await app.expectAccessible()
      line = 'whole'
      const release = await app.hold({ path: '/onboarding/*' })
      await field?.focus()
      await pressTwice(button)
      await page.keyboard.press('Enter')
      await release()
      await expect(on.alert(words.offline)).toBeHidden()
    }

    await app.open({ country: 'ca', language, link: invitation() })
    await on.email.fill(member(601).email)
    await on.next.click()
    await expect(on.alert(words.taken)).toBeVisible()
    await expect(on.email).toHaveValue(member(601).email)
    await on.email.fill(EMAIL)
    await expect(on.alert(words.taken)).toBeHidden()
    await sendDespiteCut(on.next, on.email)

    await app.passwordField.fill('password1')
    await app.passwordField.press('Enter')
    await expect(app.passwordField).toHaveAccessibleName(new RegExp(words.weak, 'i'))
    await expect(app.passwordField).toHaveAttribute('aria-invalid', 'true')
    await expect(on.next).toBeDisabled()
    await app.passwordField.fill(PASSWORD)
    await sendDespiteCut(on.next, app.passwordField)

    await expect(on.introduction).toBeVisible()
    line = 'cut'
    await on.start.click()
    await expect(on.alert(words.offline)).toBeVisible()
    await page.getByRole('button', { name: words.back }).filter({ hasText: words.back }).click()
    line = 'whole'
    await on.start.click()
    await typeFrom(on.firstName, 'Émile')
    await on.lastName.fill('Gagnon')
    await sendDespiteCut(on.next, on.lastName)

    await expect(on.born).toBeVisible()
    await on.next.click()
    await expect(on.birthdate).toHaveAccessibleDescription(
      on.t('employeeOnboardingBirthdateScreen.error.invalid'),
    )
    await on.birthdate.click()
    await on.day.fill('01/03/1990')
    await on.day.press('Enter')
    await sendDespiteCut(on.next)

    await typeFrom(on.street, '48 Harbour Street', 'Toronto', 'Ontario')
    await on.next.click()
    await expect(on.postalCode).toBeFocused()
    await expect(on.postalCode).toHaveAccessibleDescription(on.t('validationError.postalCode'))
    await app.expectAccessible()
    await on.postalCode.fill('m5j2r5')
    await sendDespiteCut(on.next, on.postalCode)

    await expect(on.accept).toBeVisible()
    // The old capabilities, which still ask for the onboarding, must not open it again.
    await app.fault({ path: '*/capabilities', status: 403 })
    await sendDespiteCut(on.accept)
    await expect(on.home).toBeVisible()
    await app.expectAccessible()
    await expect(on.introduction).toBeHidden()
    expect(writes.map(([path]) => path)).toEqual(['check_email', 'signup', '7101', '7101', '7101', '7101'])
    expect(app.failures.filter((failure) => /^\d.*onboarding/.test(failure))).toEqual([
      expect.stringMatching(/^409 .*check_email/),
    ])
    expect(JSON.stringify([app.complaints, await app.outside()])).not.toContain(TOKEN)
  })

  test(`a used, unknown or missing invitation leads no further (${language})`, async ({ app, page }) => {
    app.expectFailure('/onboarding/person_onboarding')
    for (const [link, message] of [
      [invitation('ca-invite-used'), words.used],
      [invitation('ca-invite-unknown'), words.unknown],
      ['kivomobile://ca/employee-onboarding', words.missing],
    ] as const) {
      await app.open({ country: 'ca', language, link })
      const alert = screens(page, words).alert(message)
      await expect(alert).toBeVisible()
      await app.expectAccessible()
      await pressByKeyboard(page.getByRole('button', { name: words.back }).filter({ hasText: words.back }))
      await expect(alert).toBeHidden()
      expect(JSON.stringify([app.complaints, await app.outside(), await app.storage()])).not.toContain(
        'ca-invite',
      )
    }
  })
}

test('an account that was made opens, though the first answer was lost', async ({ app, page }) => {
  const on = screens(page, languages[0]!)
  await app.open({ country: 'ca', language: 'en', link: invitation() })
  await on.email.fill(EMAIL)
  await on.next.click()
  await app.passwordField.fill(PASSWORD)
  await app.fault({ path: '/onboarding/person_onboarding/signup', cut: 'answer', times: 1 })
  await on.next.click()
  await expect(on.introduction).toBeVisible()
})

for (const [index, zone] of [
  'St_Johns',
  'Halifax',
  'Toronto',
  'Winnipeg',
  'Edmonton',
  'Vancouver',
].entries()) {
  const words = languages[index % 2]!

  test(`who stopped halfway finds the saved answers, to the day, in ${zone} (${words.language})`, async ({
    app,
    page,
  }) => {
    const on = screens(page, words)
    const writes = watchWrites(page)
    await app.openAs(member(603), { language: words.language, timezone: `America/${zone}` })
    await expect(on.introduction).toBeVisible()
    await on.start.click()
    await expect(on.firstName).toHaveValue('Noah')
    await expect(on.lastName).toHaveValue('Singh')
    await on.next.click()

    // A day that isn't confirmed is neither shown nor sent.
    await on.birthdate.click()
    await expect(on.day).toHaveValue('17/08/1991')
    await on.day.fill('05/05/1980')
    await pressEscape(page)
    await expect(on.birthdate).toContainText(words.savedDay)
    await on.next.click()
    await expect(on.street).toHaveValue('')

    await goBack(page)
    await on.birthdate.click()
    await on.day.fill('01/01/1992')
    await on.day.press('Enter')
    await on.next.click()
    await expect(on.street).toBeVisible()
    expect(writes.slice(1)).toEqual([
      ['7103', { birthdate: '1991-08-17' }],
      ['7103', { birthdate: '1992-01-01' }],
    ])
  })
}
