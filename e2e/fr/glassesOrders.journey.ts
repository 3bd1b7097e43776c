/*
 * Covers what follows an order of glasses: the list of orders, the tracking link, the opinion
 * asked for after delivery, and what another member sees. Orders are reached by the shop, by a
 * link or by a pressed notification, and each way must lead to the same content. The tests lean on
 * orders that the local data already gives the first member, so their ids, sequence and states
 * matter.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, pressTwice, shown, test, textsOf } from '../harness'
import { follow, pressNotification } from '../harness/arrivals'
import { heldGlasses } from '../harness/glasses'
import { pressEscape } from '../harness/keyboard'
import { watchOutgoingLinks } from '../harness/outgoingLinks'
import { signOut } from '../harness/session'
import { openShop } from '../harness/shop'

const [camille, husband] = [member(101), member(102)]
const LATEST = 'kivomobile://eyewear/latest-order'
const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]

/**
 * Builds what a notification carries. The screen's name decides whether the order itself opens,
 * which is the default, or the sheet that asks for an opinion.
 */
const about = (orderId: number, screen = 'EyewearOrder') => ({
  name: 'news',
  redirect_screen: screen,
  redirect_params: { orderId, type: 'glasses' },
})
const title = (page: Page, name: string) => heading(page, name, { level: 1 })

test('glasses stand among all orders, the parcel can be followed, and an old order outlives its frame', async ({
  app,
  page,
}) => {
  const opened = await watchOutgoingLinks(page)
  await app.openAs(camille, { language: 'fr' })
  await openShop(page)
  await button(page, fr('kivoShop:header.orders')).click()
  // A year in the label singles out the orders among the buttons. A list of patterns must match in
  // number and in sequence, so a missing, extra or misplaced order fails.
  await expect(page.getByRole('button', { name: /202\d/ })).toHaveText([
    /^Lune.*Expédiée$/,
    /^Petit Ours.*• Zoé.*Livrée$/,
    /^Commande bien-être/,
    /^Commande bien-être.*Annulée$/,
    /^Atlas.*Livrée$/,
  ])
  await app.expectAccessible()

  await button(page, 'Lune').click()
  await expect(title(page, 'Lune')).toBeVisible()
  await expect(shown(page, 'Clip solaire')).toBeVisible()
  await app.expectAccessible()
  await button(page, fr('eyewear:order.trackOrder')).click()
  await expect.poll(() => opened).toEqual(['https://parcel.example.test/8103'])

  // Atlas is no longer sold.
  await follow(page, LATEST)
  // Of the frames listed above, the first is still on its way and the second is the daughter's.
  // The link passes over both and opens the delivered one that is her own.
  await expect(title(page, 'Atlas')).toBeVisible()
  await expect(shown(page, 'Ambre')).toBeVisible()
  await expect(shown(page, '12 rue des Teinturiers')).toBeVisible()
})

test('Zoé’s glasses get five stars once, and nobody asks again', async ({ app, page }) => {
  const question = shown(page, en('kivoShop:feedback.howDoYouLikeYourNewGlasses'))
  const stars = (count: number) => button(page, en('kivoShop:feedback.stars_other', { count }))
  const send = button(page, en('kivoShop:feedback.shareMyFeedback'))
  await app.openAs(camille, { language: 'en' })

  await test.step('the notification and the order ask the same', async () => {
    await pressNotification(page, about(8102, 'KivoShopOrderRatingModal'))
    await expect(question).toBeVisible()
    await app.expectAccessible()
    // Closes the sheet without an answer, so the question must still be open when the order is
    // reached next.
    await pressEscape(page)
    await pressNotification(page, about(8102))
    await expect(shown(page, en('eyewear:help.firstTimeWearerTitle'))).toBeVisible()
    await app.expectAccessible()
    await stars(3).click()
    // She changes her mind before sending. The last choice counts, which is why a 5 and not a 3 is
    // stored below.
    await stars(5).click()
    await page.getByRole('textbox').fill('She never takes them off.')
    await app.expectAccessible()
  })
  await test.step('an opinion that doesn’t get through is kept', async () => {
    // One PATCH is refused. The stars and the text aren't entered again before the next press, so
    // what is stored proves that they were kept.
    await app.fault({ path: '/eyewear/orders/8102', method: 'PATCH', status: 400, times: 1 })
    await send.click()
    await expect(shown(page, en('kivoShop:feedback.notSent'))).toBeVisible()
    await pressTwice(send)
    await expect(title(page, 'Petit Ours')).toBeVisible()
    await expect(question).toBeHidden()
    // Reads the opinions on all held orders in sequence: the new one must sit on the second, with
    // the neighbours as they were.
    expect((await heldGlasses(page)).orders.map(({ testimonial }) => testimonial)).toEqual([
      null,
      { rating: 5, feedback: 'She never takes them off.' },
      { rating: 4 },
    ])
    // One entry even after two presses. It may arrive a little later than the opinion, hence the
    // poll.
    await expect.poll(() => app.outside('app-store')).toHaveLength(1)
  })
  await test.step('the sheet knows', async () => {
    await pressNotification(page, about(8102, 'KivoShopOrderRatingModal'))
    await expect(shown(page, en('kivoShop:feedback.notAwaited'))).toBeVisible()
  })
})

test('who has no glasses yet is told so, and sees nobody else’s', async ({ app, page }) => {
  const isGone = shown(page, fr('commonMobile:errorScreen.gone'))
  await app.openAs(camille, { language: 'fr' })
  // Her own order opens first. This proves that the id is good, so that the same notification
  // failing for him can only be due to who is signed in.
  await pressNotification(page, about(8101))
  await expect(title(page, 'Atlas')).toBeVisible()
  await goBack(page)
  await signOut(page, fr)
  await app.openSignIn('fr')
  await app.signIn(husband)
  // Waits for the sign-in to finish; a notification pressed earlier could still meet the
  // signed-out app.
  await expect(page.getByRole('tab')).not.toHaveCount(0)

  await pressNotification(page, about(8101))
  await expect(isGone).toBeVisible()
  await goBack(page)
  // With no number of times given, this fault holds until it is deleted below. He therefore sees
  // an error with a retry first, and not the message that he has no glasses.
  await app.fault({ path: '/eyewear/orders', status: 500 })
  await follow(page, LATEST)
  await expect(button(page, fr('app:cta.retry'))).toBeVisible()
  await page.request.delete('/local/faults')
  await button(page, fr('app:cta.retry')).click()
  await expect(shown(page, fr('eyewear:order.noneDelivered.title'))).toBeVisible()
  await app.expectAccessible()
  await button(page, fr('eyewear:order.noneDelivered.cta')).click()
  await expect(shown(page, fr('kivoShop:order.placeholder.title'))).toBeVisible()
})
