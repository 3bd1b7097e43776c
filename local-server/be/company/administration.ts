import type { Context } from 'hono'
import { z } from 'zod'
import { plainRoutes } from '../../plainRoutes'
import { forbidden, type Area, type World } from '../../world'

/** The one company that has an administrator, and her id. */
export const STUDIO_SCHELDE = { id: 2190, displayName: 'Studio Schelde', administratorId: 2150 }

/** Refuses whoever runs no company, and a request about another's company or person. `ids` are those of its query. */
export const beAdministratorCheck = (world: World) => (c: Context, ids?: string[]) => {
  const { userId, companyId } = c.req.param() as Record<string, string | undefined>
  const { id } = userId ? world.self(c) : world.member(c)
  const asked = ids ?? (companyId ? [companyId] : [])
  const isHers = asked.every((one) => one === String(STUDIO_SCHELDE.id))
  if (id !== STUDIO_SCHELDE.administratorId || !isHers) forbidden()
}

const words = z.string().min(1)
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
