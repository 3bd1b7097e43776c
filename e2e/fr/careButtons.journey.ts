/*
 * Follows the buttons that lead from an article or a space to care: a professional, the map, the
 * clinic, the cover. Two tests walk through a table of button names and targets, and come back
 * after each one. The others change the content, the member or the way in, and check which buttons
 * remain or where the article opens. The tests that show the article first announce the error
 * about its unknown screen.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { composer, control, healthTab, openFirstConversation, quietly } from '../harness/clinic'

const fr = textsOf('fr', 'fr')
const [camille, malik] = [member(101), member(140)]

const ARTICLE = 'Se rendormir la nuit'
/**
 * Level 1 picks the title of the open screen, and not a smaller heading with the same words.
 */
const article = (page: Page) => heading(page, ARTICLE, { level: 1 })
const pageOf = (page: Page, title: string | RegExp) => heading(page, title, { level: 1 })

test('an article leads to a professional, the map, the clinic, the cover and its space', async ({
  app,
  page,
}) => {
  // An editor has named a screen that doesn't exist.
  app.expectFailure(/Cannot navigate to screen SleepDiary/)
  await app.openAs(camille, { language: 'fr', link: 'kivomobile://article?article_id=a-2' })
  await expect(article(page)).toBeVisible()

  const therapists = heading(page, fr('medicalChat:mobileClinicBooking.therapistList.title'))
  // The names are anchored at the start only, because a button's name may go on after its title.
  // For the map either label of the place button will do, whether or not a place is set.
  const ways = [
    [/^Claire Dumont/, pageOf(page, 'Claire Dumont')],
    [/^Trouver un médecin généraliste/, button(page, /^Choisir un lieu|^Changer de lieu/)],
    [/^Parler à un psychologue/, therapists],
    [/^Écrire à l’équipe médicale/, composer(page, fr)],
    [/^Sommeil/, pageOf(page, 'Sommeil')],
    [/^Vos garanties en médecines douces/, pageOf(page, 'Médecines douces')],
  ] as const
  for (const [name, target] of ways) {
    await button(page, name).click()
    await expect(target).toBeVisible()
    await goBack(page)
    // Proves that Back has returned to the article before the next turn looks for its button.
    await expect(button(page, name)).toBeVisible()
  }
  // French puts no-break spaces before the colon and the euro sign; `\s` matches these as well as
  // plain ones.
  await expect(shown(page, /^Ostéopathie\s: 40\s€ par séance/)).toBeVisible()
  // A button without a screen to open must be absent from the document, not merely disabled.
  await expect(shown(page, 'Tenir un journal du sommeil')).toHaveCount(0)
  await app.expectAccessible()

  await test.step('from its space, the article offers all but the space', async () => {
    await button(page, /^Sommeil/).click()
    await button(page, new RegExp(`^${ARTICLE}`)).click()
    await expect(button(page, /^Claire Dumont/)).toBeVisible()
    await expect(button(page, /^Sommeil/)).toBeHidden()
    await goBack(page)
    await expect(pageOf(page, 'Sommeil')).toBeVisible()
  })
  // The event may leave some time after the click, so the check is repeated until it is there.
  await expect
    .poll(async () => JSON.stringify(await app.outside('segment')))
    .toContain('proactive_care_cta_from_prevention_article')
})

test('an article whose only button leads nowhere has no title over nothing', async ({ app, page }) => {
  app.expectFailure(/Cannot navigate to screen SleepDiary/)
  await page.route('**/outside/content*', async (route) => {
    // The content queries share one address, so the article's is recognised by its name in the
    // request's body. The others are passed on untouched.
    if (!route.request().postData()?.includes('findPreventionArticle')) return route.fallback()
    const answer = await route.fetch()
    const { data } = await answer.json()
    const { content, ...more } = data.preventionArticle
    // Keeps just the block that points to the unknown screen. With the space and the cover set to
    // null as well, no button is left under the article.
    const blocks = content.blocks.filter(
      ({ screenName }: { screenName?: string }) => screenName === 'SleepDiary',
    )
    const preventionArticle = {
      ...more,
      space: null,
      coverageCategory: null,
      content: { ...content, blocks },
    }
    return route.fulfill({ response: answer, json: { data: { preventionArticle } } })
  })
  await app.openAs(camille, { language: 'fr', link: 'kivomobile://article?article_id=a-2' })
  await expect(article(page)).toBeVisible()
  // Checked once the article is visible, as a title that hasn't loaded yet would count as absent
  // too.
  await expect(shown(page, fr('app:preventionArticleScreen.takeAction'))).toHaveCount(0)
})

test('a space leads to the member’s own physiotherapist, the map and her cover', async ({ app, page }) => {
  await app.openAs(camille, { language: 'fr' })
  await healthTab(page, fr).click()
  await button(page, 'Mal de dos').click()
  const ways = [
    [/^Antoine Mercier/, pageOf(page, 'Antoine Mercier')],
    [/^Kinésithérapeute près de chez vous/, button(page, /^Choisir un lieu|^Changer de lieu/)],
    [/^Vos garanties : ostéopathie/, pageOf(page, 'Ostéopathie')],
  ] as const
  for (const [name, target] of ways) {
    await button(page, name).click()
    await expect(target).toBeVisible()
    await goBack(page)
    await expect(button(page, name)).toBeVisible()
  }
  await app.expectAccessible()
})

test('a member without a physiotherapist finds the map and his cover in the space', async ({ app, page }) => {
  await app.openAs(malik, { language: 'fr', link: 'kivomobile://space?space=back-pain' })
  await expect(button(page, /^Vos garanties : ostéopathie/)).toBeVisible()
  await expect(button(page, /^Kinésithérapeute près de chez vous/)).toBeVisible()
  // The two buttons above show that the space has loaded, so a count of zero means that Malik has
  // no physiotherapist there.
  await expect(shown(page, 'Antoine Mercier')).toHaveCount(0)
})

test('an article that a professional sends opens from its card', async ({ app, page }) => {
  app.expectFailure(/Cannot navigate to screen SleepDiary/)
  await quietly(app)
  await app.openAs(camille, { language: 'fr' })
  await openFirstConversation(page, fr)
  // Sent while the conversation is open, so the answer has to appear in it without a reload. The
  // link names the article with `datoId`, where the other tests use `article_id`, and must open
  // the same one.
  await control(page, 'conversations/mc-1/answer', {
    text: 'Pour vous. kivomobile://article?datoId=a-2&spaceId=sp-2',
  })
  // The link in the text becomes a card that bears the article's title.
  await button(page, new RegExp(`^${ARTICLE}`)).click()
  await expect(article(page)).toBeVisible()
  await goBack(page)
  await expect(composer(page, fr)).toBeVisible()
})
