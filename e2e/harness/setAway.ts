import type { Page } from '@playwright/test'

/** Another app lies over the page, or the phone in a pocket. */
export const setAway = (page: Page, isAway: boolean) =>
  page.evaluate((hidden) => {
    for (const [name, value] of Object.entries({ hidden, visibilityState: hidden ? 'hidden' : 'visible' }))
      Object.defineProperty(document, name, { value, configurable: true })
    document.dispatchEvent(new Event('visibilitychange'))
  }, isAway)
