import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { follow, pressNotification } from '../harness/arrivals'
import { downloadedKilobytes } from '../harness/weight'

// Without a stored choice, as after a sign-out, the phone's region decides the country.
test.use({ locale: 'es-ES', timezoneId: 'Europe/Madrid' })

const marta = member(6101)
const t = textsOf('es', 'es')

const profileButton = (page: Page) => button(page, t('app:topNavigation.profile'))
const helpButton = (page: Page) => button(page, t('app:topNavigation.support'))
const messenger = (page: Page) => page.getByRole('dialog', { name: 'Chatea con nosotros' })
const phones = async (page: Page) => (await page.request.get('/local/push-tokens')).json()

test('a member stays signed in, and leaves nothing for the next one', async ({ app, page }) => {
  const isKnownToSupport = (userId: string) =>
    expect
      .poll(async () => (await app.outside('intercom')).findLast(({ kind }) => kind === 'login')?.body)
      .toEqual({ userId })

  await app.open()
  await app.expectAccessible()
  await button(page, t('app:landingLoginCta')).click()
  await app.signIn(marta)
  await expect(profileButton(page)).toBeVisible()
  await isKnownToSupport('6101')

  await helpButton(page).click()
  await button(page, new RegExp(`${t('app:supportButtonOnline')}|${t('app:supportButtonOffline')}`)).click()
  await button(page, 'Nueva conversación').click()
  await page.getByLabel('Tu mensaje').fill('Me duele la rodilla')
  await button(page, 'Enviar').click()
  await expect(page.getByRole('log')).toContainText('Me duele la rodilla')

  await page.reload()
  await expect.poll(async () => JSON.stringify(await app.storage())).toContain('Iglesias')
  await profileButton(page).click()
  await button(page, t('app:logoutSubmit')).click()
  await button(page, t('app:landingLoginCta')).click()
  await expect.poll(() => phones(page)).toEqual([])

  await app.signIn(member(6107))
  await isKnownToSupport('6107')
  const conversations = page.waitForResponse('**/intercom/conversations')
  await helpButton(page).click()
  await expect(messenger(page)).toBeVisible()
  expect(await (await conversations).json()).toEqual([])
  await expect.poll(async () => JSON.stringify(await app.storage())).toContain('Serrano')
  expect(JSON.stringify(await app.storage())).not.toMatch(/Marta|Iglesias|\b6101\b/)
})

test('who runs a company without being insured gets the company’s screen', async ({ app, page }) => {
  await app.openAs(member(6106))
  await expect(heading(page, t('app:tabTitleHome', { firstName: 'Tomás' }))).toBeVisible()
  await expect(page.getByRole('tab')).toHaveCount(0)
  await app.expectAccessible()
  await button(page, t('app:companyDashboard.help')).click()
  await messenger(page).getByRole('button', { name: 'Cerrar' }).click()
  // The support’s answer comes as a notification.
  await expect.poll(() => phones(page)).toEqual([expect.objectContaining({ user_id: 6106 })])
  await button(page, t('app:logoutSubmit')).click()
  await expect(button(page, t('app:landingLoginCta'))).toBeVisible()
})

test('who has neither a cover nor a company can write to us or sign out', async ({ app, page }) => {
  await app.fault({ path: '/users/6106/capabilities', body: { employee: false, company_admin: false } })
  await app.openAs(member(6106))
  await expect(page.getByLabel(t('commonMobile:asyncContactForm.message'))).toBeVisible()
  await button(page, t('app:logoutSubmit')).click()
  await expect(button(page, t('app:landingLoginCta'))).toBeVisible()
})

test('who hasn’t finished signing up sees no tab, and learns whether the invitation has gone', async ({
  app,
  page,
}) => {
  const pablo = member(6108)
  await app.openAs(pablo)
  await expect(heading(page, t('app:errorOnboardingIncompleteTitle'))).toBeVisible()
  await expect(page.getByRole('tab')).toHaveCount(0)
  await app.expectAccessible()

  await app.fault({ path: '/users/6108/resend_invite_email', status: 400, times: 1 })
  await button(page, t('app:errorOnboardingIncompleteCta')).click()
  await expect(shown(page, t('app:errorOnboardingIncompleteNotSent'))).toBeVisible()
  await button(page, t('app:errorOnboardingIncompleteCta')).click()
  await expect(shown(page, t('app:errorOnboardingIncompleteSent'))).toBeVisible()
  expect(await (await page.request.get('/local/mailbox')).text()).toContain(pablo.email)
})

test('a link opens the support page from a cold start, and the team goes offline on Friday at six', async ({
  app,
  page,
}) => {
  // In the past, where the server's tokens are still good.
  await page.clock.install({ time: new Date('2025-03-07T17:59:00+01:00') })
  await app.openAs(marta, { link: 'dorererodode://support' })
  await expect(button(page, t('app:supportButtonOnline'))).toBeVisible()
  await app.expectAccessible()
  await page.clock.fastForward(61_000)
  await expect(button(page, t('app:supportButtonOffline'))).toBeVisible()
  await expect(page.getByRole('img', { name: t('app:supportOffline') })).toBeVisible()

  await goBack(page)
  await expect(profileButton(page)).toBeVisible()
  await expect.poll(() => phones(page)).toEqual([expect.objectContaining({ user_id: marta.id })])
  await follow(page, 'dorererodode://support')
  await expect(heading(page, t('app:supportTitle'))).toBeVisible()
})

test('a notification with broken parameters opens nothing', async ({ app, page }) => {
  await app.openAs(marta)
  await expect(profileButton(page)).toBeVisible()
  await pressNotification(page, { name: 'news', redirect_screen: 'Profile', redirect_params: '{broken' })
  await pressNotification(page, { name: 'news', redirect_screen: 'Support' })
  await expect(heading(page, t('app:supportTitle'))).toBeVisible()
  await goBack(page)
  await expect(profileButton(page)).toBeVisible()
})

for (const path of ['', '/features', '/capabilities', '/enrollments'].map((end) => `/users/6101${end}`))
  test(`without ${path} the member can try again or sign out`, async ({ app, page }) => {
    app.expectFailure(/Error when loading the Dashboard view/)
    await app.fault({ path, status: 403 })
    await app.openAs(marta)
    await expect(heading(page, t('app:notFound'))).toBeVisible()
    await expect(button(page, t('app:logoutSubmit'))).toBeVisible()

    // The later fault wins, and this one lets the request through.
    await app.fault({ path })
    await button(page, t('app:errorActionTryAgain')).click()
    await expect(profileButton(page)).toBeVisible()
  })

for (const id of [6101, 6105])
  test(`member ${id} reaches the first tab with few files`, async ({ app, page }) => {
    const scripts: string[] = []
    page.on('request', (request) => void (request.url().endsWith('.js') && scripts.push(request.url())))
    await app.openAs(member(id))
    await expect(profileButton(page)).toBeVisible()
    await page.waitForLoadState('networkidle')
    expect(scripts.length).toBeLessThanOrEqual(14)
    expect(await downloadedKilobytes(page)).toBeLessThanOrEqual(430)
  })
