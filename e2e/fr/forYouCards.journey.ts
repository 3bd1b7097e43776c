/*
 * Follows the cards on the health tab from being shown to being gone: by watching a film, by
 * pressing the cross, or by paying. Two tests collect the dismissal requests the page sends and
 * compare them with what is on the screen, with faults deciding how the server answers. The last
 * one opens a debug page that shows a card of each style, and checks where they lead and that the
 * way back works.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Journey } from '../harness'
import { healthTab } from '../harness/clinic'
import { paymentSheet } from '../harness/payments'
import { slowFilm } from '../harness/slowFilm'

const t = textsOf('fr', 'fr')
const camille = member(101)
const FILM = 'Comment s’endormir plus vite'

/** Its cross names the card too. */
const film = (page: Page) => button(page, /(?<!« )Comment s’endormir plus vite/)
/** The controls hide while the film plays, and come back to whoever uses the keyboard. */
const control = (page: Page, key: string) => button(page, t(key), { exact: true })

/**
 * Opens the film, moves it to the given second and closes it again. The buttons are awaited as
 * attached, not as visible, and the closing one is pressed by key, since the controls may be
 * hidden by then.
 */
async function watchUntil(page: Page, seconds: number) {
  await film(page).click()
  await expect(control(page, 'player:pause')).toBeAttached()
  await slowFilm(page)
  await page.getByRole('slider', { name: t('player:position') }).fill(String(seconds))
  const position = () => page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime)
  // The move alone would give exactly this number of seconds. More than that proves that the film
  // is playing on from there.
  await expect.poll(position).toBeGreaterThan(seconds)
  await control(page, 'player:close').press('Enter')
  await expect(page.locator('video')).toBeHidden()
}

/**
 * Returns the array at once and goes on filling it, so it has to be called before the first
 * dismissal. Requests count when they are sent, including those that a fault then refuses.
 */
function dismissalsOf({ page }: Journey) {
  const sent: unknown[] = []
  page.on('request', (one) => one.url().endsWith('/mark-as-user-dismissed') && sent.push(one.postDataJSON()))
  return sent
}

test('the card of a film stays until half of it has been seen', async ({ app, page }) => {
  const dismissals = dismissalsOf(app)
  await app.openAs(camille, { language: 'fr' })
  await healthTab(page, t).click()
  // Second 4 lies before the middle of the film and second 12 after it, so the second visit alone
  // sends a dismissal.
  await watchUntil(page, 4)
  await expect(film(page)).toBeVisible()
  expect(dismissals).toEqual([])

  await watchUntil(page, 12)
  await expect(heading(page, t('app:healthTab.title'), { level: 1 })).toBeVisible()
  await expect(shown(page, FILM)).toBeHidden()
  expect(dismissals).toEqual([{ item_id: 502 }])
  await page.reload()
  await healthTab(page, t).click()
  // The other card shows that the list has loaded; before that, the film would be missing anyway.
  await expect(shown(page, 'Parrainez un proche')).toBeVisible()
  await expect(shown(page, FILM)).toBeHidden()
})

test('a card that can’t be removed is back, and says why', async ({ app, page }) => {
  const dismissals = dismissalsOf(app)
  await app.openAs(camille, { language: 'fr' })
  await healthTab(page, t).click()
  const cross = button(page, t('app:forYou.dismiss', { title: 'Parrainez un proche' }))
  // With times: 1 the first click alone is refused, and the next attempt gets through.
  await app.fault({ method: 'POST', path: '/for-you/items/mark-as-user-dismissed', status: 400, times: 1 })
  await cross.click()
  await expect(shown(page, t('app:forYou.notDismissed'))).toBeVisible()
  // A double click must count once: the refused request and this one make the two expected below.
  await cross.dblclick()
  await expect(cross).toBeHidden()
  expect(dismissals).toHaveLength(2)

  // Only the answer is lost, so there is nothing to tell.
  await expect(shown(page, t('app:forYou.notDismissed'))).toBeHidden()
  await app.fault({ method: 'POST', path: '/for-you/items/mark-as-user-dismissed', cut: 'answer', times: 1 })
  await button(page, t('app:forYou.dismiss', { title: FILM })).click()
  // The first two entries belong to the other card. The request whose answer was lost is sent a
  // second time, hence the same item twice.
  await expect.poll(() => dismissals.slice(2)).toEqual([{ item_id: 502 }, { item_id: 502 }])
  await expect(film(page)).toBeHidden()
  await expect(shown(page, t('app:forYou.notDismissed'))).toBeHidden()
})

test('staff see a card of every style, and each leads where it says', async ({ app, page }) => {
  await app.openAs(camille, { language: 'fr', link: 'kivomobile://dogfood-on' })
  await page.getByRole('tab', { name: t('app:tabs.profile') }).click()
  await button(page, /HealthTab.*debug with all forced/).click()
  await expect(button(page, 'Voir les options')).toBeVisible()
  await app.expectAccessible()

  // Pairs the name of a card's button with the heading of the page it opens.
  const leads: [card: string | RegExp, title: string][] = [
    ['Voir les options', 'Votre option 1'],
    [/^Un dos plus souple/, 'Mal de dos'],
    ['Trouver un créneau', t('medicalChat:mobileClinicBooking.sessionType.orientation')],
  ]
  for (const [card, title] of leads) {
    await button(page, card).click()
    await expect(heading(page, title)).toBeVisible()
    await goBack(page)
    // Waiting until the page is gone keeps the next click from landing on it.
    await expect(heading(page, title)).toBeHidden()
  }

  await test.step('what is paid is gone', async () => {
    await button(page, 'Régulariser').click()
    // The dot stands for whichever space comes before the euro sign, as French amounts often have
    // a no-break one.
    await button(page, /^Payer 22,50.€ par carte/).click()
    await paymentSheet(page).validCard.click()
    await expect(button(page, /^Payer 22,50/)).toBeHidden()
    await goBack(page)
    // Another card has to be there first, or the paid one would count as gone while the list is
    // still loading.
    await expect(button(page, 'Voir les options')).toBeVisible()
    await expect(button(page, 'Régulariser')).toBeHidden()
  })

  for (const card of [/^Bon anniversaire/, /^Deux minutes pour souffler/]) {
    await button(page, card).click()
    await expect(control(page, 'player:pause')).toBeAttached()
    await control(page, 'player:close').press('Enter')
    await expect(page.locator('video')).toBeHidden()
  }

  await test.step('an article leads on to its space', async () => {
    await button(page, /^Mieux dormir, à tout âge/).click()
    await expect(heading(page, 'Bien dormir, ça s’apprend', { level: 1 })).toBeVisible()
    // The way back from the article goes to the space it belongs to, not straight to the cards.
    await goBack(page)
    await expect(heading(page, 'Sommeil', { level: 1 })).toBeVisible()
  })
})
