/*
 * Checks the glasses store as members in different situations see it: one who may renew, one whose
 * allowance is used up, one without a link to the Social Security, and one whose store partly
 * fails to load. Small helpers find buttons by their text key, and the layout is read from
 * positions on the screen. The first test is one long journey in which filters and a saved size
 * carry over from step to step. The others each start with a member of their own and stand alone.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { frameCard, frameCards, openGlasses } from '../harness/glasses'
import { pressEscape } from '../harness/keyboard'

const fr = textsOf('fr', 'fr')
const [camille, julien, chloe] = [member(101), member(102), member(141)]
const STORE = 'kivomobile://shop?tab=glasses'

/**
 * Takes a text key, not the text itself. Buttons without a key here are pressed by their French
 * words.
 */
const press = (page: Page, key: string) => button(page, fr(key)).click()
const sizeBanner = (page: Page) => button(page, fr('eyewear:size.sizeGuideCTA'))
const orderButton = (page: Page) => button(page, fr('eyewear:product.orderFrameButton'))

/** The store from top to bottom: the frames of each row, and what stands between the rows. */
const readStore = (page: Page) =>
  frameCards(page)
    .or(sizeBanner(page))
    .or(button(page, /à propos de/))
    .evaluateAll((things) => {
      // Things whose tops round to the same pixel form one row, so 411.8 and 412.3 both land under
      // 412. An object lists whole-number keys in ascending order, which makes its values run from
      // top to bottom. That doesn't hold for negative keys, so nothing may be scrolled above the
      // top of the window.
      const lines: Record<number, string[]> = {}
      for (const thing of things)
        (lines[Math.round(thing.getBoundingClientRect().top)] ??= []).push(thing.textContent)
      return Object.values(lines)
    })

test('his glasses are old enough: the cover leads to the store, where he finds light frames, and his size', async ({
  app,
  page,
}) => {
  await app.openAs(julien, { language: 'fr', link: 'kivomobile://coverage/guarantee?shortCode=GLASSES' })
  const renewal = 'coverageTable:healthGuaranteeDetail'
  await press(page, `${renewal}.glassesRenewalEligibility.alert.button`)
  await press(page, `${renewal}.askGlassesRenewalEligibility.answer2`)
  await press(page, `${renewal}.displayGlassesRenewalEligibility.eligible.button`)
  await expect(frameCard(page, 'Lune', 'Noir')).toBeVisible()
  await app.expectAccessible()
  // Tall enough for the list to draw all frames.
  await page.setViewportSize({ width: 390, height: 4000 })

  await test.step('Lune has a row to itself, and after every fourth row there is something to read', async () => {
    await expect(frameCards(page)).toHaveCount(20)
    // The layout is read a single time without retrying, so the count of 20 before it has to make
    // sure that the frames are drawn.
    const [first, ...others] = await readStore(page)
    expect(first).toEqual([expect.stringContaining('Lune')])
    // With the first row of Lune alone, these three pairs make four rows, which puts the size
    // banner at index 3. Four more pairs follow at 4 to 7, and the review at 8.
    expect(others.map((line) => line.length).slice(0, 3)).toEqual([2, 2, 2])
    expect(others[3]).toEqual([fr('eyewear:size.sizeGuideCTA')])
    expect(others.map((line) => line.length).slice(4, 8)).toEqual([2, 2, 2, 2])
    expect(others[8]).toEqual([expect.stringContaining('Laure B.')])
  })
  await test.step('six are light, and none of them is large', async () => {
    await press(page, 'eyewear:filtering.title')
    await button(page, 'Légère').click()
    await app.expectAccessible()
    await button(page, 'Voir 6 montures').click()
    await expect(frameCards(page)).toHaveCount(6)
    // The light filter is still on when the large one is added, so the two are combined and leave
    // nothing.
    await press(page, 'eyewear:filtering.title')
    await button(page, 'Grande').click()
    await button(page, 'Voir 0 monture').click()
    await expect(shown(page, fr('eyewear:filtering.nothing.title'))).toBeVisible()
    await app.expectAccessible()
    // Clearing has to remove both filters, since either one alone could leave fewer than 20.
    await press(page, 'eyewear:filtering.clear')
    await expect(frameCards(page)).toHaveCount(20)
  })
  await test.step('a size that can’t be one isn’t kept', async () => {
    await press(page, 'eyewear:filtering.title')
    await press(page, 'eyewear:filtering.searchBySize')
    // Just the lens width is wrong: 5 lies outside the 30 to 70 that the message names.
    for (const [name, size] of Object.entries({ lenseWidth: '5', bridgeWidth: '18', armLength: '140' }))
      await page.getByRole('textbox', { name: fr(`eyewear:sizeEditor.${name}`) }).fill(size)
    await press(page, 'eyewear:sizeEditor.save')
    await expect(shown(page, 'Vérifiez ce nombre : il va de 30 à 70.')).toBeVisible()
    await app.expectAccessible()
    await pressEscape(page)
    // The button still offers to search by size instead of showing one, so the refused entry left
    // no trace.
    await expect(button(page, fr('eyewear:filtering.searchBySize'))).toBeVisible()
  })
  await test.step('his own leaves 19, and with it he needs no guide any more, also later', async () => {
    await press(page, 'eyewear:filtering.searchBySize')
    for (const [name, size] of Object.entries({ lenseWidth: '50', bridgeWidth: '18', armLength: '140' }))
      await page.getByRole('textbox', { name: fr(`eyewear:sizeEditor.${name}`) }).fill(size)
    await press(page, 'eyewear:sizeEditor.save')
    await button(page, 'Voir 19 montures').click()
    await expect(frameCards(page)).toHaveCount(19)
    await expect(sizeBanner(page)).toBeHidden()
    // After the reload the filter is off, hence 20 frames again, but the size is remembered: the
    // banner stays away and the size can be chosen with one press.
    await page.reload()
    await openGlasses(page)
    await expect(frameCards(page)).toHaveCount(20)
    await expect(sizeBanner(page)).toBeHidden()
    await press(page, 'eyewear:filtering.title')
    await button(page, '50 □ 18 - 140').click()
    await expect(button(page, 'Voir 19 montures')).toBeVisible()
  })
})

