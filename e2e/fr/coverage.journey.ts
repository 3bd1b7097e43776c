import { expect, goBack, member, shown, test, textsOf, type Texts } from '../harness'

const [camille, malik] = [member(101), member(140)]

const appWords = (t: Texts) => ({
  tile: t('app:insuranceActions.coverageTable.title'),
  nothing: t('coverageTable:coverageScreen.body.searchResultsNotFound'),
  dentist: t('coverageTable:search.frequentSearches.words.1'),
  more: t('coverageTable:search.moreResult'),
  all: t('coverageTable:coverageScreen.allGuarantees.title'),
  download: t('coverageTable:coverageCategoryListScreen.download.cta'),
  failed: t('coverageTable:coverageCategoryListScreen.download.failed'),
})

const wordsByLanguage = {
  fr: {
    ...appWords(textsOf('fr', 'fr')),
    glasses: /^Lunettes.*200\s€/,
    osteopathy: /^Ostéopathie.*40\s€/,
    dental: /^Dentaire/,
    group: 'Prothèses',
    crown: 'Couronne',
    pdf: 'avec l’option',
  },
  en: {
    ...appWords(textsOf('fr', 'en')),
    glasses: /^Glasses.*€200/,
    osteopathy: /^Osteopathy.*€40/,
    dental: /^Dental/,
    group: 'Prostheses',
    crown: 'Crown',
    pdf: 'with option 1',
  },
}

test.use({ viewport: { width: 320, height: 640 } })

for (const [language, words] of Object.entries(wordsByLanguage)) {
  test.describe(language, () => {
    test.use({ locale: `${language}-FR` })

    test.beforeEach(async ({ app, page }) => {
      await app.openAs(camille)
      await page.getByRole('button', { name: words.tile }).click()
      await expect(page.getByRole('button', { name: words.dental })).toBeVisible()
    })

    test('a search tells what is paid back', async ({ app, page }) => {
      const box = page.getByRole('searchbox')
      await app.expectAccessible()
      await box.pressSequentially('lunettes ')
      await expect(shown(page, words.glasses)).toBeVisible()
      await app.expectAccessible()

      await box.fill('osteo')
      await expect(shown(page, words.osteopathy)).toBeVisible()
      await box.fill('xylophone')
      await expect(page.getByRole('status').getByText(words.nothing)).toBeVisible()
      await app.expectAccessible()

      await box.clear()
      await page.getByRole('button', { name: words.dentist, exact: true }).click()
      await page.getByRole('button', { name: words.more }).click()
      await page.getByRole('button', { name: /^Implant/ }).click()
      await expect(page.getByRole('heading', { name: 'Implant', level: 1 }).first()).toBeVisible()
    })

    test('the table can be browsed by category, and downloaded', async ({ app, page }) => {
      await page.getByRole('button', { name: words.all }).click()
      await expect(page.getByRole('button', { name: words.download })).toBeVisible()
      await app.expectAccessible()

      await page.getByRole('button', { name: words.dental }).click()
      await expect(page.getByRole('heading', { name: words.group })).toBeVisible()
      await expect(page.getByText(words.crown, { exact: true })).toBeVisible()
      await app.expectAccessible()

      await goBack(page)
      await app.fault({ path: '/health_coverages/*/pdf', status: 404, times: 1 })
      app.expectFailure(/Failed to download the coverage table/)
      await page.getByRole('button', { name: words.download }).click()
      await expect(page.getByText(words.failed)).toBeVisible()
      await page.getByRole('button', { name: words.download }).click()
      await expect(page.getByText(words.pdf)).toBeAttached()
      await app.expectAccessible()
    })
  })
}

test('a link brings its search through the sign-in', async ({ app, page }) => {
  await app.open({ country: 'fr', language: 'en', link: 'kivomobile://coverage?coverageSearchQuery=implant' })
  await app.signIn(malik)
  await expect(page.getByRole('searchbox')).toHaveValue('implant')
  await expect(page.getByText(/^Implant.*€350/)).toBeVisible()
})

test('no figure shows while the option is unknown', async ({ app, page }) => {
  await app.fault({ path: '/policies/401/option-settings', status: 404 })
  await app.openAs(camille, { language: 'en', link: 'kivomobile://coverage?coverageSearchQuery=implant' })
  await expect(page.getByRole('alert').getByText('We couldn’t show your cover')).toBeVisible()
  await app.expectAccessible()

  await page.request.delete('/local/faults')
  await page.getByRole('button', { name: 'Try again' }).click()
  await expect(page.getByText(/^Implant.*€650/)).toBeVisible()
})
