/*
 * Serves the monthly payroll changes of a company, their acknowledgement and their export, and
 * accepts payroll sums. Routes with a company id check it through administered, while those with a
 * contract id first find the company through companyOf. Acknowledgements belong to the company, so
 * its company and contract summaries count the same pending changes.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { answer, body, checked, csv } from '../../http'
import { plainRoutes } from '../../plainRoutes'
import type { Area } from '../../world'
import { frAdministration } from './administration'
import { administratorCheck, anyFields } from './administrators'
import { frCompanyContracts } from './contracts'
import { createMonthlyChanges, month } from './monthlyChanges'

/**
 * Ids may come as numbers or numeric strings, and at least one is needed.
 */
const acknowledgement = z.strictObject({ payroll_change_ids: z.array(z.coerce.number().int()).min(1) })
const changesFile = z.strictObject({ month, export_type: z.string(), format: z.string() })

/** What changes in companies' payroll each month, and the sums that they declare. */
export const frPayroll: Area = (world) => {
  const { administered } = world.state(frAdministration)
  const { health, prevoyance, companyOf } = world.state(frCompanyContracts)
  const changes = createMonthlyChanges()

  // Company 801 has the changes 8011 and 8012; once 8011 is acknowledged, 1 is pending.
  const summaryOf = (companyId: number) => ({
    pending: changes.of(companyId).filter(({ isAcknowledged }) => !isAcknowledged).length,
  })

  const companyIdOf = (c: Context) => companyOf(c, health).company.id

  world.api
    .get('/companies/:companyId/payroll_changes', (c) => {
      checked(c.req.query(), z.strictObject({ month }))
      return answer(changes.of(administered(c).company.id))
    })
    .get('/companies/:companyId/payroll_changes/company_summary', (c) =>
      answer(summaryOf(administered(c).company.id)),
    )
    .get('/contracts/:contractId/payroll_changes/contract_summary', (c) => answer(summaryOf(companyIdOf(c))))
    .post('/contracts/:contractId/payroll_changes/:step{acks|unacks}', async (c) => {
      const companyId = companyIdOf(c)
      // The one route serves both directions: acks marks the changes as done, unacks takes that
      // back. An id that isn't among the company's own changes ends in found.
      for (const id of (await body(c, acknowledgement)).payroll_change_ids)
        changes.acknowledge(companyId, id, c.req.param('step') === 'acks')
      return answer({ id: companyId })
    })
    .get('/companies/:companyId/payroll_changes/export', (c) => {
      const asked = checked(c.req.query(), changesFile)
      return csv(['company', 'month'], [administered(c).company.displayName, asked.month])
    })

  // An accountant needs no account: the token of their mail says whose payroll it is.
  plainRoutes(world.api, () => {}, {
    'POST /companies/missing_payroll_data_with_token': z.strictObject({ token: z.string().min(1) }),
    'POST /payroll_monthly_summaries': anyFields,
  })
  // Checked against the prevoyance list, since these ids aren't in the health one.
  plainRoutes(world.api, (c) => companyOf(c, prevoyance), {
    'POST /prevoyance_contracts/:contractId/payroll_monthly_summaries': anyFields,
  })
  plainRoutes(world.api, administratorCheck(world), {
    'GET /ccns': [],
    'GET /companies/:companyId/missing_payroll_data': {},
    'GET /companies/:companyId/missing_payroll_summaries': [],
  })
}
