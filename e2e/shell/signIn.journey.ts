import type { Page } from '@playwright/test'
import { PASSWORD } from '../../local-server/people'
import { expect, member, test } from '../harness'

// Without a stored choice, as after a sign-out, the phone's region decides the country.
test.use({ locale: 'en-CA' })

const sarah = member(601)

test('each failure says what to do and keeps what was typed; a double press sends once', async ({
  app,
  page,
}) => {
  const email = page.getByLabel('Email')
  const button = page.getByRole('button', { name: 'Log in' })
  async function expectTold(text: RegExp, password = PASSWORD) {
    await expect(page.getByRole('alert').filter({ hasText: text })).toBeVisible()
    await expect(email).toHaveValue(sarah.email)
    await expect(app.passwordField).toHaveValue(password)
    await app.expectAccessible()
  }

  await app.openSignIn('ca')
  await expect(email).toHaveAttribute('autocomplete', 'username')
  await expect(app.passwordField).toHaveAttribute('autocomplete', 'current-password')
  await expect(button).toBeDisabled()

  app.expectFailure('/login')
  await app.submitSignIn(sarah.email, 'not my password')
  await expectTold(/don’t match/, 'not my password')
  await app.passwordField.fill(PASSWORD)

  for (const [fault, text] of [
    [{ status: 401, kivocode: 217 }, /Confirm it’s you/],
    [{ status: 500 }, /Please try again or contact us/],
    [{ status: 401, kivocode: 218 }, /Confirm it’s you/],
  ] as const) {
    await app.fault({ path: '/login', times: 1, ...fault })
    await button.click()
    await expectTold(text)
  }

  await page.route('**/api/login', (route) => route.abort(), { times: 1 })
  await button.click()
  await expectTold(/Check your connection/)

  let sent = 0
  page.on('request', (request) => void (request.url().endsWith('/api/login') && sent++))
  const release = await app.hold({ path: '/login' })
  await button.dblclick()
  await app.passwordField.press('Enter')
  await release()
  await expect(page.getByText(`Hello ${sarah.email}`)).toBeVisible()
  expect(sent).toBe(1)
})

