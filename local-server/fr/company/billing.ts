/*
 * Handles the accounts that companies pay from and the monthly changes in their bills, partly as
 * CSV files. Companies come from `administered`, so whoever doesn't run one is refused, and
 * accounts are written to the record that administration.ts serves. The changes live in one store
 * made here, which the list, the export and the acknowledgements share.
 */
import { z } from 'zod'
import { isIbanValid } from '../../../src/foundation/iban'
import { answer, body, checked, csv } from '../../http'
import { plainRoutes } from '../../plainRoutes'
import type { Area } from '../../world'
import { frAdministration } from './administration'
import { administratorCheck } from './administrators'
import { createMonthlyChanges, month } from './monthlyChanges'

const newIban = z.strictObject({
  iban: z.string().refine(isIbanValid),
  force_current: z.boolean().optional(),
})
/**
 * `as_of` needs exactly three decimals in its seconds: 10:00:00.000Z passes and 10:00:00Z doesn't.
 */
const changesFile = z.strictObject({
  company_ids: z.string(),
  month,
  export_type: z.enum(['new_activity', 'full_employee_base']),
  export_format: z.enum(['csv', 'xlsx']),
  as_of: z.iso.datetime({ precision: 3 }),
})

/** What companies pay, from which account, and what changes in it each month. */
export const frCompanyBilling: Area = (world) => {
  const { administered } = world.state(frAdministration)
  const changes = createMonthlyChanges()

  world.api
    .post('/ibans/:companyId/set_company_iban', async (c) => {
      const company = administered(c)
      const { iban, force_current: isForced } = await body(c, newIban)
      const { authorizedBillingIbans: known } = company
      // An IBAN already known keeps its id. A new one gets ten times the company's id plus the
      // number of known accounts, so company 7 with one account gives 71, then 72. This stays
      // unique as long as accounts are only added and number fewer than ten.
      const account = known.find((one) => one.iban === iban) ?? {
        id: company.company.id * 10 + known.length,
        iban,
      }
      if (!known.includes(account)) known.push(account)
      // The first account set becomes the current one even without `force_current`, as there is
      // none before it.
      if (isForced || !company.currentBillingIban) company.currentBillingIban = account
      return answer(account)
    })
    .get('/companies/billing_changes/export', (c) => {
      // `query()` gives one value per key, which is why the schema has `company_ids` as a string.
      // The line below reads the repeated ones with `queries()`, and a single company that the
      // caller doesn't run refuses the whole export.
      checked(c.req.query(), changesFile)
      const companies = (c.req.queries('company_ids') ?? []).map((id) => administered(c, id).company)
      return csv(
        ['company', 'change'],
        ...companies.flatMap((one) => changes.of(one.id).map(({ id }) => [one.displayName, id])),
      )
    })
    .get('/companies/:companyId/billing_changes', (c) => {
      checked(c.req.query(), z.strictObject({ month, change_type: z.string() }))
      return answer(changes.of(administered(c).company.id))
    })
    .post('/companies/:companyId/billing_changes/:changeId/:step{ack|unack}', (c) => {
      // The route's pattern admits two words, so whatever isn't `ack` is `unack`.
      const { changeId, step } = c.req.param()
      return answer(changes.acknowledge(administered(c).company.id, changeId, step === 'ack'))
    })
    .get('/reconciliation_tools/company/:companyId/dsn_vs_billing', (c) => {
      const { year } = checked(c.req.query(), z.strictObject({ year: z.string().regex(/^\d{4}$/) }))
      return csv(['company', 'year'], [administered(c).company.displayName, year])
    })

  plainRoutes(world.api, administratorCheck(world), {
    'GET /companies/:companyId/billing_changes/months_for_payroll_tool_with_summary': [],
    'GET /companies/:companyId/billing_history': [],
    'GET /companies/:companyId/premium_discrepancies': [],
    'GET /companies/:companyId/prevoyance_billing_status': {},
    'GET /reconciliation_tools/company/:companyId/years_with_dsn': [],
  })
}
