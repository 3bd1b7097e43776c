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

const cardsOf = (insuranceProfileId: Id) => url<TpCard[]>`/insurance_profiles/${insuranceProfileId}/tp_cards`

export const useInsuranceProfileTpCardsQuery = query((insuranceProfileId: Id) => ({
  key: ['useTpCardHistory', { insuranceProfileId }],
  get: cardsOf(insuranceProfileId),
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

/** Orders a card of plastic. The latest one then begins anew, or another is listed. */
export const useResendTpCardMutation = mutation({
  send: ({ insuranceProfileId }: { insuranceProfileId: Id }, { api }) =>
    api.post('/tp_cards/resend_tp_card', { insurance_profile_id: insuranceProfileId }),
  ifLost: {
    compare: async ({ insuranceProfileId }, { api }) =>
      (await api.get(cardsOf(insuranceProfileId))).map(({ id, status, lastStatusUpdate }) =>
        [id, status, lastStatusUpdate].join(),
      ),
  },
  refresh: 'all',
  waits: true,
})
