/*
 * Two browser journeys through a film in the sleep space, both run by jumping along its slider
 * instead of watching it. They read the progress from the width of the bar on the film's card. The
 * first checks that progress left half way survives a reopening and belongs to one member; the
 * second checks the return to the space when the film ends, also when the member closes it first.
 * Both need the card on screen before they start, which openSpace waits for.
 */
import type { Page } from '@playwright/test'
import { button, expect, heading, member, test, textsOf, type Journey } from '../harness'
import { signOut } from '../harness/session'
import { slowFilm } from '../harness/slowFilm'

const t = textsOf('fr', 'fr')
const [camille, next] = [member(101), member(102)]

const film = (page: Page) => page.locator('video')
const card = (page: Page) => page.getByRole('button', { name: /^Mieux dormir/ }).last()
const bar = (page: Page) => card(page).getByTestId('content-progress')

/** How full it is, in per cent. */
const filled = (page: Page) =>
  bar(page).evaluate((element) => {
    // The second child is the track and its first child the filled part: 60 pixels in a track of
    // 120 gives 50.
    const [, middle] = element.children
    return Math.round((100 * middle!.firstElementChild!.clientWidth) / middle!.clientWidth)
  })

async function openSpace(app: Journey) {
  await app.open({ link: 'kivomobile://space?space=sleep' })
  await expect(card(app.page)).toBeVisible()
}

/** The controls hide while the film plays, and come back to whoever uses the keyboard. */
const press = (page: Page, key: string) => button(page, t(key), { exact: true }).press('Enter')

async function jumpTo(page: Page, seconds: number, { isSlow = false } = {}) {
  // Attached, not visible, because the controls may be hidden while the film plays. Waiting for
  // the pause button means that playback has begun before the slider moves.
  await expect(button(page, t('player:pause'), { exact: true })).toBeAttached()
  if (isSlow) await slowFilm(page)
  await page.getByRole('slider', { name: t('player:position') }).fill(String(seconds))
}

test('a film that was left half way shows it to its member alone, also after a restart', async ({
  app,
  page,
}) => {
  await app.openAs(camille, { language: 'fr' })
  await openSpace(app)
  await expect(bar(page)).toBeHidden()
  await card(page).click()
  await jumpTo(page, 10, { isSlow: true })
  await press(page, 'player:pause')
  await app.expectAccessible()
  await press(page, 'player:close')
  await expect(heading(page, 'Sommeil', { level: 1 })).toBeVisible()
  const isHalfFull = async () => {
    await expect(bar(page)).toBeVisible()
    const percent = await filled(page)
    // The jump lands on the half, but the film runs on until pause is pressed, so a range is
    // accepted where an exact 50 would fail at random.
    expect(percent).toBeGreaterThanOrEqual(50)
    expect(percent).toBeLessThan(75)
  }
  await isHalfFull()
  await openSpace(app)
  await isHalfFull()

  await app.open()
  await signOut(page, t)
  await app.openSignIn('fr')
  await app.signIn(next)
  await openSpace(app)
  await expect(bar(page)).toBeHidden()

  await app.open()
  await signOut(page, t)
  await app.openSignIn('fr')
  await app.signIn(camille)
  await openSpace(app)
  await isHalfFull()
})

test('a film that is over leads back to its space, and no further when the member was quicker', async ({
  app,
  page,
}) => {
  await app.openAs(camille, { language: 'fr' })
  await openSpace(app)
  await card(page).click()
  await jumpTo(page, 19)
  await expect(film(page)).toBeHidden()
  await expect(heading(page, 'Sommeil', { level: 1 })).toBeVisible()
  expect(await filled(page)).toBe(100)

  // The page's timers come under the test's control from here on, so that it can close the film
  // between its end and whatever the page has planned for afterwards.
  await page.clock.install()
  await card(page).click()
  await jumpTo(page, 19)
  await page.clock.pauseAt(Date.now() + 60_000)
  // An ended film does not fire its event again, so the flag is read first; otherwise this could
  // wait for ever.
  await film(page).evaluate(
    (video: HTMLVideoElement) =>
      video.ended || new Promise((resolve) => video.addEventListener('ended', resolve)),
  )
  await press(page, 'player:close')
  // Five seconds of timers run at once after the closing. A leftover step back would fire here and
  // lead out of the space, which the heading below would reveal.
  await page.clock.runFor(5000)
  await page.clock.resume()
  await expect(film(page)).toBeHidden()
  await expect(heading(page, 'Sommeil', { level: 1 })).toBeVisible()
  expect(await filled(page)).toBe(100)
})
