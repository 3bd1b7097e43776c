/*
 * Plays the ways to two pieces of advice on glasses: the page on partner opticians, reached from
 * the coverage page, from the care map or by a link before sign-in, and the slides that teach how
 * to read a frame's size. Each test opens the app through the harness and finds things by role and
 * mostly by translated text. The locators are looked up again at each use, so they can be made
 * before their screen exists. The first slideshow test takes over the page's clock, and there the
 * order of the clock calls matters.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { follow } from '../harness/arrivals'
import { frameCard, openGlasses } from '../harness/glasses'

const fr = textsOf('fr', 'fr')
const [camille, julien] = [member(101), member(102)]
const NETWORK = 'kivomobile://eyewear/optical-network'
const GUIDE = 'kivomobile://eyewear/size-help'

const partners = (page: Page) => heading(page, fr('eyewear:opticalNetwork.networkInfo.title'), { level: 1 })
const partnerStore = (page: Page) => button(page, /^Krys Bellecour/)

test('whoever needs complex lenses finds the partner opticians, what they ask for, and where they are', async ({
  app,
  page,
}) => {
  await app.openAs(camille, { language: 'fr', link: 'kivomobile://coverage/guarantee?shortCode=GLASSES' })
  const toPartners = button(page, fr('eyewear:opticalNetwork.cta.title'))
  await button(page, 'Verres simples').click()
  // This waits until the simple lenses are drawn. A check for a hidden button also passes on a
  // screen that is still empty, so it has to come second.
  await expect(shown(page, /^Pour un prix moyen/)).toBeVisible()
  await expect(toPartners).toBeHidden()
  await button(page, 'Verres complexes').click()
  await toPartners.click()
  await expect(partners(page)).toBeVisible()
  // The two price cells are read as one text with nothing between them, hence "€440". The \s also
  // matches the no-break spaces that French puts before the euro sign.
  await expect(page.getByRole('row', { name: /^Prix/ })).toHaveText(/300 à 350\s€440 à 540\s€$/)
  await app.expectAccessible()

  await button(page, fr('eyewear:opticalNetwork.networkInfo.cta.map')).click()
  await expect(partnerStore(page)).toBeVisible()
})

test('a partner’s store on the care map leads to what all partners offer, and back', async ({
  app,
  page,
}) => {
  await app.openAs(camille, { language: 'fr', link: 'kivomobile://map' })
  await page.getByRole('searchbox').fill('opticien')
  await button(page, fr('eyewear:opticalNetwork.speciality.label')).click()
  await partnerStore(page).click()
  await page.getByRole('link', { name: fr('app:doctorDetailsScreen.knowMore') }).click()
  await expect(partners(page)).toBeVisible()
  await goBack(page)
  await expect(heading(page, 'Krys Bellecour')).toBeVisible()
})

test('the link to the partner opticians waits for the sign-in', async ({ app, page }) => {
  await app.open({ country: 'fr', language: 'fr', link: NETWORK })
  await app.signIn(camille)
  await expect(partners(page)).toBeVisible()
  // Going back lands among the tabs, so the linked page was laid over the app's main screen and
  // isn't a dead end.
  await goBack(page)
  await expect(page.getByRole('tab', { name: fr('app:tabs.shop') })).toBeVisible()
})

/** One of the guide's slides. */
const slide = (page: Page, name: 'question' | 'location' | 'lenseWidth' | 'known') =>
  heading(page, fr(`eyewear:sizeGuide.${name}.title`))

test('the size guide goes on by a tap, or by itself after six seconds, and waits at its end', async ({
  app,
  page,
}) => {
  const openGuide = button(page, fr('eyewear:size.sizeGuideCTA'))
  const next = button(page, fr('ondrel:StorySlideshow.next'))
  // The clock has to be installed before the app loads, or the app's timers would be set on the
  // real one and couldn't be steered later.
  await page.clock.install()
  await app.openAs(julien, { language: 'fr' })
  await openGlasses(page)
  // Below the fourth row.
  await page.setViewportSize({ width: 390, height: 2000 })
  await expect(openGuide).toBeVisible()

  await test.step('from the banner in the store', async () => {
    // The slides' time passes only when it is told to.
    await page.clock.pauseAt(Date.now() + 10_000)
    await openGuide.click()
    // Opening the guide needs time too, and time now stands still. Steps of 50 ms let it pass just
    // until the first slide shows, so that little of that slide's six seconds is used up.
    await expect(async () => {
      await page.clock.runFor(50)
      expect(await slide(page, 'question').isVisible()).toBe(true)
    }).toPass({ intervals: [50] })
    await next.click()
    await expect(slide(page, 'location')).toBeVisible()
    // The tap began a new slide. After 5 s it must still be there; 1.5 s more make 6.5 s, past the
    // limit of six, and the next one has come.
    await page.clock.runFor(5000)
    await expect(slide(page, 'location')).toBeVisible()
    await page.clock.runFor(1500)
    await expect(slide(page, 'lenseWidth')).toBeVisible()
    // A minute is far more than the remaining slides need, so this shows that the last one neither
    // closes nor starts over.
    await page.clock.runFor(60_000)
    await expect(slide(page, 'known')).toBeVisible()
    // From here on the checks and the way back need timers that run by themselves again.
    await page.clock.resume()
    await expect(shown(page, '45 □ 20 - 145')).toBeVisible()
    await app.expectAccessible()
    await goBack(page)
    await expect(openGuide).toBeVisible()
  })
  await test.step('from a frame’s dimensions', async () => {
    await frameCard(page, 'Lune', 'Noir').click()
    await expect(heading(page, 'Lune', { level: 1 })).toBeVisible()
    await openGuide.click()
    await expect(slide(page, 'question')).toBeVisible()
    await goBack(page)
    await expect(heading(page, 'Lune', { level: 1 })).toBeVisible()
  })
  await test.step('by its link', async () => {
    await follow(page, GUIDE)
    await expect(slide(page, 'question')).toBeVisible()
  })
})

test('who can’t buy glasses here can still learn to read a size', async ({ app, page }) => {
  await app.openAs(member(171), { language: 'fr', link: GUIDE })
  const next = button(page, fr('ondrel:StorySlideshow.next'))
  // The loop below reads visibility at once, without waiting. The guide has to be on screen before
  // it starts.
  await expect(slide(page, 'question')).toBeVisible()
  // The slides also move on by themselves.
  while (!(await slide(page, 'known').isVisible())) await next.click()
  await expect(shown(page, '45 □ 20 - 145')).toBeVisible()
  await app.expectAccessible()
})
