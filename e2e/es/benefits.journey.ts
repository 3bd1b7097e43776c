import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { pressNotification } from '../harness/arrivals'
import { pressEscape } from '../harness/keyboard'

test.use({ locale: 'es-ES', timezoneId: 'Europe/Madrid' })

const irene = member(6105)
const t = textsOf('es', 'es')

const tab = (page: Page, name: string) => page.getByRole('tab', { name }).last()
const benefitsTab = (page: Page) => tab(page, t('app:tabIconLabelBenefits'))
const retry = (page: Page) => button(page, t('app:cta.retry'))

test('a member reads what is left of her benefits, and where it comes from', async ({ app, page }) => {
  await app.openAs(irene)
  await benefitsTab(page).click()
  await expect(button(page, t('app:benefits.nursery.shortTitle'))).toContainText(/420\s€ al mes.*150\s€/)
  await expect(button(page, t('app:benefits.food.subtitle'))).toContainText(/156,50\s€.*66,50\s€/)
  await app.expectAccessible()

  await button(page, t('app:benefits.food.subtitle')).click()
  await expect(heading(page, t('app:benefits.food.title'))).toBeVisible()
  await app.expectAccessible()
  await button(page, /^De tu empresa\s*66,50/).click()
  await expect(heading(page, /66,50\s€/)).toBeVisible()
  await goBack(page)
  await button(page, /^De tu salario\s*90\s€/).click()
  await expect(heading(page, /^90\s€/)).toBeVisible()
  await button(page, t('app:benefits.sections.balance.salaryInfo.details.spendingLimit')).click()
  await expect(
    shown(page, t('app:benefits.sections.balance.salaryInfo.spendingLimit.description')),
  ).toBeVisible()
})

test('a payment’s notification opens it once, and renews the balances', async ({ app, page }) => {
  await app.openAs(irene)
  await benefitsTab(page).click()
  await expect(shown(page, /156,50/)).toBeVisible()
  // The payment is newer than any list that the app holds.
  await app.fault({ path: '/users/6105/transactions', body: [] })
  // It acts both when it is delivered and when it is pressed.
  const balances = page.waitForRequest(/benefits_balances/)
  await pressNotification(page, {
    name: 'payment_confirmation_notification',
    transaction_ref: 'tx-6601',
    benefit_type: 'food',
  })
  await balances

  await expect(heading(page, 'Mercado De La Cebada')).toBeVisible()
  await expect(button(page, t('app:payments.transactionDetails.taxSavings.title'))).toContainText(/5,52\s€/)
  await app.expectAccessible()
  await button(page, t('app:payments.transactionDetails.paidWith.allowance')).click()
  await expect(page.getByRole('dialog')).toContainText('Librería Faro')
  await pressEscape(page)
  await expect(page.getByRole('dialog')).toBeHidden()

  await goBack(page)
  await benefitsTab(page).click()
  await tab(page, t('app:tabIconLabelPayments')).click()
  await expect(shown(page, t('app:payments.noTransactions.title'))).toBeVisible()
  await expect(heading(page, 'Mercado De La Cebada')).toBeHidden()
})

test('the list outlives a failure and rows that it doesn’t know', async ({ app, page }) => {
  const path = '/users/6105/transactions'
  await app.fault({ path, status: 403, times: 1 })
  await app.openAs(irene)
  await expect(retry(page)).toBeVisible()
  const row = { amount: 500, status: 'on_hold', benefit_type: 'constructor' }
  await app.fault({
    path,
    body: [
      { ...row, ref: 'a', name: 'gimnasio', effective_at: '2025-03-31T22:30:00' },
      { ...row, ref: 'b', name: 'sin fecha', effective_at: 'never' },
    ],
  })
  await retry(page).click()
  await expect(shown(page, 'Abril de 2025')).toBeVisible()
  await expect(button(page, 'Gimnasio')).toContainText('1 de abril, 00:30')
  await expect(button(page, 'Sin Fecha')).toBeVisible()
  await app.expectAccessible()
  await tab(page, t('app:payments.tabs.reimbursements')).click()
  await expect(button(page, t('app:payments.newRequest'))).toBeVisible()
})

test('a limit of 0 leaves the bar empty, and a failed nursery doesn’t claim to have no payments', async ({
  app,
  page,
}) => {
  const amounts = {
    spending_limit: 0,
    total_allowance: 0,
    consumed_allowance: 0,
    consumed_salary_sacrifice: 0,
  }
  await app.fault({ path: '/users/6105/benefits_balances', body: [{ benefit_type: 'food', ...amounts }] })
  await app.fault({ path: '/users/6105/nursery_overview', status: 400 })
  await app.openAs(irene)
  await benefitsTab(page).click()
  await button(page, t('app:benefits.food.subtitle')).click()
  const bar = page.getByRole('progressbar', { name: t('app:benefits.sections.balance.spentShare') })
  await expect(bar).toHaveAttribute('aria-valuenow', '0')
  await goBack(page)

  await button(page, t('app:benefits.nursery.cardFooter.notLoaded')).click()
  await expect(retry(page)).toBeVisible()
  await app.fault({ path: '/users/6105/nursery_overview' })
  await retry(page).click()
  await button(page, 'La Cometa').click()
  await expect(heading(page, 'Escuela infantil La Cometa')).toBeVisible()
})
