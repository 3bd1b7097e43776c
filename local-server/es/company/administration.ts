import type { Context } from 'hono'
import { z } from 'zod'
import { plainRoutes } from '../../plainRoutes'
import { forbidden, type Area, type World } from '../../world'
import { esFamilies } from '../families'

/** Estudio Olmo, the one company that has an administrator. */
const COMPANY_ID = '6190'

/** Refuses whoever runs no company, and a request about another's company or person. `ids` are those of its query. */
export const esAdministratorCheck = (world: World) => (c: Context, ids?: string[]) => {
  const { userId, companyId } = c.req.param() as Record<string, string | undefined>
  const { self, me } = world.state(esFamilies)
  const { capabilities } = userId ? self(c) : me(c)
  const asked = ids ?? (companyId ? [companyId] : [])
  if (!capabilities.companyAdmin || asked.some((id) => id !== COMPANY_ID)) forbidden()
}

const words = z.string().min(1)

/** What an administrator sees of the company beside its employees. */
export const esCompany: Area = (world) =>
  plainRoutes(world.api, esAdministratorCheck(world), {
    'GET /users/:userId/admined_companies': [{ id: Number(COMPANY_ID), displayName: 'Estudio Olmo' }],
    'GET /users/:userId/has_non_null_connector_type': {},
    'GET /users/:userId/tax_savings': [],
    'POST /companies/:companyId/admins/:userId/factorial_credentials': z.strictObject({
      authorization_code: words,
    }),
    'GET /companies/:companyId/contracts': [],
    'GET /companies/:companyId/balance_account': {},
    'GET /companies/:companyId/balance_account/top_up_information': {},
    'GET /companies/:companyId/spendings': [],
    'GET /companies/:companyId/transactions': [],
    'GET /companies/:companyId/healthy_benefits/subscription': {},
    'GET /companies/:companyId/healthy_benefits/:employeeId/nursery_overview': {},
    'GET /companies/:companyId/healthy_benefits/learning_course_requests': [],
    'GET /companies/:companyId/healthy_benefits/learning_course_requests/:requestId/details': {},
    'POST /companies/:companyId/healthy_benefits/learning_course_requests/:requestId/approve': z.strictObject(
      {},
    ),
    'POST /companies/:companyId/healthy_benefits/learning_course_requests/:requestId/reject': z.strictObject({
      rejection_reason: words,
    }),
    'GET /healthy_benefits/limits/:identifier': {},
    'POST /healthy_benefits/subscriptions/:subscriptionId/allowance': z.strictObject({
      allocation_date: z.iso.date(),
      benefit_type: z.enum(['food', 'nursery', 'transport', 'learning']),
      allowance: z.int().nonnegative(),
      population_id: z.int(),
    }),
  })
