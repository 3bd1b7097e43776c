import { button, expect, heading, test } from '../harness'
import { PASSWORD } from '../../local-server/people'
import { cutTexts, doubleLetters, reportDoubleLetters } from '../harness/largeLetters'

test.use({ viewport: { width: 320, height: 640 } })
for (const isIn of [false, true])
  test(`tmp ${isIn}`, async ({ app, page }) => {
    await reportDoubleLetters(page)
    await app.open({ showcase: 'page' })
    await button(page, 'Français').click()
    if (isIn) {
      await page.getByLabel('Adresse e-mail').fill('camille.moreau@example.test')
      await page.getByLabel('Mot de passe').fill(PASSWORD)
      await page.getByLabel('Mot de passe').press('Enter')
      await expect(heading(page, 'Bonjour Camille')).toBeVisible()
    }
    await page.evaluate(() => document.fonts.ready)
    await doubleLetters(page)
    await page.screenshot({ path: `/tmp/tmp-${isIn}.png`, fullPage: true })
    await expect.poll(() => cutTexts(page), { message: 'cut at 200 %' }).toEqual([])
  })
