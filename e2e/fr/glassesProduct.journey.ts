/*
 * Drives one member through the glasses shop: he opens a frame from the list of offers, swipes its
 * pictures, changes the colour, saves two favourites and asks for a restock alert. The steps share
 * one page and build on each other, so the order matters: the first leaves Lune open for the
 * picture checks, and these leave it in Écaille, the colour whose heart is pressed next. Most
 * checks read the screen, but the alert is also looked up in the held data.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, pressTwice, shown, test, textsOf } from '../harness'
import { frameCard, heartOf, heldGlasses, openGlasses } from '../harness/glasses'
import { openShop } from '../harness/shop'

const fr = textsOf('fr', 'fr')
const julien = member(102)
const favorites = (page: Page, count: number) =>
  button(page, fr('eyewear:favorites.cta.saved', { number: count }))

/** The page of Lune's pictures in view and the thumbnail that is lit are the same. */
async function expectPicture(page: Page, number: number, count = 4) {
  // The name carries both the number and the total, so a wrong count of pictures fails here too.
  const lit = page.getByRole('button', { name: fr('shop:shopProductScreen.picture', { number, count }) })
  await expect(lit).toHaveAttribute('aria-current', 'true')
  const pages = page.getByRole('group', { name: fr('shop:shopProductScreen.pictures', { title: 'Lune' }) })
  // Scroll offset over strip width gives the page: an offset of 390 in a strip 390 wide is 390 /
  // 390 + 1 = 2. A strip halfway gives 1.5, so polling waits until it has settled.
  await expect.poll(() => pages.evaluate((strip) => strip.scrollLeft / strip.clientWidth + 1)).toBe(number)
}

test('he looks at a frame in both colours, puts two aside, and asks to hear when a third is back', async ({
  app,
  page,
}) => {
  await app.openAs(julien, { language: 'fr' })
  await test.step('from all offers, where a frame costs him nothing', async () => {
    await openShop(page)
    await page
      .getByRole('button', { name: /Lune Noir$/ })
      .first()
      .click()
    await expect(heading(page, 'Lune', { level: 1 })).toBeVisible()
    const price = page.getByRole('img', { name: '0 € au lieu de 89 €' }).last()
    await expect(price).toHaveText('89 € 0 € avec Kivo')
    await expect(price.getByText('89 €', { exact: true })).toHaveCSS('text-decoration-line', 'line-through')
    await app.expectAccessible()
  })
  await test.step('page and thumbnail agree at first, after a swipe, and in the other colour', async () => {
    await expectPicture(page, 1)
    // Wheel events go to whatever lies under the pointer, so it has to be over the pictures first.
    await page.mouse.move(200, 200)
    await page.mouse.wheel(390, 0)
    await expectPicture(page, 2)
    await button(page, 'Écaille', { exact: true }).click()
    // A close look comes before the front.
    await expectPicture(page, 2)
  })
  await test.step('two favourites', async () => {
    await heartOf(page, 'add', 'Lune', 'Écaille').click()
    await expect(shown(page, fr('eyewear:favorites.toast.added'))).toBeVisible()
    await goBack(page)
    await openGlasses(page)
    await heartOf(page, 'add', 'Rivage', 'Vert olive').click()
    await expect(favorites(page, 2)).toBeVisible()
    // The reload drops what the page held in memory, so a count that is still 2 was stored.
    await page.reload()
    await openGlasses(page)
    await favorites(page, 2).click()
    await expect(button(page, 'Lune', { exact: true })).toBeVisible()
    await button(page, 'Rivage', { exact: true }).click()
    await expect(heading(page, 'Rivage', { level: 2 })).toBeVisible()
    await app.expectAccessible()
    await goBack(page)
  })
  await test.step('one alert, although he asks twice', async () => {
    await frameCard(page, 'Océan', 'Bleu nuit').click()
    await expect(button(page, fr('eyewear:product.outOfStockFrameButton'))).toBeDisabled()
    await pressTwice(shown(page, 'M’avertir de son retour'))
    await expect(shown(page, fr('eyewear:product.restockAlertSubscriptionSuccess'))).toBeVisible()
    // The whole list is compared, so a second alert from the double press would fail.
    expect((await heldGlasses(page)).restockAlerts).toEqual([{ userId: 102, frameId: 803 }])
    await app.expectAccessible()
  })
})
