/*
 * Three browser journeys around the tools that a special link switches on for staff. Signed out,
 * they point the app at another server, return to the usual one, and open a link typed by hand;
 * signed in, they find the same tools in the profile. The last journey checks that a login link
 * naming a custom server leaves Production selected.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'

const fr = textsOf('fr', 'fr')
const en = textsOf('fr', 'en')
const INTERNAL_MODE = 'kivomobile://dogfood-on'

const row = (page: Page, title: string) => button(page, title, { exact: true })

async function openLinkByHand(page: Page, link: string) {
  await row(page, 'Open Deep Link').click()
  await page.getByRole('textbox', { name: 'Deep link' }).fill(link)
  await button(page, 'Open Link').click()
}

test('signed out, staff try another server and open a link as if it came from outside', async ({
  app,
  page,
}) => {
  await app.open({ country: 'fr', language: 'fr', link: INTERNAL_MODE })
  await button(page, fr('app:preferences.title')).click()
  await expect(shown(page, 'Backend reachable at api host')).toBeVisible()
  await expect(row(page, fr('app:preferencesScreen.contactUs'))).toBeVisible()
  await app.expectAccessible()
  await row(page, 'Langue / Language').click()
  await page.getByRole('radio', { name: 'Français' }).click()

  await page.getByRole('combobox', { name: 'Backend Endpoint' }).selectOption({ label: 'Custom' })
  const host = page.getByRole('textbox', { name: 'Change backend api host' })
  const usual = await host.inputValue()
  // The replacement below relies on this ending: "host/api" becomes "host/nobody". Without it the
  // address would stay as it was, and the unreachable server would never be tried.
  expect(usual).toMatch(/\/api$/)
  // Must precede the update, because the check of the new address fails on purpose.
  app.expectFailure('/nobody/*')
  await host.fill(usual.replace('/api', '/nobody'))
  await button(page, 'Update').click()
  await expect(shown(page, 'Backend unreachable at api host')).toContainText('/nobody')
  await app.expectAccessible()
  await button(page, 'Reset to default').click()
  await expect(shown(page, 'Backend reachable at api host')).toBeVisible()
  // The reset has to bring back the very address read at the start, not just one that answers.
  await expect(host).toHaveValue(usual)

  await page.getByRole('switch', { name: 'Show screen names' }).click()
  await expect(shown(page, 'Preferences', { exact: true })).toBeVisible()
  await openLinkByHand(page, 'https://kivo.example/login')
  await expect(app.passwordField).toBeVisible()
  // Opened again without the staff link: the screen name still showing means that the switch was
  // remembered.
  await app.open()
  await expect(shown(page, 'Landing', { exact: true })).toBeVisible()
})

test('in the profile, they find the same tools and the onboarding', async ({ app, page }) => {
  await app.openAs(member(101), { language: 'en', link: INTERNAL_MODE })
  await page.getByRole('tab', { name: en('app:tabs.profile') }).click()
  await openLinkByHand(page, 'https://kivo.example/coverage')
  await expect(heading(page, en('coverageTable:coverageScreen.title'))).toBeVisible()
  await goBack(page)
  await goBack(page)
  await button(page, 'Onboarding v2 Debug - start').click()
  await expect(heading(page, en('onboarding:onboardingIntroductionScreen.titleNext'))).toBeVisible()
})

test('a link can’t choose the server that staff have typed', async ({ app, page }) => {
  // The link asks for env=custom, so a selection that followed it would not read "Production".
  const link = 'kivomobile://impersonate?user_id=101&admin_token=sent&env=custom'
  await app.open({ country: 'fr', language: 'en', link })
  const server = page.getByRole('combobox', { name: en('app:loginAs.env') })
  // Reads the text of the chosen option, as the value of a select need not be the words it shows.
  await expect(server.locator('option:checked')).toHaveText('Production')
})
