/*
 * Checks how a cart's sums react to berries and quantities, and to whom a cart belongs. The first
 * journey carries one cart through a discount, an abandoned payment, a reload and a smaller
 * quantity, so each sum builds on the steps before it. The second switches between two members on
 * one page, then has the storefront drop its carts while one of them is open on the screen.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Journey } from '../harness'
import { follow } from '../harness/arrivals'
import { signOut } from '../harness/session'
import {
  addToCart,
  cartOf,
  checkout,
  expectSums,
  openShop,
  openWellbeing,
  payButton,
  quantityOf,
} from '../harness/shop'

const fr = textsOf('fr', 'fr')
const [camille, husband] = [member(101), member(102)]
const BERRIES = 'shop:shopCartScreen.berriesDiscount'

/** On the same phone, without a new start of the app. */
async function changeMember(app: Journey, page: Page, next: typeof camille) {
  await signOut(page, fr)
  // The link to the login is followed only once the tabs have gone, so that it meets an app that
  // is signed out.
  await expect(page.getByRole('tab')).toHaveCount(0)
  await follow(page, 'kivomobile://login')
  await app.signIn(next)
  await openWellbeing(page)
}
const emptyCart = (page: Page) => shown(page, fr('kivoShop:cart.empty.title'))

test('berries can cost the free delivery, follow a smaller cart, and outlast a payment that was left', async ({
  app,
  page,
}) => {
  await app.openAs(camille, { language: 'fr', link: 'kivomobile://shop?tab=wellbeing' })
  await addToCart(page, 'Magnésium marin', 1)
  await addToCart(page, 'Tisane du soir', 2)
  await cartOf(page, 2).click()
  // Three boxes and one tea cost 3 x 12,90 € + 7,90 € = 46,60 €, or 3 x 10,70 € + 7,90 € = 40 €
  // reduced. Exactly 40 € is enough for free delivery.
  await quantityOf(page, 'Magnésium marin').selectOption('3')
  await expectSums(
    page,
    'Sous-total 46,60 € 40 €',
    'Livraison (offerte dès 40 €) 0 €',
    'Total hors livraison 40 €',
  )

  // The 4 € off leave 36 €, below the limit of 40 €, so the 4,90 € for delivery come back. The
  // total leaves delivery out and therefore reads 36 €, not 40,90 €.
  const withBerries = [
    'Sous-total 46,60 € 40 €',
    'Réduction -4 €',
    'Livraison (offerte dès 40 €) 4,90 €',
    'Total hors livraison 36 €',
  ]
  await button(page, fr(`${BERRIES}.cta.edit`)).click()
  await expectSums(page, ...withBerries)
  await payButton(page).click()
  // Closing the checkout without paying must leave both the lines and the berries as they were,
  // here and after the reload.
  await checkout(page).close.click()
  await expectSums(page, ...withBerries)
  await page.reload()
  await openWellbeing(page)
  await cartOf(page, 4).click()
  await expectSums(page, ...withBerries)
  await expect(heading(page, fr(`${BERRIES}.title.noEdit`))).toBeVisible()
  await expect(shown(page, '400')).toBeVisible()

  // Two boxes and a tea make 2 x 10,70 € + 7,90 € = 29,30 €. The discount shrinks with the cart
  // from 4 € to 3 €, which leaves 26,30 €.
  await quantityOf(page, 'Magnésium marin').selectOption('2')
  await expectSums(
    page,
    'Sous-total 33,70 € 29,30 €',
    'Réduction -3 €',
    'Livraison (offerte dès 40 €) 4,90 €',
    'Total hors livraison 26,30 €',
  )

  await test.step('whoever comes back to the shop is asked once whether to finish', async () => {
    const finish = heading(page, fr('kivoShop:cart.finish.wellbeing.title'))
    const claims = page.getByRole('tab', { name: fr('app:tabs.insurance') })
    // The question is put on the way back into the shop, so the tab has to be left first. The
    // second round repeats the same steps and expects no question, although the cart still holds
    // 3.
    await goBack(page)
    await claims.click()
    await openShop(page)
    await expect(finish).toBeVisible()
    await app.expectAccessible()
    await button(page, fr('kivoShop:cart.proceedWithOrder')).click()
    await expect(shown(page, '-3 €')).toBeVisible()
    await goBack(page)
    await claims.click()
    await openShop(page)
    // The cart shows that the shop has been drawn. Without this wait, the check for a hidden
    // question could pass too early.
    await expect(cartOf(page, 3)).toBeVisible()
    await expect(finish).toBeHidden()
  })
})

test('each member has their own cart, and one that the storefront has lost can be filled anew', async ({
  app,
  page,
}) => {
  await app.openAs(camille, { language: 'fr', link: 'kivomobile://shop?tab=wellbeing' })
  await addToCart(page, 'Magnésium marin', 1)
  await addToCart(page, 'Pistolet de massage', 2)

  await changeMember(app, page, husband)
  await cartOf(page, 0).click()
  await expect(emptyCart(page)).toBeVisible()
  await app.expectAccessible()
  await button(page, fr('kivoShop:cart.backToShopping')).click()
  await addToCart(page, 'Tisane du soir', 1)

  await changeMember(app, page, camille)
  await cartOf(page, 2).click()
  await expect(quantityOf(page, 'Pistolet de massage')).toBeVisible()
  // The tea was added by the husband in between, so finding it here would mean that the two carts
  // had mixed.
  await expect(quantityOf(page, 'Tisane du soir')).toBeHidden()

  app.expectFailure(/The storefront has lost a cart/)
  // The cart is already on the screen when the storefront drops it, so the app learns of the loss
  // only from the payment.
  await page.request.post('/local/storefront/lose-carts', { failOnStatusCode: true })
  await payButton(page).click()
  await expect(emptyCart(page)).toBeVisible()
  await button(page, fr('kivoShop:cart.backToShopping')).click()
  // A count of 1 shows a cart begun from nothing, without the three units added before.
  await addToCart(page, 'Coussin lombaire', 1)
})
