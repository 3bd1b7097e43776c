/*
 * Serves the routes through which administrators read, make and change a company's health,
 * prevoyance and former contracts. The held lists only tie a contract id to a company id; the
 * health terms themselves live on the company as its one current contract. For a contract that
 * exists already, companyOf goes from the id in the path to the company and checks the sender on
 * the way. Former contracts take another path: a map leads from the id to a company and to the
 * slot in its relations where the contract is stored.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { LegacyContractType } from '../../../src/api-sdk/fr/enums/contracts'
import type { Contract } from '../../../src/api-sdk/fr/records/contract'
import { answer, body, found, sentId } from '../../http'
import { plainRoutes } from '../../plainRoutes'
import type { Area, World } from '../../world'
import { frMembers } from '../members'
import { frAdministration } from './administration'
import { administratorCheck } from './administrators'

const date = z.iso.date()

const newHealthContract = z.strictObject({
  start_date: date,
  company_id: sentId,
  plan_id: sentId,
  participation: z.number().min(0).max(100),
  cover_partner: z.boolean(),
  cover_children: z.boolean(),
})
/**
 * Every field may be left out, and plan_id may also be null. withTerms treats null and missing
 * alike and keeps the current plan.
 */
const healthChanges = newHealthContract.extend({ plan_id: sentId.nullable() }).partial()

const newPrevoyanceContract = z.strictObject({
  start_date: date,
  company_id: sentId,
  prevoyance_plan_id: sentId,
})
const prevoyanceChanges = z.strictObject({
  start_date: date.nullable().optional(),
  prevoyance_plan_id: sentId.optional(),
})

const formerChanges = z.strictObject({
  company_id: sentId,
  renewal_date: date.optional(),
  start_date: date.optional(),
  insurance_company_id: sentId.optional(),
  insurance_company_name: z.string().optional(),
  contract_reference: z.string().optional(),
})
/**
 * A new former contract must name its renewal date and its type. The type can't change afterwards,
 * because formerChanges is strict and doesn't list it.
 */
const newFormerContract = formerChanges.extend({
  contract_type: z.enum(LegacyContractType),
  renewal_date: date,
})

interface Held {
  id: number
  companyId: number
}

/** What each company has or had with us, oldest first: `world.state(frCompanyContracts)`. */
export function frCompanyContracts(world: World) {
  const { administered, ...administration } = world.state(frAdministration)
  const companies = [...administration.companies.values()]
  // Taken once from the companies' current contracts, so whoever makes a contract later has to
  // push its id here too.
  const health: Held[] = companies.map(({ company, contract }) => ({
    id: contract.id,
    companyId: company.id,
  }))
  const prevoyance: Held[] = [{ id: 1501, companyId: 801 }]

  /** The company that has the contract of the path, or the one asked for. Refuses whoever doesn't run it. */
  function companyOf(c: Context, contracts: Held[], id: string | number = c.req.param('contractId') ?? '') {
    // Ids are compared as text, since the path gives a string and the list holds numbers. An
    // absent parameter becomes an empty string, which matches no id.
    return administered(c, found(contracts.find((contract) => String(contract.id) === String(id))).companyId)
  }
  return { health, prevoyance, companyOf }
}

