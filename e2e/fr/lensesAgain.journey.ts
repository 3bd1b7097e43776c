import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, pressTwice, shown, test, textsOf } from '../harness'
import { follow, pressNotification } from '../harness/arrivals'
import { pressEscape } from '../harness/keyboard'
import { boxesOf, heldLenses } from '../harness/lenses'
import { signOut } from '../harness/session'
import { openShop } from '../harness/shop'

const fr = textsOf('fr', 'fr')
const [malik, margaux] = [member(140), member(143)]

const about = (orderId: number, screen: string) => ({
  name: 'news',
  redirect_screen: screen,
  redirect_params: { orderId, type: 'contactLenses' },
})
const ASK = about(8501, 'KivoShopOrderRatingModal')
const QUESTION = fr('kivoShop:feedback.howDoYouLikeYourContactLensesExperience')

const stars = (page: Page, count: number) => button(page, fr('kivoShop:feedback.stars_other', { count }))
const send = (page: Page) => button(page, fr('kivoShop:feedback.shareMyFeedback'))
const orderAgain = (page: Page) => button(page, fr('contactLens:reorder.cta.orderAgain'))
const azurBoxes = (page: Page, eye: 'leftEye' | 'rightEye') =>
  boxesOf(page, 'Azur 1-Day', eye).locator('option:checked')

test('a notification asks how she likes her lenses, until she has answered', async ({ app, page }) => {
  await app.openAs(margaux, { language: 'fr' })
  await pressNotification(page, ASK)
  await expect(heading(page, fr('kivoShop:feedback.title'))).toBeVisible()
  await app.expectAccessible()
  await pressEscape(page)
  await pressNotification(page, ASK)
  await stars(page, 4).click()
  await page.getByRole('textbox').fill('Livrées vite, et faciles à poser.')
  await app.expectAccessible()

  await test.step('an opinion that doesn’t get through is kept', async () => {
    await app.fault({ path: '/eyewear/contact_lens/orders/8501', method: 'PATCH', status: 400, times: 1 })
    await send(page).click()
    await expect(shown(page, fr('kivoShop:feedback.notSent'))).toBeVisible()
    await pressTwice(send(page))
    await expect(shown(page, fr('kivoShop:feedback.thanksForYourFeedback'))).toBeVisible()
    const order = (await heldLenses(page)).orders.find(({ id }) => id === 8501)
    expect([order?.rating, order?.feedback]).toEqual([4, 'Livrées vite, et faciles à poser.'])
  })
  await test.step('nobody asks again', async () => {
    await pressNotification(page, ASK)
    await expect(shown(page, fr('kivoShop:feedback.notAwaited'))).toBeVisible()
    await pressEscape(page)
    await pressNotification(page, about(8501, 'ContactLensOrder'))
    await expect(orderAgain(page)).toBeVisible()
    await expect(shown(page, QUESTION)).toBeHidden()
  })
  await test.step('nor does anybody ask the next member on this phone', async () => {
    await goBack(page)
    await signOut(page, fr)
    await expect(page.getByRole('tab')).toHaveCount(0)
    await follow(page, 'kivomobile://login')
    await app.signIn(malik)
    await expect(page.getByRole('tab')).not.toHaveCount(0)
    await pressNotification(page, ASK)
    await expect(shown(page, fr('kivoShop:feedback.notAwaited'))).toBeVisible()
  })
})

test('“Order again” fills the cart with what is still sold, up to what was ordered', async ({
  app,
  page,
}) => {
  await app.openAs(margaux, { language: 'fr' })
  await openShop(page)
  await button(page, fr('kivoShop:header.orders')).click()
  await page
    .getByRole('button', { name: fr('contactLens:order.title') })
    .first()
    .click()
  await expect(shown(page, QUESTION)).toBeVisible()
  await expect(shown(page, '2 × 24,90 €, soit 49,80 €')).toHaveCount(2)
  await app.expectAccessible()

  // Only the answer is lost.
  await app.fault({ path: '/eyewear/contact_lens/cart/items', cut: 'answer', times: 1 })
  await pressTwice(orderAgain(page))
  await expect(azurBoxes(page, 'leftEye')).toHaveText('2 pour 49,80 €')
  await expect(azurBoxes(page, 'rightEye')).toHaveText('2 pour 49,80 €')
  await expect(button(page, 'Commander pour 0 €')).toBeVisible()
  await app.expectAccessible()
  await goBack(page)

  await test.step('a sheet names what is gone', async () => {
    await goBack(page)
    await page
      .getByRole('button', { name: fr('contactLens:order.title') })
      .last()
      .click()
    await orderAgain(page).click()
    await expect(heading(page, fr('contactLens:reorder.partialAvailableProducts'))).toBeVisible()
    await expect(
      shown(page, fr('contactLens:reorder.notAvailable', { products: 'Solution Bleue' })),
    ).toBeVisible()
    await app.expectAccessible()
    await pressEscape(page)
    await orderAgain(page).click()
    await pressTwice(button(page, fr('contactLens:reorder.cta.addToCart')))
    await expect(azurBoxes(page, 'leftEye')).toHaveText('2 pour 49,80 €')
    await expect(azurBoxes(page, 'rightEye')).toHaveText('2 pour 49,80 €')
    await expect(page.getByRole('combobox')).toHaveCount(2)
  })
})
