/*
 * Limits how much script the page loads before and after a tab is pressed, then breaks that
 * loading in two ways and expects the retry button to repair it. In each test the start settles
 * first, with the heading shown and the network idle, so that what follows can be put down to the
 * press on the profile tab. The second test cuts off files that a served file names, and the third
 * answers 404 for scripts until the page navigates.
 */
import { basename } from 'node:path'
import { button, expect, heading, member, test, textsOf } from '../harness'
import { downloadedKilobytes, fetchedScripts } from '../harness/weight'

const t = textsOf('fr', 'en')
const LATER_KEY = 'frShared:quotePage.header.title'
/**
 * Recognises a script that exports texts by their first key, as in exports={"app: followed by the
 * rest of the key.
 */
const HOLDS_TEXTS = /exports=\{"\w+:/

test('a member reaches her claims with few files, and without the texts of other screens', async ({
  app,
  page,
}) => {
  // Both records start before the app opens, as its first requests would otherwise go uncounted.
  const scripts = fetchedScripts(page)
  const requests: string[] = []
  page.on('request', (request) => requests.push(request.url()))
  await app.openAs(member(101))
  await expect(heading(page, 'In progress')).toBeVisible()
  await page.waitForLoadState('networkidle')

  expect(scripts.length).toBeLessThanOrEqual(14)
  expect(await downloadedKilobytes(page)).toBeLessThanOrEqual(390)
  expect(requests.filter((url) => url.endsWith('/capabilities'))).toHaveLength(1)

  const countBefore = scripts.length
  // Joins the scripts gathered so far at each call, so the poll below also sees files that arrive
  // after the press.
  const hasLaterTexts = async () => (await Promise.all(scripts)).join().includes(LATER_KEY)
  expect(await hasLaterTexts()).toBe(false)
  await page.getByRole('tab', { name: t('app:tabs.profile') }).click()
  await expect.poll(hasLaterTexts).toBe(true)
  // Text files may still be on their way when the first one holds the key, and the limit of three
  // has to count those too.
  await page.waitForLoadState('networkidle')
  const textFiles = (await Promise.all(scripts.slice(countBefore))).filter((script) =>
    HOLDS_TEXTS.test(script),
  )
  expect(textFiles.length, 'the other texts come together').toBeLessThanOrEqual(3)
  expect(textFiles.join()).toContain(LATER_KEY)
})

test('a screen opens at the next try when only a part of its code had arrived', async ({ app, page }) => {
  app.expectFailure(/no answer|could not be drawn|Failed to fetch/)
  await app.openAs(member(101))
  await expect(heading(page, 'In progress')).toBeVisible()
  await page.waitForLoadState('networkidle')

  // Holds file names found as "./name.js" in the scripts served so far. A file asked for directly
  // gets through, while one it names is aborted when its turn comes, which leaves the screen with
  // only a part of its code.
  const neededByOthers = new Set<string>()
  await page.route(/\.js$/, async (route) => {
    if (neededByOthers.has(basename(route.request().url()))) return route.abort()
    const response = await route.fetch()
    for (const [, name] of (await response.text()).matchAll(/"\.\/([\w-]+\.js)"/g)) neededByOthers.add(name!)
    return route.fulfill({ response })
  })
  await page.getByRole('tab', { name: t('app:tabs.profile') }).click()
  await expect(heading(page, t('commonMobile:crashScreen.title'))).toBeVisible()

  await page.unroute(/\.js$/)
  await button(page, t('app:cta.retry')).click()
  await expect(button(page, t('app:userProfileTabScreen.body.listItem.addBeneficiary.title'))).toBeVisible()
})

test('after a new release, another try starts the page anew with its files', async ({ app, page }) => {
  app.expectFailure(/404|no answer|could not be drawn|Failed to fetch/)
  await app.openAs(member(101))
  await expect(heading(page, 'In progress')).toBeVisible()
  await page.waitForLoadState('networkidle')

  let isReplaced = true
  // Turns false at the first navigation and stays so, since &&= assigns only while the value is
  // true. It is registered after the app has opened, so that first navigation does not count.
  page.on('request', (request) => void (isReplaced &&= !request.isNavigationRequest()))
  await page.route(/\.js$/, (route) => (isReplaced ? route.fulfill({ status: 404 }) : route.continue()))
  await page.getByRole('tab', { name: t('app:tabs.profile') }).click()
  await button(page, t('app:cta.retry')).click()
  // Only a navigation can end this wait, so a retry that merely imported the files again would not
  // pass.
  await expect.poll(() => isReplaced).toBe(false)
  await page.getByRole('tab', { name: t('app:tabs.profile') }).click()
  await expect(button(page, t('app:userProfileTabScreen.body.listItem.addBeneficiary.title'))).toBeVisible()
})
