import { PASSWORD } from '../../local-server/people'
import { expect, member, test } from '../harness'

test('the start page names the members and their password, and opens the app in their country', async ({
  app,
  page,
}) => {
  const sarah = member(601)
  await page.goto('/')
  await expect(page.getByText(PASSWORD)).toBeVisible()
  await app.expectAccessible()

  await page.getByRole('link', { name: sarah.email }).click()
  await expect(page).toHaveURL(/\/app/)
  await expect(page.locator('#splash')).toBeHidden()
  await expect(page.locator('#root')).not.toBeEmpty()
  expect(await app.storage()).toMatchObject({ COUNTRY: sarah.country })
})

test('the start page leads to the showcase', async ({ app, page }) => {
  await page.goto('/')
  await page.getByRole('link', { name: 'Showcase' }).click()
  await expect(page.locator('#root').getByRole('heading').first()).toBeVisible()
  await app.expectAccessible()
})

test('one world doesn’t see what happens in another', async ({ app, page, request }) => {
  await page.request.post('/outside/analytics/track', { data: { event: 'Seen' } })
  expect(await app.outside()).toHaveLength(1)
  expect(await (await request.get('/local/outside')).json()).not.toContainEqual((await app.outside())[0])
})
