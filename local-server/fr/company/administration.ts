/*
 * Holds the companies that administrators manage and serves their records. The state is built once
 * from the members' employers, and its `administered` is the gate through which other areas get a
 * company. A change made through that record is therefore seen by every area that asks for the
 * company afterwards.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { convertObjectKeysToCamelCase } from '../../../src/api-sdk/core/caseConversion'
import type { AdminedCompany } from '../../../src/api-sdk/fr/company/adminedCompanies'
import { answer, body, found } from '../../http'
import { forbidden, type Area, type World } from '../../world'
import type { Employer } from '../employers'
import { frMembers } from '../members'

/** What its administrators see of a company, beside what its employees do. */
interface Administered extends Employer {
  authorizedBillingIbans: NonNullable<AdminedCompany['authorizedBillingIbans']>
  /**
   * Null until an account is chosen through the route in billing.ts.
   */
  currentBillingIban: AdminedCompany['currentBillingIban']
  /** What the company's own record embeds, whatever a request's `expands` say. Each area adds its part. */
  relations: Record<string, unknown>
}

/** The companies, and who runs them: `const administration = world.state(frAdministration)`. */
export function frAdministration(world: World) {
  const members = world.state(frMembers)
  const companies = new Map<number, Administered>()
  for (const { employer } of members.all) {
    // Colleagues share an employer, so the first one met creates the entry and the others are
    // skipped.
    if (!employer || companies.has(employer.company.id)) continue
    const iban = { id: employer.company.id + 7000, iban: `FR761820600${employer.company.id}00025001234567` }
    companies.set(employer.company.id, {
      ...employer,
      authorizedBillingIbans: [iban],
      currentBillingIban: null,
      relations: {},
    })
  }

  /** The company of the path, or the one asked for. Refuses whoever doesn't run it. */
  function administered(c: Context, id: string | number | undefined = c.req.param('companyId')) {
    // Ids come as text from a path and as numbers from other areas, so both are compared as text.
    // The right is checked before the lookup: someone who doesn't run the company is refused
    // without learning whether it exists.
    const own = members.me(c).user.adminedCompanies?.find((company) => String(company.id) === String(id))
    return found(companies.get((own ?? forbidden()).id))
  }
  return { companies, administered }
}

const text = z.string().nullable()
/**
 * Keys are in snake case, as sent. Any of them may be left out, but an unknown one is refused.
 */
const companyFields = z
  .strictObject({
    name: z.string().min(1),
    display_name: z.string().min(1),
    siren: text,
    nic: text,
    ape: text,
    n_employees: z.int().nullable(),
    onboarding_status: text,
  })
  .partial()

export const frCompanies: Area = (world) => {
  const { administered } = world.state(frAdministration)
  const members = world.state(frMembers)

  world.api.get('/users/:userId/admined_companies/:companyId', (c) => {
    members.self(c)
    const { company, contract, authorizedBillingIbans, currentBillingIban } = administered(c)
    return answer({ ...company, currentContract: contract, authorizedBillingIbans, currentBillingIban })
  })
  // The pattern takes digits only, which leaves paths with a word in this place to other routes.
  world.api.get('/companies/:companyId{\\d+}', (c) => {
    const { company, relations } = administered(c)
    return answer({ ...company, ...relations })
  })
  world.api.post('/companies', async (c) => {
    members.me(c)
    // The body is spread after the id but can't replace it, because the strict schema has no `id`.
    return answer({ id: 890, ...(await body(c, companyFields)) })
  })
  world.api.patch('/companies/:companyId{\\d+}', async (c) => {
    const employer = administered(c)
    // Must be read before the company is replaced, since the loop below finds employees by the old
    // name. If the name isn't among the changes, the loop writes the same name back.
    const { displayName: formerName } = employer.company
    const changes = convertObjectKeysToCamelCase<object>(await body(c, companyFields))
    employer.company = { ...employer.company, ...changes }
    // Employees are found by their company's name.
    for (const state of members.all.flatMap(({ states }) => states))
      if (state.companyDisplayName === formerName) state.companyDisplayName = employer.company.displayName
    return answer(employer.company)
  })
}
