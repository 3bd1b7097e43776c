import type { Page } from '@playwright/test'
import { button, expect, heading, member, test, textsOf } from '../harness'
import { pressByKeyboard, pressEscape } from '../harness/keyboard'
import { installCamera } from '../harness/papers'

const en = textsOf('fr', 'en')

/** What a screen reader says next: neither the page's bar nor what arrives later may take the focus away. */
async function expectTitleToHoldFocus(page: Page, title: string) {
  const first = heading(page, title, { level: 1 })
  await expect(first).toBeFocused()
  await page.waitForLoadState('networkidle')
  await expect(first).toBeFocused()
}

test('a page that opens, and one that replaces it, say their title, and the way back ends at the row', async ({
  app,
  page,
}) => {
  await app.openAs(member(101), { language: 'en' })
  await page.getByRole('tab', { name: /^Profil/ }).click()
  const row = button(page, 'Bank details')
  await row.focus()
  await page.keyboard.press('Enter')
  await expectTitleToHoldFocus(page, 'Bank details')

  await button(page, en('app:updateBankingInfoScreen.selectOptionItem.title.third')).click()
  await page.getByRole('textbox', { name: 'IBAN' }).fill('FR1420041010050500013M02606')
  await page.keyboard.press('Enter')
  await expectTitleToHoldFocus(page, en('app:updateSettlementIbanNavigator.title.updateIbanSuccess'))
  await button(page, 'OK', { exact: true }).click()
  await expect(row).toBeFocused()
})

test('a button that vanishes with its press leaves the focus to the title, which tells what came of it', async ({
  app,
  page,
}) => {
  await installCamera(page)
  await app.openAs(member(101), { language: 'en' })
  await button(page, /^Send\s+an invoice/).click()
  await button(page, /^Take a photo/).click()
  await pressByKeyboard(button(page, en('commonMobile:documentPicker.camera.take')))
  await expectTitleToHoldFocus(page, en('commonMobile:documentPicker.editor.picture'))
})

test('a sheet takes the focus and gives it back', async ({ app, page }) => {
  await app.openAs(member(101), { language: 'en' })
  await page.getByRole('tab', { name: /^Profil/ }).click()
  const opener = button(page, /^Language/)
  await opener.click()
  await pressEscape(page)
  await expect(opener).toBeFocused()
})
