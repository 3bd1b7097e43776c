import { readFileSync } from 'node:fs'
import type { Page } from '@playwright/test'
import type axe from 'axe-core'

const AXE_SCRIPT = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8')
const WCAG_22_AA = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa']

/** "text on ground" pairs that may stay under the contrast limit, each with its reason. */
const EXCUSED_COLOURS: string[] = [
  '#ffffff on #ed4e4e', // the danger button, the negative Screen.Banner
  '#ffffff on #ff9359', // the warning Screen.Banner
  '#ed4e4e on #ffffff', // the secondary danger button
  '#ff6d39 on #fff3e5', // a warning Tag without highContrast
  '#ff2365 on #ffe7f0', // a pink Tag without highContrast
  '#0a70ff on #ebf5ff', // a blue Tag without highContrast
  '#82879c on #ffffff', // grey600: subtitles, unselected tabs
  '#9da3ba on #ffffff', // placeholders
  '#ff9359 on #ffffff', // the word for a middling password
  '#7fca6c on #ffffff', // the word for a strong password
]

const isExcused = (node: axe.NodeResult) =>
  node.any.some(
    ({ id, data }) =>
      id === 'color-contrast' && EXCUSED_COLOURS.includes(`${data?.fgColor} on ${data?.bgColor}`),
  )

/** Waits for what fades or slides in. Loops never end, so they aren't waited for. */
export const animationsEnded = (page: Page) =>
  page.waitForFunction(() =>
    document
      .getAnimations()
      .every(
        ({ playState, effect }) => playState !== 'running' || effect?.getTiming().iterations === Infinity,
      ),
  )

/** What axe finds against WCAG 2.2 AA, one entry for each element. */
export async function accessibilityFindings(page: Page) {
  await animationsEnded(page)
  // Handing axe over costs about as much as running it, so a page gets it once.
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(AXE_SCRIPT)
  const violations = await page.evaluate(async (runOnly) => {
    const inPage = (window as unknown as { axe: typeof axe }).axe
    return (await inPage.run({ runOnly, resultTypes: ['violations'], selectors: false })).violations
  }, WCAG_22_AA)
  return violations.flatMap(({ id, nodes }) =>
    nodes
      .filter((node) => !isExcused(node))
      .map(({ html, failureSummary = '' }) => {
        const reason = failureSummary.split('\n')[1]?.trim()
        return `${id}: ${reason}\n    ${html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 200)}`
      }),
  )
}
