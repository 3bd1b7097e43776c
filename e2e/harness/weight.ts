import type { Page } from '@playwright/test'

/** The kilobytes of JavaScript and fonts that the page has fetched so far, as they went over the line. */
export const downloadedKilobytes = (page: Page) =>
  page.evaluate(
    () =>
      (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
        .filter(({ name }) => /\.(js|wasm|woff2|ttf)$/.test(name))
        .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0) / 1000,
  )

/** The text of every script that the page fetches from now on. */
export function fetchedScripts(page: Page) {
  const scripts: Promise<string>[] = []
  page.on('response', (response) => {
    // One may still be on its way when the journey ends.
    if (response.url().endsWith('.js')) scripts.push(response.text().catch(() => ''))
  })
  return scripts
}
