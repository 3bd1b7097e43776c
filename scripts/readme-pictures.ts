// Takes the README's picture from the production build: four screens side by side.
import { statSync } from 'node:fs'
import { chromium, type Browser } from '@playwright/test'
import { App, PHONE } from '../e2e/harness/App'
import { PASSWORD, people } from '../local-server/people'
import { findChromium } from './lib/chromium.mjs'
import { press, watchRequests } from './lib/lookSteps'
import { serve } from './lib/serve'
import { setUp, stop } from './lib/setUp.mjs'
import { ensureWebBuild, withoutSettings } from './lib/webBuild.mjs'

const FILE = 'docs/screens.png'
const MARGIN = 20
const MEMBER = people.find(({ id }) => id === 101)!

async function takeScreens(browser: Browser, origin: string) {
  const page = await browser.newPage({ baseURL: origin, viewport: PHONE, deviceScaleFactor: 2, reducedMotion: 'reduce', locale: 'en-US' })
  const app = new App(page)
  await app.joinNewWorld(origin)
  const settle = watchRequests(page)
  const screens: Buffer[] = []
  async function take() {
    await page.mouse.move(0, 0)
    await settle()
    screens.push(await page.screenshot())
  }

  await app.open({ country: 'ca', language: 'en' })
  await take()

  await app.openSignIn('fr')
  await app.submitSignIn(MEMBER.email, PASSWORD)
  await page.getByRole('heading', { name: 'In progress' }).waitFor()
  await take()

  await page.getByRole('button', { name: /^Dental care.*Camille/ }).last().click()
  await page.getByText('from Social Security').waitFor()
  await take()

  await app.open({ link: 'kivomobile://coverage' })
  await page.getByRole('searchbox').fill('glasses')
  await page.getByRole('button', { name: /^Glasses.*€200/ }).click()
  await settle()
  await press(page, 'Single-vision lenses')
  await take()
  return screens
}

async function joinSideBySide(browser: Browser, screens: Buffer[]) {
  const viewport = {
    width: screens.length * (PHONE.width + MARGIN) + MARGIN,
    height: PHONE.height + 2 * MARGIN,
  }
  const page = await browser.newPage({ viewport, deviceScaleFactor: 2 })
  await page.setContent(`
    <style>
      body { display: flex; gap: ${MARGIN}px; margin: ${MARGIN}px; background: #ececf6 }
      img { width: ${PHONE.width}px; border-radius: 28px }
    </style>
    ${screens.map((screen) => `<img src="data:image/png;base64,${screen.toString('base64')}">`).join('')}`)
  await page.screenshot({ path: FILE })
}

async function takePictures() {
  setUp()
  await ensureWebBuild(withoutSettings())
  const { origin, close } = await serve()
  const browser = await chromium.launch({ executablePath: await findChromium() })
  await joinSideBySide(browser, await takeScreens(browser, origin))
  await browser.close()
  close()
  console.log(`${FILE}: ${Math.round(statSync(FILE).size / 1000)} kB`)
}

takePictures().catch((error: Error) => stop(error.message))
