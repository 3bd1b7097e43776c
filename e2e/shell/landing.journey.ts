import type { Locator, Page } from '@playwright/test'
import { expect, test, textsOf, type Texts } from '../harness'
import { pressEscape } from '../harness/keyboard'

const appWords = (t: Texts) => ({
  start: t('commonMobile:landing.cta.start'),
  next: t('commonMobile:landing.cta.next'),
  sheet: t('app:landing.endPage.title'),
  logIn: t('commonMobile:login.submit'),
  settings: t('app:preferences.title'),
})

const languages = [
  {
    language: 'en',
    ...appWords(textsOf('ca', 'en')),
    slides: ['Health insurance made simple', '500,000 people'],
    other: { name: 'Français', locale: 'fr-CA', headline: 'Bienvenue chez Kivo' },
  },
  {
    language: 'fr',
    ...appWords(textsOf('ca', 'fr')),
    slides: ['Une assurance santé qui fait simple', '500 000 personnes'],
    other: { name: 'English', locale: 'en-CA', headline: 'Welcome to Kivo' },
  },
]

/** Reaches a control with the Tab key alone. No stop on the way may be hidden. */
async function tabTo(page: Page, control: Locator) {
  await control.waitFor()
  for (let stops = 0; stops < 20; stops++) {
    if (await control.evaluate((element) => element === document.activeElement)) return
    await page.keyboard.press('Tab')
    await expect(page.locator('[aria-hidden=true] :focus')).toHaveCount(0)
  }
  throw new Error('The Tab key never gets there')
}

async function press(page: Page, role: 'button' | 'radio', name: string | RegExp) {
  await tabTo(page, page.getByRole(role, { name }))
  await page.keyboard.press(role === 'radio' ? 'Space' : 'Enter')
}

for (const { language, start, next, slides, sheet, logIn, settings, other } of languages) {
  test.describe(`by keyboard, in ${language}`, () => {
    test('the slides run once, one at a time, and lead to the sign-in', async ({ app, page }) => {
      await page.emulateMedia({ reducedMotion: language === 'fr' ? 'reduce' : 'no-preference' })
      await app.open({ country: 'ca', language })
      await app.expectAccessible()
      await expect(page.getByRole('button', { name: next })).toHaveCount(0)

      await press(page, 'button', start)
      for (const words of slides) {
        await expect(page.locator(':focus')).toContainText(words)
        await expect(page.locator(':focus')).toBeInViewport({ ratio: 1 })
        await app.expectAccessible()
        await press(page, 'button', next)
      }
      await expect(page.getByRole('dialog', { name: sheet })).toBeVisible()
      await app.expectAccessible()
      await pressEscape(page)
      await expect(page.getByRole('dialog')).toBeHidden()
      await tabTo(page, page.getByRole('button', { name: logIn }))

      await page.reload()
      await press(page, 'button', logIn)
      await expect(app.passwordField).toBeVisible()
    })

    test('the language changes on the spot and stays', async ({ app, page }) => {
      await app.open({ country: 'ca', language })
      await expect(page.locator('html')).toHaveAttribute('lang', `${language}-CA`)
      await press(page, 'button', /^Langu/)
      await expect(page.getByRole('radio', { name: other.name })).not.toBeChecked()
      await app.expectAccessible()
      await press(page, 'radio', other.name)

      await expect(page.getByRole('button', { name: other.name })).toBeFocused()
      await expect(page.getByRole('heading', { name: other.headline })).toBeVisible()
      await expect(page.locator('html')).toHaveAttribute('lang', other.locale)
      await page.reload()
      await expect(page.getByRole('heading', { name: other.headline })).toBeVisible()
    })

    test('the sign-in opens the list of countries', async ({ app, page }) => {
      await app.open({ country: 'ca', language, link: 'kivomobile://ca/login' })
      await press(page, 'button', /Canada/)
      await expect(page.getByRole('radio', { name: 'Kivo Canada' })).toBeChecked()
      await app.expectAccessible()
      await pressEscape(page)
      await expect(page.getByRole('button', { name: /Canada/ })).toBeFocused()
    })

    test('on an office network, staff change the environment and the language', async ({ app, page }) => {
      await page.request.post('/local/office')
      await app.open({ country: 'ca', language })
      await press(page, 'button', `${settings}, (PROD) ${language}`)
      const environment = page.getByRole('combobox', { name: 'Backend Endpoint' })
      await tabTo(page, environment)
      await app.expectAccessible()
      await expect(page.getByText('Pays / Country')).toBeHidden()
      await page.keyboard.press('ArrowUp')

      await press(page, 'button', 'Langue / Language')
      await press(page, 'radio', other.name)
      await expect(page.getByRole('radio', { name: other.name })).toBeChecked()
      await app.expectAccessible()

      await page.reload()
      await expect(page.getByRole('button', { name: `(STAGE) ${other.locale.slice(0, 2)}` })).toBeVisible()
    })
  })
}

test('a language that can’t be fetched says so, and the old one stays', async ({ app, page }) => {
  await app.open({ country: 'ca', language: 'en' })
  await page.getByRole('button', { name: 'English' }).click()
  await page.getByRole('radio', { name: 'Français' }).waitFor()
  app.expectFailure(/^no answer|Disconnected from Metro/)
  await page.context().setOffline(true)
  await page.getByRole('radio', { name: 'Français' }).click()
  await expect(page.getByRole('alert')).toContainText('An error occurred')
  await expect(page.getByRole('radio', { name: 'English' })).toBeChecked()

  await page.context().setOffline(false)
  await page.getByRole('radio', { name: 'Français' }).click()
  await expect(page.getByRole('heading', { name: 'Bienvenue chez Kivo' })).toBeVisible()
})

test('a logged test error and a test crash reach the error reports', async ({ app, page }) => {
  await page.request.post('/local/office')
  await app.open({ country: 'ca' })
  await page.getByRole('button', { name: 'Settings' }).click()
  app.expectFailure(/Explicitly logged test error/)
  for (const [option, report] of [
    ['Logger', 'Explicitly logged test error'],
    ['native crash', 'native-crash'],
  ]) {
    await page.getByRole('button', { name: 'Error testing' }).click()
    await page.getByRole('button', { name: option }).click()
    await expect.poll(async () => JSON.stringify(await app.outside('sentry'))).toContain(report)
  }
})
