/*
 * Prices a member's family. The GET route lists the inputs a price form needs with their current
 * values; the POST route builds a family and its terms and hands both to `simulate`. Both first go
 * through `pricedBy`, which checks the ids asked for and gathers the contract, the plan and the
 * people covered. The switches and free months are state of the world: the local routes at the end
 * fill them, and later pricing requests read them.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import type { Discount } from '../../../src/api-sdk/fr/records/costs'
import { answer, body, checked, day, found, refuse } from '../../http'
import { forbidden, type Area } from '../../world'
import { frUnpaidLeaves } from '../leaving/unpaidLeaves'
import { frMembers } from '../members'
import { frFreeMonths } from './freeMonths'
import {
  coveredAmong,
  OLDEST_CHILD_AGE,
  OPTION_PRICES,
  optionNumberOf,
  toPriced,
  type Priced,
} from './prices'
import { simulate, type Terms } from './simulatedCosts'

/**
 * Coerced because the GET route reads ids from the query as text and the POST route from a JSON
 * body: "101" and 101 both become 101, so `===` with a user's id works. An absent id stays
 * undefined.
 */
const id = z.coerce.number().optional()
const source = z.strictObject({
  policy_id: id,
  user_id: id,
  user_state_id: id,
  invite_token: z.string().optional(),
  on_date: z.iso.date().optional(),
})

/**
 * Strict like `source`, so an unknown key is refused. The option's upper limit here is the number
 * of known prices; the plan's own, possibly lower, limit is checked in the handler.
 */
const simulation = source.extend({
  beneficiaries: z.array(
    z.strictObject({
      type: z.enum(['primary', 'partner', 'children']),
      age: z.int().min(0).max(120),
      primary_is_alsace_moselle: z.boolean().optional(),
      policy_option_number: z.int().min(1).max(OPTION_PRICES.length).optional(),
    }),
  ),
  include_beneficiaries: z.boolean(),
  monthly_salary_in_cents: z.int().positive().nullish(),
  health_contract_id: id,
})

/** The user ids for which each is on. */
export const frPriceSwitches = () => ({
  'salary-prices': new Set<number>(),
  'welcome-discount': new Set<number>(),
})

/**
 * A function, so that the dates are worked out at each call and not once when the module loads.
 */
export const welcomeDiscount = (): Discount => ({
  validityPeriod: { startDate: day(-30), endDate: day(60) },
  amountForPrimaryInCents: 1000,
  freeMonth: false,
  origin: 'other',
})

/**
 * What a family costs. After `POST /local/fr/members/101/switches/salary-prices` the base prices follow the salary,
 * and are ranges as long as it isn't known. After "…/switches/welcome-discount" the holder pays less for a while, and
 * `POST /local/fr/members/170/free-months` with two days makes relatives free from the one to the other.
 */
