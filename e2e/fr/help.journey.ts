import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, test, textsOf, type Texts } from '../harness'

const camille = member(101)
const CONTENT = '/outside/contentful/spaces/*'

const appWords = (t: Texts) => ({
  sendStatement: t('frShared:careEventInProgress.missing.secuDecompte.cta'),
  haveIt: t('frShared:confirmDecompteStatus.cta.send'),
  yes: t('app:cta.yes'),
  failed: t('helpCenter:pendingHelpPage.failed.title'),
  retry: t('app:cta.retry'),
  missing: t('helpCenter:pendingHelpPage.missing.title'),
  reimbursed: t('frShared:reimbursedMedicines.keyword.reimbursed'),
  none: t('frShared:reimbursedMedicines.paragraph.noResults'),
})

const wordsByLanguage = {
  fr: {
    ...appWords(textsOf('fr', 'fr')),
    claim: /^Ophtalmologue.*Zoé/,
    onTheSite: 'Télécharger un décompte sur le site ameli',
    inTheApp: 'Télécharger un décompte dans l’application ameli',
    steps: 'En trois étapes',
    picture: 'Un document entier et lisible',
    pharmacy: /^Pharmacie.*Camille/,
    left: /à votre charge/,
    medicines: 'certains médicaments',
  },
  en: {
    ...appWords(textsOf('fr', 'en')),
    claim: /^Ophthalmologist.*Zoé/,
    onTheSite: 'Download a statement from the ameli website',
    inTheApp: 'Download a statement from the ameli app',
    steps: 'In three steps',
    picture: 'A document that is whole and easy to read',
    pharmacy: /^Pharmacy.*Camille/,
    left: /left to pay/,
    medicines: 'some medicines',
  },
}
type Words = (typeof wordsByLanguage)['fr']

async function reachHelpRows(page: Page, words: Words) {
  await button(page, words.claim).click()
  await button(page, words.sendStatement, { exact: true }).click()
  await button(page, words.haveIt, { exact: true }).click()
  await expect(button(page, words.onTheSite, { exact: true })).toBeVisible()
}

const link = (id: string, linkType = 'Entry') => ({ sys: { type: 'Link', linkType, id } })
const node = <Content>(
  nodeType: string,
  content: Content,
  data: Record<string, string | ReturnType<typeof link>> = {},
) => ({ nodeType, content, data })
const text = (value: string) => ({ nodeType: 'text', value })

const brokenArticle = {
  sys: { type: 'Entry', id: 'broken' },
  fields: {
    slug: 'broken',
    title: 'Broken',
    relatedArticles: [link('broken'), link('gone')],
    body: node('document', [
      node('carousel', [text('Still here')]),
      node('paragraph', [node('hyperlink', [text('Trap')], { uri: ' JavaScript:alert(1)' })]),
      node('heading-3', [node('unordered-list', [text('Nested')])]),
      node('table', [node('table-row', [node('table-cell', [text('Cell')])])]),
      node('embedded-asset-block', null, { target: link('gone', 'Asset') }),
      node('embedded-entry-block', null, { target: link('broken') }),
    ]),
  },
}

// Tall enough for the list to draw all of the family's claims.
test.use({ viewport: { width: 390, height: 2400 } })

for (const [language, words] of Object.entries(wordsByLanguage)) {
  test.describe(language, () => {
    test.use({ locale: `${language}-FR` })
    test.beforeEach(({ app }) => app.openAs(camille))

    test('an article is read, left for a related one, returned to and rated', async ({ app, page }) => {
      await reachHelpRows(page, words)
      await button(page, words.onTheSite, { exact: true }).click()
      await expect(heading(page, words.steps)).toBeVisible()
      await expect(page.getByRole('img', { name: words.picture })).toHaveJSProperty('naturalWidth', 720)
      await expect(page.getByRole('link', { name: 'ameli.fr' })).toBeVisible()
      await app.expectAccessible()

      await button(page, words.inTheApp, { exact: true }).click()
      await expect(heading(page, words.inTheApp)).toBeVisible()
      await button(page, words.onTheSite, { exact: true }).click()
      await expect(heading(page, words.steps)).toBeVisible()
      await expect(page.getByText(words.steps)).toHaveCount(1)
      // The two name each other, and are saved all the same.
      await expect
        .poll(async () => Object.values(await app.storage()).join())
        .toContain('"helpArticle.comment-')

      await button(page, words.yes, { exact: true }).click()
      await expect
        .poll(async () => (await page.request.get('/local/feedback')).json())
        .toMatchObject([{ rated_feature: 'help_center_article', rating: 1 }])
    })

    test('an article that fails, is broken or is gone says what it can', async ({ app, page }) => {
      await reachHelpRows(page, words)
      await app.fault({ path: CONTENT, status: 500 })
      await button(page, words.onTheSite, { exact: true }).click()
      await expect(heading(page, words.failed)).toBeVisible()
      await app.expectAccessible()

      await app.fault({ path: CONTENT, body: { items: [brokenArticle] } })
      await button(page, words.retry, { exact: true }).click()
      for (const kept of ['Still here', 'Trap', 'Nested', 'Cell'])
        await expect(page.getByText(kept)).toBeVisible()
      await expect(page.getByRole('link', { name: 'Trap' })).toHaveCount(0)
      await app.expectAccessible()

      await goBack(page)
      await app.fault({ path: CONTENT, body: { items: [] } })
      await button(page, words.inTheApp, { exact: true }).click()
      await expect(heading(page, words.missing)).toBeVisible()
    })

    test('a medicine is looked up from a claim that wasn’t paid', async ({ app, page }) => {
      await page.setViewportSize({ width: 390, height: 4000 })
      await button(page, words.pharmacy).click()
      await button(page, words.left).click()
      await button(page, words.medicines, { exact: true }).click()
      const field = page.getByRole('searchbox')
      const tags = page.getByText(words.reimbursed, { exact: true }).filter({ visible: true })

      await field.fill('paracetamol 1000')
      await expect(page.getByText('Paracétamol 1000 mg')).toHaveCount(2)
      await expect(tags).toHaveCount(2)
      await app.expectAccessible()

      await field.fill('poudre de perlimpinpin')
      await expect(page.getByText(words.none)).toBeVisible()
      await app.expectAccessible()

      // A search that has failed says neither yes nor no.
      await app.fault({ path: '/outside/algolia/*', status: 500 })
      await field.fill('amox')
      await expect(page.getByText(words.none)).toBeHidden()
      await expect(tags).toHaveCount(0)
    })
  })
}
