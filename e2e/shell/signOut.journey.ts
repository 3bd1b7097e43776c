import { button, expect, member, test, textsOf } from '../harness'

// The table of endings runs in src/root. Here: what needs a real restart, and a network that really comes back.

const t = textsOf('fr', 'en')
const camille = member(101)

test('a link keeps the country, and an offline sign-out leaves neither secrets nor notifications', async ({
  app,
  page,
}) => {
  const phones = async () => (await page.request.get('/local/push-tokens')).json()
  app.expectFailure(/no answer|logged in to another country|Failed to|Could not/)
  await app.openAs(camille, { language: 'en', link: 'kivomobile://login?country=ca' })
  await expect.poll(async () => JSON.stringify(await app.outside())).toContain('logged in to another country')
  await page.getByRole('tab', { name: t('app:tabs.profile') }).click()
  await expect(page.getByText(camille.email)).toBeVisible()
  await expect.poll(phones).toHaveLength(1)

  const network = /\/(api|local)\//
  await page.route(network, (route) => route.abort())
  // The notice that the link is for another country can be pressed too, and has these words in it.
  await button(page, t('app:logoutSubmit'), { exact: true }).click()
  await page
    .getByRole('alertdialog')
    .getByRole('button', { name: t('app:logoutSubmit') })
    .click()
  await expect.poll(() => app.failures.join()).toContain('give-up')
  await expect
    .poll(async () => JSON.stringify(await app.storage()))
    .not.toMatch(/camille|secure:|DATA_OWNER/i)
  expect(await phones()).toHaveLength(1)

  await page.unroute(network)
  await expect.poll(phones).toEqual([])
})

test('a member whose session the server has ended is told so on the landing', async ({ app, page }) => {
  await app.openAs(member(601), { language: 'en' })
  await expect(page.getByText(/Hello sarah/).first()).toBeVisible()
  await app.fault({ path: '/ca/users/*', status: 401, kivocode: 201 })
  await app.fault({ path: '/refresh', status: 401, kivocode: 201 })
  await app.open()
  await expect(page.getByText(t('commonMobile:loggedOutByServer'))).toBeVisible()
  await expect(page.getByText('Welcome to Kivo')).toBeVisible()
  expect(await app.storage()).toMatchObject({ COUNTRY: 'ca' })
  expect(JSON.stringify(await app.storage())).not.toMatch(/sarah|@KivoMobile/i)
})
