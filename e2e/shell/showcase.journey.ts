import type { Page } from '@playwright/test'
import { sections } from '../../src/design-system/showcase/sections'
import { webSections } from '../../src/design-system/showcase/webSections.web'
import { webPages } from '../../src/root/webPages.web'
import { expect, test } from '../harness'
import { pressByKeyboard } from '../harness/keyboard'
import { cutTexts, doubleLetters, reportDoubleLetters } from '../harness/largeLetters'

const loops = (page: Page) =>
  page.evaluate(
    () => document.getAnimations().filter(({ effect }) => effect?.getTiming().iterations === Infinity).length,
  )

test.describe('on a narrow screen', () => {
  test.use({ viewport: { width: 320, height: 640 } })

  for (const section of Object.keys({ ...sections, ...webSections, ...webPages }))
    test(`${section}: accessible, still, and whole with letters at 200 %`, async ({ app, page }) => {
      async function open() {
        await app.open({ showcase: section })
        await page.getByTestId('showcase-section').waitFor()
        await page.evaluate(() => document.fonts.ready)
      }
      await open()
      await app.expectAccessible()
      expect.soft(await loops(page), 'loops despite reduced motion').toBe(0)
      expect.soft(await cutTexts(page), 'cut at 100 %').toEqual([])

      await reportDoubleLetters(page)
      await open()
      await doubleLetters(page)
      // Boxes that measure their words follow a frame later.
      await expect.poll(() => cutTexts(page), { message: 'cut at 200 %' }).toEqual([])
    })

  test('the keyboard goes into a sheet, stays there, and comes back with Escape', async ({ app, page }) => {
    await app.open({ showcase: 'overlay' })
    const sheet = page.getByRole('dialog')
    const holdsFocus = () => sheet.evaluate((element) => element.contains(document.activeElement))
    for (const name of ['Message', 'Long list', 'Tall']) {
      const opener = page.getByRole('button', { name, exact: true })
      await pressByKeyboard(opener)
      await expect.poll(holdsFocus).toBe(true)
      await app.expectAccessible()
      for (const key of ['Tab', 'Tab', 'Tab', 'Tab', 'Shift+Tab']) {
        await page.keyboard.press(key)
        await expect.poll(holdsFocus).toBe(true)
      }
      await page.keyboard.press('Escape')
      await expect(sheet).toBeHidden()
      await expect(opener).toBeFocused()
    }
  })
})

test('loaders and illustrations loop until less motion is asked for, with no outside host', async ({
  app,
  page,
  baseURL,
}) => {
  const origins = new Set<string>()
  page.on('request', (request) => origins.add(new URL(request.url()).origin))
  const illustration = page.locator('canvas')
  const moves = () =>
    illustration.evaluate(async (canvas: HTMLCanvasElement) => {
      const before = canvas.toDataURL()
      await new Promise((resolve) => setTimeout(resolve, 400))
      return canvas.toDataURL() !== before
    })

  await page.emulateMedia({ reducedMotion: 'no-preference' })
  await app.open({ showcase: 'loader' })
  await expect.poll(() => loops(page)).toBeGreaterThan(0)
  await illustration.scrollIntoViewIfNeeded()
  await expect.poll(moves).toBe(true)

  await page.emulateMedia({ reducedMotion: 'reduce' })
  await expect.poll(() => loops(page)).toBe(0)
  await expect.poll(moves).toBe(false)
  expect([...origins]).toEqual([baseURL])
})
