/*
 * Answers an administrator's company pages with fixed sample data. One table maps each route to
 * what it needs: a GET entry holds the value to answer, a POST entry the schema of the body it
 * accepts. All the routes stand behind one check, which employees.ts reuses for its own routes.
 */
import { z } from 'zod'
import { administratorCheck } from '../../common/companyAdministration'
import { plainRoutes } from '../../plainRoutes'
import type { Area } from '../../world'

/**
 * The name is repeated as a literal in employees.ts and onboardings.ts, where it is compared with
 * `contract.companyName`, so a new name here must be changed there too.
 */
const ESTUDIO_OLMO = { id: 6190, displayName: 'Estudio Olmo', administratorId: 6106 }

/**
 * Bound to the company here and to a world later, so each world gets its own check.
 */
export const esAdministratorCheck = administratorCheck(ESTUDIO_OLMO)

/**
 * Nothing is trimmed here, unlike `words` in onboardings.ts.
 */
const words = z.string().min(1)

/** What an administrator sees of the company beside its employees. */
export const esCompany: Area = (world) =>
  plainRoutes(world.api, esAdministratorCheck(world), {
    'GET /users/:userId/admined_companies': [ESTUDIO_OLMO],
    'GET /users/:userId/has_non_null_connector_type': {},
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
