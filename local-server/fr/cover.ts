/*
 * Serves what a member sees of their policy, contract, plan and options, and what an administrator
 * sees of the plans open to a company. The member routes go through the members state, which ties
 * the ids in the path to the caller. Two collections live as long as the area: the contracts
 * billed through the payslip, which change the option settings, and the plans whitelisted for a
 * company, which move plans between the two company lists.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import type { PolicyOptionSettings } from '../../src/api-sdk/fr/insurance/policies'
import { answer, body, found } from '../http'
import { plainRoutes } from '../plainRoutes'
import type { Area } from '../world'
import { frAdministration } from './company/administration'
import type { Cover } from './employers'
import { frMembers } from './members'
import { frAskedOptions } from './options'
import { OPTION_PRICES } from './pricing/prices'

/**
 * Gives the rules the id of their plan, in a list of one, or an empty list when the contract has
 * no price rules.
 */
const priceRulesOf = ({ plan: { id }, contract: { priceRules } }: Cover) =>
  priceRules ? [{ id, ...priceRules }] : []

/**
 * A French member's policy, the contract and plan that it runs on, and the plans that a company may choose.
 * After `POST /local/fr/members/101/switches/option-on-payslip` the company is billed for its employees' options.
 */
export const frCover: Area = (world) => {
  const { api } = world
  const members = world.state(frMembers)
  // Starts from the caller and takes nothing from the path, so routes that name a user or policy
  // check those ids separately.
  const myCover = (c: Context) => found(members.coverOf(members.me(c)))
  /** The contracts whose options come off the payslip. */
  const onPayslip = new Set<number>()
  // The switch is kept by contract, not by member: turning it on for one employee changes the
  // billing shown to others on the same contract. Repeating the call changes nothing, and no route
  // here turns it off.
  world.local.post('/fr/members/:userId/switches/option-on-payslip', (c) => {
    const member = found(members.byId(c.req.param('userId')))
    onPayslip.add(found(members.coverOf(member)).contract.id)
    return c.json({})
  })

  api.get('/policies/:policyId', (c) => answer(members.myPolicy(c)))
  // The path holds a policy id and no contract id, so the contract's id is passed explicitly from
  // the checked policy.
  api.get('/policies/:policyId/contract', (c) =>
    answer(members.myContract(c, members.myPolicy(c).contractId)),
  )
  api.get('/contracts/:contractId{\\d+}', (c) => answer(members.myContract(c)))
  api.get('/contracts/:contractId/for_eligible_user', (c) => answer(members.myContract(c)))
  // The digits pattern leaves paths such as `/plans/comparison` to their own routes, which would
  // otherwise match with `comparison` as the plan id.
  api.get('/plans/:planId{\\d+}', (c) => answer(members.myPlan(c)))
  api.get('/plans/by_bundle_version/:version', (c) => {
    // Takes the first cover whose plan has this version. Its plan id then goes through `myPlan`,
    // so finding a version does not by itself give access to the plan.
    const cover = found(members.covers.find(({ plan }) => plan.bundleVersion === c.req.param('version')))
    return answer({ ...members.myPlan(c, cover.plan.id), priceRules: priceRulesOf(cover) })
  })
  api.get('/price_rules/by_plan/:planId', (c) => {
    const { id } = members.myPlan(c)
    return answer(priceRulesOf(found(members.covers.find(({ plan }) => plan.id === id))))
  })

  plainRoutes(api, (c) => members.myPolicy(c), {
    'GET /policies/:policyId/suggested-beneficiaries': [],
    'GET /policies/:policyId/beneficiary_authorization': {},
    'GET /policies/:policyId/contract-version-to-come': {},
    'GET /policies/:policyId/ani_instant_reimbursements': {},
    'GET /policies/:policyId/tp_card_validity_on_almerys': {},
    'GET /policies/:policyId/get-caches-all-statuses': { profiles: 'fresh' },
    'POST /policies/:policyId/invalidate-caches': z.undefined(),
  })
  plainRoutes(api, (c) => members.myContract(c), { 'GET /contracts/:contractId/pricing_inputs': {} })
  plainRoutes(api, (c) => members.me(c), {
    'GET /prices/company_health_coverage_module_prices/:id': {},
    'GET /ccn_collective_agreement/for_self_serve/:ccnCode': {},
    'GET /prevoyance_plans/:id/:planId/:participation/check_plans_compliance_with_1_5_rule': {},
    'GET /mt_dmt/all': [],
    'GET /growth_metrics': {},
  })

  // Without `id`, the company comes from the request, as on the routes with `:companyId`. Routes
  // that name the company in the body pass it.
  const administered = (c: Context, id?: number) => world.state(frAdministration).administered(c, id)
  /** By the company's id: the plans that it may choose besides its own. */
  const whitelisted = new Map<number, number[]>()
  // Built once from the covers, so a company plan that no cover uses is in neither list and cannot
  // be whitelisted.
  const companyPlans = members.covers.map(({ plan }) => plan).filter(({ product }) => product === 'company')
  // Both lists come from one test, so a company plan is in exactly one of them. With plans 1, 2
  // and 3 and own plan 1, the eligible list is 1 and the other is 2 and 3; whitelisting 2 gives 1
  // and 2, then 3.
  const plansFor = (c: Context, isEligible: boolean) => {
    const { company, plan: own } = administered(c)
    const eligible = [own.id, ...(whitelisted.get(company.id) ?? [])]
    return answer(companyPlans.filter(({ id }) => eligible.includes(id) === isEligible))
  }
  api
    .get('/companies/:companyId/eligible_plans', (c) => plansFor(c, true))
    .get('/companies/:companyId/plans_for_whitelisting', (c) => {
      // The parameter must be present, but its value does not affect the list.
      found(c.req.query('use_case'))
      return plansFor(c, false)
    })
    .post('/whitelisted_plans', async (c) => {
      const sent = await body(c, z.strictObject({ company_id: z.int(), plan_id: z.int() }))
      const { company } = administered(c, sent.company_id)
      const { id } = found(companyPlans.find((plan) => plan.id === sent.plan_id))
      // Whitelisting a plan twice stores its id twice, which does no harm: `plansFor` asks only
      // whether the id is included.
      whitelisted.set(company.id, [...(whitelisted.get(company.id) ?? []), id])
      return answer({ id })
    })
    .post('/whitelisted_plans/whitelisted_plans_by_plan_role', async (c) => {
      const sent = await body(c, z.strictObject({ company_id: z.int(), plan_role_id: z.int() }))
      administered(c, sent.company_id)
      return answer({ id: 1 })
    })

  api.get('/users/:userId/states/:stateId/health_contract', (c) => {
    // These two calls are there for their checks on the path. The contract itself comes from the
    // caller's cover.
    members.self(c)
    members.myState(c)
    return answer(myCover(c).contract)
  })

  api.get('/policies/:policyId/option-settings', (c) => {
    const policy = members.myPolicy(c)
    const option = world.state(frAskedOptions).read(policy)
    const { numberOfOptions, bundleVersion, isIsoleFamillePricing, nthChildrenFree } = myCover(c).plan
    // Takes the first prices in order, so a plan with 2 options shows entries 0 and 1 and a plan
    // with none gets an empty list. The order of `OPTION_PRICES` therefore decides what an option
    // costs.
    const options = OPTION_PRICES.slice(0, numberOfOptions).map(({ primary, partner, children }) => ({
      priceRules: {
        primaryPrice: primary,
        partnerPrice: partner,
        childPrice: children,
        familyPrice: null,
        nthChildrenFree,
      },
      isIsoleFamillePricing,
    }))
    return answer({
      availableFrom: policy.startDate,
      hasOption: option !== null,
      policyOptionContract: option,
      contract: {
        numberOfOptions,
        bundleVersion,
        billedEntity: onPayslip.has(policy.contractId) ? 'company' : 'employee',
        options,
      },
    } satisfies PolicyOptionSettings)
  })

  // Only Atelier Lumen's employees have this cover.
  api.get('/users/:userId/prevoyance_contracts', (c) => {
    const company = members.self(c).employer?.company
    // A request without `company_id` counts as one for 801. For an employee of 801,
    // `company_id=802` gives an empty list, as does a member without an employer.
    const isCovered = company?.id === 801 && (c.req.query('company_id') ?? '801') === '801'
    const contract = {
      id: 1501,
      companyName: company?.displayName,
      bundleVersion: '3',
      prevoyancePlanId: 1601,
    }
    return answer(isCovered ? [contract] : [])
  })
}
