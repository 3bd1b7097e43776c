/*
 * Buys wellbeing products with berries and follows the payment into the list of orders. The first
 * journey goes from the store through cart, checkout and order, then compares the berry balance in
 * the shop with the one on the walking screen. The other two cut the line at the request that
 * reports the order, reload, and let it through later. In both, the list must hold three orders
 * before the release and three after it, so the late report may not add a second entry.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, pressTwice, shown, test, textsOf } from '../harness'
import { follow } from '../harness/arrivals'
import {
  addButton,
  addToCart,
  cartOf,
  checkout,
  expectSums,
  openShop,
  openWellbeing,
  payButton,
} from '../harness/shop'
import { heldOf } from '../harness/walk'

const fr = textsOf('fr', 'fr')
const camille = member(101)
const BERRIES = 'shop:shopCartScreen.berriesDiscount'
/**
 * Matches an order by its title, so the count of these buttons is the number of orders listed.
 */
const order = (page: Page) => page.getByRole('button', { name: fr('shop:shopOrderScreen.title') })
const takeBerries = (page: Page) => button(page, fr(`${BERRIES}.cta.edit`))
const thanks = (page: Page) => heading(page, fr('kivoShop:wellbeingCheckoutSuccess.title'))

test('products of two partners are paid partly in berries, and the order heads her list', async ({
  app,
  page,
}) => {
  await app.openAs(camille, { language: 'fr' })
  await test.step('a new store has a dot until it has been opened', async () => {
    // The name must match exactly: with its dot the tab has a longer name, so plain "Bien-être" is
    // found only once the dot has gone.
    const store = (name: string) => page.getByRole('tab', { name, exact: true })
    await openShop(page)
    await expect(store(fr('ondrel:TabList.withBadge', { title: 'Bien-être' }))).toBeVisible()
    await openWellbeing(page)
    await expect(store('Bien-être')).toBeVisible()
    await expect(page.getByRole('heading', { level: 2 })).toHaveText(['Nutrition', 'Dos'])
    await app.expectAccessible()
  })
  await test.step('two boxes of magnesium and a blue cushion', async () => {
    await button(page, 'Magnésium marin').click()
    // Two quick presses must add one box, hence the cart of 1 that follows.
    await pressTwice(addButton(page))
    await expect(cartOf(page, 1)).toBeVisible()
    await app.expectAccessible()
    await goBack(page)
    // The number is what the cart should hold afterwards, not how many to add: 1 box, then 2, and
    // the cushion makes the 3 awaited below.
    await addToCart(page, 'Magnésium marin', 2)
    await button(page, 'Coussin lombaire').click()
    await page.getByRole('combobox', { name: fr('shop:shopProductScreen.variant') }).click()
    await page.getByRole('option', { name: 'Bleu' }).click()
    await addButton(page).click()
    await cartOf(page, 3).click()
  })
  await test.step('the cart takes 640 berries', async () => {
    await expect(page.getByRole('heading', { level: 2, name: /^Colis/ })).toHaveText([
      'Colis 1 sur 2',
      'Colis 2 sur 2',
    ])
    await expect(shown(page, 'Bleu')).toBeVisible()
    // Two boxes at 12,90 € and a cushion at 45 € make 70,80 €. At the reduced 10,70 € a box they
    // make 66,40 €, which is over 40 €, so delivery is free.
    await expectSums(
      page,
      'Sous-total 70,80 € 66,40 €',
      'Livraison (offerte dès 40 €) 0 €',
      'Total hors livraison 66,40 €',
    )
    await app.expectAccessible()
    await takeBerries(page).click()
    // The 640 berries take off 6,40 €, and 66,40 € less 6,40 € is 60 €. That still reaches 40 €,
    // so delivery stays free.
    await expectSums(
      page,
      'Sous-total 70,80 € 66,40 €',
      'Réduction -6,40 €',
      'Livraison (offerte dès 40 €) 0 €',
      'Total hors livraison 60 €',
    )
  })
  await test.step('paid, it is an order', async () => {
    await payButton(page).click()
    await checkout(page).pay.click()
    await checkout(page).close.click()
    await expect(thanks(page)).toBeVisible()
    await app.expectAccessible()
    await button(page, fr('kivoShop:wellbeingCheckoutSuccess.viewOrder')).click()
    await expect(shown(page, '60,00 €')).toHaveCount(2)
    await app.expectAccessible()
    await goBack(page)
    await expect(cartOf(page, 0)).toBeVisible()
    // Without the exact match, "640 baies" would pass as well, since it contains "0 baie".
    await expect(button(page, '0 baie', { exact: true })).toBeVisible()
    await button(page, fr('kivoShop:header.orders')).click()
    await expect(order(page)).toHaveCount(3)
    await order(page).first().click()
    // The blue cushion identifies the first order in the list as the one just paid.
    await expect(shown(page, 'Bleu')).toBeVisible()
  })
  await follow(page, 'kivomobile://walk/exchange')
  await expect(heading(page, fr('walkingChallenge:exchangeScreen.title'))).toBeVisible()
  await expect(button(page, '0 baie', { exact: true })).toBeVisible()
})

// The two cuts leave the server in different states: in one it knows nothing of the order yet, in
// the other it has the order but the app was never told.
for (const [what, cut] of [
  ['never reaches the insurer', 'before'],
  ['does, but its answer is lost', 'answer'],
] as const)
  test(`the line is cut right after a payment: what tells of it ${what}, and the order is listed once`, async ({
    app,
    page,
  }) => {
    await app.openAs(camille, { language: 'fr', link: 'kivomobile://shop?tab=wellbeing' })
    await addToCart(page, 'Pistolet de massage', 1)
    await cartOf(page, 1).click()
    await takeBerries(page).click()
    await expect(shown(page, '-6,40 €')).toBeVisible()
    // Has to be in place before the payment, as the request it holds follows at once. Calling the
    // returned function later ends the hold.
    const release = await app.hold({ path: '/shop/shopify_orders', method: 'POST', cut, times: 1 })
    await payButton(page).click()
    await checkout(page).pay.click()
    // The checkout is not closed here, so the heading only has to be in the document.
    await expect(thanks(page)).toBeAttached()
    // Reloading before the release means that the order must be known from more than the memory of
    // the page.
    await page.reload()
    await openWellbeing(page)
    await button(page, fr('kivoShop:header.orders')).click()
    await expect(order(page)).toHaveCount(3)
    await expect(shown(page, fr('kivoShop:order.status.underWay'))).toBeHidden()
    await release()
    // The second spending shows that the held report has been dealt with. Reloading earlier could
    // still read the old balance.
    await expect.poll(async () => (await heldOf(page, 101)).spent.length).toBe(2)
    await page.reload()
    await openWellbeing(page)
    await expect(button(page, '0 baie', { exact: true })).toBeVisible()
    await expect(cartOf(page, 0)).toBeVisible()
    await button(page, fr('kivoShop:header.orders')).click()
    await expect(order(page)).toHaveCount(3)
  })
