import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useCurrentUserStateQuery } from '@/api-sdk/fr/insurance/userStates'
import { getNonEndedNorCancelledBeneficiaries } from '../../../identity/family'

export const usePolicyId = () => useCurrentUserStateQuery(useCurrentUserId()).data.currentUserState?.policyId

/** Those who are covered, or will be. */
export const useCoveredFamily = () =>
  useBeneficiariesQuery(useCurrentUserId(), { select: getNonEndedNorCancelledBeneficiaries })
