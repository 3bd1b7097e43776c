import type { Page } from '@playwright/test'
import { button, expect, heading, member, shown, test, textsOf, type Journey } from '../harness'
import { pressNotification } from '../harness/arrivals'

const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]
const SIMULATOR = 'frShared:costs.memberDisplay.costSimulator'
const SIMULATION = '/health_pricing/simulation'

const openPrices = (page: Page) =>
  pressNotification(page, { name: 'news', redirect_screen: 'IndividualPricesInfoModal' })
const switchOn = (page: Page, id: number, name: string) =>
  page.request.post(`/local/fr/members/${id}/switches/${name}`, { failOnStatusCode: true })

test('a freelancer simulates a partner and a child, and the lines add up to the total', async ({
  app,
  page,
}) => {
  await app.openAs(member(160), { language: 'fr' })
  await page.getByRole('tab', { name: /^Profil/ }).click()
  await button(page, 'Ma couverture').click()
  await button(page, fr('app:coverRows.prices.title')).click()
  await expect(heading(page, /^79\s€ par mois$/)).toBeVisible()

  await page.getByRole('switch', { name: fr(`${SIMULATOR}.fields.partner_age.label`) }).click()
  await page.getByRole('combobox', { name: /^Enfants/ }).selectOption('1')
  await button(page, fr(`${SIMULATOR}.cta`)).click()
  await expect(shown(page, fr(`${SIMULATOR}.invalidAge`, { least: '16', greatest: '120' }))).toBeVisible()
  await page.getByRole('textbox', { name: fr(`${SIMULATOR}.fields.partner_age.label_age`) }).fill('52')

  const release = await app.hold({ path: SIMULATION })
  await button(page, fr(`${SIMULATOR}.cta`)).click()
  await expect(page.getByRole('progressbar').last()).toBeVisible()
  await expect(heading(page, /^79\s€ par mois$/)).toBeVisible()
  await release()
  await expect(heading(page, /^233\s€ par mois$/)).toBeInViewport()
  for (const price of [/^79\s€$/, /^119\s€$/, /^35\s€$/]) await expect(shown(page, price)).toBeVisible()
  await app.expectAccessible()
})

async function expectCompanyPrices({ page }: Journey) {
  await expect(heading(page, '€111.70 a month')).toBeVisible()
  await expect(shown(page, /€52\.80 paid by your employer\*/)).toBeVisible()
}

test('an employee reads her company’s part and her option, and tries without it', async ({ app, page }) => {
  await app.openAs(member(101), { language: 'en' })
  await openPrices(page)
  await expectCompanyPrices(app)
  await page.getByRole('tab', { name: 'Option: €22.50' }).click()
  await expect(shown(page, /^Your option is taken from your bank account/)).toBeVisible()

  await button(page, en(`${SIMULATOR}.fields.coverage_level.compare_options_link`)).click()
  await expect(heading(page, en('app:subscribeOptionCompareCoverage.title'))).toBeVisible()
  await button(page, en('ondrel:BackButton.goBack')).click()

  await page.getByRole('combobox', { name: 'Level of cover' }).selectOption('Base only')
  await button(page, en(`${SIMULATOR}.cta`)).click()
  await expect(heading(page, '€89.20 a month')).toBeVisible()
  await expect(page.getByRole('tab', { name: /^Option/ })).toBeHidden()
})

test('prices that follow the salary are ranges, until it is known', async ({ app, page }) => {
  await app.openAs(member(101), { language: 'en' })
  await switchOn(page, 101, 'salary-prices')
  await openPrices(page)
  await expect(heading(page, '€67.10 - €156.30 a month')).toBeVisible()

  app.expectFailure(/^warning: A simulation can’t be shown/)
  await page.getByRole('combobox', { name: /^Children/ }).selectOption('2')
  await button(page, en(`${SIMULATOR}.cta`)).click()
  await expect(shown(page, en('frShared:costs.memberDisplay.notShown'))).toHaveCount(1)

  await page.getByRole('textbox', { name: en(`${SIMULATOR}.fields.monthly_salary.label`) }).fill('3 100')
  await button(page, en(`${SIMULATOR}.cta`)).click()
  await expect(heading(page, '€126.60 a month')).toBeVisible()
})

test('a failed load says so, and the next try succeeds', async ({ app, page }) => {
  await app.openAs(member(101), { language: 'en' })
  for (const path of ['/health_pricing/inputs', SIMULATION]) await app.fault({ path, status: 400, times: 1 })
  await openPrices(page)
  await button(page, en('app:cta.retry')).click()
  await expect(button(page, en(`${SIMULATOR}.cta`))).toBeVisible()
  await button(page, en('app:cta.retry')).click()
  await expectCompanyPrices(app)
})
