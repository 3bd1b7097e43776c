/*
 * Steps for looking at a page of the running app: wait until it is quiet, press or fill something
 * by its name, and save pictures of it. `watchRequests` has to be called before the requests it
 * should know of, since it counts them through the page's events. Pressing and filling share
 * `firstShown`, which turns a list of candidates into one visible element.
 */
import type { Locator, Page, Request } from '@playwright/test'
import { animationsEnded } from '../../e2e/harness/accessibility'

const QUIET_MS = 500
const PICTURE_HEIGHT = 1800
const PRESSABLE = ['button', 'link', 'tab', 'radio', 'checkbox', 'switch', 'menuitem', 'option'] as const

/** Gives the function that waits until no request has been under way for a moment. */
export function watchRequests(page: Page) {
  const open = new Set<Request>()
  let lastChange = Date.now()
  const close = (request: Request) => {
    open.delete(request)
    lastChange = Date.now()
  }
  page.on('request', (request) => open.add(request))
  page.on('requestfinished', close)
  page.on('requestfailed', close)

  return async function settle() {
    // Starting the clock anew gives a press just made at least half a second to send its first
    // request.
    const began = (lastChange = Date.now())
    // Metro can take long over a screen's code; any other request may be one that never ends.
    const isAwaited = (request: Request) =>
      Date.now() - began <
      (request.resourceType() === 'script' || request.url().includes('.bundle') ? 90_000 : 5000)
    // Quiet is counted from the last request that ended, but a page that keeps asking is given up
    // after 90 seconds.
    const isFresh = () => Date.now() - lastChange < QUIET_MS && Date.now() - began < 90_000
    while ([...open].some(isAwaited) || isFresh()) await page.waitForTimeout(50)
    await animationsEnded(page)
  }
}

/** The best candidate that shows. Of several matches the last lies on top: sheets and newer screens come later. */
async function firstShown(page: Page, what: string, candidates: Locator[]) {
  // Tries for about five seconds, 20 rounds with 250 ms between them, as the element may still be
  // on its way.
  for (let attempt = 0; attempt < 20; attempt++) {
    for (const candidate of candidates) {
      const shown = candidate.filter({ visible: true })
      if (await shown.count()) return shown.last()
    }
    await page.waitForTimeout(250)
  }
  throw new Error(`Nothing on the screen is called "${what}".`)
}

export async function press(page: Page, name: string) {
  // Exact names go before partial ones, and within each, roles before labels before plain text.
  // "Save" thus finds a button of that name before one called "Save all".
  const candidates = [true, false].flatMap((exact) => [
    PRESSABLE.map((role) => page.getByRole(role, { name, exact })).reduce((all, one) => all.or(one)),
    page.getByLabel(name, { exact }),
    page.getByText(name, { exact }),
  ])
  await (await firstShown(page, name, candidates)).click({ timeout: 5000 })
}

export async function fill(page: Page, labelAndValue: string) {
  // Only the first equals sign divides, so `Code=a=b` fills "Code" with `a=b`.
  const [label = '', ...value] = labelAndValue.split('=')
  const candidates = [true, false]
    .flatMap((exact) => [page.getByLabel(label, { exact }), page.getByPlaceholder(label, { exact })])
    .map((candidate) => candidate.and(page.locator('input, textarea, select')))
  const field = await firstShown(page, label, candidates)
  if (await field.evaluate((element) => element.tagName === 'SELECT'))
    await field.selectOption(value.join('='))
  else await field.fill(value.join('='))
}

/** The app scrolls inside the window, so the window grows until the tallest scroller has nothing left to hide. */
async function growToContent(page: Page) {
  const { width, height } = page.viewportSize() ?? { width: 0, height: 0 }
  const hidden = await page.evaluate(() =>
    [...document.querySelectorAll('body *')]
      .filter(
        (element) =>
          element.clientHeight > innerHeight / 3 && /auto|scroll/.test(getComputedStyle(element).overflowY),
      )
      .reduce((most, element) => Math.max(most, element.scrollHeight - element.clientHeight), 0),
  )
  // The limit of ten picture heights, 18,000 pixels, keeps an endless list from growing the window
  // without end.
  const size = { width, height: Math.min(height + hidden, 10 * PICTURE_HEIGHT) }
  await page.setViewportSize(size)
  // The taller window may make the app lay out or load more, so it gets a moment before the
  // picture.
  await page.waitForTimeout(QUIET_MS)
  return size
}

export async function savePictures(page: Page, file: string, isWhole: boolean) {
  if (!isWhole) {
    await page.screenshot({ path: file })
    return [file]
  }
  const { width, height } = await growToContent(page)
  const count = Math.ceil(height / PICTURE_HEIGHT)
  // Equal slices avoid a thin last one: a height of 4000 gives three pictures of 1333 pixels,
  // named `a.png`, `a-2.png` and `a-3.png`.
  const slice = Math.floor(height / count)
  const paths = Array.from({ length: count }, (_, index) =>
    index ? file.replace(/(\.png)?$/, `-${index + 1}.png`) : file,
  )
  for (const [index, path] of paths.entries())
    await page.screenshot({ path, clip: { x: 0, y: index * slice, width, height: slice } })
  return paths
}
