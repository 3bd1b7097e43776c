/*
 * Answers the administrators' pages about who runs which company, mostly with fixed replies. In
 * the table of plain routes, a GET is paired with its answer and a POST or PATCH with the schema
 * of its body. One check guards the whole table, and billing.ts uses it for its own plain routes.
 * It works from the names of the path parameters, so a new route has to call them `userId`,
 * `accountId` or `companyId` to be covered.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { sentId } from '../../http'
import { plainRoutes } from '../../plainRoutes'
import { forbidden, type Area, type World } from '../../world'
import { frMembers } from '../members'
import { frAdministration } from './administration'

/** The sample companies belong to one account. */
export const ACCOUNT = '811'

const ids = z.array(sentId)
/**
 * The four lists are required, so a request that only adds people still sends empty lists for the
 * removals.
 */
const entities = z.strictObject({
  removed_account_ids: ids,
  removed_company_ids: ids,
  added_account_ids: ids,
  added_company_ids: ids,
  from_remove_button: z.boolean(),
})
/**
 * Any subset of the flags is accepted, so one right can be sent without repeating the others.
 */
const responsibilities = z
  .strictObject({
    is_contract_manager: z.boolean(),
    is_people_manager: z.boolean(),
    is_payroll_manager: z.boolean(),
    is_invoice_manager: z.boolean(),
    is_wellbeing_referent: z.boolean(),
  })
  .partial()
/** A record whose fields are the page's own. */
export const anyFields = z.record(z.string().regex(/^[a-z][a-z\d]*(_[a-z\d]+)*$/), z.unknown())

const canBeCalled = { isEligibile: true, eligibilityReasons: ['other'] }

/** Refuses whoever runs no company, and a path to another's company or account, or that speaks for somebody else. */
export const administratorCheck = (world: World) => (c: Context) => {
  // Routes have different parameters, so those absent from a path are undefined here and their
  // test is skipped.
  const { userId, accountId, companyId } = c.req.param() as Record<string, string | undefined>
  // A path with a user goes through `self`, which ties it to the caller; otherwise the signed-in
  // member is taken as is.
  const { user } = userId ? world.state(frMembers).self(c) : world.state(frMembers).me(c)
  // An empty list of companies is refused like a missing one. An administrator passes with account
  // 811, whichever company they run, and is refused with 812.
  if (!user.adminedCompanies?.length || (accountId && accountId !== ACCOUNT)) forbidden()
  // Called for its refusal alone; the company it returns isn't needed.
  if (companyId) world.state(frAdministration).administered(c)
}

/** Who runs which company, and what they are told when they begin. */
export const frCompanyAdministrators: Area = (world) =>
  plainRoutes(world.api, administratorCheck(world), {
    'GET /accounts/:accountId/alerts': [],
    'GET /accounts/:accountId/affiliation_features_summary': {},
    'POST /accounts/:accountId/payroll-date': z.strictObject({
      day_to_send_pay_info: z.int().min(1).max(31),
    }),
    'GET /companies/:companyId/alerts': [],
    'GET /callback/account_admin_eligibility/:accountId': canBeCalled,
    'GET /callback/admin_eligibility/:companyId': canBeCalled,
    'GET /companies/:companyId/health_and_prevoyance_contracts_for_admin_dashboard': [],
    'GET /companies/:companyId/company_detailed_costs': {},
    'GET /admin_onboarding_education_flow/tasks': [],
    'POST /admin_onboarding_education_flow/tasks': anyFields,
    'GET /admin_onboarding_education_flow/task/id-verification': {},
    'GET /users/:userId/admined_entities': [],
    'GET /admined_entities/:userId/prevoyance_summary': {},
    'GET /admined_entities/:userId/contractual_status': {},
    'GET /admined_entities/:userId/admins': [],
    'PATCH /admined_entities/:userId/admins/:adminId/entities': entities.extend({ responsibilities }),
    'GET /admined_entities/:userId/admins/:adminId/responsibilities': {},
    'PATCH /admined_entities/:userId/admins/:adminId/responsibilities': z.strictObject({
      company_ids: ids,
      account_ids: ids,
      responsibilities,
    }),
    'PATCH /admined_entities/:userId/payroll_manager': z.strictObject({ company_id: sentId }),
    'GET /users/:userId/dismissed_messages': [],
    'POST /users/:userId/dismissed_messages': z.strictObject({ type: z.string().min(1) }),
    'GET /admined_entities/:userId/invitations': [],
    'PATCH /admined_entities/:userId/invitations/:invitationId/entities': entities,
    'PATCH /admined_entities/:userId/invitations/:invitationId/responsibilities': z.strictObject({
      responsibilities,
    }),
    'POST /admined_entities/invitations/:invitationId/resend_email': z.undefined(),
  })
