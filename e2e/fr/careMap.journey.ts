/*
 * Tests the map of professionals: which results it shows, in what order and around which place,
 * and what remains when a search, a position or a hit fails. The result cards are read in their
 * order and compared with the markers, since selecting one must select the other. Counts of the
 * requests to outside services show that a gesture doesn't search more than once. Failing or held
 * answers are set up before the move that asks for them.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Journey } from '../harness'
import { typeQuickly } from '../harness/keyboard'
import { signOut } from '../harness/session'

const t = textsOf('fr', 'fr')
const SEARCH = '/outside/algolia/*'
/**
 * Near enough to the member's work that Inès Faure comes first, as she does when "Travail" is
 * chosen.
 */
const NEAR_WORK = { latitude: 45.7606, longitude: 4.8502 }

const openMap = (app: Journey, tag: string) =>
  app.openAs(member(101), { language: 'fr', link: `kivomobile://map?tag=${tag}` })
/**
 * The group also holds the psychologists' banner, which then counts as the first card.
 */
const cards = (page: Page) => page.getByRole('group', { name: t('app:kivoMap.results') }).getByRole('button')
const marker = (page: Page, name: string) => button(page, t('app:kivoMap.marker', { name }))
/**
 * Without a label it finds the picker whatever place it shows, which `choosePlace` relies on.
 */
const picker = (page: Page, label = '') => button(page, t('app:kivoMap.changeLocation', { label }))
const placeField = (page: Page) => page.getByRole('searchbox')
/**
 * Exact, because a name otherwise matches by part and without regard to case: "zoomer" is also
 * found in "Dézoomer".
 */
const move = (page: Page, name: string) => button(page, name, { exact: true }).click()
const searches = async (app: Journey) => (await app.outside('algolia')).length

async function choosePlace(page: Page, name: string) {
  await picker(page).click()
  await button(page, new RegExp(`^${name}`)).click()
}

test('a guarantee opens the map around home, where markers and cards select each other', async ({
  app,
  page,
}) => {
  await app.openAs(member(101), {
    language: 'fr',
    link: 'kivomobile://coverage/guarantee?shortCode=DENTAL_CARE',
  })
  await button(page, 'Trouver un professionnel').click()
  await expect(picker(page, 'Domicile')).toBeVisible()
  // Nearest first, and exactly three: the array fixes both the order and the number.
  await expect(cards(page)).toHaveText([/Paul Lefèvre.*201\sm/, /Louis Chevalier/, /Inès Faure/])
  await expect(marker(page, 'Paul Lefèvre')).toHaveAttribute('aria-pressed', 'true')
  await app.expectAccessible()

  await marker(page, 'Inès Faure').click()
  // A ratio of 1 asks for the whole card; one that merely peeks in from the edge would fail.
  await expect(cards(page).last()).toBeInViewport({ ratio: 1 })
  await expect(cards(page).last()).toHaveAttribute('aria-current', 'true')

  // The wheel acts where the mouse is, so the pointer has to be over the row of cards first. The
  // scroll then goes back by one, from the third card to the second, and the marker must follow.
  await cards(page).last().hover()
  await page.mouse.wheel(-342, 0)
  await expect(marker(page, 'Louis Chevalier')).toHaveAttribute('aria-pressed', 'true')

  await cards(page).nth(1).click()
  await expect(heading(page, 'Louis Chevalier')).toBeVisible()
  await goBack(page)
  await expect(cards(page).nth(1)).toBeInViewport({ ratio: 1 })
  await expect(marker(page, 'Louis Chevalier')).toHaveAttribute('aria-pressed', 'true')
  // The clicks, the scroll, the profile and the way back must have added no search.
  expect(await searches(app), 'one around home, one for the area').toBe(2)
})

test('each finished move searches once, and an empty area offers to widen', async ({ app, page }) => {
  await openMap(app, 'Dentiste')
  await expect(cards(page)).toHaveCount(3)
  // Counted once the three cards are there, so that the searches of the opening are included.
  const before = await searches(app)

  await page.mouse.move(40, 550)
  await page.mouse.down()
  // Drags the map up by 330 pixels in 20 small moves. The count may rise by one for the whole
  // drag, not by one for each move.
  await page.mouse.move(40, 220, { steps: 20 })
  await page.mouse.up()
  await expect(shown(page, t('app:kivoMap.empty.title'))).toBeVisible()
  expect(await searches(app)).toBe(before + 1)

  await button(page, t('app:kivoMap.empty.widen')).click()
  await expect(cards(page).first()).toContainText('Paul Lefèvre')
  expect(await searches(app)).toBe(before + 2)
})

