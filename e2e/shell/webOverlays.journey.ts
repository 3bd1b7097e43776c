import type { Page } from '@playwright/test'
import { button, expect, pressTwice, shown, test } from '../harness'
import { DESK } from '../harness/App'
import { pressByKeyboard, pressEscape, untilFocused } from '../harness/keyboard'

test.use({ viewport: DESK })

const fragment = (page: Page) => new URL(page.url()).hash
const entries = (page: Page) => page.evaluate(() => history.length)

test('a full-width modal is part of the address: a reload keeps it at its anchor, and Back closes it', async ({
  app,
  page,
}) => {
  await app.open({ showcase: 'overlay' })
  const before = await entries(page)
  await button(page, 'Full width').click()
  const modal = page.getByRole('dialog', { name: 'Join us' })
  await expect(
    modal.getByRole('listitem').filter({ has: page.getByRole('img', { name: 'Done' }) }),
  ).toHaveText(['About you', 'Your family'])
  await expect(modal.locator('[aria-current=step]')).toHaveText('Your cover')

  const chapter = modal.getByRole('heading', { name: 'Glasses and lenses' })
  await expect(chapter).not.toBeInViewport()
  await button(page, 'To “Dental care”').click()
  await button(page, 'To “Glasses and lenses”').click()
  await expect(chapter).toBeInViewport()
  expect(await entries(page)).toBe(before + 1)

  await page.reload()
  await expect(chapter).toBeInViewport()
  await page.goBack()
  await expect(modal).toBeHidden()
  await expect(button(page, 'Full width')).toBeVisible()
  expect(fragment(page)).toBe('')
})

test('sidebar, film and dialogs hold the focus, and Escape gives it back', async ({ app, page }) => {
  await app.open({ showcase: 'overlay' })
  for (const [opener, title] of Object.entries({
    Sidebar: 'Write to us',
    Video: 'Video',
    Modal: 'Your plan doesn’t cover spa treatments',
    DialogBox: 'Delete this document?',
  })) {
    await pressByKeyboard(button(page, opener, { exact: true }))
    await expect(page.getByRole('dialog', { name: title })).toBeVisible()
    await untilFocused(page)
    await app.expectAccessible()
    for (const key of ['Shift+Tab', 'Tab', 'Tab', 'Tab', 'Tab', 'Tab']) {
      await page.keyboard.press(key)
      await untilFocused(page)
    }
    await pressEscape(page)
    await expect(page.getByRole('dialog')).toHaveCount(0)
    await expect(button(page, opener, { exact: true })).toBeFocused()
    expect(fragment(page)).toBe('')
  }
})

test('a sidebar leaves the modal below it as it was, and goes only one step back', async ({ app, page }) => {
  await app.open({ showcase: 'overlay' })
  await button(page, 'Full width').click()
  await button(page, 'To “Dental care”').click()
  const last = page.getByRole('heading', { name: 'Hospital' })
  await last.scrollIntoViewIfNeeded()
  const before = fragment(page)
  for (const name of ['Close', 'Back']) {
    await button(page, 'Ask a question').click()
    const sidebar = page.getByRole('dialog', { name: 'Write to us' })
    await pressTwice(sidebar.getByRole('button', { name, exact: true }))
    await expect(sidebar).toHaveCount(0)
    expect(fragment(page)).toBe(before)
    await expect(button(page, 'Ask a question')).toBeFocused()
    await expect(last).toBeInViewport()
  }
})

test('a sidebar that opens from a dialog lies above it, and closes alone', async ({ app, page }) => {
  await app.open({ showcase: 'overlay' })
  await button(page, 'Modal', { exact: true }).click()
  const dialog = page.getByRole('dialog', { name: 'Your plan' })
  await untilFocused(page)
  await page.evaluate(() => (location.hash = 'sidebar=contact'))
  const sidebar = page.getByRole('dialog', { name: 'Write to us' })
  await sidebar.getByRole('button', { name: 'Start a chat' }).click({ trial: true })
  await expect(sidebar).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(sidebar).toHaveCount(0)
  await pressEscape(page)
  await expect(dialog).toHaveCount(0)
  await expect(button(page, 'Modal', { exact: true })).toBeFocused()
})

test('a page without a place for overlays shows none', async ({ app, page }) => {
  await app.open({ showcase: 'overlay' })
  await page.locator('#sidebar-modal').evaluate((place) => place.removeAttribute('id'))
  await button(page, 'Sidebar').click()
  await expect.poll(() => fragment(page)).toBe('#sidebar=contact')
  await expect(page.getByRole('dialog')).toHaveCount(0)
})

test('the same toast twice shows once', async ({ app, page }) => {
  await app.open({ showcase: 'toast' })
  const opener = button(page, 'Until it is hidden')
  await opener.click()
  await opener.click()
  await expect(shown(page, 'You’re offline')).toHaveCount(1)
  await button(page, 'Try again').click()
  await expect(shown(page, 'You’re offline')).toHaveCount(0)
})
