// Takes the README's picture from the production build: four screens side by side.
import { writeFileSync } from 'node:fs'
import { chromium, type Browser } from '@playwright/test'
import { App, PHONE } from '../e2e/harness/App'
import { PASSWORD, people } from '../local-server/people'
import { findChromium } from './lib/chromium.mjs'
import { press, watchRequests } from './lib/lookSteps'
import { palettePng } from './lib/palettePng'
import { serve } from './lib/serve'
import { setUp, stop } from './lib/setUp.mjs'
import { ensureWebBuild, withoutSettings } from './lib/webBuild.mjs'

const FILE = 'docs/screens.png'
const SCALE = 2
/**
 * In pixels of the finished picture: 20 * 2 = 40.
 */
const MARGIN = 20 * SCALE
const MEMBER = people.find(({ id }) => id === 101)!

/**
 * The screens come back in the order in which they are taken, which is their order from left to
 * right. All share one page and one sign-in, so the later steps rely on the earlier ones.
 */
async function takeScreens(browser: Browser, origin: string) {
  const page = await browser.newPage({
    baseURL: origin,
    viewport: PHONE,
    deviceScaleFactor: SCALE,
    reducedMotion: 'reduce',
    locale: 'en-US',
  })
  const app = new App(page)
  await app.joinNewWorld(origin)
  const settle = watchRequests(page)
  const screens: Buffer[] = []
  async function take() {
    // The last click left the pointer on a button, which could still show its hover style in the
    // picture.
    await page.mouse.move(0, 0)
    await settle()
    screens.push(await page.screenshot())
  }

  await app.openSignIn('fr')
  await app.submitSignIn(MEMBER.email, PASSWORD)
  await page.getByRole('heading', { name: 'In progress' }).waitFor()
  await take()

  await page
    .getByRole('button', { name: /^Dental care.*Camille/ })
    .last()
    .click()
  await page.getByText('from Social Security').waitFor()
  await take()

  await app.open({ link: 'kivomobile://coverage' })
  await page.getByRole('searchbox').fill('glasses')
  await page.getByRole('button', { name: /^Glasses.*€200/ }).click()
  await settle()
  await press(page, 'Single-vision lenses')
  await take()

  await app.open()
  await page.getByRole('tab', { name: /^Health/ }).click()
  await page.getByRole('button', { name: /General medicine/ }).click()
  await page.getByRole('textbox').waitFor()
  await take()
  return screens
}

async function joinSideBySide(browser: Browser, screens: Buffer[]) {
  const screen = { width: PHONE.width * SCALE, height: PHONE.height * SCALE }
  // One margin goes with each screen and one more closes the row. Four screens of 800 pixels would
  // give 4 * 840 + 40 = 3400.
  const width = screens.length * (screen.width + MARGIN) + MARGIN
  const page = await browser.newPage()
  // This function runs inside the browser and can't see the constants of this module, so all it
  // needs comes in as `sheet`.
  const pixels = await page.evaluate(
    async (sheet) => {
      const height = sheet.screen.height + 2 * sheet.margin
      const pen = new OffscreenCanvas(sheet.width, height).getContext('2d')!
      pen.fillStyle = '#ececf6'
      pen.fillRect(0, 0, sheet.width, height)
      for (const [index, picture] of sheet.pictures.entries()) {
        const image = await createImageBitmap(new Blob([new Uint8Array(picture)]))
        // The transform replaces the previous one instead of adding to it. With images 800 wide,
        // the second starts at 40 + 840 = 880.
        pen.setTransform(1, 0, 0, 1, sheet.margin + index * (image.width + sheet.margin), sheet.margin)
        // As a pattern, the image fills a path with round corners. It follows the transform too,
        // so it starts at the corner of its own screen.
        pen.fillStyle = pen.createPattern(image, 'no-repeat')!
        pen.beginPath()
        pen.roundRect(0, 0, image.width, image.height, sheet.margin)
        pen.fill()
      }
      // Reading pixels ignores the transform, so 0, 0 is the corner of the whole sheet.
      return pen.getImageData(0, 0, sheet.width, height).data
    },
    { screen, width, margin: MARGIN, pictures: screens.map((picture) => new Uint8Array(picture)) },
  )
  // The height needn't go along, as it follows from the width at four bytes a pixel.
  return palettePng(Buffer.from(pixels), width)
}

async function takePictures() {
  setUp()
  await ensureWebBuild(withoutSettings())
  const { origin, close } = await serve()
  const browser = await chromium.launch({ executablePath: await findChromium() })
  const picture = await joinSideBySide(browser, await takeScreens(browser, origin))
  writeFileSync(FILE, picture)
  await browser.close()
  close()
  console.log(`${FILE}: ${Math.round(picture.length / 1000)} kB`)
}

takePictures().catch((error: Error) => stop(error.message))
