import type { Page } from '@playwright/test'

/**
 * A browser whose last route ends loses the requests that leave at that moment. So the first route brings one that meets
 * nothing and stays, and all others may end at any time, by `times` or by `unroute`.
 */
export function keepIntercepting(page: Page) {
  const addRoute = page.route.bind(page)
  let keeper: Promise<unknown> | undefined
  page.route = async (...route) => {
    await (keeper ??= addRoute(/^never$/, () => {}))
    return addRoute(...route)
  }
}
