import type { Page } from '@playwright/test'
import { button, expect, heading, member, shown, test, textsOf } from '../harness'

const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]

const expectRow = (page: Page, name: string, amounts: string[]) =>
  expect(page.getByRole('row', { name }).last().getByRole('cell')).toHaveText(amounts)

async function openCover(page: Page, t = fr) {
  await page.getByRole('tab', { name: t('app:tabs.profile') }).click()
  await button(page, t('app:userProfileTabScreen.body.listItem.coverage.title')).click()
}

test('an employee reads what she pays, what her company pays, and what a relative costs', async ({
  app,
  page,
}) => {
  await app.openAs(member(101), { language: 'fr' })
  await openCover(page)
  await expect(heading(page, /^89,20\s€ par mois$/)).toBeVisible()
  await expect(shown(page, /L’entreprise paie 52,80\s€/)).toBeVisible()
  await expectRow(page, 'Enfants', ['60 %'])
  await expect(button(page, /^Option 1\s*22,50\s€ par mois$/)).toBeVisible()
  await app.expectAccessible()

  await button(page, fr('app:coverRows.prices.title')).click()
  await expectRow(page, 'Vous 37', ['37,20 €', '24,80 €', '62,00 €'])
  await expectRow(page, 'Conjoint', ['0,00 €', '54,00 €', '54,00 €'])
  await expectRow(page, 'Enfant de 0', ['15,60 €', '10,40 €', '26,00 €'])
  await button(page, 'Enfant de 0').click()
  await expect(shown(page, fr('app:priceGrid.childrenFree.text', { rank: '3e' }))).toBeVisible()
  await app.expectAccessible()
})

test('her partner reads through whom he is covered, and can change nothing', async ({ app, page }) => {
  await app.openAs(member(102), { language: 'en' })
  await openCover(page, en)
  await expect(heading(page, 'You’re covered by Camille’s company')).toBeVisible()
  await expect(shown(page, 'Option 1', { exact: true })).toBeVisible()
  await expect(button(page, 'Option 1')).toBeHidden()
  await expect(button(page, en('app:coverRows.prices.title'))).toBeHidden()
})

test('a freelancer’s partner reads that his contract covers her', async ({ app, page }) => {
  await app.openAs(member(161), { language: 'fr' })
  await openCover(page)
  await expect(heading(page, 'Vous êtes couverte par le contrat de Luc')).toBeVisible()
  await expectRow(page, 'Agathe Blanc', ['79 €'])
  await expect(shown(page, /entreprise/)).toHaveCount(0)
  await app.expectAccessible()
})

test('a freelancer reads his own price and no company', async ({ app, page }) => {
  await app.openAs(member(160), { language: 'fr' })
  await openCover(page)
  await expect(heading(page, 'Vous êtes couvert en tant qu’indépendant')).toBeVisible()
  await expectRow(page, 'Paul Marchand', ['79 €'])
  await expectRow(page, 'Total', ['79 €'])
  await expect(shown(page, /entreprise/)).toHaveCount(0)
  await app.expectAccessible()
})

test('a former employee pays nothing, and finds the proofs that this depends on', async ({ app, page }) => {
  await app.openAs(member(158), { language: 'en' })
  await openCover(page, en)
  await expect(heading(page, 'Nothing to pay')).toBeVisible()
  await button(page, en('app:coverRows.proofs.title')).click()
  await expect(heading(page, en('app:aniDashboardScreen.title'))).toBeVisible()
})

test('a price that doesn’t load says so, and comes at the next try', async ({ app, page }) => {
  await app.openAs(member(101), { language: 'fr' })
  await app.fault({ path: '/health_pricing/simulation', status: 400, times: 1 })
  await app.fault({ path: '/contracts/501/company_pricing', status: 400, times: 1 })
  await openCover(page)
  const failed = shown(page, fr('commonMobile:sectionNotLoaded'))
  const retry = button(page, fr('app:cta.retry'))
  await expect(failed).toBeVisible()
  await retry.click()
  await expect(heading(page, /^89,20\s€/)).toBeVisible()
  await expect(failed).toBeVisible()
  await retry.click()
  await expect(page.getByRole('row', { name: 'Enfants' })).toBeVisible()
  await expect(failed).toBeHidden()
})
