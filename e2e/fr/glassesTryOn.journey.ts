import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { browserBack } from '../harness/browserBack'
import { frameCard, heartOf, openGlasses } from '../harness/glasses'
import { allowCamera, installCamera } from '../harness/papers'
import { signOut } from '../harness/session'
import { setAway } from '../harness/setAway'

const fr = textsOf('fr', 'fr')
const [camille, julien] = [member(101), member(102)]

/** The page inside the app that films the member. */
const mirror = (page: Page, name: string) => page.getByTitle(fr('eyewear:vtoWidget.page', { name }))
/** What that page says it shows. */
const worn = (page: Page, name: string) => mirror(page, name).contentFrame().getByRole('status')
const tryOn = (page: Page) => button(page, fr('eyewear:product.tryThemOn'), { exact: true })
const retry = (page: Page) => button(page, fr('eyewear:vtoWidget.retry'))
const clipOn = (page: Page) => page.getByRole('switch', { name: fr('eyewear:vtoWidget.clipOn') })

test('once he allows the camera he sees himself with the frame, and it is off when he looks elsewhere', async ({
  app,
  page,
}) => {
  // Starts with a camera that refuses, so that the message can be seen before permission is given.
  await installCamera(page, 'refused')
  await app.openAs(julien, { language: 'fr' })
  await openGlasses(page)
  await frameCard(page, 'Lune', 'Noir').click()
  await test.step('refused, then allowed', async () => {
    await tryOn(page).click()
    await expect(page.getByRole('alert')).toHaveText(/autorisez Kivo à utiliser l’appareil photo/)
    await app.expectAccessible()
    await allowCamera(page)
    // The refusal stays on screen until he tries again, so allowing the camera is followed by a
    // press.
    await retry(page).click()
    await expect(worn(page, 'Lune')).toHaveText('Lune, Noir')
    await clipOn(page).click()
    await expect(worn(page, 'Lune')).toHaveText('Lune, Noir + clip-on')
    await app.expectAccessible()
  })
  await test.step('another app takes the screen', async () => {
    await setAway(page, true)
    // A count of zero means that the frame is gone from the page. A frame that was merely hidden
    // could go on filming.
    await expect(mirror(page, 'Lune')).toHaveCount(0)
    await setAway(page, false)
    // The page is loaded anew, yet the clip-on is still there, so the app has to remember that
    // choice outside the frame.
    await expect(worn(page, 'Lune')).toHaveText('Lune, Noir + clip-on')
  })
  await test.step('Back closes the try-on, then the frame, and leaves the shop last', async () => {
    // Each Back has to undo one layer: the try-on, then the frame, then the shop. The tab is
    // checked in between to show that the second one didn't leave too much.
    await browserBack(page)
    await expect(mirror(page, 'Lune')).toHaveCount(0)
    await expect(heading(page, 'Lune', { level: 1 })).toBeVisible()
    await browserBack(page)
    const tab = page.getByRole('tab', { name: fr('kivoShop:tabs.glasses') })
    await expect(tab).toHaveAttribute('aria-selected', 'true')
    await browserBack(page)
    await expect(tab).toBeHidden()
  })
})

test('he tries on a favourite; of his frames and his size the next member finds nothing', async ({
  app,
  page,
}) => {
  await installCamera(page)
  await app.openAs(julien, { language: 'fr' })
  await openGlasses(page)
  await heartOf(page, 'add', 'Rivage', 'Vert olive').click()
  await button(page, fr('eyewear:favorites.cta.saved', { number: 1 })).click()
  await button(page, fr('eyewear:favorites.tryOn')).click()
  await expect(worn(page, 'Rivage')).toHaveText('Rivage, Vert olive')
  // The switch depends on the frame: Lune offers a clip-on, Rivage doesn't.
  await expect(clipOn(page)).toBeHidden()
  // Goes back twice, out of the try-on and then out of the favourites, to reach the filters of the
  // store.
  await goBack(page)
  await goBack(page)

  await button(page, fr('eyewear:filtering.title')).click()
  await button(page, fr('eyewear:filtering.searchBySize')).click()
  // The cast affects the types alone, because Object.entries gives plain strings as names. At run
  // time all three names are used.
  for (const [name, value] of Object.entries({ lenseWidth: '50', bridgeWidth: '18', armLength: '140' }))
    await page.getByRole('textbox', { name: fr(`eyewear:sizeEditor.${name as 'armLength'}`) }).fill(value)
  await button(page, fr('eyewear:sizeEditor.save')).click()
  await expect(button(page, '50 □ 18 - 140')).toBeVisible()
  await button(page, 'Voir 19 montures').click()

  // Signing out on the same page keeps whatever the browser has stored, so anything of Julien's
  // that wasn't cleared would show up for Camille.
  await signOut(page, fr)
  await app.openSignIn('fr')
  await app.signIn(camille)
  await openGlasses(page)
  // A heart that offers to add means that the frame isn't among her favourites.
  await expect(heartOf(page, 'add', 'Rivage', 'Vert olive')).toBeVisible()
  await expect(shown(page, fr('eyewear:favorites.cta.empty'), { exact: true })).toBeVisible()
  await button(page, fr('eyewear:filtering.title')).click()
  // The button would read "50 □ 18 - 140" if his size had stayed.
  await expect(button(page, fr('eyewear:filtering.searchBySize'))).toBeVisible()
})

test('a try-on page that fails twice is offered in the browser', async ({ app, page }) => {
  await installCamera(page)
  await app.openAs(julien, { language: 'fr' })
  await openGlasses(page)
  await frameCard(page, 'Lune', 'Noir').click()
  // The fault has no limit of times, as both the first attempt and the retry have to fail before
  // the browser is offered.
  await app.fault({ path: '/outside/web/eyewear/vto.html', status: 503 })
  await tryOn(page).click()
  await retry(page).click()
  await expect(shown(page, fr('eyewear:vtoWidget.failedAgain'))).toBeVisible()
  // Waiting starts before the press, since a window that opened sooner would be missed. The same
  // button that retried before now opens the browser.
  const [inBrowser] = await Promise.all([page.waitForEvent('popup'), retry(page).click()])
  await expect(inBrowser).toHaveURL(/\/eyewear\/mobile-vto\?frameId=801&/)
})
