import { mutation, query, url, type Id } from '../../core/endpoints'
import { QueryKeyTag } from '../keys'

/** When the member last had glasses. */
export const GlassesRenewalEligibilityChoice = {
  LessThan2Years: 'less_than_2_years',
  MoreThan2Years: 'more_than_2_years',
  FirstTime: 'first_time',
  Unknown: 'unknown',
} as const
export type GlassesRenewalEligibilityChoice =
  (typeof GlassesRenewalEligibilityChoice)[keyof typeof GlassesRenewalEligibilityChoice]

const RENEWAL = 'useGlassesRenewalEligibilityQuery'

const renewalChoice = (insuranceProfileId: Id) =>
  url<{
    userChoice: GlassesRenewalEligibilityChoice | null
  }>`/insurance_profiles/${insuranceProfileId}/glasses_renewal_eligibility_choice`

export const useGlassesRenewalEligibilityQuery = query((insuranceProfileId: Id) => ({
  key: [RENEWAL, { insuranceProfileId }],
  get: renewalChoice(insuranceProfileId),
  shape: { 'userChoice?': 'string' },
}))

interface RenewalAnswer {
  insuranceProfileId: Id
  userChoice: GlassesRenewalEligibilityChoice
}

export const useGlassesRenewalEligibilityMutation = mutation({
  ifLost: 'again',
  // This route takes camelCase.
  send: ({ insuranceProfileId, userChoice }: RenewalAnswer, { api }) =>
    api.post(renewalChoice(insuranceProfileId), { userChoice }),
  refresh: () => [[RENEWAL]],
  waits: true,
})

export const useInsuranceProfileEyewearEligibilityQuery = query((insuranceProfileId: Id) => ({
  key: [QueryKeyTag.InsuranceApi, { insuranceProfileId }, 'eyewearEligibility'],
  get: url`/insurance_profiles/${insuranceProfileId}/eyewear_eligibility`,
  rule: 'fixed',
}))

export const useInsuranceProfileEyewearOrdersQuery = query((insuranceProfileId: Id) => ({
  key: [QueryKeyTag.InsuranceApi, { insuranceProfileId }, 'eyewearOrders'],
  get: url<unknown[]>`/insurance_profiles/${insuranceProfileId}/eyewear_orders`,
  shape: ['unknown'],
  rule: 'fixed',
}))

export const useInsuranceProfileContactLensOrdersQuery = query((insuranceProfileId: Id) => ({
  key: [QueryKeyTag.InsuranceApi, { insuranceProfileId }, 'contactLensOrders'],
  get: url<unknown[]>`/insurance_profiles/${insuranceProfileId}/contact_lens_orders`,
  shape: ['unknown'],
  rule: 'fixed',
}))
