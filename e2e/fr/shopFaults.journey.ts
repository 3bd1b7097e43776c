/*
 * Makes parts of the shop fail and checks what stays usable. Faults are set on a path, with a
 * status and sometimes a number of times, just before the step that should meet them. The second
 * journey takes one cart through a failed change, a refused payment and a sold-out product, and
 * compares it with the same sums until a product is removed. The last sends notifications for
 * things that do not exist.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { pressNotification } from '../harness/arrivals'
import {
  addToCart,
  cartOf,
  checkout,
  expectSums,
  openWellbeing,
  payButton,
  quantityOf,
} from '../harness/shop'

const fr = textsOf('fr', 'fr')
const camille = member(101)
const STOREFRONT = '/outside/storefront/graphql'
const retry = (page: Page) => button(page, fr('app:cta.retry'))

test('while the storefront is down, orders and help still open, and a retry brings the products', async ({
  app,
  page,
}) => {
  await app.openAs(camille, { language: 'fr' })
  // Set before the store is opened, so that its very first load of products fails.
  await app.fault({ path: STOREFRONT, status: 503 })
  await openWellbeing(page)
  await expect(shown(page, fr('kivoShop:tab.failed.title'))).toBeVisible()
  await app.expectAccessible()
  // Orders and help are visited while the fault still holds, since it has no limit on how often it
  // applies.
  await button(page, fr('kivoShop:header.orders')).click()
  await button(page, fr('shop:shopOrderScreen.title')).click()
  await expect(shown(page, 'Tisane du soir')).toBeVisible()
  await goBack(page)
  await goBack(page)
  await button(page, fr('kivoShop:header.help')).click()
  await expect(button(page, fr('kivoShop:help.wellbeingCTA'))).toBeVisible()
  await goBack(page)
  // The latest fault counts, and this one does nothing.
  await app.fault({ path: STOREFRONT })
  await retry(page).click()
  await expect(button(page, 'Magnésium marin')).toBeVisible()
})

test('what can’t be paid keeps the cart, and what is no longer sold can be taken out of it', async ({
  app,
  page,
}) => {
  // With this path failing, the cart is expected to offer no berries, and it must still add up and
  // be paid.
  await app.fault({ path: '/gamification/stores', status: 400 })
  await app.openAs(camille, { language: 'fr', link: 'kivomobile://shop?tab=wellbeing' })
  await addToCart(page, 'Magnésium marin', 1)
  await addToCart(page, 'Tisane du soir', 2)
  await cartOf(page, 2).click()
  // One box and one tea make 12,90 € + 7,90 € = 20,80 €, or 10,70 € + 7,90 € = 18,60 € reduced.
  // Below 40 €, delivery costs 4,90 €, which the total leaves out.
  const sums = [
    'Sous-total 20,80 € 18,60 €',
    'Livraison (offerte dès 40 €) 4,90 €',
    'Total hors livraison 18,60 €',
  ]
  await expectSums(page, ...sums)
  await expect(heading(page, fr('shop:shopCartScreen.berriesDiscount.title.edit'))).toBeHidden()

  await test.step('a change that fails', async () => {
    // Only one request fails, so the payments further down reach the storefront again.
    await app.fault({ path: STOREFRONT, status: 400, times: 1 })
    await quantityOf(page, 'Tisane du soir').selectOption('4')
    await expect(shown(page, fr('shop:shopCartScreen.notChanged'))).toBeVisible()
    // Four teas would have brought the reduced sum to 42,30 € and made delivery free. The old sums
    // show that the failed change was taken back on the screen too.
    await expectSums(page, ...sums)
  })
  await test.step('a refused payment', async () => {
    app.expectFailure(/Shopify checkout error/)
    await payButton(page).click()
    await checkout(page).fail.click()
    await expect(shown(page, fr('shop:shopCartScreen.checkoutFailed'))).toBeVisible()
    await expectSums(page, ...sums)
  })
  await test.step('a product that is no longer sold', async () => {
    // The product sells out while it lies in the cart, so it is the payment that runs into it. A
    // failed set-up request throws here instead of letting the test go on with a product still on
    // sale.
    await page.request.post('/local/storefront/sold-out', { data: { product: 12 }, failOnStatusCode: true })
    app.expectFailure('/outside/storefront/pay')
    await payButton(page).click()
    await checkout(page).pay.click()
    await expect(shown(page, fr('shop:shopProductScreen.soldOut'))).toBeVisible()
    await app.expectAccessible()
    await button(page, fr('shop:shopCartScreen.remove', { product: 'Tisane du soir' })).click()
    await expectSums(
      page,
      'Sous-total 12,90 € 10,70 €',
      'Livraison (offerte dès 40 €) 4,90 €',
      'Total hors livraison 10,70 €',
    )
    // With the tea gone the same cart can be paid, which shows that the two failed payments did
    // not block it.
    await payButton(page).click()
    await checkout(page).pay.click()
    await checkout(page).close.click()
    await expect(heading(page, fr('kivoShop:wellbeingCheckoutSuccess.title'))).toBeVisible()
  })
})

test('an unknown product, collection or order says so', async ({ app, page }) => {
  await app.openAs(camille, { language: 'fr' })
  // Waits until the member is signed in and the tabs are there before the first notification is
  // pressed.
  await expect(page.getByRole('tab', { name: fr('app:tabs.shop') })).toBeVisible()
  const gone = fr('commonMobile:errorScreen.gone')
  // Each entry gives a screen, its parameters and the text awaited. The product has a text of its
  // own, while the collection and the order share one.
  for (const [redirect_screen, params, says] of [
    [
      'ShopProductScreen',
      { productId: 'gid://shopify/Product/99' },
      fr('shop:shopProductScreen.unsold.title'),
    ],
    ['ShopCollectionScreen', { collectionId: 'gid://shopify/Collection/99' }, gone],
    ['ShopOrderScreen', { orderId: '99' }, gone],
  ] as const) {
    await pressNotification(page, { name: 'news', redirect_screen, redirect_params: JSON.stringify(params) })
    await expect(shown(page, says)).toBeVisible()
    await goBack(page)
    // Because two entries share a text, a screen left open by the collection would satisfy the
    // check for the order.
    await expect(shown(page, says)).toBeHidden()
  }
})
