import type { Page } from '@playwright/test'

/** Presses the browser's Back, and waits until the app has taken it and is ready for the next. */
export async function browserBack(page: Page) {
  await page.goBack()
  await page.waitForFunction(() => history.state)
}
