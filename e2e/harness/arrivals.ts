import type { Page } from '@playwright/test'
import { button } from './find'

/** Hands a link to the app that is open. */
export async function follow(page: Page, link: string) {
  // A link that comes within five seconds of another counts as its echo.
  await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + 6000)
  await page.evaluate((detail) => window.dispatchEvent(new CustomEvent('kivo-link', { detail })), link)
}

export const sendNotification = (page: Page, data: object) =>
  page.request.post('/local/notifications', { data: { title: 'Ding', data } })

export async function pressNotification(page: Page, data: object) {
  await sendNotification(page, data)
  await button(page, 'Ding', { exact: true }).click()
}
