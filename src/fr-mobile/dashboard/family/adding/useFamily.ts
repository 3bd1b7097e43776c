import { useCurrentUserId } from '@/api-sdk/core'
import { useCurrentUserStateQuery } from '@/api-sdk/fr/insurance/userStates'
import { useNonEndedNorCancelledBeneficiariesQuery } from '../../../pricing/household/useNonEndedNorCancelledBeneficiariesQuery'

export const usePolicyId = () => useCurrentUserStateQuery(useCurrentUserId()).data.currentUserState?.policyId

export const useCoveredFamily = () => useNonEndedNorCancelledBeneficiariesQuery(useCurrentUserId())
