/*
 * Plays films in the browser's own video element and checks what is kept around them: the place
 * where a lesson was left, the chosen subtitles, and the way on after a failure. Progress is read
 * in two ways, from the width of the lesson's bar and from the film's current time. The player's
 * buttons are mostly pressed by keyboard through press, and the journeys pause before they move
 * the slider, so the film stands still at a known place. Two members are needed, because progress
 * must not pass from one to the next.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { signOut } from '../harness/session'
import { slowFilm } from '../harness/slowFilm'

const t = textsOf('fr', 'fr')
const [camille, next] = [member(101), member(102)]
const ARTICLE = 'kivomobile://article?article_id=a-1'

const film = (page: Page) => page.locator('video')
const lesson = (page: Page) => page.getByRole('button', { name: /^Les écrans/ })
const bar = (page: Page) => lesson(page).getByTestId('content-progress')
const position = (page: Page) => page.getByRole('slider', { name: t('player:position') })
/** The controls hide while the film plays, and come back to whoever uses the keyboard. */
const press = (page: Page, key: string) => button(page, t(key), { exact: true }).press('Enter')
const seconds = (page: Page) => film(page).evaluate((video: HTMLVideoElement) => video.currentTime)

/** How full it is, in per cent. */
const filled = (page: Page) =>
  bar(page).evaluate((element) => {
    // Depends on the markup: the bar's second child is the track, and the track's first child the
    // filled part. With a track of 200 pixels and 120 filled, the result is 100 × 120 / 200 = 60.
    const [, middle] = element.children
    return Math.round((100 * middle!.firstElementChild!.clientWidth) / middle!.clientWidth)
  })

test('a lesson goes on a little before where it was left, and its bar belongs to its member', async ({
  app,
  page,
}) => {
  await app.openAs(camille, { language: 'fr', link: ARTICLE })
  await expect(lesson(page)).toBeVisible()
  await expect(bar(page)).toBeHidden()
  await lesson(page).click()
  await expect(heading(page, 'Les écrans', { level: 1 })).toBeVisible()
  // Attached, not visible, because the controls may already be hidden. A pause button in the page
  // is enough to tell that the film plays.
  await expect(button(page, t('player:pause'), { exact: true })).toBeAttached()
  await press(page, 'player:pause')
  await position(page).fill('10')
  await slowFilm(page)
  // The film plays on from 10 seconds for a moment only, so the bar below can be held between 50
  // and 74 per cent.
  await press(page, 'player:play')
  await press(page, 'player:pause')
  await app.expectAccessible()
  await page.keyboard.press('Escape')

  await expect(lesson(page)).toBeVisible()
  await expect.poll(() => filled(page)).toBeGreaterThanOrEqual(50)
  // Kept for the comparison after the link is opened again. The same number there means that the
  // progress was stored and not just held by the open page.
  const left = await filled(page)
  expect(left).toBeLessThan(75)
  await app.open({ link: ARTICLE })
  await expect(bar(page)).toBeVisible()
  expect(await filled(page)).toBe(left)

  await lesson(page).click()
  await expect(button(page, t('player:close'), { exact: true })).toBeVisible()
  // The film resumes a little before 10, so the mark is 9. A lesson that began again at zero would
  // first have to play all that time.
  await expect.poll(() => seconds(page)).toBeGreaterThan(9)
  await press(page, 'player:close')
  await expect(lesson(page)).toBeVisible()

  await app.open()
  await signOut(page, t)
  await app.openSignIn('fr')
  await app.signIn(next)
  await app.open({ link: ARTICLE })
  await expect(lesson(page)).toBeVisible()
  // The lesson is checked first, so a hidden bar means no progress for this member and not a page
  // that is still loading.
  await expect(bar(page)).toBeHidden()
})

test('subtitles are off in French, and change under their open sheet', async ({ app, page }) => {
  const [french, english] = ['Inspirez quand le soleil grandit.', 'Breathe in as the sun grows.']
  const choice = (name: string) => page.getByRole('radio', { name, exact: true })
  await app.openAs(camille, { language: 'fr', link: ARTICLE })
  await lesson(page).click()
  await expect(button(page, t('player:pause'), { exact: true })).toBeAttached()
  await press(page, 'player:pause')
  // With the film paused here, the same moment can be looked at twice: without a subtitle now, and
  // with the English one later.
  await position(page).fill('1')
  await expect(shown(page, french)).toBeHidden()

  await press(page, 'player:subtitles')
  await expect(choice(t('commonMobile:video.subtitlesSelectionModal.deactivated'))).toBeChecked()
  await choice('Anglais').click()
  await expect(choice('Anglais')).toBeChecked()
  // The subtitle changes behind the open sheet, so being in the page is enough for now. It has to
  // be visible once the sheet is closed.
  await expect(page.getByText(english)).toBeAttached()
  await app.expectAccessible()

  await page.keyboard.press('Escape')
  await expect(choice('Anglais')).toBeHidden()
  await expect(shown(page, english)).toBeVisible()
  await expect(shown(page, 'Les écrans')).toBeVisible()
})

test('a film that fails can be tried again, and the programme that it belongs to opens once it is closed', async ({
  app,
  page,
}) => {
  // The route reads this variable at each request. Setting it to false is therefore all it takes
  // for the retry to reach the film.
  let isBroken = true
  app.expectFailure(/v-1\.mp4|Unable to play video/)
  await page.route('**/v-1.mp4*', (route) => (isBroken ? route.fulfill({ status: 404 }) : route.continue()))
  await app.openAs(camille, {
    language: 'fr',
    link: 'kivomobile://video?video_id=v-1&program_slug=back-pain',
  })
  await expect(shown(page, t('player:unplayable'))).toBeVisible()
  await app.expectAccessible()
  isBroken = false
  await button(page, t('app:cta.retry')).click()
  await expect(button(page, t('player:pause'), { exact: true })).toBeAttached()
  await press(page, 'player:close')
  // The day that she is at.
  await expect(heading(page, 'Relâcher', { level: 1 })).toBeVisible()
  await expect(film(page)).toBeHidden()

  await test.step('an unknown film says so, with a way back', async () => {
    app.expectFailure(/No standaloneVideo/)
    await app.open({ link: 'kivomobile://video?video_id=gone' })
    await expect(shown(page, t('commonMobile:errorScreen.gone'))).toBeVisible()
    await goBack(page)
    await expect(shown(page, t('commonMobile:errorScreen.gone'))).toBeHidden()
  })
})
