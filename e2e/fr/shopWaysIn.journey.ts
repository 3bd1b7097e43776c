/*
 * Enters the shop from outside its own tab: by links, notifications, the walking screen and the
 * health tab. Three members play different parts: Camille has an order, her husband must not see
 * it, and Yanis has no access to the shop. Where something has to be absent, the test first waits
 * for a sign that the screen or the answer has arrived. For Yanis it also records requests, as a
 * hidden product could still have been asked for.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { follow, pressNotification } from '../harness/arrivals'
import { healthTab } from '../harness/clinic'
import { addButton, cartOf, openShop } from '../harness/shop'

const fr = textsOf('fr', 'fr')
const [camille, husband, yanis] = [member(101), member(102), member(171)]

/**
 * Finds product cards by the brand in their name, so one count covers products of both partners.
 */
const products = (page: Page) => page.getByRole('button', { name: /Algue & Lin|Dos Droit/ })
const magnesium = (page: Page) => button(page, 'Magnésium marin')
const forTheBack = (page: Page) => heading(page, fr('shop:shopProductsForSpace.space.back-pain'))

/** Camille paid it three weeks ago. */
const ORDER = 'https://kivo.example/shop/order?orderId=5501'

test('an order’s link waits for the sign-in, and Back leads to the tabs', async ({ app, page }) => {
  // The link is given while nobody is signed in and is not followed again, so the order can only
  // open if the app kept it through the sign-in.
  await app.open({ country: 'fr', language: 'fr', link: ORDER })
  await app.signIn(camille)
  await expect(heading(page, fr('shop:shopOrderScreen.title'), { level: 1 })).toBeVisible()
  await expect(page.getByRole('heading', { name: /^Colis/ })).toHaveText(['Colis 1 sur 2', 'Colis 2 sur 2'])
  // Two boxes at 10,70 € are 21,40 €, and with the cushion at 45 € the order comes to 66,40 €.
  await expect(shown(page, '10,70 € x 2 (21,40 €)')).toBeVisible()
  await expect(shown(page, '45 €', { exact: true })).toBeVisible()
  await expect(shown(page, '66,40 €')).toHaveCount(2)
  await app.expectAccessible()
  await goBack(page)
  await expect(healthTab(page, fr)).toBeVisible()

  await test.step('somebody else’s order stays theirs', async () => {
    // Drops what the app has stored, Camille's session included, so that the husband starts as on
    // a fresh phone.
    await page.evaluate(() => localStorage.clear())
    await app.openAs(husband, { language: 'fr', link: ORDER })
    // It is the text that an order nobody has would get, so it does not tell him that this one
    // exists.
    await expect(shown(page, fr('commonMobile:errorScreen.gone'))).toBeVisible()
    await goBack(page)
    await expect(healthTab(page, fr)).toBeVisible()
  })
})

test('whoever walks or has a bad back is led to the shop’s products', async ({ app, page }) => {
  await app.openAs(camille, { language: 'fr', link: 'kivomobile://walk/exchange?category=voucher' })
  await expect(heading(page, fr('shop:shopExtract.card.title'))).toBeVisible()
  await expect(products(page)).toHaveCount(4)
  // The link asks for vouchers, yet the shop's products stand in their place.
  await expect(button(page, '10\u00a0€')).toBeHidden()
  await app.expectAccessible()
  await button(page, fr('shop:shopExtract.card.cta')).click()
  await expect(cartOf(page, 0)).toBeVisible()

  await healthTab(page, fr).click()
  await button(page, 'Mal de dos').click()
  await expect(forTheBack(page)).toBeVisible()
  // Each pattern ties the price at the start to the name at the end. The \s also accepts a
  // no-break space before the euro sign, and the list fixes the order of the two.
  await expect(products(page)).toHaveText([/^129\s€.*Pistolet de massage$/, /^45\s€.*Coussin lombaire$/])
  await app.expectAccessible()
  await button(page, 'Coussin lombaire').click()
  await expect(heading(page, 'Coussin lombaire', { level: 1 })).toBeVisible()
  await goBack(page)
  // Going back from the product returns to the page on back pain, whose own button then leads on
  // to the whole store.
  await button(page, fr('shop:shopProductsForSpace.cta')).click()
  await expect(magnesium(page)).toBeVisible()
})

test('the card on what to eat opens those products', async ({ app, page }) => {
  await app.openAs(husband, { language: 'fr' })
  await healthTab(page, fr).click()
  await app.expectAccessible()
  await button(page, 'Voir la sélection').click()
  await expect(heading(page, 'Nutrition', { level: 1 })).toBeVisible()
  await expect(products(page)).toHaveText([/Magnésium marin$/, /Tisane du soir$/])
  await app.expectAccessible()
  await goBack(page)
  await expect(cartOf(page, 0)).toBeVisible()

  await test.step('it goes with the access to the shop', async () => {
    await page.request.post('/local/fr/members/102/switches/no-shop', { failOnStatusCode: true })
    // The wait begins before the reload, since an answer that came earlier than the wait would be
    // missed.
    const told = page.waitForResponse('**/shop/eligibility')
    await page.reload()
    await healthTab(page, fr).click()
    // Until the app has been told, a missing card proves nothing, because it might just not have
    // been drawn yet.
    await told
    await expect(button(page, 'Mal de dos')).toBeVisible()
    await expect(button(page, 'Voir la sélection')).toBeHidden()
  })
})

test('nothing leads a member without access to the shop, whose tab says why it is empty', async ({
  app,
  page,
}) => {
  const asked: string[] = []
  // Listening starts before the app opens, so a request made during the start would be caught too.
  // The && stands for an if.
  page.on('request', (one) => one.url().includes('/storefront/') && asked.push(one.url()))
  await app.openAs(yanis, { language: 'fr' })
  await healthTab(page, fr).click()
  await button(page, 'Mal de dos').click()
  await expect(button(page, 'Comprendre son dos')).toBeVisible()
  await goBack(page)

  await openShop(page)
  await expect(shown(page, fr('kivoShop:tab.noAccess.title'))).toBeVisible()
  await app.expectAccessible()
  await button(page, fr('kivoShop:header.help')).click()
  await expect(button(page, fr('app:contactUsLink.cta.default'))).toBeVisible()
  await expect(button(page, fr('kivoShop:help.wellbeingCTA'))).toBeHidden()
  await goBack(page)

  await follow(page, 'kivomobile://shop')
  await expect(shown(page, fr('kivoShop:tab.noAccess.title'))).toBeVisible()
  // Covers everything up to here: the page on back pain, the shop's tab, its help and the link. It
  // has to come before the next step, which does open a product.
  expect(asked).toEqual([])

  await test.step('a product that he is told of can be read, not bought', async () => {
    const redirect_params = JSON.stringify({ productId: 'gid://shopify/Product/11' })
    await pressNotification(page, { name: 'news', redirect_screen: 'ShopProductScreen', redirect_params })
    // The heading shows that the product has been drawn, which gives the missing button its
    // meaning.
    await expect(heading(page, 'Magnésium marin', { level: 1 })).toBeVisible()
    await expect(addButton(page)).toBeHidden()
  })
})