export const frPricing: Area = (world) => {
  const members = world.state(frMembers)
  const leaves = world.state(frUnpaidLeaves)
  const switches = world.state(frPriceSwitches)
  const freeMonths = world.state(frFreeMonths)

  function pricedBy(c: Context, asked: z.infer<typeof source>) {
    const me = members.me(c)
    // A policy id takes precedence over a user id. Without one, the user id must be the caller's
    // own; a request with neither ends in `forbidden`. The results of `myPolicy` and `myState`
    // aren't used.
    if (asked.policy_id) members.myPolicy(c, asked.policy_id)
    else if (asked.user_id === me.user.id) members.myState(c, asked.user_state_id)
    else forbidden()
    return {
      me,
      ...found(members.coverOf(me)),
      covered: coveredAmong(members.household(me)).map((one) => ({
        ...toPriced(one),
        optionNumber: optionNumberOf(one.profile.currentPolicy, asked.on_date),
      })),
      followsSalary: switches['salary-prices'].has(me.user.id),
    }
  }

  world.api
    .get('/health_pricing/inputs', (c) => {
      const { contract, plan, covered, followsSalary } = pricedBy(c, checked(c.req.query(), source))
      const isIndividual = contract.contracteeType === 'individual'
      const holder = covered.find(({ type }) => type === 'primary')
      const partner = covered.find(({ type }) => type === 'partner')
      // Options are numbered from 1: a plan with two options gives "1" and "2". With none the list
      // is empty and the option input is left out below.
      const optionNames = OPTION_PRICES.slice(0, plan.numberOfOptions).map((_, index) => String(index + 1))
      const currentCount = covered.filter(({ type }) => type === 'children').length
      return answer({
        bundleVersion: plan.bundleVersion,
        inputs: [
          ...(followsSalary ? [{ fieldType: 'monthly_salary', currentValue: null }] : []),
          ...(isIndividual ? [{ fieldType: 'primary_age', currentValue: holder?.age }] : []),
          ...(optionNames.length
            ? [{ fieldType: 'option', currentValue: holder?.optionNumber?.toString() ?? null, optionNames }]
            : []),
          { fieldType: 'partner_age', currentValue: partner?.age ?? null },
          {
            fieldType: 'children_age',
            ageRanges: [{ min: 0, max: OLDEST_CHILD_AGE, currentCount }],
            nthChildrenFree: plan.nthChildrenFree,
          },
          ...(isIndividual ? [{ fieldType: 'alsace_moselle', currentValue: false }] : []),
        ],
      })
    })
    .post('/health_pricing/simulation', async (c) => {
      const asked = await body(c, simulation)
      const onDate = asked.on_date ?? day()
      const { me, contract, plan, covered, followsSalary } = pricedBy(c, asked)
      const policy = me.profile?.currentPolicy
      // Whoever joins a household shares its option.
      const sharedOption = asked.include_beneficiaries ? optionNumberOf(policy, onDate) : null
      // An option given for a person wins over the shared one. With neither, it is null.
      const others = asked.beneficiaries.map(({ type, age, policy_option_number: option }) => ({
        type,
        age,
        optionNumber: option ?? sharedOption,
      }))
      // The schema accepts any option that has a price, so option 2 gets this far on a plan with
      // one option and is refused here. No option counts as 0 and passes.
      if (others.some(({ optionNumber }) => (optionNumber ?? 0) > plan.numberOfOptions))
        refuse(400, 400, 'policy_option_number: not an option of the plan')
      // A family has one holder and one partner: the one that is asked for takes the place.
      const stays = ({ type }: Priced) => type === 'children' || !others.some((other) => other.type === type)
      // With a covered holder, partner and child, asking for a partner of 40 gives holder, child
      // and the new partner. Children add up instead of replacing each other. Without
      // `include_beneficiaries` only the people sent are priced.
      const family = [...(asked.include_beneficiaries ? covered.filter(stays) : []), ...others]
      // Called for its check alone: a family without a holder goes no further, such as a lone
      // partner sent without `include_beneficiaries`.
      found(family.find(({ type }) => type === 'primary'))

      // The order in `paidBy` matters: a policy whose `aniStartOn` has been reached gives "nobody"
      // even during a covered leave. The salary is null when prices don't follow it, and "unknown"
      // when they do but none was sent. One household member with the welcome switch is enough for
      // the discount.
      const terms: Terms = {
        contract,
        numberOfOptions: plan.numberOfOptions,
        paidBy:
          policy?.aniStartOn && policy.aniStartOn <= onDate
            ? 'nobody'
            : policy && leaves.isCovered(policy.id, onDate)
              ? 'member'
              : 'member and company',
        salary: followsSalary ? (asked.monthly_salary_in_cents ?? 'unknown') : null,
        isAlsaceMoselle:
          policy?.primaryIsOnAlsaceMoselleRegime === true ||
          asked.beneficiaries.some((one) => one.primary_is_alsace_moselle),
        discount: members.household(me).some(({ user }) => switches['welcome-discount'].has(user.id))
          ? welcomeDiscount()
          : null,
        freeMonths: freeMonths.on(me.user.id, onDate),
      }
      return answer(simulate(terms, family))
    })

  world.local.post('/fr/members/:userId/free-months', async (c) => {
    const { startDate, endDate } = await body(
      c,
      z.strictObject({ startDate: z.iso.date(), endDate: z.iso.date() }),
    )
    freeMonths.give(Number(c.req.param('userId')), startDate, endDate)
    return c.json({})
  })

  // One route per key of `frPriceSwitches`, so a new switch gets its route by being added there.
  // Switching on twice changes nothing, since the ids are in a set.
  for (const [name, userIds] of Object.entries(switches))
    world.local.post(`/fr/members/:userId/switches/${name}`, (c) => {
      userIds.add(Number(c.req.param('userId')))
      return c.json({})
    })
}
