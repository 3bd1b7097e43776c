import type { Page, Route } from '@playwright/test'

/**
 * Meets the first request to an address; the others pass. The route stays, unlike one with `times: 1`: a browser whose
 * last route ends can lose the request that leaves at that moment.
 */
export async function onFirstRequest(page: Page, address: string, meet: (route: Route) => unknown) {
  let isFirst = true
  await page.route(address, (route) => {
    if (!isFirst) return route.fallback()
    isFirst = false
    return meet(route)
  })
}
