import { useMemo } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useAniStatusQuery } from '@/api-sdk/fr/insurance/portability'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { policyIsAni } from '../policyRules'
import type { ClaimCase } from './stage'

/** The portability of the household's policy. It isn't asked for while the member has a job. */
export function usePortabilityQuery() {
  const policy = useInsuranceProfileQuery(useCurrentUserId()).data?.currentPolicy
  return useAniStatusQuery(policy?.id, { enabled: policyIsAni(policy) })
}

/** The record changes only when what it tells does. */
export function useClaimCase(): ClaimCase {
  const tpPartial = useFeatureFlags().isEnabled('tp_partial')
  const portabilityBlock = usePortabilityQuery().data?.blockReimbursementsReason
  return useMemo(() => ({ tpPartial, portabilityBlock }), [tpPartial, portabilityBlock])
}
