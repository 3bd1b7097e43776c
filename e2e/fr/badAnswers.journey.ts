/*
 * Gives the app incomplete, empty or misshapen answers, both from the network and from its own
 * saved copies. It must keep showing what is readable, admit what is missing, and ask again where
 * a saved copy can't be used.
 */
import { button, expect, goBack, member, shown, test, textsOf } from '../harness'

const t = textsOf('fr', 'en')
const CLAIMS = '**/care_events_public*'

test('a claim without its status costs one row, and the list says so, also from the disk', async ({
  app,
  page,
}) => {
  await page.route(CLAIMS, async (route) => {
    // The real answer is fetched and its first claim used twice: once without a label and dated
    // 2099, once without a status. Of three claims the app would get four, of which one can't be
    // shown.
    const [first, ...others] = await (await route.fetch()).json()
    const unnamed = { ...first, id: 1, label: null, care_date: '2099-01-01' }
    await route.fulfill({ json: [unnamed, { ...first, public_status: null }, ...others] })
  })
  const notice = shown(page, t('commonMobile:incompleteNotice'))
  const aRow = page.getByText('Action needed').first()
  await app.openAs(member(101))
  await expect(notice).toBeVisible()
  await expect(aRow).toBeVisible()
  await app.expectAccessible()
  // Waits until the changed list is on the disk, with the word and the year 2099 within 2000
  // characters of each other in either order; reloading earlier could find nothing saved.
  await expect
    .poll(async () => JSON.stringify(await app.storage()))
    .toMatch(/Autre.{0,2000}2099|2099.{0,2000}Autre/)

  await page.unroute(CLAIMS)
  // With the fresh answer held back, the notice and the row after the reload can come from the
  // disk alone. Releasing it brings the intact list, and the notice has to go.
  const release = await app.hold({ path: '/insurance_profiles/*/care_events_public' })
  await page.reload()
  await expect(notice).toBeVisible()
  await expect(aRow).toBeVisible()

  await release()
  await expect(notice).toBeHidden()
})

test('an empty record is a failure of ours: no plan without guarantees, and no fault of the connection', async ({
  app,
  page,
}) => {
  await app.fault({ path: '*/care_event*_public', body: {} })
  await app.fault({ path: '/health_coverages/by_short_name/*', body: {} })
  await app.openAs(member(101), { link: 'kivomobile://app/dashboard/care-event/9003' })
  await expect(shown(page, t('app:careEventDetail.error.title'))).toBeVisible()
  await expect(shown(page, t('commonMobile:unreadableAnswer'))).toBeVisible()

  await goBack(page)
  await button(page, /cover/i).click()
  await expect(button(page, t('app:cta.retry'))).toBeVisible()
})

test('with saved answers of another shape, the app starts and asks again', async ({ app, page }) => {
  await app.openAs(member(101))
  // There must be a saved list before the reload, or there would be nothing to spoil.
  await expect.poll(async () => Object.keys(await app.storage()).join()).toContain('careEventsPublic')
  // Runs in the browser before the app's own scripts, so the app finds the changed entries as it
  // starts. It can't use variables of the test.
  await page.addInitScript(() => {
    for (const key of Object.keys(localStorage).filter((name) => name.includes('@KivoQuery:'))) {
      const entry: unknown[] = JSON.parse(localStorage.getItem(key)!)
      // Swaps the kind of the fourth element: a list becomes an object, and anything else becomes
      // a list.
      entry[3] = Array.isArray(entry[3]) ? { not: 'a list' } : ['no record']
      localStorage.setItem(key, JSON.stringify(entry))
    }
  })
  await page.reload()
  await expect(page.getByText('Action needed').first()).toBeVisible()
})
