import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { browserBack } from '../harness/browserBack'

const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]
const SEARCH = '/outside/algolia/*'

const box = (page: Page) => page.getByRole('searchbox')
const none = (page: Page) => shown(page, en('app:stateResults.noResults'))

test('a frequent search finds an article and a guarantee', async ({ app, page }) => {
  await app.openAs(member(101), { language: 'fr' })
  await button(page, fr('app:title.help'), { exact: true }).click()
  await expect(button(page, fr('app:stateResults.talkToADoctor'))).toBeVisible()
  await app.expectAccessible()

  await box(page).click()
  await app.expectAccessible()
  await button(page, 'Lunettes', { exact: true }).click()
  await expect(box(page)).toHaveValue('Lunettes')
  await expect(page.getByRole('tab', { name: 'Articles (7)' })).toBeVisible()
  await app.expectAccessible()

  const article = 'Acheter des lunettes pour un proche'
  await expect(button(page, article)).toBeHidden()
  await button(page, fr('helpCenter:search.moreResult')).click()
  await button(page, article).click()
  await expect(heading(page, article)).toBeVisible()
  await goBack(page)

  await page.getByRole('tab', { name: 'Garanties (1)' }).click()
  await button(page, 'Lunettes', { exact: true }).click()
  await expect(heading(page, 'Lunettes')).toBeVisible()
  await goBack(page)
  await browserBack(page)
  await expect(button(page, fr('app:stateResults.talkToADoctor'))).toBeVisible()
  await expect(box(page)).toHaveValue('')
  await expect
    .poll(async () => JSON.stringify(await app.outside()))
    .toMatch(/search_result_clicked.*help_article.*search_result_clicked.*guarantee/)
})

test('only the last search counts, and a failed one doesn’t read as “nothing”', async ({ app, page }) => {
  await app.openAs(member(101), { language: 'en' })
  await button(page, en('app:title.help'), { exact: true }).click()
  await expect(button(page, en('app:stateResults.talkToADoctor'))).toBeVisible()

  const releaseFirst = await app.hold({ path: SEARCH, times: 1 })
  const firstSent = page.waitForRequest(/algolia/)
  await box(page).fill('regular doctor')
  await firstSent
  await expect(none(page)).toBeHidden()
  await box(page).fill('iban')
  const found = button(page, 'How do I change my IBAN?')
  await expect(found).toBeVisible()
  const firstAnswered = page.waitForResponse(/algolia/)
  await releaseFirst()
  await (await firstAnswered).finished()
  await expect(found).toBeVisible()

  await app.fault({ path: SEARCH, status: 500, times: 1 })
  await box(page).fill('no such thing')
  await expect(shown(page, en('app:stateResults.failed'))).toBeVisible()
  await expect(none(page)).toBeHidden()
  await app.expectAccessible()
  await button(page, en('app:cta.retry')).click()
  await expect(none(page)).toBeVisible()
  await app.expectAccessible()

  const releaseNext = await app.hold({ path: SEARCH, times: 1 })
  await box(page).fill('certificate')
  await expect(none(page)).toBeHidden()
  await releaseNext()
  await expect(button(page, 'Where are my certificates?')).toBeVisible()
})

test('the older help center searches too', async ({ app, page }) => {
  const data = { name: 'help_center_v2_mobile', enabled: false }
  await page.request.post('/local/fr/members/101/flags', { data, failOnStatusCode: true })
  await app.openAs(member(101), { language: 'en' })
  await button(page, en('app:title.help'), { exact: true }).click()
  await box(page).fill('glasses')
  await expect(heading(page, en('app:guaranteeHits.header'), { exact: true })).toBeVisible()
  await app.expectAccessible()
  await button(page, 'Buy glasses for a relative').click()
  await expect(heading(page, 'Buy glasses for a relative')).toBeVisible()
})
