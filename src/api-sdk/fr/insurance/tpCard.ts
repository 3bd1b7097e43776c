import { mutation, orNull, query, url, type Id } from '../../core'
import type { PhysicalTpCardNonEligibilityReason } from '../enums/tpCard'
import {
  insuranceProfileShape,
  tpCardShape,
  type InsuranceProfile,
  type TpCard,
} from '../records/insuranceProfile'

export interface TpCardEligibility {
  isEligible: boolean
  reason: PhysicalTpCardNonEligibilityReason | null
}

export const useInsuranceProfileTpCardEligibilityQuery = query((insuranceProfileId: Id) => ({
  key: ['useInsuranceProfileTpCardEligibilityQuery', { insuranceProfileId }],
  get: url<TpCardEligibility>`/insurance_profiles/${insuranceProfileId}/tp_card_eligibility`,
  shape: { isEligible: 'boolean', 'reason?': 'string' },
  rule: 'fixed',
}))

export const useInsuranceProfileTpCardsQuery = query((insuranceProfileId: Id) => ({
  key: ['useTpCardHistory', { insuranceProfileId }],
  get: url<TpCard[]>`/insurance_profiles/${insuranceProfileId}/tp_cards`,
  shape: [tpCardShape],
}))

/** Fails for a user without an insurance profile. */
export const useLatestTpCardQuery = query((userId: Id) => ({
  key: ['useLatestTpCardQuery', { userId }, 'latestTpCardQuery'],
  get: url<{ insuranceProfile: InsuranceProfile }>`/users/${userId}`,
  expands: ['insurance_profile.latest_tp_card'],
  shape: { insuranceProfile: insuranceProfileShape },
  pick: (user) => user.insuranceProfile.latestTpCard,
  pickedShape: orNull(tpCardShape),
}))

/** The saved cache knows this key by its first two elements. */
export const useInsuranceProfileTpCardValidityOnAlmerysQuery = query((insuranceProfileId: Id) => ({
  key: ['useInsuranceProfileTpCardValidityOnAlmerysQuery', 'tpCardValidityOnAlmerys', { insuranceProfileId }],
  get: url`/insurance_profiles/${insuranceProfileId}/tp_card_validity_on_almerys`,
  shape: 'unknown',
}))

export const usePolicyTpCardValidityOnAlmerysQuery = query((policyId: Id) => ({
  key: ['usePolicyTpCardValidityOnAlmerysQuery', 'tpCardValidityOnAlmerys', { policyId }],
  get: url`/policies/${policyId}/tp_card_validity_on_almerys`,
  shape: 'unknown',
}))

export const useResendTpCardMutation = mutation({
  send: ({ insuranceProfileId }: { insuranceProfileId: Id }, { api }) =>
    api.post('/tp_cards/resend_tp_card', { insurance_profile_id: insuranceProfileId }),
  refresh: 'all',
  waits: true,
})
