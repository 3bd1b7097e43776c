import type { Contract } from '@/api-sdk/fr/records/contract'
import type { InsuranceProfile } from '@/api-sdk/fr/records/insuranceProfile'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { isPrimary } from '@/fr-mobile/policy/enrollment'
import type { Discounts } from '@/fr-mobile/pricing/household/personPrices'

/** Whether somebody who adds a relative reads the price after the discount. */
export const showDiscount = (
  policy: Pick<Policy, 'aniStartOn'> | null | undefined,
  { currentParticipation, priceRules }: Pick<Contract, 'currentParticipation' | 'priceRules'>,
  discounts: Discounts,
  member: Pick<InsuranceProfile, 'currentEnrollmentType' | 'lastEnrollmentType'>,
) =>
  !!discounts &&
  !policy?.aniStartOn &&
  isPrimary(member) &&
  (currentParticipation ?? 0) < 100 &&
  (discounts.amountForPrimaryPriceBracket === 0 || priceRules?.ageBracket !== '18_35')

export const beneficiaryIsDiscounted = (amount: number | null | undefined, cost: number | null | undefined) =>
  Boolean(amount && cost)
