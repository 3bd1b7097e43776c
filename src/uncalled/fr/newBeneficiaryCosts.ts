// What a partner or one more child would add to the price of a month, in cents.
import type { Contract, PriceRule } from '@/api-sdk/fr/records/contract'
import type { InsuranceProfile } from '@/api-sdk/fr/records/insuranceProfile'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { isPolicyWithOption } from '@/fr-mobile/policy/policyOptions'
import {
  getOptionCost,
  type CoveredPerson,
  type OptionSettings,
} from '@/fr-mobile/pricing/household/employeeCosts'
import {
  _getPartnerTotalCost,
  add,
  isInPortability,
  type BirthDate,
  type Cost,
} from '@/fr-mobile/pricing/household/householdCosts'
import {
  _getChildTotalCost,
  getCompanyCostFor,
  getContractPrices,
  type Discounts,
  type UnpaidLeave,
} from '@/fr-mobile/pricing/household/personPrices'
import { getTotalCostsForUserAndCompany } from './householdTotals'
import { beneficiaryIsDiscounted, showDiscount } from './showDiscount'

/** What one more child would cost the member. */
export function getNewChildCostForUser(
  policy: Policy,
  contract: Contract,
  discount?: number | null,
  unpaidLeave?: UnpaidLeave,
) {
  // In portability one more child adds nothing for the member, and no price is looked up.
  if (isInPortability(policy)) return 0
  const prices = getContractPrices(contract, policy.primaryIsOnAlsaceMoselleRegime)
  // The child is priced within the household it would join: with two children on the policy, the
  // count passed is 3. The discount goes in here, before the company's share is worked out on the
  // result.
  const cost = _getChildTotalCost(prices, policy.nChildren + 1, discount, policy.hasPartner)
  return cost - getCompanyCostFor('children', cost, contract, unpaidLeave)
}

/** What a partner would cost the member. */
export function getPartnerCostForUser(
  policy: Policy,
  contract: Contract,
  birthDate: BirthDate,
  individualPriceRules?: readonly PriceRule[],
  discount?: number | null,
  unpaidLeave?: UnpaidLeave,
): Cost {
  const cost = _getPartnerTotalCost(policy, contract, birthDate, individualPriceRules, discount)
  // A cost of null or zero comes back as it is, without asking for the company's share. Otherwise
  // the member pays the rest: for 4000 cents of which the company takes 2500, that is 1500.
  return cost && cost - getCompanyCostFor('partner', cost, contract, unpaidLeave)
}

/**
 * The number of children includes the new one, while hasPartner stays as the policy has it.
 */
export const getNewChildOptionCostForUser = (optionSettings: OptionSettings, policy: Policy) =>
  isInPortability(policy)
    ? 0
    : getOptionCost('child', optionSettings, policy.nChildren + 1, policy.hasPartner)

/**
 * Passes true for the partner whatever the policy says, since the option is priced for the
 * household once the partner has joined. The number of children doesn't change.
 */
export const getNewPartnerOptionCostForUser = (optionSettings: OptionSettings, policy: Policy) =>
  isInPortability(policy) ? 0 : getOptionCost('partner', optionSettings, policy.nChildren, true)

/** Somebody who is being added. */
export interface TmpBeneficiary {
  /**
   * The pricing functions below test for 'child' and treat the other value as a partner.
   */
  type: 'partner' | 'child'
  birthDate?: string | null
}

/**
 * Only the type counts here: the birth date plays no part in what the option costs.
 */
export const getTmpBeneficiaryOptionCost = (
  optionSettings: OptionSettings,
  policy: Policy,
  { type }: TmpBeneficiary,
) =>
  type === 'child'
    ? getNewChildOptionCostForUser(optionSettings, policy)
    : getNewPartnerOptionCostForUser(optionSettings, policy)

/**
 * Each kind takes its own amount from the discounts, amountForChildren or amountForPartner. The
 * birth date and the individual price rules are used for a partner only. With null discounts the
 * amount is undefined, which is how getTmpBeneficiaryCostDetail asks for the cost without a
 * discount.
 */
export const getTmpBeneficiaryCost = (
  policy: Policy,
  contract: Contract,
  { type, birthDate }: TmpBeneficiary,
  individualPriceRules?: readonly PriceRule[],
  discounts?: Discounts,
  unpaidLeave?: UnpaidLeave,
) =>
  type === 'child'
    ? getNewChildCostForUser(policy, contract, discounts?.amountForChildren, unpaidLeave)
    : getPartnerCostForUser(
        policy,
        contract,
        birthDate,
        individualPriceRules,
        discounts?.amountForPartner,
        unpaidLeave,
      )