test('she reads until when her allowance is used up, above the frames and below each that is for adults', async ({
  app,
  page,
}) => {
  await app.openAs(camille, { language: 'fr', link: 'kivomobile://app/dashboard/care-event/9004' })
  // Takes the date in front of the dot: "12 mars · Camille" gives "12 mars". The empty default
  // satisfies the type, as an index may find nothing.
  const [day = ''] = (await shown(page, '· Camille').first().innerText()).split(/\s·/)
  // A care of this year is dated without it.
  const [year = new Date().getFullYear()] = /\d{4}$/.exec(day) ?? []
  // Two years are added to the year of the care: "12 mars 2024" becomes "12 mars 2026". Without a
  // written year the current one counts, so "12 mars" read in 2025 becomes "12 mars 2027".
  const renewal = `${day.replace(/\s\d{4}$/, '')} ${Number(year) + 2}`
  const usedUp = shown(page, `Il se renouvelle le ${renewal}.`)
  const remaining = page.getByRole('link', { name: 'Voir ce qu’il vous reste' }).last()
  await goBack(page)

  await openGlasses(page)
  await expect(usedUp).toBeVisible()
  await app.expectAccessible()
  await remaining.click()
  await expect(heading(page, 'Camille')).toBeVisible()
  await expect(shown(page, '0 équipement sur 1 équipement')).toBeVisible()
  await goBack(page)

  await frameCard(page, 'Lune', 'Noir').click()
  // Her husband still has his.
  await expect(orderButton(page)).toBeEnabled()
  await expect(usedUp).toBeVisible()
  await app.expectAccessible()
  await goBack(page)

  // A frame for children concerns somebody else's allowance, so the date of hers mustn't appear
  // below it.
  await page.getByRole('tab', { name: fr('kivoShop:tabs.kids') }).click()
  await frameCard(page, 'Doudou', 'Rose').click()
  await expect(orderButton(page)).toBeEnabled()
  await expect(usedUp).toBeHidden()
})

test('who isn’t linked to the Social Security is led to sending her certificate', async ({ app, page }) => {
  await app.openAs(chloe, { language: 'fr', link: STORE })
  await expect(shown(page, fr('eyewear:eligibility.teletransmissionInactiveTitle'))).toBeVisible()
  await page.getByRole('link', { name: 'Envoyer mon attestation de droits' }).click()
  await expect(heading(page, 'Attestation de droits pour Chloé')).toBeVisible()
})

test('frames that can’t be loaded can be asked for again, and what is broken costs only itself', async ({
  app,
  page,
}) => {
  const FRAMES = '/eyewear/frames'
  // No number of times is given, so the frames keep failing until a later fault on the same path
  // replaces this one.
  await app.fault({ path: FRAMES, status: 500 })
  await app.fault({ path: '/eyewear/campaigns', status: 500 })
  await app.fault({ path: '/outside/media/frame-804-front.svg', status: 404 })
  await page.setViewportSize({ width: 390, height: 4000 })
  await app.openAs(julien, { language: 'fr', link: STORE })
  await expect(shown(page, fr('kivoShop:tab.failed.title'))).toBeVisible()
  await app.expectAccessible()

  // Lets the real answer through but takes the name from the first frame. That single frame has to
  // be left out, which makes 19 of 20, while the rest of the list is still shown.
  await page.route(`**${FRAMES}?*`, async (route) => {
    const [first, ...others] = await (await route.fetch()).json()
    await route.fulfill({ json: [{ ...first, name: null }, ...others] })
  })
  // The latest fault counts, and this one does nothing.
  await app.fault({ path: FRAMES })
  await press(page, 'app:cta.retry')
  await expect(frameCards(page)).toHaveCount(19)
  await expect(frameCard(page, 'Lune', 'Noir')).toBeHidden()
  await frameCard(page, 'Rivage', 'Vert olive').click()
  // Ordering works although the campaigns and one picture are still failing.
  await expect(orderButton(page)).toBeEnabled()
})
