/*
 * Reads what a contract costs and the inputs behind that price, along with the prices of coverage
 * modules and collective agreements. The company pricing arrives with its participation rates as
 * text; it is checked in that form, turned into numbers by `pick`, and checked again. A salary of
 * 0 is sent as `null`, like a missing one, though the key tells the two apart.
 */
import { query, search, url, type Id } from '../../core'
import { orElse, type AnyShape } from '../../core/shape'
import { amountsShape, type BeneficiaryEntryPrice } from '../records/costs'

type PerBeneficiary<Value> = Record<'primary' | 'partner' | 'children' | 'family', Value>

/**
 * `Rate` is `string` for the server's answer and `number` for what the hook gives.
 */
export interface CompanyPricing<Rate = number> {
  /** The price list. */
  base: PerBeneficiary<BeneficiaryEntryPrice>
  /** The employer's share, in percent. */
  participation: PerBeneficiary<Rate>
}

/**
 * `parseFloat` reads the number at the start of the text, so "62.5" gives 62.5, while an empty
 * text gives `NaN`. That throws here, because a `NaN` would otherwise spread silently through
 * every sum made with it.
 */
function toRate(text: string) {
  const rate = Number.parseFloat(text)
  if (Number.isNaN(rate)) throw new Error('A participation rate is missing')
  return rate
}

/**
 * The `const` parameter keeps a shape such as 'string' as that literal type instead of widening
 * it.
 */
const perBeneficiary = <const Value extends AnyShape>(shape: Value) => ({
  primary: shape,
  partner: shape,
  children: shape,
  family: shape,
})
const baseShape = perBeneficiary({ ...amountsShape, isFixedAmount: orElse('boolean', true) })

interface OnDate {
  contractId: Id | null | undefined
  onDate?: string
}

// The contract's id goes into the paths as text, since 0 is an id here.

export const useContractCompanyPricingQuery = query(
  ({ contractId, onDate, monthlySalaryInCents }: OnDate & { monthlySalaryInCents?: number | null }) => ({
    // With another salary, it is another price.
    key: [{ contractId, onDate, monthlySalaryInCents }],
    get: search(url<CompanyPricing<string>>`/contracts/${contractId?.toString()}/company_pricing`, {
      on_date: onDate,
      monthly_salary_in_cents: monthlySalaryInCents || null,
    }),
    shape: { base: baseShape, participation: perBeneficiary('string') },
    // The four rates are replaced one by one after the spread; the price list goes through
    // untouched.
    pick: ({ participation, ...pricing }): CompanyPricing => ({
      ...pricing,
      participation: {
        ...participation,
        primary: toRate(participation.primary),
        partner: toRate(participation.partner),
        children: toRate(participation.children),
        family: toRate(participation.family),
      },
    }),
    pickedShape: { base: baseShape, participation: perBeneficiary('number') },
  }),
)

/**
 * The policy is part of the key as well as of the request, so two policies of one contract don't
 * share an answer.
 */
export const useContractPricingInputsQuery = query(
  ({ contractId, onDate, policyId }: OnDate & { policyId?: Id | null }) => ({
    key: [{ contractId, onDate }, 'pricingInputs', { policyId }],
    get: search(url`/contracts/${contractId?.toString()}/pricing_inputs`, {
      on_date: onDate,
      policy_id: policyId,
    }),
  }),
)

export const useCompanyHealthCoverageModulePriceQuery = query((id: Id) => ({
  key: ['CompanyHealthCoverageModulePriceQuery', id],
  get: url`/prices/company_health_coverage_module_prices/${id}`,
}))

export const useCcnCollectiveAgreementsForSelfServe = query((ccnCode: Id) => ({
  key: ['useCcnCollectiveAgreementsForSelfServe', { ccnCode }],
  get: url`/ccn_collective_agreement/for_self_serve/${ccnCode}`,
}))
