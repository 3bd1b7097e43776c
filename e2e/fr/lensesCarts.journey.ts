import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { checkPrescription, deliveryField } from '../harness/lenses'
import { addToCart, cartOf, openWellbeing, payButton } from '../harness/shop'

const fr = textsOf('fr', 'fr')

const proceed = (page: Page) =>
  page.getByRole('button', { name: fr('kivoShop:cart.proceedToCheckout') }).filter({ visible: true })
const orderLenses = (page: Page) => button(page, fr('contactLens:cart.processCheckout'))
/** What a store's part of the common cart tells of delivery and total. */
const partOf = (page: Page, section: 'contactLens' | 'wellbeing') =>
  heading(page, fr(`kivoShop:cart.sections.${section}`), { level: 2 }).locator('..')

test('two carts share a page while both hold something, and each has a way to pay of its own', async ({
  app,
  page,
}) => {
  await app.openAs(member(143), { language: 'fr' })
  await openWellbeing(page)
  await cartOf(page, 2).click()
  await expect(orderLenses(page)).toBeVisible()
  await goBack(page)
  await addToCart(page, 'Tisane du soir', 3)

  await cartOf(page, 3).click()
  await expect(partOf(page, 'contactLens')).toHaveText('Lentilles Livraison Offerte Total 0 €', {
    useInnerText: true,
  })
  await expect(partOf(page, 'wellbeing')).toHaveText(
    'Bien-être Livraison 4,90 € • offerte dès 40 € Total 12,80 €',
    { useInnerText: true },
  )
  await app.expectAccessible()

  await test.step('without the tea, the icon opens the lenses', async () => {
    await proceed(page).last().click()
    await expect(payButton(page)).toBeVisible()
    await button(page, fr('shop:shopCartScreen.remove', { product: 'Tisane du soir' })).click()
    await expect(shown(page, fr('kivoShop:cart.empty.title'))).toBeVisible()
    await goBack(page)
    await cartOf(page, 2).click()
    await expect(orderLenses(page)).toBeVisible()
    await goBack(page)
  })
  await test.step('without the lenses, it opens the tea', async () => {
    await addToCart(page, 'Tisane du soir', 3)
    await cartOf(page, 3).click()
    await proceed(page).first().click()
    await button(page, fr('contactLens:cart.remove')).click()
    await cartOf(page, 1).click()
    await expect(payButton(page)).toBeVisible()
  })
})

test('whoever comes from both carts can read the terms and go on with the order', async ({ app, page }) => {
  const goOn = () => button(page, 'Continuer', { exact: true }).click()
  await app.openAs(member(143), { language: 'fr' })
  await openWellbeing(page)
  await addToCart(page, 'Tisane du soir', 3)
  await cartOf(page, 3).click()
  await proceed(page).first().click()
  await orderLenses(page).click()
  await button(page, fr('kivoShop:checkout.prescription.reusePrescriptionTitle')).click()
  await goOn()
  await checkPrescription(page)
  await deliveryField(page, 'phone').fill('06 12 34 56 78')
  await goOn()
  await shown(page, 'conditions de vente des lentilles').click()
  await expect(heading(page, 'Conditions de vente des lentilles', { level: 1 })).toBeVisible()
  await goBack(page)
  await expect(heading(page, fr('contactLens:checkout.confirmation.title'))).toBeVisible()
})
