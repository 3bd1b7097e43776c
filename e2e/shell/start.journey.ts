import type { Page } from '@playwright/test'
import { PASSWORD, type Person } from '../../local-server/people'
import { button, expect, member, test, textsOf } from '../harness'
import { DESK, PHONE } from '../harness/App'
import { browserBack } from '../harness/browserBack'

const fr = textsOf('fr', 'en')
const ca = textsOf('ca', 'en')
const [camille, yanis, sarah] = [member(101), member(171), member(601)]

const phoneOf = (page: Page) => page.frameLocator('#phone iframe')
/** One press starts the app and signs in: on a busy machine that takes longer than a single step may. */
async function choose(page: Page, { firstName, lastName }: Person) {
  await button(page, `${firstName} ${lastName}`).click()
  await phoneOf(page).getByRole('tab').first().waitFor({ timeout: 60_000 })
}

test.describe('on a desk', () => {
  test.use({ viewport: DESK })

  test('each press opens the app as the right person, whoever was there before', async ({ app, page }) => {
    const phone = phoneOf(page)
    const claim = phone.getByRole('button', { name: /€\d/ }).first()
    const signIns: string[] = []
    page.on('request', (sent) => sent.url().endsWith('/api/login') && signIns.push(sent.postDataJSON().email))
    async function expectProfileOf({ email }: Person) {
      await phone.getByRole('tab', { name: 'Profile' }).click()
      await expect(phone.getByText(email)).toBeVisible()
    }

    await page.goto('/local/mailbox')
    await page.getByRole('link', { name: 'Sample members' }).click()
    await expect(phone.getByRole('heading', { name: fr('commonMobile:landing.headline') })).toBeVisible()
    expect(await page.locator('#phone iframe').boundingBox()).toMatchObject({ width: PHONE.width })
    await app.expectAccessible()

    await choose(page, camille)
    await claim.click()
    await expect(phone.getByRole('tab', { name: 'Profile' })).toBeHidden()
    await browserBack(page)
    await expect(claim).toBeVisible()
    await expectProfileOf(camille)

    await choose(page, yanis)
    await expectProfileOf(yanis)
    expect(JSON.stringify(await app.storage())).not.toMatch(/camille|moreau/i)
    await browserBack(page)
    await expect(phone.getByRole('tab', { name: 'Insurance' }).first()).toHaveAttribute(
      'aria-selected',
      'true',
    )

    await choose(page, sarah)
    await expect(phone.getByText(ca('app:tabTitleHome', { firstName: 'Sarah' }))).toBeVisible()

    await button(page, 'Émile Gagnon').click()
    await expect(
      phone.getByRole('textbox', { name: ca('onboardingFeature:onboardingEmailScreen.title') }),
    ).toBeVisible()

    await page
      .getByRole('region', { name: 'France' })
      .getByRole('button', { name: 'Welcome screens' })
      .click()
    await expect(phone.getByRole('heading', { name: fr('commonMobile:landing.headline') })).toBeVisible()
    expect(signIns).toEqual([camille.email, yanis.email, sarah.email])

    // The members before have left no steps in the history.
    await page.goBack()
    await expect(page).toHaveURL('/local/mailbox')
  })

  test('a notification and a mail reach the app that runs beside their pages', async ({ page }) => {
    const phone = phoneOf(page)
    const tool = page.frameLocator('#tool iframe')
    await page.goto('/')
    await page
      .getByText(/more members/)
      .first()
      .click()
    await choose(page, member(142))
    await phone.getByRole('tab', { name: 'Profile' }).waitFor()

    await page.getByRole('link', { name: 'Notifications' }).click()
    await tool.getByRole('button', { name: 'Send the notification' }).click()
    await expect(phone.getByText('You have a new message.')).toBeVisible()

    await button(page, 'Sample members').click()
    await button(page, 'Welcome screens').click()
    await page.request.post('/api/password_reset_request', { data: { email: camille.email } })
    await page.getByRole('link', { name: 'Mailbox' }).click()
    await tool.getByRole('link', { name: camille.email }).click()
    await expect(phone.locator('input[type=password]').first()).toBeVisible()
    await expect(page).toHaveURL('/')
  })
})

test('in a narrow window the app takes the members’ place, until Back has nothing left to close', async ({
  app,
  page,
}) => {
  const greeting = phoneOf(page).getByText(ca('app:tabTitleHome', { firstName: 'Sarah' }))
  await page.goto('/')
  await expect(page.getByText(PASSWORD)).toBeVisible()
  await app.expectAccessible()

  await choose(page, sarah)
  await expect(greeting).toBeVisible()
  await expect(page.getByText(PASSWORD)).toBeHidden()
  expect(await app.storage()).toMatchObject({ COUNTRY: sarah.country })
  await page.reload()
  await expect(greeting).toBeVisible()
  await page.goBack()
  await expect(page.getByText(PASSWORD)).toBeVisible()

  await choose(page, sarah)
  await expect(greeting).toBeVisible()
  await button(page, 'Sample members').click()
  await expect(button(page, 'Sarah Tremblay')).toBeFocused()
})

test('the start page leads to the showcase, where a reload and Back keep to the section', async ({
  app,
  page,
}) => {
  const title = (name: string) => page.locator('#root').getByRole('heading', { name, exact: true, level: 1 })
  await page.goto('/')
  await page.getByRole('link', { name: 'Showcase' }).click()
  await expect(title('Ondrel')).toBeVisible()
  await app.expectAccessible()
  await page.getByText('Buttons', { exact: true }).click()
  await expect(title('Buttons')).toBeVisible()
  await page.reload()
  await expect(title('Buttons')).toBeVisible()
  await page.goBack()
  await expect(title('Ondrel')).toBeVisible()
})

test('one world doesn’t see what happens in another', async ({ app, page, request }) => {
  await page.request.post('/local/outside', { data: [{ service: 'analytics', kind: 'track' }] })
  expect(await app.outside()).toHaveLength(1)
  expect(await (await request.get('/local/outside')).json()).not.toContainEqual((await app.outside())[0])
})