/** The contracts of a company, as its administrators read, make and change them. */
export const frContracts: Area = (world) => {
  const { api } = world
  const { administered } = world.state(frAdministration)
  const members = world.state(frMembers)
  const { health, prevoyance, companyOf } = world.state(frCompanyContracts)

  // The check reads contractId from the path, so each path in this table has to name its parameter
  // that way.
  plainRoutes(api, (c) => companyOf(c, health), {
    'GET /contracts/:contractId/amendments': [],
    'GET /contracts/:contractId/discounts': [],
    'GET /contracts/:contractId/dsn_status': { isWorking: true },
    'GET /contracts/:contractId/fiches_de_parametrage_per_year': {},
  })
  plainRoutes(api, (c) => companyOf(c, prevoyance), {
    'GET /prevoyance_contracts/:contractId/dsn_status': { isWorking: true },
    'GET /prevoyance_contracts/:contractId/fiches_de_parametrage_per_year': {},
  })

  plainRoutes(api, administratorCheck(world), {
    'GET /users/:userId/prevoyance_work_stoppage_claims/:companyId': [],
  })

  // Returns a copy in which the sent terms replace the current ones. The ?? falls back only on
  // null or undefined, so a participation of 0 or a cover_partner of false counts as sent.
  function withTerms(contract: Contract, terms: z.infer<typeof healthChanges>): Contract {
    const planId = terms.plan_id ?? contract.currentPlanId
    // Looked up even when the plan stays the same, because the bundle version is taken from it. A
    // plan that no cover carries ends in found.
    const { plan } = found(members.covers.find((cover) => cover.plan.id === planId))
    return {
      ...contract,
      startDate: terms.start_date ?? contract.startDate,
      currentPlanId: plan.id,
      currentBundleVersion: plan.bundleVersion,
      currentParticipation: terms.participation ?? contract.currentParticipation,
      currentCoverPartner: terms.cover_partner ?? contract.currentCoverPartner,
      currentCoverChildren: terms.cover_children ?? contract.currentCoverChildren,
    }
  }

  api
    .post('/contracts', async (c) => {
      const terms = await body(c, newHealthContract)
      const company = administered(c, terms.company_id)
      // Counted before the push: with 3 contracts held the new id is 593, and the next one 594.
      const id = 590 + health.length
      // Whatever the terms don't name carries over from the contract being replaced. The id stands
      // last so that it wins over the old one.
      company.contract = { ...withTerms(company.contract, terms), id }
      health.push({ id, companyId: company.company.id })
      return answer(company.contract)
    })
    .patch('/contracts/:contractId{\\d+}', async (c) => {
      const company = companyOf(c, health)
      company.contract = withTerms(company.contract, await body(c, healthChanges))
      return answer(company.contract)
    })
    .post('/prevoyance_contracts', async (c) => {
      const { company_id, prevoyance_plan_id } = await body(c, newPrevoyanceContract)
      // With the one contract held at the start, the first new id is 1511. The company is checked
      // before anything is pushed.
      const contract = { id: 1510 + prevoyance.length, companyId: administered(c, company_id).company.id }
      prevoyance.push(contract)
      return answer({ ...contract, prevoyance_plan_id })
    })
    .patch('/prevoyance_contracts/:contractId{\\d+}', async (c) => {
      // Called only for its refusal; the answer below is the id of the path with the sent fields,
      // and the list stays as it was.
      companyOf(c, prevoyance)
      return answer({ id: Number(c.req.param('contractId')), ...(await body(c, prevoyanceChanges)) })
    })
}

/**
 * Each kind has one slot in a company's relations, so a newer contract of the same kind takes the
 * place of the older.
 */
const RELATIONS = { health: 'legacyHealthContract', prevoyance: 'legacyPrevoyanceContract' } as const

/** The contracts that a company had with other insurers: the latest of each kind. */
export const frFormerContracts: Area = (world) => {
  const { administered } = world.state(frAdministration)
  const known = new Map<string, Held & { relation: string }>()

  // Hands out the company's own relations object, so what callers set or delete on it changes the
  // company.
  function mine(c: Context) {
    const { id, companyId, relation } = found(known.get(c.req.param('contractId') ?? ''))
    return { id, relation, relations: administered(c, companyId).relations }
  }

  world.api
    .post('/legacy_contracts', async (c) => {
      const terms = await body(c, newFormerContract)
      const { company, relations } = administered(c, terms.company_id)
      const relation = RELATIONS[terms.contract_type]
      // Entries stay in the map after a deletion, so its size never drops and ids don't repeat:
      // after 1700 and 1701, the next is 1702 even if one was deleted.
      const contract = { id: 1700 + known.size, ...terms }
      known.set(String(contract.id), { id: contract.id, companyId: company.id, relation })
      relations[relation] = contract
      return answer(contract)
    })
    .patch('/legacy_contracts/:contractId', async (c) => {
      const { relations, relation } = mine(c)
      const changes = await body(c, formerChanges)
      relations[relation] = { ...(relations[relation] as object), ...changes }
      return answer(relations[relation])
    })
    .delete('/legacy_contracts/:contractId', (c) => {
      const { id, relations, relation } = mine(c)
      delete relations[relation]
      return answer({ id })
    })
}
