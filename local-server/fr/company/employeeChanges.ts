/*
 * Validates and answers requests that change employees' work, cover and invitations, without
 * storing any of the changes. The plainRoutes tables pair a path with a fixed answer or with the
 * schema of its body. For the first table, check finds the company behind whichever id the path
 * carries: company, user, policy, employment or unpaid leave. The last two routes take a company
 * id from the body, so they pass it to administered themselves once the body has been read.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { answer, body, found } from '../../http'
import { plainRoutes } from '../../plainRoutes'
import { forbidden, type Area } from '../../world'
import { frUnpaidLeaves } from '../leaving/unpaidLeaves'
import { frMembers } from '../members'
import { frAdministration } from './administration'
import { administratorCheck, anyFields } from './administrators'

const text = z.string().nullish()
const day = z.iso.date()
const dayOrNone = day.nullish()
const flag = z.boolean().optional()
/**
 * The body has to say dry_run: false outright; true or a missing field doesn't pass.
 */
const forReal = z.strictObject({ dry_run: z.literal(false) })
const group = { ccn_code: text, professional_category: text }
const exEmployees = { email_list: z.array(z.email()).min(1), ...group }

/**
 * The ssn has to be present, though it may be null, while the ntt may be left out altogether.
 */
const softOnboarding = z.strictObject({
  first_name: text,
  last_name: text,
  ssn: z.string().nullable(),
  ntt: text,
  invalidate_exemption_justifications: z.literal(true).optional(),
  rejection_reason: z.string().min(1).optional(),
})

/** What administrators change of an employee's work and cover, and of who manages the company. */
export const frEmployeeChanges: Area = (world) => {
  const members = world.state(frMembers)
  const leaves = world.state(frUnpaidLeaves)
  const { administered } = world.state(frAdministration)

  /** Refuses whoever doesn't run the company of the path, or that of the employee whose id stands in it. */
  function check(c: Context) {
    // Parameters that a path lacks are undefined here, although the type calls them strings. The
    // comparisons below rely on that.
    const { companyId, userId, policyId, leaveId, ...asked }: Record<string, string> = c.req.param()
    const leave = leaves.all.find(({ id }) => String(id) === leaveId)
    // A leave is traced to its employment, so leave paths find their employee by the same search
    // as employment paths.
    const employmentId = leave ? String(leave.employmentId) : asked.employmentId
    // Any one of the ids is enough. An absent parameter matches nobody: a member without a policy
    // gives the text "undefined", which isn't equal to the value undefined.
    const employee = members.all.find(
      ({ user, profile, states }) =>
        String(user.id) === userId ||
        String(profile?.currentPolicy?.id) === policyId ||
        states.some((state) => String(state.employmentId) === employmentId),
    )
    // A company in the path takes precedence; only without one does the employee's employer
    // decide, and then the employee must exist.
    const { company } = administered(c, companyId ?? found(employee?.employer).company.id)
    // Running the company isn't enough when the path names a user as well: under company 801, a
    // user whose employer is another company is forbidden.
    if (userId && found(employee).employer?.company.id !== company.id) forbidden()
  }

  // GET entries hold the answer itself, the others the schema that the body must fit.
  // z.undefined() stands for a request without a body.
  plainRoutes(world.api, check, {
    'PATCH /companies/:companyId/invite_ssn_and_ntt/:userId': z.strictObject({
      invite_ssn: text,
      invite_ntt: text,
    }),
    'POST /companies/:companyId/add_email_invites': z.strictObject({
      ...exEmployees,
      employees_start_date: day.nullable(),
      invited_as_ex_employee: z.literal(true),
    }),

    'POST /policies/:policyId/modify_departure': z.strictObject({
      end_date: dayOrNone,
      requested_end_date: dayOrNone,
      dry_run: z.literal(false),
    }),
    'POST /policies/:policyId/cancel_departure': forReal,
    'POST /policies/:policyId/cancel_arrival': forReal,
    'POST /policies/:policyId/modify_start_date': forReal.extend({ new_start_date: day }),

    'GET /employments/:employmentId/prevoyance_params': {},
    'GET /employments/:employmentId/transfers': [{ disabledReason: null }],
    'POST /employments/:employmentId/modify_invited_member_start_date': z.strictObject({
      start_date: day,
      dry_run: flag,
    }),
    'PATCH /employments/:employmentId/remove_employee': z.strictObject({
      employee_type: text,
      end_date: dayOrNone,
      requested_end_date: dayOrNone,
      ani_start_on: dayOrNone,
      termination_type: text,
      is_covered_in_unpaid_leave: flag,
      unpaid_leave_start_date: dayOrNone,
      unpaid_leave_return_date: dayOrNone,
      unpaid_leave_mandatory_coverage: flag,
    }),

    'POST /users/:userId/soft-onboarded': softOnboarding,
    'POST /users/:userId/scheduled-soft-onboarding': softOnboarding,

    'PATCH /unpaid_leaves/:leaveId': z.strictObject({ return_date: dayOrNone }),
    'POST /unpaid_leaves/:leaveId/extend_onboarding_limit_date': z.strictObject({
      extended_onboarding_limit_date: day,
    }),

    'GET /companies/:companyId/managers': [],
    'POST /companies/:companyId/managers/:userId': z.undefined(),
    'DELETE /companies/:companyId/managers/:userId': z.undefined(),
    'GET /users/:userId/company_manager_attributes': [],
    'GET /account_settings/company/:companyId': {},
    'GET /company_settings/company/:companyId': {},
    'GET /companies/:companyId/siret_based_scope_status': {},
  })

  // These paths carry no id from which check could find a company, so they need the general check
  // for administrators.
  plainRoutes(world.api, administratorCheck(world), {
    'GET /dsn_employee/autofill': {},
    'GET /stale_invitations': [],
    'POST /stale_invitations/resolution': z.strictObject({
      resolution_parameters: z.strictObject({ values: anyFields }),
    }),
  })

  const move = z.strictObject({ destination_company_id: z.int(), start_date: day, ...group })
  world.api.post('/companies/:companyId/employees/:userId', async (c) => {
    // A move concerns two companies: the path's is checked here, the destination once the body has
    // told which it is.
    check(c)
    const { destination_company_id: destinationId } = await body(c, move)
    administered(c, destinationId)
    return answer({ id: destinationId })
  })

  world.api.post('/ex_employee_invitations', async (c) => {
    const { company_id: companyId } = await body(c, z.strictObject({ company_id: z.int(), ...exEmployees }))
    administered(c, companyId)
    return answer({ id: companyId })
  })
}