test('the recommended come first, each once, with the level of the member’s plan', async ({ app, page }) => {
  await openMap(app, 'Ophtalmo')
  await expect(cards(page)).toHaveText([/Antoine Roche.*€€€/, /Claire Nguyen.*€€[^€]/])
  // The computed colour is text such as "rgb(20, 130, 60)", which becomes [20, 130, 60]. `isGreen`
  // then compares 130 with 20 and gives true, so the test doesn't depend on an exact shade.
  const colorOf = (index: number) =>
    cards(page)
      .nth(index)
      .getByText(/^€+$/)
      .evaluate((symbol) => getComputedStyle(symbol).color.match(/\d+/g)!.map(Number))
  const isGreen = async (index: number) => colorOf(index).then(([red, green]) => green! > red!)
  await expect.poll(() => Promise.all([isGreen(0), isGreen(1)])).toEqual([false, true])
})

test('the results follow the chosen place, which is remembered until the sign-out', async ({
  app,
  page,
  context,
}) => {
  await context.grantPermissions(['geolocation'])
  await context.setGeolocation({ latitude: 45.7471, longitude: 4.8409 })
  // Collected from before the app opens, for the check further down that no place ends up in the
  // console.
  const logged: string[] = []
  page.on('console', (message) => logged.push(message.text()))
  await openMap(app, 'Dentiste')

  await choosePlace(page, 'Travail')
  await expect(cards(page).first()).toContainText('Inès Faure')
  await choosePlace(page, 'Autour de moi')
  await expect(cards(page).first()).toContainText(/Paul Lefèvre.*78\sm/)

  await picker(page, 'Autour de moi').click()
  // Six letters typed without a pause cost one place search, and "Villeur" below costs the second.
  await typeQuickly(placeField(page), 'bellec')
  await expect(button(page, /^Bellecour/)).toBeVisible()
  await app.expectAccessible()
  await button(page, /^Bellecour/).click()
  await expect(cards(page).first()).toContainText('Louis Chevalier')

  await picker(page, 'Bellecour').click()
  await placeField(page).fill('Villeur')
  await expect(button(page, /^Villeurbanne/)).toBeVisible()
  // Leaving the search without a choice must keep the earlier place.
  await goBack(page)
  await expect(picker(page, 'Bellecour')).toBeVisible()
  expect(await app.outside('mapbox'), 'one search for each pause').toHaveLength(2)

  // Opens the map anew, which starts around home again. "Travail" must be visible before the
  // callers look for Bellecour, or a list still loading would pass for one without it.
  const reopen = async () => {
    await app.open({ link: 'kivomobile://map?tag=Dentiste' })
    await picker(page, 'Domicile').click()
    await expect(button(page, /^Travail/)).toBeVisible()
  }
  await reopen()
  await expect(button(page, /^Bellecour/)).toBeVisible()
  // Neither the console nor the analytics may hold what was typed or where the member is. The
  // numeric part covers latitudes from 45.740 to 45.769, so the 45.7471 set above would be caught.
  expect([...logged, JSON.stringify(await app.outside('segment'))].join()).not.toMatch(
    /bellec|Bonnel|45\.7[456]\d/i,
  )

  await app.open()
  await signOut(page, t)
  await expect(page.getByRole('tab')).toHaveCount(0)
  await expect(page.getByRole('alertdialog')).toBeHidden()
  await app.openSignIn('fr')
  await app.signIn(member(101))
  await reopen()
  await expect(button(page, /^Bellecour/)).toBeHidden()
})

test('without the position or the place search, the other places still work', async ({ app, page }) => {
  // Runs before the page's own scripts, so the app meets these replacements from its first call.
  // The permission is still open to a question, and the question is then refused with code 1.
  await page.addInitScript(() => {
    navigator.permissions.query = async () => ({ state: 'prompt' }) as PermissionStatus
    navigator.geolocation.getCurrentPosition = (_, fail) =>
      fail?.({ code: 1, PERMISSION_DENIED: 1 } as GeolocationPositionError)
  })
  await app.fault({ path: '/outside/mapbox/*', status: 500 })
  await openMap(app, 'Dentiste')
  await choosePlace(page, 'Autour de moi')
  await expect(shown(page, t('app:locationSearchScreen.notice.refused'))).toBeVisible()
  await placeField(page).fill('Paris')
  await expect(shown(page, t('app:locationSearchScreen.notice.failed'))).toBeVisible()
  // A saved place needs neither the position nor the place search, so it must work after both
  // notices.
  await button(page, /^Travail/).click()
  await expect(cards(page).first()).toContainText('Inès Faure')
})