/** What the household would cost with one more person. The sums after the discount leave the option out. */
export function getTmpBeneficiaryTotalCost(
  { type, birthDate = null }: TmpBeneficiary,
  policy: Policy,
  contract: Contract,
  optionSettings: OptionSettings,
  beneficiaries: readonly CoveredPerson[],
  individualPriceRules?: readonly PriceRule[],
  discounts?: Discounts,
  unpaidLeave?: UnpaidLeave,
) {
  // Takes the place of a covered person who has no record yet: id 0, and null for the name and
  // number that aren't asked for here.
  const newcomer = { id: 0, type, birthDate, firstName: null, ssn: null, isEnded: false }
  // Both runs share everything but the discount and the option. The beneficiaries are copied into
  // a new array, so the caller's list keeps its length.
  const totalsWith = (discount: Discounts, option: OptionSettings) =>
    getTotalCostsForUserAndCompany(
      [...beneficiaries, newcomer],
      contract,
      policy,
      individualPriceRules,
      discount,
      option,
      unpaidLeave,
    )
  // The option's cost is taken from this run, as the discounted one is given no option settings.
  const { individualCost, companyCost, optionCost } = totalsWith(null, optionSettings)
  const discounted = totalsWith(discounts, null)
  // A company cost of null counts as nothing in both totals, but is returned as null in its own
  // field.
  return {
    individualCost,
    companyCost,
    optionCost,
    totalCost: add(individualCost, companyCost ?? 0),
    individualCostWithDiscount: discounted.individualCost,
    companyCostWithDiscount: discounted.companyCost,
    totalCostWithDiscount: add(discounted.individualCost, discounted.companyCost ?? 0),
  }
}

/**
 * Prices the newcomer alone, where getTmpBeneficiaryTotalCost prices the whole household. Take a
 * cost of 3000, an option at 500 and a discounted cost of 2000. If the policy has the option, the
 * totals are 3500, and 2500 with the discount. If it doesn't, they are 3000 and 2000, while
 * tmpBeneficiaryTotalCostWithOption is 3500 in both cases.
 */
export function getTmpBeneficiaryCostDetail(
  tmpBeneficiary: TmpBeneficiary,
  policy: Policy,
  contract: Contract,
  optionSettings: OptionSettings,
  individualPriceRules?: readonly PriceRule[],
  discounts?: Discounts,
  unpaidLeave?: UnpaidLeave,
) {
  const withOption = isPolicyWithOption(policy, optionSettings)
  const costAfter = (discount: Discounts) =>
    getTmpBeneficiaryCost(policy, contract, tmpBeneficiary, individualPriceRules, discount, unpaidLeave)
  const cost = costAfter(null)
  // Worked out even for a policy without the option, because tmpBeneficiaryTotalCostWithOption
  // needs it.
  const optionCost = getTmpBeneficiaryOptionCost(optionSettings, policy, tmpBeneficiary)
  return {
    tmpBeneficiaryCost: cost,
    tmpBeneficiaryOptionCost: optionCost,
    tmpBeneficiaryTotalCost: withOption ? add(cost, optionCost) : cost,
    tmpBeneficiaryTotalCostWithOption: add(cost, optionCost),
    tmpBeneficiaryTotalCostWithDiscount: add(costAfter(discounts), withOption ? optionCost : 0),
  }
}

/** What a member reads before adding a partner or a child. */
export function getAddBeneficiaryInformations(
  policy: Policy,
  optionSettings: OptionSettings,
  contract: Contract,
  discounts: Discounts,
  member: Pick<InsuranceProfile, 'currentEnrollmentType' | 'lastEnrollmentType'>,
  partnerForm: { birthDate?: string | null },
  individualPriceRules?: readonly PriceRule[],
  unpaidLeave?: UnpaidLeave,
) {
  // Decides for the partner and the child together whether discounted prices may be given; the two
  // flags below then decide for each.
  const showDiscountInfo = showDiscount(policy, contract, discounts, member)
  const withOption = isPolicyWithOption(policy, optionSettings)
  // Only the discount varies from call to call: 0 for the full price, the amount in discounts for
  // the reduced one.
  const childCostAfter = (discount: number | null | undefined) =>
    getNewChildCostForUser(policy, contract, discount, unpaidLeave)
  // The birth date is whatever the form holds at that moment, possibly none.
  const partnerCostAfter = (discount: number | null | undefined) =>
    getPartnerCostForUser(
      policy,
      contract,
      partnerForm.birthDate,
      individualPriceRules,
      discount,
      unpaidLeave,
    )

  // Zero without the option, so that the sums below can add it in either case.
  const childOptionCost = withOption ? getNewChildOptionCostForUser(optionSettings, policy) : 0
  const partnerOptionCost = withOption ? getNewPartnerOptionCostForUser(optionSettings, policy) : 0
  // The discount is weighed against what the member would pay in full, with the company's share
  // already taken off.
  const childIsDiscounted = beneficiaryIsDiscounted(discounts?.amountForChildren, childCostAfter(0))
  const partnerIsDiscounted = beneficiaryIsDiscounted(discounts?.amountForPartner, partnerCostAfter(0))
  // The discount lowers the cost of the cover and not that of the option. For a child at 1655 with
  // an option at 300, and 1155 once discounted, the prices are 1955 and 1455. A discounted price
  // is null unless showDiscountInfo and the flag of that person both hold.
  return {
    showDiscountInfo,
    discountEndMonth: discounts ? discounts.endMonth : false,
    childIsDiscounted,
    partnerIsDiscounted,
    newChildCostWithOption: add(childCostAfter(0), childOptionCost),
    partnerCostWithOption: add(partnerCostAfter(0), partnerOptionCost),
    newChildCostWithDiscountWithOption:
      showDiscountInfo && childIsDiscounted
        ? add(childCostAfter(discounts?.amountForChildren), childOptionCost)
        : null,
    partnerCostWithDiscountWithOption:
      showDiscountInfo && partnerIsDiscounted
        ? add(partnerCostAfter(discounts?.amountForPartner), partnerOptionCost ?? 0)
        : null,
    nthChildrenFree: contract.priceRules?.nthChildrenFree ?? null,
  }
}
