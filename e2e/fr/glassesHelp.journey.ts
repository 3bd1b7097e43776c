/*
 * Checks that help on glasses, in the shop and in both help centers, leads to the right stories,
 * to a film and finally to the store. The shop's help is read in English, the help centers in
 * French, each with its own set of translated texts. The film test runs once per help center,
 * chosen by a flag set before the app opens. A frame's card serves as proof of having arrived in
 * the store.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { frameCard } from '../harness/glasses'

const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]
const camille = member(101)
const NEW = 'help_center_v2_mobile'

const filmCard = (page: Page) => button(page, 'Vos lunettes, de la commande à la livraison')
const aboutStore = (page: Page) => button(page, fr('eyewear:help.aboutStoreStory'))
/** It stands in the store only. */
const lune = (page: Page) => frameCard(page, 'Lune', 'Noir')

/**
 * Starts from a screen that shows the help button and ends on the topics for a care to come, where
 * both versions of the help center part ways.
 */
async function openCareToCome(page: Page) {
  await button(page, fr('app:title.help'), { exact: true }).click()
  await button(page, 'Un soin à venir').click()
}

test('the shop’s help on glasses tells a story that ends in the store', async ({ app, page }) => {
  const next = button(page, en('ondrel:StorySlideshow.next'))
  await app.openAs(camille, { language: 'en' })
  await page.getByRole('tab', { name: en('app:tabs.shop') }).click()
  await button(page, en('kivoShop:header.help')).click()
  await button(page, en('kivoShop:help.glassesCTA')).click()
  await expect(heading(page, en('kivoShop:help.glassesCTA'), { level: 1 })).toBeVisible()
  await expect(button(page, 'Which lenses for my glasses?')).toBeVisible()
  // They are here already.
  await expect(button(page, en('eyewear:eyewearCTA.title'))).toBeHidden()
  await app.expectAccessible()

  await test.step('how to find one’s size', async () => {
    await button(page, en('eyewear:help.findRightSizeStory')).click()
    await expect(heading(page, en('eyewear:sizeGuide.question.title'))).toBeVisible()
    await goBack(page)
  })
  await test.step('the last slide waits', async () => {
    await button(page, en('eyewear:help.aboutStoreStory')).click()
    await expect(heading(page, 'Your glasses for €0')).toBeVisible()
    await app.expectAccessible()
    // This button marks the last slide, so the loop taps on until it appears. Its visibility is
    // read without waiting, and a slide that moves on by itself between two taps does no harm to
    // the count, as none is kept.
    const seeFrames = button(page, en('eyewear:journeyStory.ready.button'))
    // The slides also move on by themselves.
    while (!(await seeFrames.isVisible())) await next.click()
    await app.expectAccessible()
    await seeFrames.click()
    await expect(frameCard(page, 'Lune', 'Black')).toBeVisible()
  })
})

// The entries make two tests: "new" with true and "older" with false. The key goes into the title,
// the value switches the flag.
for (const [version, isNew] of Object.entries({ new: true, older: false }))
  test(`in the ${version} help center, a film on glasses says when it can’t play, and closes at its end`, async ({
    app,
    page,
  }) => {
    await page.request.post('/local/fr/members/101/flags', { data: { name: NEW, enabled: isNew } })
    await app.openAs(camille, { language: 'fr' })
    await openCareToCome(page)
    // The new help center reaches the page through "see more", the older one through a topic of
    // its own. From the title on, both must behave alike.
    await button(page, isNew ? fr('helpCenter:helpList.seeMore') : 'Mes lunettes').click()
    const title = heading(page, 'Mes lunettes', { level: 1 })
    await expect(title).toBeVisible()
    await expect(aboutStore(page)).toBeVisible()
    await app.expectAccessible()

    // The route handler reads this variable at each request. One handler can thus refuse the film
    // with a 404 first and let it through once the variable is turned, before the retry.
    let isBroken = true
    // Announced before the film is asked for, since both the refused request and the player's
    // message are wanted here.
    app.expectFailure(/eyewear-order-film\.mp4|Unable to play video/)
    await page.route('**/eyewear-order-film.mp4*', (route) =>
      isBroken ? route.fulfill({ status: 404 }) : route.continue(),
    )
    await filmCard(page).click()
    await expect(shown(page, fr('player:unplayable'))).toBeVisible()
    await app.expectAccessible()
    isBroken = false
    await button(page, fr('app:cta.retry')).click()
    // Being in the page is enough; whether the controls can be seen at this moment is not asked.
    await expect(button(page, fr('player:pause'), { exact: true })).toBeAttached()
    // It lasts 20 seconds.
    await page.getByRole('slider', { name: fr('player:position') }).fill('19')
    // From second 19 of 20 there is one second left to play. Then the player must go away by
    // itself, with nobody closing it.
    await expect(page.locator('video')).toBeHidden()
    await expect(title).toBeVisible()

    await button(page, 'Quels verres pour mes lunettes').click()
    await expect(heading(page, 'Deux types de verres')).toBeVisible()
    await goBack(page)
    await button(page, fr('eyewear:eyewearCTA.title')).click()
    await expect(lune(page)).toBeVisible()
  })

test('who can’t order glasses here isn’t promised any', async ({ app, page }) => {
  await app.openAs(member(171), { language: 'fr' })
  await openCareToCome(page)
  await button(page, fr('helpCenter:helpList.seeMore')).click()
  await expect(button(page, fr('eyewear:help.findRightSizeStory'))).toBeVisible()
  await expect(filmCard(page)).toBeVisible()
  // Comes after the two visible entries, which prove that the list is drawn. On an empty page this
  // check would pass for nothing.
  await expect(aboutStore(page)).toBeHidden()
})