test('a member without places starts from the map of France, or from a position that is allowed', async ({
  app,
  page,
  context,
}) => {
  // Zero for both coordinates and no company must count as having no place, not as a point at 0/0.
  await app.fault({
    path: '/users/*/geolocate',
    body: { user: { geoloc: { lat: 0, lng: 0 } }, company: null },
  })
  await openMap(app, 'Dentiste')
  await expect(button(page, t('app:kivoMap.chooseLocation'))).toBeVisible()
  await expect(cards(page)).toHaveCount(3)
  // Without a starting point there is no distance to tell, neither in metres nor in kilometres.
  await expect(cards(page).filter({ hasText: /\d\sk?m/ })).toHaveCount(0)

  // With the position allowed, the map uses it by itself when it opens, as there is no home to
  // start from.
  await context.grantPermissions(['geolocation'])
  await context.setGeolocation(NEAR_WORK)
  await app.open({ link: 'kivomobile://map?tag=Dentiste' })
  await expect(picker(page, 'Autour de moi')).toBeVisible()
  await expect(cards(page).first()).toContainText('Inès Faure')
})

test('a failed search keeps the results and is tried again; a late answer is dropped', async ({
  app,
  page,
}) => {
  await openMap(app, 'Dentiste')
  await expect(cards(page)).toHaveCount(3)
  await app.fault({ path: SEARCH, status: 500, times: 1 })
  await move(page, 'Zoomer')
  await expect(shown(page, t('app:kivoMap.failed'))).toBeVisible()
  await expect(cards(page)).toHaveCount(3)
  await button(page, t('app:cta.retry')).click()
  // Down from three to one, which shows that the cards now come from the repeated search in the
  // smaller area.
  await expect(cards(page)).toHaveCount(1)

  // Holds back just the next search, with an empty result. The search for "Travail" gets its
  // answer first, so the held one is out of date when it is released.
  const release = await app.hold({ path: SEARCH, times: 1, body: { results: [{ hits: [] }] } })
  const sent = page.waitForRequest(/algolia/)
  await move(page, 'Zoomer')
  const late = await sent
  await choosePlace(page, 'Travail')
  await expect(cards(page).first()).toContainText('Inès Faure')
  await release()
  // Waits until the late answer has fully arrived; a check before that would prove nothing. If the
  // app used it, the notice for an empty area would appear.
  await (await late.response())?.finished()
  await marker(page, 'Inès Faure').click()
  await expect(shown(page, t('app:kivoMap.empty.title'))).toBeHidden()
})

test('a hit without position or ids, or one that can’t be read, costs only itself', async ({ app, page }) => {
  const ids = { health_professional_id: 6002, health_professional_place_of_practice_id: 'pp-3' }
  const _geoloc = { lat: 45.747, lng: 4.842 }
  // The first hit has ids but no position, the second a position but no ids, the third a position
  // that can't be read.
  const hits: Record<string, string | number | typeof _geoloc>[] = [
    { objectID: 'a', display_name: 'Sans Lieu', ...ids },
    { objectID: 'b', display_name: 'Sans Fiche', _geoloc },
    { objectID: 'c', display_name: 'Illisible', _geoloc: 'here' },
  ]
  await app.fault({ path: SEARCH, body: { results: [{ hits }] } })
  app.expectFailure(/Some hits of the search|Failed to navigate to the Kivo Map/)
  await openMap(app, 'Dentiste')
  // The third hit is dropped and the first comes last, without any digit in its text, since no
  // distance can be worked out for it.
  await expect(cards(page)).toHaveText([/Sans Fiche/, /^[^\d]*Sans Lieu[^\d]*$/])
  // Without ids there is no profile to open, so the click must give a notice and not an empty
  // screen.
  await cards(page).first().click()
  await expect(shown(page, t('app:kivoMap.unavailable'))).toBeVisible()
})

test('the psychologists’ banner opens the booking', async ({ app, page }) => {
  await openMap(app, 'Psychologue')
  await expect(cards(page)).toHaveText([/psychologue en vidéo/, /Nora Belkacem/])
  // The banner must be in full view from the start, so the row may not open scrolled to the first
  // professional.
  await expect(cards(page).first()).toBeInViewport({ ratio: 1 })
  await cards(page).first().click()
  await expect(heading(page, t('medicalChat:mobileClinicBooking.therapistList.title'))).toBeVisible()
  await goBack(page)
  await expect(picker(page, 'Domicile')).toBeVisible()
})
