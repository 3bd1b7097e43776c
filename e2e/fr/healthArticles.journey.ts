/*
 * Reads health articles as a member does and checks both the way through them and what analytics
 * is told. The first test moves from one article to the next under a clock it controls, so that
 * half a minute of reading takes no real waiting. The second makes an article fail, retries it,
 * and checks where Back leads when a link opened the article.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Journey } from '../harness'
import { healthTab } from '../harness/clinic'

const t = textsOf('fr', 'fr')
const camille = member(101)
const [LESSONS, NEXT] = ['Bien dormir, ça s’apprend', 'Se rendormir la nuit']

const title = (page: Page, name: string) => heading(page, name, { level: 1 })
/**
 * Counts visible pictures alone, as a screen further back may still hold its own in the page.
 */
const picture = (page: Page, name: string) =>
  page.locator(`img[src*="/${name}.svg"]`).filter({ visible: true })

/** What analytics has heard of the reading of the second article. The first one may stay open for long. */
const readings = async (app: Journey) =>
  (await app.outside('segment'))
    .map(({ body }) => body as { event?: string; properties?: { item?: { id?: string } } })
    .filter(({ event }) => event === 'content_viewed' || event === 'content_scrolled')
    .filter(({ properties }) => properties?.item?.id === 'a-2')

test('the next article starts at its top and counts anew, and one Back leads to the space', async ({
  app,
  page,
}) => {
  // An editor has named a screen that doesn't exist.
  app.expectFailure(/Cannot navigate to screen SleepDiary/)
  await app.openAs(camille, { language: 'fr' })
  await healthTab(page, t).click()
  await button(page, 'Sommeil').click()
  // The clock is taken over before the first article opens, so the timing of both visits runs on
  // it.
  await page.clock.install()
  await button(page, new RegExp(`^${LESSONS}`)).click()
  await expect(title(page, LESSONS)).toBeVisible()
  for (const lesson of ['La bonne heure', 'Les écrans', 'La sieste'])
    await expect(button(page, new RegExp(`^${lesson}`))).toBeVisible()
  await expect(picture(page, 'night')).toHaveCount(0)
  await app.expectAccessible()

  // Both visits together last for more than half a minute, but the second doesn’t. The clock also runs by itself.
  await page.clock.runFor(16_000)
  await button(page, new RegExp(`^${NEXT}`)).click()
  await expect(title(page, NEXT)).toBeInViewport()
  await expect(picture(page, 'window')).toBeVisible()
  await page.clock.runFor(16_000)
  // By now 16 + 16 = 32 seconds have passed, but 16 of them on this article. A timer carried over
  // from the first one would already have reported.
  expect(await readings(app)).toEqual([])
  // Brings the second visit to 16 + 14 = 30 seconds, the duration that the event has to state.
  await page.clock.runFor(14_000)
  const item = expect.objectContaining({ type: 'article', id: 'a-2', spaceId: 'sp-2' })
  const viewed = { event: 'content_viewed', properties: expect.objectContaining({ item, duration: 30 }) }
  await expect.poll(() => readings(app)).toEqual([expect.objectContaining(viewed)])

  // Scrolls to the button near the end, so that there is some scrolling to report once the article
  // is left.
  await button(page, /^Écrire à l’équipe médicale/).scrollIntoViewIfNeeded()
  await page.clock.resume()
  await goBack(page)
  await expect(title(page, 'Sommeil')).toBeVisible()
  await expect(title(page, NEXT)).toBeHidden()
  const scrolled = { event: 'content_scrolled', properties: expect.objectContaining({ item }) }
  // The first reading is the view checked above, so exactly one more may follow it.
  await expect.poll(async () => (await readings(app)).slice(1)).toEqual([expect.objectContaining(scrolled)])
})

test('an article that does not load can be tried again, and leads back to the space that its link names', async ({
  app,
  page,
}) => {
  // The handler below reads this at each request, so setting it to false repairs the service
  // without removing the route.
  let isDown = true
  app.expectFailure('/outside/content')
  // Several queries share this address, so the body decides: just the one for an article fails,
  // and the others pass on.
  await page.route('**/outside/content*', (route) =>
    isDown && route.request().postData()?.includes('findPreventionArticle')
      ? route.fulfill({ status: 500, json: {} })
      : route.fallback(),
  )
  await app.openAs(camille, { language: 'fr', link: 'kivomobile://article?article_id=a-3&space_id=sp-2' })
  const retry = button(page, t('app:cta.retry'))
  await expect(retry).toBeVisible()
  isDown = false
  await retry.click()
  await expect(title(page, 'Le café, jusqu’à quelle heure ?')).toBeVisible()
  await goBack(page)
  // She never opened the space herself. Back reaches it because the link carried its id.
  await expect(title(page, 'Sommeil')).toBeVisible()
  await goBack(page)
  await expect(healthTab(page, t)).toBeVisible()

  // This link names no space, so Back from the error leads straight to the health tab.
  await app.open({ link: 'kivomobile://article?article_id=gone' })
  await expect(shown(page, t('commonMobile:errorScreen.gone'))).toBeVisible()
  await goBack(page)
  await expect(healthTab(page, t)).toBeVisible()
})
