import { expect, type Locator, type Page } from '@playwright/test'
import { button, shown } from './find'
import { textsOf } from './texts'

const fr = textsOf('fr', 'fr')

export interface Upload {
  kind: 'ready' | 'e' | 'letters'
  fields: Record<string, string | number>
}

/** What the server has heard of the eye test. */
export const uploads = async (page: Page): Promise<Upload[]> =>
  (await page.request.get('/local/fr/eye-test/uploads')).json()

/** Before the app opens: the clock can leap, and instructions are spoken quickly. */
export async function hurryEyeTest(page: Page) {
  await page.clock.install()
  await page.addInitScript(() => {
    const { play } = HTMLMediaElement.prototype
    HTMLMediaElement.prototype.play = function () {
      this.playbackRate = 16
      return play.call(this)
    }
  })
}

/** The server's next judgements. The last one goes on. */
export const judge = (page: Page, ...answers: boolean[]) =>
  page.request.post('/local/fr/eye-test/answers', { data: { answers }, failOnStatusCode: true })

/**
 * The member answers whatever the test asks, until this shows: something that stays, since instructions are soon over.
 * The clock leaps only while the phone listens: a sound or a server that is slower than the clock would count as broken.
 */
export async function answerUntil(page: Page, end: string | Locator) {
  const listening = page.getByRole('img', { name: fr('eyecare:testFlow.listening') })
  const awaited = typeof end === 'string' ? shown(page, end).last() : end
  for (;;) {
    await expect(listening.or(awaited).first()).toBeVisible()
    if (await awaited.isVisible()) return
    await page.clock.runFor(1000)
  }
}

/** From the page that teaches the words to the first of the test's own. */
export async function walkAway(page: Page, setup: 'heelToToe' | 'manual' = 'manual') {
  await button(page, fr('eyecare:prepareRotatingTest.continue')).click()
  await button(page, fr(`eyecare:chooseDistanceSetupFlow.${setup}.title`)).click()
  await button(page, fr('eyecare:setupPhoneVertical.continue')).click()
}
