/*
 * Plays two journeys through the list of notifications in the French app. The first goes from a
 * link through sign-in, payment and sign-out to a second member's empty list; the second dismisses
 * entries one after another while single requests are made to fail. Both attach watchSeen before
 * the app opens, so that the ids told to the server can be compared at the end with the entries
 * that were in view.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Journey } from '../harness'
import { follow } from '../harness/arrivals'
import { paymentSheet } from '../harness/payments'

const t = textsOf('fr', 'fr')
const LIST = 'kivomobile://notifications'
const EMPTY = t('app:notifications.empty.title')
/**
 * The dot before € stands for any one character, so a no-break space matches as well as a plain
 * one.
 */
const PAY = /^Payer 22,50.€ par carte/
const crosses = (page: Page) => page.getByRole('button', { name: /^Retirer/ })
const cross = (page: Page, title: string) => button(page, t('app:forYou.dismiss', { title }), { exact: true })

/** The ids that the server was told of, in the order of its requests. */
function watchSeen(page: Page) {
  // The caller gets this array while it is still empty, and the listener goes on filling it.
  // Attach it before the app opens, or early requests are missed.
  const ids: number[] = []
  page.on('request', (request) => {
    // One request can carry several ids. Repeated ids are kept, which the check for duplicates in
    // the second journey needs.
    if (request.url().endsWith('/mark-as-viewed')) ids.push(...request.postDataJSON().items_ids)
  })
  return ids
}

/** An entry counts as seen only after a moment in view. */
const expectSeen = (app: Journey, ids: number[]) =>
  expect
    .poll(async () => {
      // The calls are read anew at each poll and cut down to views, so an id that appears in
      // another kind of call doesn't count.
      const views = JSON.stringify((await app.outside()).filter((call) => isView(call)))
      // The comma closes the number: without it, 51 would be found inside "id":511. What is
      // returned are the ids still missing, so a failure names them.
      return ids.filter((id) => !views.includes(`"id":${id},`))
    })
    .toEqual([])
const isView = (call: object) => JSON.stringify(call).includes('"for_you_item_viewed"')

test('a link shows all that waits for the member; what is paid is gone, and the next member finds nothing', async ({
  app,
  page,
}) => {
  const seen = watchSeen(page)
  await app.open({ country: 'fr', language: 'fr', link: LIST })
  await app.signIn(member(101))

  await expect(shown(page, t('app:careContactsSummary.email.title'))).toBeVisible()
  await expect(shown(page, /cotisation de votre option/)).toBeVisible()
  // The two crosses belong to the titles below, so neither the care request nor the contribution
  // above can be dismissed.
  await expect(crosses(page)).toHaveCount(2)
  await expect(cross(page, 'Bien dormir, ça s’apprend')).toBeVisible()
  await expect(cross(page, 'Votre espace prévention en ligne')).toBeVisible()
  await app.expectAccessible()
  await expectSeen(app, [511, 512, 513])

  await button(page, t('app:notifications.seeRequest')).click()
  await expect(heading(page, t('app:automatedAnswer.careContactsSummary.title'))).toBeVisible()
  await goBack(page)

  await button(page, 'Régulariser').click()
  await button(page, PAY).click()
  await paymentSheet(page).validCard.click()
  // Wait for the payment to go through before leaving; going back at once could show the list as
  // it was before.
  await expect(button(page, PAY)).toBeHidden()
  await goBack(page)
  await expect(shown(page, /cotisation de votre option/)).toBeHidden()
  await expect(shown(page, t('app:careContactsSummary.email.title'))).toBeVisible()
  await expect(crosses(page)).toHaveCount(2)

  await goBack(page)
  await page.getByRole('tab', { name: t('app:tabs.profile') }).click()
  await expect(shown(page, member(101).email)).toBeVisible()
  // Equality also rules out an id told twice. The default sort compares as text, which keeps the
  // right order while the ids have equally many digits.
  expect(seen.sort()).toEqual([511, 512, 513])

  await button(page, t('app:logoutSubmit')).click()
  // The button that confirms has the same name as the one that opened the dialog, hence the search
  // inside the dialog.
  await page
    .getByRole('alertdialog')
    .getByRole('button', { name: t('app:logoutSubmit') })
    .click()
  await expect(button(page, t('app:logoutSubmit'))).toBeHidden()
  // The link is followed while nobody is signed in, and must still lead the next member to the
  // list.
  await follow(page, LIST)
  await app.signIn(member(140))
  await expect(shown(page, EMPTY)).toBeVisible()
  await app.expectAccessible()
  await button(page, t('app:notifications.empty.search')).click()
  await expect(page.getByRole('searchbox')).toBeVisible()
})

test('a cross removes its entry once; a refusal brings it back, and a failed refresh keeps the list', async ({
  app,
  page,
}) => {
  const seen = watchSeen(page)
  const dismissals: number[] = []
  page.on('request', (request) => {
    if (request.url().endsWith('/mark-as-user-dismissed')) dismissals.push(request.postDataJSON().item_id)
  })
  await page.request.post('/local/fr/members/140/many-notifications', {
    data: { count: 30 },
    failOnStatusCode: true,
  })
  // The slide-out is motion.
  await page.emulateMedia({ reducedMotion: 'no-preference' })
  await app.openAs(member(140), { language: 'fr', link: LIST })

  // The second press falls while the entry is on its way out and must not send a second dismissal.
  await cross(page, 'Nouvelle 1').dblclick()
  // Without exact, this would also match a title such as Nouvelle 10.
  await expect(shown(page, 'Nouvelle 1', { exact: true })).toBeHidden()
  expect(dismissals).toEqual([10_001])

  await app.fault({ path: '/for-you/items/mark-as-user-dismissed', status: 400, times: 1 })
  await cross(page, 'Nouvelle 2').click()
  await expect(shown(page, t('app:forYou.notDismissed'))).toBeVisible()
  await expect(cross(page, 'Nouvelle 2')).toBeInViewport({ ratio: 1 })
  await expect(cross(page, 'Nouvelle 3')).toBeInViewport({ ratio: 1 })

  // Set only now, so that it hits the refresh below and not the first load of the list.
  await app.fault({ path: '/for-you/notifications', status: 400, times: 1 })
  await button(page, t('ondrel:PullToRefresh.refresh')).focus()
  await page.keyboard.press('Enter')
  await expect(shown(page, t('app:notifications.notRefreshed'))).toBeVisible()
  await expect(cross(page, 'Nouvelle 2')).toBeVisible()

  // Each takes the place of one that has been seen.
  for (const number of [3, 4, 5, 6]) {
    await cross(page, `Nouvelle ${number}`).click()
    await expect(cross(page, `Nouvelle ${number}`)).toBeHidden()
  }
  // Entry 2 came back after the refusal, 3 to 6 are dismissed, and 7 to 9 have moved up: 10_002,
  // 10_007, 10_008 and 10_009.
  const inView = [2, 7, 8, 9].map((number) => 10_000 + number)
  await expectSeen(app, inView)
  await goBack(page)
  // The requests may still be under way, hence the poll. Other ids may be there too, so only these
  // four are required.
  await expect.poll(() => seen).toEqual(expect.arrayContaining(inView))
  expect(new Set(seen).size).toBe(seen.length)
})
