/*
 * Walks the barcode entry of the lens shop in French: inputs that are refused, a number that gets
 * a 404, then a number that opens a product with its power filled in, and at last the cart.
 * `asked` is filled by a request listener but read only after the refused inputs, so that step has
 * to stay ahead of the first valid number.
 */
import type { Page } from '@playwright/test'
import { button, expect, heading, member, shown, test, textsOf } from '../harness'
import { chooseLens, heldLenses, putIntoCart } from '../harness/lenses'

const fr = textsOf('fr', 'fr')
const NOT_FOUND = 'contactLens:barcodeScanner.notFound'

const scan = (page: Page) => button(page, fr('contactLens:catalogue.scan'))
/**
 * Finds the checked option, so that its text is compared, such as '-1,75 d', and not its value.
 */
const power = (page: Page, eye: 'leftEye' | 'rightEye') =>
  page
    .getByRole('group', { name: fr(`contactLens:cart.${eye}`) })
    .getByRole('combobox', { name: fr('contactLens:variation.power') })
    .locator('option:checked')

/** A browser takes the number that stands below the bars. */
async function type(page: Page, number: string) {
  const field = page.getByRole('searchbox', { name: fr('contactLens:barcodeScanner.number') })
  await field.fill(number)
  await field.press('Enter')
}

test('the barcode of a box opens its lenses, in their correction', async ({ app, page }) => {
  const asked: string[] = []
  page.on('request', (one) => one.url().includes('search_by_ean') && asked.push(one.url().split('/').at(-1)!))
  await app.openAs(member(143), { language: 'fr', link: 'kivomobile://contact-lenses' })
  await scan(page).click()
  await expect(heading(page, fr('contactLens:barcodeScanner.title'))).toBeVisible()
  await app.expectAccessible()

  await test.step('what is no number is never sent', async () => {
    // The second code has thirteen characters like the numbers below, one of them a hyphen, so a
    // check of the length alone would let it through.
    for (const code of ['../../orders', '07308223672-2', '']) {
      await type(page, code)
      await expect(shown(page, fr('contactLens:barcodeScanner.notANumber')).first()).toBeVisible()
    }
    expect(asked).toEqual([])
  })
  await test.step('a number that nobody knows leads to the search', async () => {
    // Declared before the number is typed, as the lookup goes out on Enter. The check digit is
    // right for an EAN-13 (the weighted sum is 89, which gives 1), so it is left to the server to
    // refuse the number.
    app.expectFailure('404 GET */search_by_ean/4006381333931')
    await type(page, '4006381333931')
    await expect(heading(page, fr(`${NOT_FOUND}.heading`))).toBeVisible()
    await app.expectAccessible()
    await button(page, fr(`${NOT_FOUND}.cta.tryAgain`)).click()
    await type(page, '4006381333931')
    await button(page, fr(`${NOT_FOUND}.cta.manualSearch`)).click()
    await expect(button(page, fr('contactLens:catalogue.search'))).toBeVisible()
  })

  await scan(page).click()
  await type(page, '0730822367202')
  await expect(heading(page, 'Azur 1-Day', { level: 1 })).toBeVisible()
  await expect(power(page, 'rightEye')).toHaveText('-1,75 d')
  await expect(power(page, 'leftEye')).toHaveText('-1,75 d')
  await app.expectAccessible()
  // The box doesn't say for which eye it is, and her left one needs another correction.
  await chooseLens(page, 'rightEye', { [fr('contactLens:product.addToCart.quantity')]: '1' })
  await putIntoCart(page)
  await expect(button(page, fr('contactLens:cart.processCheckout'))).toBeVisible()
  const { carts } = await heldLenses(page)
  // The box filled in -1.75 for both eyes, but only the right one was chosen here, so the left
  // entry has to stay at -2.25. The pairs are compared in order, left before right.
  expect(carts[143]?.map(({ type: eye, variation }) => [eye, variation?.power])).toEqual([
    ['left_eye', -2.25],
    ['right_eye', -1.75],
  ])
})
