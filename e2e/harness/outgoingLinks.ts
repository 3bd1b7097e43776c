import type { Page } from '@playwright/test'

/** Notes what the app hands to the system, since a browser can't dial. */
export async function watchOutgoingLinks(page: Page) {
  const opened: string[] = []
  await page.exposeFunction('noteLink', (url: string) => opened.push(url))
  await page.addInitScript('window.open = (url) => void noteLink(url)')
  return opened
}
