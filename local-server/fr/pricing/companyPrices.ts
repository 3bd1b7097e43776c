/*
 * Answers with what one holder, one partner and one child would cost under a company's contract.
 * The three are invented and go through the same simulation as real households, with the base
 * price alone and no options. Two switches, set by user, decide whether the salary counts and
 * whether the welcome discount applies.
 */
import { z } from 'zod'
import { answer, checked, refuse } from '../../http'
import type { Area } from '../../world'
import { frMembers } from '../members'
import type { Priced } from './prices'
import { simulate } from './simulatedCosts'
import { frPriceSwitches, welcomeDiscount } from './simulation'

/**
 * Strict, so on_date has to be listed to be accepted, though the handler reads the salary alone.
 */
const question = z.strictObject({
  on_date: z.iso.date().optional(),
  monthly_salary_in_cents: z.coerce.number().int().positive().optional(),
})

/**
 * The age plays no part in a company's prices. The only child has rank 1, and is free only if
 * children are free from the first on.
 */
const oneOfEach = (['primary', 'partner', 'children'] as const).map((type): Priced => ({
  type,
  age: 0,
  optionNumber: null,
}))
const NOTHING = Object.fromEntries(
  ['employee', 'company', 'total'].flatMap((payer) => [
    [`${payer}CostInCents`, 0],
    [`${payer}CostAfterDiscountInCents`, 0],
  ]),
)

/**
 * A price range has keys ending in Min and Max, so the plain key is there only for a fixed price.
 */
const toPrice = (amounts: object = NOTHING) => ({ ...amounts, isFixedAmount: 'totalCostInCents' in amounts })

/** A company's price list, and its share of each price. */
export const frCompanyPrices: Area = (world) => {
  const members = world.state(frMembers)
  const switches = world.state(frPriceSwitches)

  world.api.get('/contracts/:contractId{\\d+}/company_pricing', (c) => {
    const { monthly_salary_in_cents: salary } = checked(c.req.query(), question)
    const contract = members.myContract(c)
    const participation = contract.currentParticipationPerBeneficiary
    if (!participation) return refuse(400, 400, 'Not a company’s contract')

    const { id } = members.me(c).user
    // With the salary switch on and no salary given, the prices come back as ranges.
    const { base } = simulate(
      {
        contract,
        numberOfOptions: 0,
        paidBy: 'member and company',
        salary: switches['salary-prices'].has(id) ? (salary ?? 'unknown') : null,
        isAlsaceMoselle: false,
        discount: switches['welcome-discount'].has(id) ? welcomeDiscount() : null,
        freeMonths: null,
      },
      oneOfEach,
    )
    return answer({
      base: {
        primary: toPrice(base.primary),
        partner: toPrice(base.partner),
        children: toPrice(base.children[0]),
        family: toPrice(),
      },
      participation: { ...participation, family: participation.partner },
    })
  })
}
