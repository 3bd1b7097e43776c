/*
 * Turns the fields of a pricing form into the list of people to price. The loosely typed fields
 * are first read into one state object, and the builders then make specs from that state alone,
 * with a default age where an adult has none. The mode counts twice: "pricing" takes one child per
 * age range and includes a partner in any case, "simulation" takes the entered counts and a
 * partner only when an age was entered.
 */
import type { BeneficiaryType } from '@/api-sdk/fr/enums/contracts'
import type {
  BeneficiarySpec,
  HealthPricingInputs,
  PricingInputField,
} from '@/api-sdk/fr/insurance/healthPricing'

/** "simulation" prices what the member has entered, "pricing" one person of each kind. */
export type PricingMode = 'simulation' | 'pricing'

const DEFAULT_ADULT_AGE = 42

function buildPricingInputInternalState(inputs: PricingInputField[], mode: PricingMode) {
  const field = (type: string) => inputs.find(({ fieldType }) => fieldType === type)
  // A missing field, an empty one, 0 and text that is no number all end as null.
  const number = (type: string) => Number(field(type)?.currentValue) || null
  const optionName = field('option')?.currentValue
  // Unlike the other ages, 0 is kept here, because a partner age that isn't null is what tells
  // that there is a partner. Such a partner is then priced at the default age of 42.
  const partnerAge = field('partner_age')?.currentValue
  return {
    isAlsaceMoselle: Boolean(field('alsace_moselle')?.currentValue),
    optionName: optionName ? String(optionName) : null,
    monthlySalaryInCents: number('monthly_salary'),
    retirementYear: number('retirement_year'),
    primaryAge: number('primary_age'),
    partnerAge: typeof partnerAge === 'number' ? partnerAge : null,
    childrenAge: (field('children_age')?.ageRanges ?? []).map(({ min, max, currentCount }) => ({
      minAge: min,
      maxAge: max,
      count: mode === 'pricing' ? 1 : currentCount,
    })),
  }
}

export type PricingInputInternalState = ReturnType<typeof buildPricingInputInternalState>
export const PricingInputInternalStateFactory = { buildPricingInputInternalState }

function specOf(state: PricingInputInternalState, type: BeneficiaryType, age: number): BeneficiarySpec {
  // The option name is used as a number: "2" gives option 2. Null becomes 0 and other text NaN,
  // and for both the key is left out of the spec.
  const policyOptionNumber = Number(state.optionName)
  return {
    type,
    age,
    primaryIsAlsaceMoselle: state.isAlsaceMoselle,
    ...(policyOptionNumber ? { policyOptionNumber } : {}),
  }
}

export const BeneficiarySpecFactory = {
  buildBeneficiarySpec: (age: number, type: BeneficiaryType): BeneficiarySpec => ({ type, age }),
  buildPrimary: (state: PricingInputInternalState) =>
    specOf(state, 'primary', state.primaryAge || DEFAULT_ADULT_AGE),
  buildPartners: (state: PricingInputInternalState) => [
    specOf(state, 'partner', state.partnerAge || DEFAULT_ADULT_AGE),
  ],
  // Each child gets the lowest age of its range: a range from 0 to 17 with a count of 2 gives two
  // children aged 0.
  buildChildren: (state: PricingInputInternalState) =>
    state.childrenAge.flatMap(({ minAge, count }) =>
      Array.from({ length: count }, () => specOf(state, 'children', minAge)),
    ),
  buildFamily: (state: PricingInputInternalState, hasPartner: boolean) => [
    BeneficiarySpecFactory.buildPrimary(state),
    ...(hasPartner ? BeneficiarySpecFactory.buildPartners(state) : []),
    ...BeneficiarySpecFactory.buildChildren(state),
  ],
  // Without any inputs the list is empty; the default adult stands in only once a form has fields.
  buildBeneficiarySpecs(mode: PricingMode, pricingInputs?: HealthPricingInputs): BeneficiarySpec[] {
    if (!pricingInputs?.inputs.length) return []
    const state = buildPricingInputInternalState(pricingInputs.inputs, mode)
    return BeneficiarySpecFactory.buildFamily(state, mode === 'pricing' || state.partnerAge !== null)
  },
}

/** Minus infinity when the contract names no ages. */
export const findMaxChildAge = ({ inputs }: HealthPricingInputs) =>
  Math.max(
    ...inputs
      .filter(({ fieldType }) => fieldType === 'children_age')
      .flatMap(({ ageRanges }) => (ageRanges ?? []).map(({ max }) => max)),
  )
