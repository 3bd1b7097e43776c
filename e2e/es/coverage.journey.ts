import type { Page } from '@playwright/test'
import { day } from '../../local-server/http'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { pressNotification } from '../harness/arrivals'
import { pressEscape } from '../harness/keyboard'
import { watchOutgoingLinks } from '../harness/outgoingLinks'

test.use({ locale: 'es-ES', timezoneId: 'Europe/Madrid' })

const t = textsOf('es', 'es')
const tab = (page: Page, name: string) => page.getByRole('tab', { name })
const openCover = (page: Page) => tab(page, t('app:tabIconLabelCoverage')).click()
const redirect = (page: Page, screen: string, params = {}) =>
  pressNotification(page, { name: 'news', redirect_screen: screen, redirect_params: JSON.stringify(params) })
const path = '/users/6101/coverage_content'

test('she finds a topic with or without its accent, reads the limits, and goes on in English', async ({
  app,
  page,
}) => {
  const opened = await watchOutgoingLinks(page)
  await app.openAs(member(6101), { language: 'es' })
  await openCover(page)
  await expect(button(page, 'Especialistas')).toBeVisible()
  await app.expectAccessible()
  await button(page, t('app:coverage.search')).press('Enter')
  const field = page.getByRole('searchbox')
  await field.fill('xilófono')
  await expect(shown(page, t('app:coverage.noResults'))).toBeVisible()
  for (const word of ['psicología', 'psicologia']) {
    await field.fill('lunar')
    await expect(button(page, 'Dermatología')).toBeVisible()
    await field.fill(word)
    await expect(button(page, 'Dermatología')).toHaveCount(0)
    await button(page, 'Psicología').click()
    await expect(shown(page, /60\s€ por sesión\*/)).toBeVisible()
    await expect(shown(page, '* Hasta 20 sesiones al año.')).toBeVisible()
    await goBack(page)
    await expect(field).toHaveValue(word)
  }
  await button(page, t('app:coverage.cancelSearch')).click()

  await button(page, 'En el extranjero').click()
  await button(page, '+34 910 000 000').click()
  await expect.poll(() => opened).toEqual(['tel:+34910000000'])
  await goBack(page)

  await button(page, 'Especialistas').click()
  await button(page, 'Fisioterapia').click()
  await expect(shown(page, t('app:coverage.details.noLimit'))).toBeVisible()
  await tab(page, 'Fuera del cuadro').click()
  await expect(shown(page, /300\s€ al año/)).toBeVisible()
  await expect(shown(page, 'Compartido con nutrición.')).toBeVisible()
  await app.expectAccessible()
  await shown(page, t('app:coverage.reimbursementProcedure.learnMore')).click()
  await expect(heading(page, t('app:how_do_reimbursements_work'))).toBeVisible()
  await app.expectAccessible()
  await pressEscape(page)

  await redirect(page, 'Profile')
  await button(page, t('userProfile:profile.tab.dependentPersonalInfo')).click()
  await button(page, 'Español').click()
  const stored = page.waitForResponse((answer) => answer.request().method() === 'PATCH')
  await shown(page, 'English').click()
  expect(await (await stored).json()).toMatchObject({ id: 6101, lang: 'en' })
  await app.open()
  await redirect(page, 'Coverage')
  await expect(button(page, 'Specialists')).toBeVisible()
})

test('who has the other product reads its five cards, and none of the topics', async ({ app, page }) => {
  await app.openAs(member(6107), { language: 'es' })
  await openCover(page)
  await expect(button(page, new RegExp(`empieza el ${Number(day(20).slice(8))}\\s`))).toBeVisible()
  await app.expectAccessible()
  for (const [key, price] of Object.entries({
    wellness: /80%.*300\s€/,
    optics: /50%.*100\s€/,
    teleconsultation: t('app:free_and_unlimited'),
    dental_cleaning: /100%.*60\s€/,
    travel_assistance: t('app:coverage.dravo.travel_assistance.subtitle'),
  })) {
    const card = button(page, t(`app:coverage.dravo.${key}.title`))
    await expect(card).toContainText(price)
    await card.click()
    await expect(shown(page, t(`app:coverage.dravo.${key}.description`))).toBeVisible()
    await goBack(page)
  }

  app.expectFailure(/Content key is not provided/)
  await redirect(page, 'CoverageDetailsScreen', { topicId: 'psychology' })
  await redirect(page, 'CoverageMenuScreen')
  await redirect(page, 'CoverageDescription', { contentKey: 'optics' })
  await expect(heading(page, t('app:coverage.dravo.optics.title'))).toBeVisible()
  await goBack(page)
  await expect(tab(page, t('app:tabIconLabelCoverage'))).toBeVisible()
  await redirect(page, 'CoverageDescription', { contentKey: 'gone' })
  await button(page, t('app:coverage.dravo.wellness.title')).click()
  await expect(shown(page, 'Doctoralia')).toBeVisible()
})

test('the content is waited for, can be asked for again, and may have gaps', async ({ app, page }) => {
  await app.fault({ path, status: 403 })
  await app.openAs(member(6101), { language: 'es' })
  await openCover(page)
  await expect(shown(page, t('app:inlineErrorGeneric.title'))).toBeVisible()

  const description =
    '<p><blink>Raro</blink> <a href="javascript:alert(1)">malo</a> <a href="tel:112">bueno</a></p>'
  const topics = [
    { id: 'empty', title: 'Vacío', situations: [] },
    { id: 'odd', title: 'Extraño', situations: [{ description, custom_block: 'new' }] },
  ]
  const categories = [{ id: 'all', title: 'Todo', topic_ids: ['gone', 'empty', 'odd'] }]
  await app.fault({ path, body: { categories, topics } })
  await button(page, t('app:cta.retry')).click()
  await button(page, 'Todo').click()
  await button(page, 'Vacío').click()
  await expect(heading(page, 'Vacío')).toBeVisible()
  await goBack(page)
  await button(page, 'Extraño').click()
  await expect(shown(page, 'Raro malo bueno')).toBeVisible()
  await expect(page.getByRole('link')).toHaveText(['bueno'])
  await redirect(page, 'CoverageDetailsScreen', { topicId: 'gone' })
  await expect(shown(page, t('app:coverage.unknownTopic'))).toBeVisible()

  // What was saved lacks the topic, and the new answer is still on its way.
  await app.fault({ path })
  const release = await app.hold({ path })
  await page.reload()
  await openCover(page)
  await redirect(page, 'CoverageDetailsScreen', { topicId: 'psychology' })
  await expect(tab(page, t('app:tabIconLabelCoverage'))).toHaveCount(0)
  await expect(page.getByRole('progressbar')).toBeVisible()
  await release()
  await expect(heading(page, 'Psicología')).toBeVisible()
})
