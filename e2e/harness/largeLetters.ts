import type { Page } from '@playwright/test'

/** React's record of an element. It still holds the props that react-native-web doesn't pass on to the page. */
interface Fiber {
  return?: Fiber
  memoizedProps?: { allowFontScaling?: boolean; maxFontSizeMultiplier?: number }
}

/** For layouts that ask for the size of the letters: react-native-web always answers 1. Call it before the app opens. */
export const reportDoubleLetters = (page: Page) =>
  page.route(/\.(js|bundle)(\?|$)/, async (route) => {
    const response = await route.fetch()
    await route.fulfill({
      response,
      body: (await response.text()).replace(/fontScale: ?1,/g, 'fontScale:2,'),
    })
  })

/** Does what a phone does with its letters at 200 %: each text doubles, up to its own cap or that of the text around it. */
export const doubleLetters = (page: Page) =>
  page.evaluate(() => {
    const texts = [
      ...document.querySelectorAll<HTMLElement>('[dir=auto], [dir=auto] *, input, textarea, select'),
    ]
    const sizes = texts.map((text) => {
      let scale = 2
      let fiber: Fiber | undefined = Object.entries(text).find(([key]) => key.startsWith('__reactFiber'))?.[1]
      for (; fiber; fiber = fiber.return) {
        const { allowFontScaling, maxFontSizeMultiplier } = fiber.memoizedProps ?? {}
        scale = Math.min(scale, allowFontScaling === false ? 1 : maxFontSizeMultiplier || scale)
      }
      const { fontSize, lineHeight } = getComputedStyle(text)
      return {
        fontSize: `${parseFloat(fontSize) * scale}px`,
        lineHeight: `${parseFloat(lineHeight) * scale}px`,
      }
    })
    texts.forEach((text, index) => Object.assign(text.style, sizes[index]))
  })

/**
 * The words that leave the window, or spill out of a box that is drawn or that clips them.
 * What a member can scroll to isn't cut, and neither is a text that ends in "…" by its own limit of lines.
 */
export const cutTexts = (page: Page) =>
  page.evaluate(() => {
    const SLACK = 2
    const findings: string[] = []
    for (const text of document.querySelectorAll('[dir=auto]:not(input, textarea)')) {
      if (
        !text.textContent.trim() ||
        !text.checkVisibility({ opacityProperty: true, visibilityProperty: true })
      )
        continue
      const own = getComputedStyle(text)
      const words = document.createRange()
      words.selectNodeContents(text)
      const frame = text.getBoundingClientRect()
      const { left, right } = own.textOverflow === 'ellipsis' ? frame : words.getBoundingClientRect()
      let [judgesWidth, judgesHeight] = [true, true]

      for (let box = text.parentElement; box; box = box.parentElement) {
        const { overflowX, overflowY, backgroundColor, borderBottomWidth } = getComputedStyle(box)
        const edges = box.getBoundingClientRect()
        if (edges.width <= 1 || edges.height <= 1) break // for screen readers only, or folded away
        judgesWidth &&= !/auto|scroll/.test(overflowX)
        judgesHeight &&= !/auto|scroll/.test(overflowY)
        if (overflowX === 'visible' && backgroundColor === 'rgba(0, 0, 0, 0)' && borderBottomWidth === '0px')
          continue
        const sideways = judgesWidth ? Math.max(edges.left - left, right - edges.right) : 0
        const upright = judgesHeight ? Math.max(edges.top - frame.top, frame.bottom - edges.bottom) : 0
        if (Math.max(sideways, upright) <= SLACK) continue
        const how = sideways > SLACK ? `${Math.round(sideways)} too wide` : `${Math.round(upright)} too high`
        findings.push(`"${text.textContent.slice(0, 40)}" is ${how}`)
        break
      }
    }
    return findings
  })
