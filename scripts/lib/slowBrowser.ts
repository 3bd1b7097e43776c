import type { Browser, Locator, Page } from '@playwright/test'
import { App, PHONE } from '../../e2e/harness/App'

export interface Figure {
  name: string
  value: number
  unit: string
  /** The most that we mean it to be. */
  goal?: number
}

/** The default export of each file in scripts/bench/. `newApp` gives an empty, slowed browser in a world of its own. */
export type Benchmark = (newApp: () => Promise<App>) => Promise<Figure[]>

export const SLOWDOWN = 4

export async function slowApp(browser: Browser, origin: string) {
  const page = await browser.newPage({ baseURL: origin, viewport: PHONE })
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
  const app = new App(page)
  await app.joinNewWorld(origin)
  return app
}

export const percentile = (values: number[], percent: number) =>
  [...values].sort((a, b) => a - b)[Math.ceil((values.length * percent) / 100) - 1] ?? NaN

export const pageNodes = (page: Page) => page.evaluate(() => document.querySelectorAll('body *').length)

/** Call it before the app opens. What it gives tells how many milliseconds after the start `selector` was drawn, with `text` in it. */
export async function timeUntil(page: Page, selector: string, text = '') {
  await page.addInitScript(
    (wanted) => {
      new MutationObserver((_changes, observer) => {
        const found = [...document.querySelectorAll(wanted.selector)]
        if (!found.some((element) => element.textContent.includes(wanted.text))) return
        observer.disconnect()
        requestAnimationFrame(() => setTimeout(() => performance.mark('drawn')))
      }).observe(document, { childList: true, subtree: true })
    },
    { selector, text },
  )
  return async () => {
    const time = await page.waitForFunction(() => performance.getEntriesByName('drawn')[0]?.startTime)
    return (await time.jsonValue()) ?? NaN
  }
}

/** The length of each frame, in milliseconds, while the list that holds `row` scrolls to its end, or up to its start. */
export const scrollFrames = (row: Locator, pointsPerFrame = 120) =>
  row.evaluate(async (element, step) => {
    let list: Element | null = element
    while (list && !/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement
    if (!list) throw new Error('This row is in nothing that scrolls')
    const frames: number[] = []
    let last = await new Promise<number>(requestAnimationFrame)
    // A chat counts its offset backwards from its end.
    while (Math.abs(list.scrollTop) + list.clientHeight < list.scrollHeight - 1 && frames.length < 2000) {
      list.scrollTop += step
      const now = await new Promise<number>(requestAnimationFrame)
      frames.push(now - last)
      last = now
    }
    return frames
  }, pointsPerFrame)

/** The length of each frame, in milliseconds, while the page moves by itself. */
export const watchFrames = (page: Page, seconds: number) =>
  page.evaluate(async (milliseconds) => {
    const frames: number[] = []
    const start = await new Promise<number>(requestAnimationFrame)
    for (let last = start; last - start < milliseconds;) {
      const now = await new Promise<number>(requestAnimationFrame)
      frames.push(now - last)
      last = now
    }
    return frames
  }, seconds * 1000)

/** For each letter of `text`, the milliseconds from the key's press to the frame that shows it. */
export async function typingDelays(field: Locator, text: string) {
  const delays = await field.evaluateHandle((element) => {
    const measured: number[] = []
    element.addEventListener('keydown', ({ timeStamp }) =>
      requestAnimationFrame(() => setTimeout(() => measured.push(performance.now() - timeStamp))),
    )
    return measured
  })
  await field.pressSequentially(text, { delay: 120 })
  return delays.jsonValue()
}
