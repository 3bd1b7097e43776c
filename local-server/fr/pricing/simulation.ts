import type { Context } from 'hono'
import { z } from 'zod'
import type { Contract } from '../../../src/api-sdk/fr/records/contract'
import { answer, body, checked, found } from '../../http'
import { forbidden, type Area } from '../../world'
import type { Cover } from '../employers'
import { frMembers, toBeneficiary } from '../members'
import {
  basePrice,
  coveredAmong,
  OLDEST_CHILD_AGE,
  OPTION_PRICES,
  toPriced,
  type Price,
  type Priced,
} from './prices'

const id = z.coerce.number().optional()
const source = z.strictObject({
  policy_id: id,
  user_id: id,
  user_state_id: id,
  invite_token: z.string().optional(),
  on_date: z.iso.date().optional(),
})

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
  monthly_salary_in_cents: z.int().nullish(),
  health_contract_id: id,
})

const FIXED = { '': 1 }
/** A price that follows the salary lies between these multiples of the listed one. */
const BY_SALARY = { Min: 0.5, Max: 1.5 }

function amountsOf(prices: Price[], bounds: Record<string, number>) {
  const sum = (part: keyof Price) => prices.reduce((cents, price) => cents + price[part], 0)
  const shares = { employee: sum('total') - sum('company'), company: sum('company'), total: sum('total') }
  return Object.fromEntries(
    Object.entries(shares).flatMap(([payer, cents]) =>
      Object.entries(bounds).flatMap(([bound, factor]) =>
        ['', 'AfterDiscount'].map((when) => [
          `${payer}Cost${when}InCents${bound}`,
          Math.round(cents * factor),
        ]),
      ),
    ),
  )
}

function personOf({ covered, age, type }: Priced, { priceRules }: Contract) {
  const extraInfo = {
    priceStructureCategory: 'per_beneficiary',
    nthChildrenFree: priceRules?.nthChildrenFree,
  }
  return {
    fullName: covered?.user.normalizedFullName ?? null,
    userId: covered?.user.id ?? null,
    enrollmentId: covered ? toBeneficiary(covered).id : null,
    beneficiaryAge: age,
    discounts: [],
    pricingRule: { price: { currency: 'EUR' }, pricingType: type, extraInfo },
  }
}

const inOption =
  (number: number) =>
  ({ type }: Priced): Price => ({ total: OPTION_PRICES[number - 1]?.[type] ?? 0, company: 0 })

function simulate({ contract, plan }: Cover, family: Priced[], baseBounds: Record<string, number>) {
  const inBase = (person: Priced) => basePrice(contract, person, family)

  function group(people: Priced[], priceOf: (person: Priced) => Price) {
    const isOption = priceOf !== inBase
    const bounds = isOption ? FIXED : baseBounds
    const entries = (type: Priced['type']) =>
      people
        .filter((person) => person.type === type)
        .map((person) => ({
          ...personOf(person, contract),
          ...amountsOf([priceOf(person)], bounds),
          ...(isOption && { isActiveOnPolicy: person.optionNumber !== null }),
        }))
    return {
      primary: entries('primary').at(-1),
      partner: entries('partner').at(-1),
      children: entries('children'),
      total: amountsOf(people.map(priceOf), bounds),
    }
  }

  const withOption = family.filter(({ optionNumber }) => optionNumber !== null)
  const inOwnOption = (person: Priced) => inOption(person.optionNumber ?? 0)(person)
  return {
    kind: contract.contracteeType,
    base: group(family, inBase),
    options: OPTION_PRICES.slice(0, plan.numberOfOptions).map((_, index) =>
      group(family, inOption(index + 1)),
    ),
    activeOption: withOption.length ? group(withOption, inOwnOption) : null,
    baseAndOptionTotalCost: amountsOf([...family.map(inBase), ...withOption.map(inOwnOption)], baseBounds),
  }
}

/** What a family costs. After `POST /local/fr/members/101/switches/salary-prices` the base prices are ranges. */
export const frPricing: Area = (world) => {
  const members = world.state(frMembers)
  const pricedBySalary = new Set<string>()

  function pricedBy(c: Context, asked: z.infer<typeof source>) {
    const me = members.me(c)
    if (asked.policy_id) members.myPolicy(c, asked.policy_id)
    else if (asked.user_id === me.user.id) members.myState(c, asked.user_state_id)
    else forbidden()
    return { me, ...found(members.coverOf(me)), covered: coveredAmong(members.household(me)).map(toPriced) }
  }

  world.api
    .get('/health_pricing/inputs', (c) => {
      const { me, plan, covered } = pricedBy(c, checked(c.req.query(), source))
      const ageOf = (type: Priced['type']) => covered.find((one) => one.type === type)?.age ?? null
      const option = me.profile?.currentPolicy?.optionContract?.optionNumber
      const currentCount = covered.filter(({ type }) => type === 'children').length
      return answer({
        bundleVersion: plan.bundleVersion,
        inputs: [
          { fieldType: 'option', currentValue: option ? String(option) : null },
          { fieldType: 'partner_age', currentValue: ageOf('partner') },
          { fieldType: 'children_age', ageRanges: [{ min: 0, max: OLDEST_CHILD_AGE, currentCount }] },
        ],
      })
    })
    .post('/health_pricing/simulation', async (c) => {
      const asked = await body(c, simulation)
      const { me, contract, plan, covered } = pricedBy(c, asked)
      const others = asked.beneficiaries.map(({ type, age, policy_option_number: option }) => ({
        type,
        age,
        optionNumber: option ?? null,
      }))
      // A family has one holder and one partner: the one that is asked for takes the place.
      const stays = ({ type }: Priced) => type === 'children' || !others.some((other) => other.type === type)
      const family = [...(asked.include_beneficiaries ? covered.filter(stays) : []), ...others]
      found(family.find(({ type }) => type === 'primary'))
      const bounds = pricedBySalary.has(String(me.user.id)) ? BY_SALARY : FIXED
      return answer(simulate({ contract, plan }, family, bounds))
    })

  world.local.post('/fr/members/:userId/switches/salary-prices', (c) => {
    pricedBySalary.add(c.req.param('userId'))
    return c.json({})
  })
}
