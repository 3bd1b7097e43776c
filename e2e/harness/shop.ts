import type { Page } from '@playwright/test'
import { button, expect, goBack, shown, textsOf } from './index'

const fr = textsOf('fr', 'fr')

export const openShop = (page: Page) => page.getByRole('tab', { name: fr('app:tabs.shop') }).click()

/** The wellbeing store. Until it has been opened, a dot marks its tab. */
export async function openWellbeing(page: Page) {
  await openShop(page)
  await page.getByRole('tab', { name: fr('kivoShop:tabs.wellbeing') }).click()
}

/** The cart's icon, which tells how many products it holds. */
export const cartOf = (page: Page, products: number) =>
  button(
    page,
    products
      ? fr(`kivoShop:header.fullCart_${products > 1 ? 'other' : 'one'}`, { count: products })
      : fr('kivoShop:cart.title'),
    { exact: true },
  )

export const addButton = (page: Page) => button(page, fr('shop:shopProductScreen.addToCart'))

/** From the wellbeing store's first page and back to it. `inCart` is what the cart holds afterwards. */
export async function addToCart(page: Page, product: string, inCart: number) {
  await button(page, product).click()
  await addButton(page).click()
  await expect(cartOf(page, inCart)).toBeVisible()
  await goBack(page)
}

export const quantityOf = (page: Page, product: string) =>
  page.getByRole('combobox', { name: fr('shop:shopCartScreen.quantity', { product }) })

/** All that the foot of the cart says, such as "Réduction -6,40 €". */
export const expectSums = (page: Page, ...lines: string[]) =>
  expect(shown(page, fr('shop:shopCartScreen.cartTotal.total')).locator('../..')).toHaveText(
    lines.join(' '),
    { useInnerText: true },
  )

export const payButton = (page: Page) => button(page, fr('shop:shopCartScreen.cartTotal.cta'))

/** The storefront's own page, where an order is paid. */
export function checkout(page: Page) {
  const press = (name: string) => page.getByRole('dialog').getByRole('button', { name, exact: true })
  return { pay: press('Payer'), fail: press('Faire échouer le paiement'), close: press('Fermer') }
}