test('a member who comes back without a network is still signed in, with the saved data', async ({
  app,
  page,
}) => {
  await app.signIn(sarah)
  await expect.poll(async () => JSON.stringify(await app.storage())).toMatch(/employeeOnboarding/)
  await expect.poll(async () => JSON.stringify(await app.storage())).toContain(sarah.email)

  app.expectFailure(/no answer: .*\/api\//)
  await page.route('**/api/**', (route) => route.abort())
  await app.open()
  // The first try and both retries have failed.
  await expect
    .poll(() => app.failures.filter((line) => line.endsWith('/capabilities')).length)
    .toBeGreaterThan(2)
  await expect(page.getByText(`Hello ${sarah.email}`)).toBeVisible()
  await expect(page.getByRole('tab', { name: 'Profile' })).toBeVisible()
})

test('nothing of one member reaches the next, also when an answer comes late', async ({ app, page }) => {
  const [noah, tracesOfSarah] = [member(603), /sarah|tremblay|\b601\b/i]
  await app.signIn(sarah)
  await expect.poll(async () => JSON.stringify(await app.storage())).toContain(sarah.email)
  const { '@KivoMobile:token': herToken = '' } = await app.storage()

  // Her record is on its way when she signs out, and arrives once he is in.
  let release = () => {}
  const held = new Promise<void>((resolve) => (release = resolve))
  await page.route('**/api/ca/users/601', async (route) => {
    const response = await route.fetch()
    await held
    await route.fulfill({ response })
  })
  const asked = page.waitForRequest('**/api/ca/users/601')
  await app.store('caRoot', JSON.stringify({ state: { landing: { hasSeenLandingSlideshow: true } } }))
  await app.open()
  const lateRequest = await asked
  await page.getByRole('tab', { name: 'Profile' }).click()
  await page.getByRole('button', { name: 'Log out' }).click()
  await page.getByRole('button', { name: 'Log in' }).click()
  await app.passwordField.waitFor()

  const seenAfter: string[] = []
  page.on('console', (message) => seenAfter.push(message.text()))
  page.on('request', (request) => {
    if (request.url().includes('/api/'))
      seenAfter.push(`${request.url()} ${request.headers().authorization} ${request.postData()}`)
  })
  await app.signIn(noah)
  release()
  await lateRequest.response()
  await expect.poll(async () => JSON.stringify(await app.storage())).toContain(noah.email)

  const stored = Object.entries(await app.storage()).flat()
  for (const text of [...stored, ...seenAfter, await page.locator('#root').textContent()]) {
    expect(text).not.toMatch(tracesOfSarah)
    expect(text).not.toContain(herToken)
  }
})

test('no password, token or reset link reaches the console, the saved data or an outside service', async ({
  app,
  page,
}) => {
  const secrets = [PASSWORD, 'Planted-password-1', 'planted-reset-token', 'planted-link-token']
  const logged: Promise<unknown>[] = []
  page.on('console', (message) => {
    const values = message.args().map((value) => value.jsonValue().catch(() => null))
    logged.push(Promise.all([message.text(), ...values]))
  })
  page.on('request', (request) => {
    if (request.url().endsWith('/api/login')) secrets.push(request.postDataJSON().prehashed_password)
  })

  app.expectFailure(/No deeplink handler matching/)
  await app.open({ country: 'ca', link: 'kivomobile://password_reset?token=planted-reset-token' })
  await expect.poll(async () => JSON.stringify(await app.outside())).toContain('No deeplink handler')
  await Promise.all(logged)

  await app.open({ link: 'kivomobile://ca/login?token=planted-link-token' })
  app.expectFailure('/login')
  await app.submitSignIn(sarah.email, 'Planted-password-1')
  await expect(page.getByText(/don’t match/)).toBeVisible()
  await app.signIn(sarah)
  await page.getByRole('tab', { name: 'Profile' }).click()
  await expect.poll(async () => JSON.stringify(await app.storage())).toContain(sarah.email)
  await expect.poll(async () => JSON.stringify(await app.outside('segment'))).toContain('Profile')

  const {
    '@KivoMobile:token': token,
    '@KivoMobile:refreshToken': refreshToken,
    ...saved
  } = await app.storage()
  const places = { console: await Promise.all(logged), saved, outside: await app.outside() }
  for (const secret of [...secrets, token!, refreshToken!])
    for (const [place, content] of Object.entries(places))
      expect(JSON.stringify(content).includes(secret), `${secret} in ${place}`).toBe(false)
})

/** What the app loads after its page and that page's own scripts. */
async function laterCode(page: Page) {
  const entry: string[] =
    (await (await page.request.get('/app')).text()).match(/(?<=<script[^>]+src=")[^"?]+/g) ?? []
  return ({ pathname }: URL) => /\.(js|bundle)$/.test(pathname) && !entry.includes(pathname)
}

test('when the app’s own code doesn’t arrive, the member can try again', async ({ app, page }) => {
  app.expectFailure(/no answer|could not be drawn|AsyncRequireError|Failed to fetch|Loading module/)
  const isLaterCode = await laterCode(page)
  await page.route(isLaterCode, (route) => route.abort())
  await app.open({ country: 'ca' })
  await expect(page.getByRole('heading', { name: 'Kivo didn’t start' })).toBeVisible()
  await app.expectAccessible()

  await page.unroute(isLaterCode)
  await page.getByRole('button', { name: 'Try again' }).click()
  await expect(page.getByText('Welcome to Kivo')).toBeVisible()
})

test('when a newer release has replaced the code, the next press starts that', async ({ app, page }) => {
  app.expectFailure(/404|could not be drawn|didn't arrive|Failed to fetch/)
  const isLaterCode = await laterCode(page)
  await page.route(isLaterCode, (route) => route.fulfill({ status: 404 }))
  await app.open({ country: 'ca' })
  const retry = page.getByRole('button', { name: 'Try again' })
  await retry.waitFor()

  // The page's next start asks for the files of the new release.
  await page.route(/\/app(\?|$)/, async (route) => {
    await page.unroute(isLaterCode)
    await route.continue()
  })
  await retry.click()
  await expect(page.getByText('Welcome to Kivo')).toBeVisible()
})
