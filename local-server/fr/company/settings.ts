/*
 * Answers an administrator's questions about the choice of contracts, with fixed data, and takes
 * the file of a bulk invitation. During set-up it also adds plans to the company objects held by
 * the administration state. It changes those objects in place, so other code that holds the same
 * ones sees the additions.
 */
import { z } from 'zod'
import { answer, dayOfMonth, form, refuse } from '../../http'
import { plainRoutes } from '../../plainRoutes'
import type { Area } from '../../world'
import { frAdministration } from './administration'
import { ACCOUNT, administratorCheck } from './administrators'

const invitedFor = z.union([
  z.strictObject({ account_id: z.literal(ACCOUNT) }),
  z.strictObject({ company_id: z.string().regex(/^\d+$/) }),
])

/** What a company's contracts can be chosen from, and the file by which it invites many employees. */
export const frCompanySettings: Area = (world) => {
  const { companies, administered } = world.state(frAdministration)
  for (const { plan, relations } of companies.values())
    Object.assign(relations, { defaultPrevoyancePlan: { id: 1601 }, openPlans: [plan] })

  const check = administratorCheck(world)
  const maxCompanyStartDate = dayOfMonth(3)
  plainRoutes(world.api, check, {
    'GET /ccns/code/:code': { name: 'Bureaux d’études techniques' },
    'GET /companies/:companyId/populations': [],
    'GET /companies/:companyId/basic_operational_scopes': [],
    'GET /companies/:companyId/entities_not_using_payfit_partner_suspicion': [],
    'GET /contracts/max_company_start_date': { maxCompanyStartDate },
    'GET /prevoyance_contracts/max_company_start_date': { maxCompanyStartDate },
  })

  world.api.post('/employee_bulk_import/admin_upload_and_process_bulk_invite_file', async (c) => {
    check(c)
    const { fields, files, order } = await form(c, invitedFor)
    // The account form needs no such check, since its schema accepts one literal id.
    if ('company_id' in fields) administered(c, fields.company_id)
    // The id must be the last part. With `file, company_id` the last index and the found index are
    // both 1, which passes; `company_id, file` gives 1 against 0 and is refused.
    if (!files.length || order.length - 1 !== order.findIndex((name) => name in fields))
      refuse(400, 400, 'Files, then the id')
    return answer({ id: 1 })
  })
}
