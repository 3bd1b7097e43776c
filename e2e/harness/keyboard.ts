import { expect, type Locator, type Page } from '@playwright/test'

const MOST_STOPS = 30

/** Walks to an element with the Tab key alone, and fails when that never reaches it. */
export async function tabTo(target: Locator) {
  await target.waitFor()
  for (let stop = 0; stop < MOST_STOPS; stop++) {
    if (await target.evaluate((element) => element === document.activeElement)) return
    await target.page().keyboard.press('Tab')
  }
  throw new Error(`The Tab key doesn’t reach ${target}`)
}

export async function pressByKeyboard(target: Locator) {
  await tabTo(target)
  await target.page().keyboard.press('Enter')
}

/** What lies on top hears Escape and Back once it has taken the focus, a moment after it shows. */
export async function untilFocused(page: Page) {
  const top = page.getByRole('dialog').last()
  await expect.poll(() => top.evaluate((dialog) => dialog.contains(document.activeElement))).toBe(true)
}

/** Closes what lies on top. */
export async function pressEscape(page: Page) {
  await untilFocused(page)
  await page.keyboard.press('Escape')
}

/** Types as fast as a search expects, on a busy machine too: the clock stands still between the keys. */
export async function typeQuickly(field: Locator, text: string) {
  const { clock } = field.page()
  await clock.install()
  await clock.pauseAt(Date.now() + 10_000)
  await field.pressSequentially(text)
  await clock.resume()
}
