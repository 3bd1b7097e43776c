/*
 * Serves an administrator's company pages from one table, behind a check for that company's
 * administrator. A GET route is paired with its fixed answer, a POST route with the schema of its
 * body.
 */
import { z } from 'zod'
import { administratorCheck } from '../../common/companyAdministration'
import { plainRoutes } from '../../plainRoutes'
import type { Area } from '../../world'

/**
 * The check and two of the routes share this object, so a change here reaches them all.
 */
export const STUDIO_SCHELDE = { id: 2190, displayName: 'Studio Schelde', administratorId: 2150 }

/**
 * Takes the world later, so that each area can apply the same check to the world it is given.
 */
export const beAdministratorCheck = administratorCheck(STUDIO_SCHELDE)

/**
 * Refuses an empty text, but a single space passes.
 */
const words = z.string().min(1)
/**
 * A bare shape, made strict where it is used. The route for signing again names its fields with
 * `signer_` and can't share it.
 */
const signer = { first_name: words, last_name: words, email: z.email() }

/** What an administrator sees of the company beside its employees. */
export const beCompany: Area = (world) =>
  plainRoutes(world.api, beAdministratorCheck(world), {
    'GET /users/:userId/admined_companies': [STUDIO_SCHELDE],
    'GET /users/:userId/admined_accounts': [],
    'GET /companies/:companyId{\\d+}': STUDIO_SCHELDE,
    'GET /companies/:companyId/health_contracts': [],
    'GET /companies/:companyId/invoices': [],
    'GET /companies/:companyId/virtual_iban': {},
    'GET /companies/:companyId/pay_csvs': [],
    'GET /contracting/approval_request/:requestId/finalized_proposal': {},
    'GET /contracting/approval_request/:requestId/hellosign_url': {},
    'POST /contracting/approval_request/:requestId/forward': z.strictObject(signer),
    'POST /contracting/subscription/re_sign_auto_approved_contract': z.strictObject({
      prevoyance_contract_ids: z.array(z.int()),
      health_contract_version_ids: z.array(z.int()),
      signer_first_name: words,
      signer_last_name: words,
      signer_email: z.email(),
    }),
  })
