import type { Id } from '@/api-sdk/core'
import type { DirectBillingSettings } from '@/api-sdk/fr/individual/directBilling'
import { toBeneficiaryType } from '@/api-sdk/fr/individual/contractHelpers'
import type { BillingIban } from '@/api-sdk/fr/individual/paymentMethods'
import type { Simulation } from '@/api-sdk/fr/insurance/healthPricing'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { getAge } from '@/foundation/dates'
import { isDefined } from '@/foundation/isDefined'
import type { BaseAndOptionsCosts } from '../../../pricing/BaseAndOptionsCosts'
import { BeneficiarySpecFactory } from '../../../pricing/beneficiarySpecs'
import { findNewBeneficiaryCost, type Cost } from '../../../pricing/Cost'
import type { TmpBeneficiary } from '../../../store/tmpBeneficiary'

/** What the new person would cost, and how the member pays. */
export interface Offer {
  /** The day whose prices these are. */
  pricedOn: string
  policy: Policy
  /** The base and the policy's option. */
  cost: Cost
  /** What the member pays once the first discount has ended, or the option has changed, and the last day before each. */
  later?: { lastDay: string; price: string }[]
  /** What the option adds, if the policy has one. */
  optionCost?: Cost
  settings: DirectBillingSettings
  /** The member pays the base price through a contract of their own, not by the payslip or for a leave. */
  isBilled: boolean
  /** The account that is debited, if the member has one. */
  account: BillingIban | null
  /** A part of the price is taken from that account, and its mandate has to be signed first. */
  needsSignature: boolean
}

/** Asks for the price of one more person, at the age that they have on that day. */
export function simulationOf(
  policyId: Id | undefined,
  { type, birthDate }: Pick<TmpBeneficiary, 'type' | 'birthDate'>,
  onDate: string,
): Simulation {
  const isKnown = type && birthDate
  const specOf = BeneficiarySpecFactory.buildBeneficiarySpec
  return {
    costsSource: { policyId },
    beneficiaries: isKnown ? [specOf(getAge(birthDate, onDate), toBeneficiaryType(type))] : [],
    includeBeneficiaries: true,
    onDate,
  }
}

/** Nothing for a price that is a range: it can't be charged. */
export function newcomerCostsIn({ beneficiaries }: BaseAndOptionsCosts) {
  try {
    const cost = findNewBeneficiaryCost(beneficiaries.map(({ totalCost }) => totalCost))
    const options = beneficiaries.map(({ activeOption }) => activeOption).filter(isDefined)
    return cost && { cost, optionCost: findNewBeneficiaryCost(options) }
  } catch {
    return undefined
  }
}
