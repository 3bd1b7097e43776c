import type { Page } from '@playwright/test'
import { button, expect, heading, member, shown, test, textsOf } from '../harness'
import { follow, pressNotification } from '../harness/arrivals'

// Without a stored choice, as after a sign-out, the phone's region decides the country.
test.use({ locale: 'nl-BE' })

const lotte = member(2101)
const nl = textsOf('be', 'nl')
const fr = textsOf('be', 'fr')

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
const homeTab = (page: Page) => tab(page, nl('app:tabIconLabelHome'))
const phones = async (page: Page) => (await page.request.get('/local/push-tokens')).json()

async function chooseFrench(page: Page) {
  await tab(page, nl('app:tabProfile')).click()
  await button(page, 'Nederlands').click()
  await page.getByRole('radio', { name: 'Français' }).click()
  await expect(heading(page, fr('userProfile:profile.tab.title'))).toBeVisible()
  await expect(tab(page, fr('app:tabIconLabelHome'))).toBeVisible()
}

test.describe('on a Belgian phone in German', () => {
  test.use({ locale: 'de-BE' })

  test('a first visit in Dutch: the slides, the sign-in, French, and a sign-out that leaves nothing', async ({
    app,
    page,
  }) => {
    await app.open()
    await button(page, nl('commonMobile:landing.cta.start')).click()
    for (const slide of ['first', 'second', 'third', 'fourth']) {
      await expect(heading(page, nl(`app:landing.slideshow.${slide}.title`))).toBeInViewport()
      if (slide === 'fourth') await expect(shown(page, /^500\.000 mensen/)).toBeVisible()
      await button(page, nl('commonMobile:landing.cta.next')).click()
    }
    await expect(page.getByRole('dialog')).toBeVisible()
    await app.expectAccessible()
    await page
      .getByRole('dialog')
      .getByRole('button', { name: nl('app:landing.endPage.cta.login') })
      .click()
    await app.signIn(lotte)
    await expect(homeTab(page)).toBeVisible()

    await page.reload()
    await expect.poll(() => phones(page)).toEqual([expect.objectContaining({ user_id: lotte.id })])
    await expect.poll(async () => JSON.stringify(await app.storage())).toContain('Peeters')

    const stored = page.waitForResponse((answer) => answer.request().method() === 'PATCH')
    await chooseFrench(page)
    expect(await (await stored).json()).toMatchObject({ id: lotte.id, lang: 'fr' })
    await app.expectAccessible()

    await button(page, fr('app:logoutSubmit')).click()
    await expect(button(page, fr('app:landing.endPage.cta.login'))).toBeVisible()
    await expect.poll(() => phones(page)).toEqual([])
    await expect
      .poll(async () =>
        Object.keys(await app.storage())
          .filter((key) => !key.startsWith('browser:'))
          .sort(),
      )
      .toEqual(['@be-mobile:locale', 'LAST_COUNTRY', 'beRoot'])
    expect((await app.storage()).beRoot).not.toMatch(/lotte|2101/i)
  })
})

test('staff view an account only once they confirm, and leave neither their phone nor their language in it', async ({
  app,
  page,
}) => {
  const { link, admin_token } = await (
    await page.request.post('/local/admin-tokens', { data: { user_id: lotte.id } })
  ).json()
  const signed: string[] = []
  page.on('request', (sent) => {
    if (sent.headers().authorization) signed.push(`${sent.method()} ${new URL(sent.url()).pathname}`)
  })

  await app.open({ country: 'be', language: 'nl', link: `${link}&env=moon` })
  await expect(page.getByLabel(nl('app:loginAs.userId'))).toHaveValue('2101')
  await app.expectAccessible()
  expect(signed).toEqual([])
  expect(JSON.stringify(await app.storage())).not.toContain(admin_token)

  await button(page, nl('app:loginAs.confirm')).click()
  await chooseFrench(page)
  await expect(shown(page, 'Lotte Peeters').first()).toBeVisible()
  await button(page, fr('app:logoutSubmit')).click()

  // The link has turned the internal mode on, where the page can be opened by hand.
  await button(page, '(PROD) FR').click()
  await button(page, 'Impersonate').click()
  await expect(page.getByLabel(fr('app:loginAs.token'))).toHaveValue('')

  expect(signed.filter((request) => /^PATCH|push_notification|intercom/.test(request))).toEqual([])
  expect(JSON.stringify(await app.outside())).not.toContain(admin_token)
})

for (const path of ['/users/2101', '/users/2101/capabilities'])
  test(`without ${path} the member can try again or sign out`, async ({ app, page }) => {
    await app.fault({ path, status: 403 })
    await app.openAs(lotte, { language: 'nl' })
    await expect(heading(page, nl('app:notFound'))).toBeVisible()
    await expect(button(page, nl('app:logoutSubmit'))).toBeVisible()
    await expect(homeTab(page)).toBeHidden()
    await app.expectAccessible()

    // The later fault wins, and this one lets the request through.
    const release = await app.hold({ path })
    await button(page, nl('app:cta.retry')).click()
    await expect(heading(page, nl('app:notFound'))).toBeVisible()
    await app.fault({ path })
    await release()
    await expect(homeTab(page)).toBeVisible()
  })

test('what came while nobody was signed in opens nothing; afterwards links and notifications do', async ({
  app,
  page,
}) => {
  const toProfile = { name: 'news', redirect_screen: 'Profile' }
  await app.open({ country: 'be', language: 'nl' })
  await page.goto(`/app?${new URLSearchParams({ notification: JSON.stringify(toProfile) })}`)
  await expect(heading(page, nl('commonMobile:landing.headline'))).toBeVisible()
  await follow(page, 'zadizizavedi://document-details/3202')
  await follow(page, 'zadizizavedi://login')
  await app.signIn(lotte)
  await expect(homeTab(page)).toHaveAttribute('aria-selected', 'true')

  await pressNotification(page, toProfile)
  await expect(heading(page, nl('userProfile:profile.tab.title'))).toBeVisible()
  await follow(page, 'zadizizavedi://onboarding-experience')
  await expect(homeTab(page)).toHaveAttribute('aria-selected', 'true')

  await page.goto(`/app?${new URLSearchParams({ notification: JSON.stringify(toProfile) })}`)
  await expect(heading(page, nl('userProfile:profile.tab.title'))).toBeVisible()
})
