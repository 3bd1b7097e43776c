/*
 * Opens the `charts` and `coverage` showcases of a web app in Chromium, prints measurements to the
 * console and saves pictures in `.cache/look`. The app must already answer on port 8081, as
 * nothing here starts it. Both sections are first checked on a narrow page before and after their
 * letters are doubled, then each is tried by keyboard and pointer. Nothing is asserted: whoever
 * runs it judges the printed values and pictures.
 */
import { chromium } from '@playwright/test'
import { findChromium } from './lib/chromium.mjs'
import { cutTexts, doubleLetters, reportDoubleLetters } from '../e2e/harness/largeLetters'
const browser = await chromium.launch({ executablePath: await findChromium(), args: ['--disable-gpu'] })
const url = (s: string) => `http://localhost:8081/app?showcase=${s}`
/**
 * Listening and `reportDoubleLetters` come before `goto`, so they are in place when the page first
 * loads. Callers that will run `doubleLetters` pass `double`.
 */
async function open(s: string, width: number, double = false) {
  const page = await browser.newPage({ viewport: { width, height: 800 }, reducedMotion: 'reduce' })
  page.on('console', (m) => /error|warning/.test(m.type()) && console.log('console', s, m.text().slice(0, 300)))
  if (double) await reportDoubleLetters(page)
  await page.goto(url(s))
  await page.getByTestId('showcase-section').waitFor()
  await page.waitForTimeout(1500)
  return page
}
for (const s of ['charts', 'coverage']) {
  const page = await open(s, 320, true)
  console.log(s, 'cut at 100', await cutTexts(page))
  await doubleLetters(page)
  await page.waitForTimeout(500)
  // Content 340 pixels wide in this window of 320 would print true.
  console.log(s, 'cut at 200', await cutTexts(page), 'page scrolls sideways', await page.evaluate(() => document.documentElement.scrollWidth > innerWidth))
  await page.screenshot({ path: `.cache/look/${s}-200.png` })
  await page.close()
}
{
  const page = await open('charts', 1280)
  const bar = page.getByTestId('distribution-bar').first()
  console.log('segments', await bar.locator('> *').count(), 'columns', await page.getByRole('list').first().getByRole('listitem').count())
  console.log('widths', await bar.locator('> *').evaluateAll((e) => e.map((x) => x.getBoundingClientRect().width)), (await bar.boundingBox())!.width)
  const canvas = page.locator('canvas').first()
  await canvas.focus()
  for (let i = 0; i < 3; i++) await page.keyboard.press('ArrowRight')
  await page.waitForTimeout(300)
  await page.screenshot({ path: '.cache/look/tooltip.png' })
  // Tab takes the focus off the first canvas before the second is hovered.
  await page.keyboard.press('Tab')
  const second = page.locator('canvas').nth(1)
  await second.hover()
  await page.waitForTimeout(300)
  await page.screenshot({ path: '.cache/look/tooltip2.png' })
  await page.close()
}
{
  const page = await open('coverage', 1280)
  const toggles = page.locator('[aria-pressed]')
  // `nth` counts from zero, so 5 is the sixth toggle.
  await toggles.nth(5).press('Enter')
  console.log('sixth', await toggles.nth(5).innerText(), '|', await page.getByRole('heading', { level: 4 }).first().innerText())
  await page.getByRole('button', { name: 'Español' }).click()
  await page.waitForTimeout(500)
  await page.screenshot({ path: '.cache/look/es.png' })
  await page.close()
  const narrow = await open('coverage', 390)
  const strips = narrow.getByRole('group')
  console.log('strips', await strips.evaluateAll((all) => all.map((s) => [s.getAttribute('aria-label'), s.clientWidth, s.scrollWidth, s.children.length])))
  await strips.first().focus()
  await narrow.keyboard.press('End')
  // The browser caps this at the furthest position: a strip 390 wide with 600 of content stops at
  // 210.
  await strips.first().evaluate((s) => (s.scrollLeft = 9999))
  await strips.first().scrollIntoViewIfNeeded()
  await narrow.waitForTimeout(300)
  await narrow.screenshot({ path: '.cache/look/end.png' })
}
await browser.close()
