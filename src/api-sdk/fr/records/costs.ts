import { ifMissing, orElse, orFalse, wholeList, type FieldShapes } from '../../core/shape'
import type { DiscountOrigin, PriceStructureCategory } from '../enums/contracts'

// All amounts are whole cents.

export interface DiscountAmounts {
  amountForPrimaryInCents?: number | null
  amountForPartnerInCents?: number | null
  amountForChildrenInCents?: number | null
  amountForPrimaryPriceBracketInCents?: number | null
  freeMonth: boolean
}

export interface Discount extends DiscountAmounts {
  /** Both days are included. */
  validityPeriod: { startDate: string; endDate: string | null }
  origin: DiscountOrigin
}

export type Payer = 'employee' | 'company' | 'total'
export type AmountName = `${Payer}Cost${'' | 'AfterDiscount'}InCents${'' | 'Min' | 'Max'}`

/**
 * An employee's price has the amounts of all three payers, as bounds when it follows the salary.
 * An individual's has the total alone.
 */
export type CostAmounts = Partial<Record<AmountName, number>> & { salaryRate?: number | null }

/** A line of a company's price list. One that isn't fixed follows the salary, and has bounds. */
export type BeneficiaryEntryPrice = CostAmounts & { isFixedAmount: boolean }

export interface PricingRuleInfo {
  priceStructureCategory?: PriceStructureCategory | null
  minAgeIncluded?: number | null
  maxAgeIncluded?: number | null
  nthChildrenFree?: number | null
}

export interface BeneficiaryEntryCost extends CostAmounts {
  fullName: string | null
  userId: number | null
  /** Null for somebody who is only simulated. */
  enrollmentId: number | null
  beneficiaryAge: number | null
  discounts: Discount[]
  pricingRule: { price: { currency: string }; pricingType: string; extraInfo: PricingRuleInfo }
  /** In the groups of options. */
  isActiveOnPolicy?: boolean
  /** On the holder's entry in the base. */
  beneficiaryPrimaryIsAlsaceMoselle?: boolean
}

export interface BeneficiaryCostEntries {
  primary?: BeneficiaryEntryCost | null
  partner?: BeneficiaryEntryCost | null
  children: BeneficiaryEntryCost[]
  total: CostAmounts
}

export type BaseCostEntries = BeneficiaryCostEntries & { primary: BeneficiaryEntryCost }

export interface SimulatedHealthCosts {
  /** "company" for an employer's contract. */
  kind?: string
  base: BaseCostEntries
  alsaceMoselle?: BaseCostEntries | null
  options: BeneficiaryCostEntries[]
  activeOption?: BeneficiaryCostEntries | null
  baseAndOptionTotalCost: CostAmounts
  alsaceMoselleAndOptionTotalCost?: CostAmounts | null
}

const PAYERS = ['employee', 'company', 'total'] as const
const amountNames = PAYERS.flatMap((payer) =>
  (['', 'AfterDiscount'] as const).flatMap((discounted) =>
    (['', 'Min', 'Max'] as const).map((bound) => `${payer}Cost${discounted}InCents${bound}` as const),
  ),
)
/** Which amounts an entry must have depends on its kind: they are checked when a cost is built from it. */
export const amountsShape: FieldShapes<CostAmounts> = Object.fromEntries(
  [...amountNames, 'salaryRate'].map((name) => [`${name}?`, 'number']),
)

const entryShape: FieldShapes<BeneficiaryEntryCost> = {
  ...amountsShape,
  'fullName?': 'string',
  'enrollmentId?': 'number',
  'beneficiaryAge?': 'number',
  discounts: ifMissing(
    wholeList({
      validityPeriod: { startDate: 'string', 'endDate?': 'string' },
      origin: 'string',
      'amountForPrimaryInCents?': 'number',
      'amountForPartnerInCents?': 'number',
      'amountForChildrenInCents?': 'number',
      'amountForPrimaryPriceBracketInCents?': 'number',
      freeMonth: orFalse,
    }),
    [],
  ),
  pricingRule: {
    price: { currency: 'string' },
    pricingType: 'string',
    extraInfo: orElse(
      { 'minAgeIncluded?': 'number', 'maxAgeIncluded?': 'number', 'nthChildrenFree?': 'number' },
      {},
    ),
  },
}
const groupShape = {
  'partner?': entryShape,
  children: ifMissing(wholeList(entryShape), []),
  total: amountsShape,
}
const baseShape = { ...groupShape, primary: entryShape }
const optionShape = { ...groupShape, 'primary?': entryShape }

export const simulatedHealthCostsShape: FieldShapes<SimulatedHealthCosts> = {
  base: baseShape,
  'alsaceMoselle?': baseShape,
  options: ifMissing(wholeList(optionShape), []),
  'activeOption?': optionShape,
  baseAndOptionTotalCost: amountsShape,
  'alsaceMoselleAndOptionTotalCost?': amountsShape,
}
