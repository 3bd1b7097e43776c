import { useCurrentUserId } from '@/api-sdk/core'
import { useCurrentUserStateQuery } from '@/api-sdk/fr/insurance/userStates'
import { useNonEndedNorCancelledBeneficiariesQuery } from '../../../pricing/household/useNonEndedNorCancelledBeneficiariesQuery'
import { useTmpBeneficiary } from '../../../store/tmpBeneficiary'
import { findNewcomer, identityOf } from './steps'

export const usePolicyId = () => useCurrentUserStateQuery(useCurrentUserId()).data.currentUserState?.policyId

export const useCoveredFamily = () => useNonEndedNorCancelledBeneficiariesQuery(useCurrentUserId())

/** The person who is being added, as soon as they are covered. */
export const useNewcomer = () => findNewcomer(useCoveredFamily().data ?? [], useTmpBeneficiary())

/** What is paid by card for that person. One premium is due until they are covered, whatever its price is by then. */
export const useFirstPremium = () => ({
  purpose: `first-premium-${identityOf(useTmpBeneficiary())}`,
  owed: useNewcomer() ? 0 : 1,
})
