/*
 * Checks what becomes of a French member when the first requests after sign-in go wrong. A 401
 * leads back to the welcome page and removes the token, while a 429 is survived. A dead network, a
 * silent server or a senseless record lead to a page that offers a way out. A restart with saved
 * data needs no answer at all.
 */
import type { Page } from '@playwright/test'
import { PASSWORD } from '../../local-server/people'
import { expect, member, test } from '../harness'

const camille = member(101)
const tabs = (page: Page) => page.getByRole('tab', { name: 'Profile' })
const stuck = (page: Page) => page.getByRole('heading', { name: 'We can’t open your account' })

test('a refusal during the bootstrap signs out', async ({ app, page }) => {
  await app.fault({ path: '/users/101/company', status: 401, kivocode: 201 })
  await app.openSignIn('fr')
  await app.submitSignIn(camille.email, PASSWORD)
  await expect(page.getByRole('heading', { name: 'Welcome to Kivo' })).toBeVisible()
  // The array makes the whole text a single key; a plain string would be read as a path.
  expect(await app.storage()).not.toHaveProperty(['@KivoMobile:token'])
})

test('"too many requests" during the bootstrap ends nothing', async ({ app, page }) => {
  await app.fault({ path: '/users/101/company', status: 429 })
  await app.openSignIn('fr')
  await app.submitSignIn(camille.email, PASSWORD)
  await expect(tabs(page)).toBeVisible()
})

for (const [what, isHanging] of [
  ['without a network', false],
  ['with a server that never answers', true],
] as const) {
  test(`a first start ${what} leaves the splash, and recovers`, async ({ app, page }) => {
    app.expectFailure(/no answer|Failed to|Could not/)
    await app.openSignIn('fr')
    // A placeholder until the next line: the function given to a Promise runs at once, so release
    // is the real one before a request can ask for it.
    let release = () => {}
    const held = new Promise<void>((resolve) => (release = resolve))
    let isDown = true
    // Login and encryption are left alone, or she could not even sign in.
    await page.route(/\/api\/(?!login|encryption)/, async (route) => {
      if (isHanging) await held
      // isDown is read after the wait, so a held request is judged by the state at its release.
      // The catch is for requests the page has given up meanwhile, which can no longer be handled.
      await (isDown ? route.abort() : route.continue()).catch(() => {})
    })
    await app.signIn(camille)
    await app.open()
    await expect(stuck(page)).toBeVisible()
    await app.expectAccessible()

    // Must come before release, or the held requests would be aborted as they are let go.
    isDown = false
    await page.getByRole('button', { name: 'Refresh' }).click()
    release()
    await expect(tabs(page)).toBeVisible()
  })
}

test('after a restart the tabs stand without waiting for any request', async ({ app, page }) => {
  await app.openAs(camille)
  // Both saved entries are awaited, in either order, because the restart below has nothing else to
  // stand on.
  await expect
    .poll(async () => Object.keys(await app.storage()).join())
    .toMatch(/(?=.*features-flag)(?=.*useUserQuery)/)
  // A handler that does nothing leaves requests open for good, neither answered nor failed.
  await page.route('**/api/**', () => {})
  await app.open()
  await tabs(page).click()
  await expect(page.getByText(camille.email)).toBeVisible()
})

test('a member’s record that makes no sense leaves a way out', async ({ app, page }) => {
  await app.fault({ path: '/users/101', body: 'nonsense' })
  await app.signIn(camille)
  await expect(stuck(page)).toBeVisible()
  await page.getByRole('button', { name: 'Log out' }).click()
  await expect(page.getByRole('heading', { name: 'Welcome to Kivo' })).toBeVisible()
})
