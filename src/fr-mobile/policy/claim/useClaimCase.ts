import { useMemo } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useAniStatusQuery } from '@/api-sdk/fr/insurance/portability'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useFormerPortability } from '../useFormerPortability'
import { policyIsAni } from '../policyRules'
import type { ClaimCase } from './stage'

function usePortability() {
  const policy = useInsuranceProfileQuery(useCurrentUserId()).data?.currentPolicy
  const former = useFormerPortability(policy)
  const present = useAniStatusQuery(policy?.id, { enabled: policyIsAni(policy) })
  return { policy, former, present, past: useAniStatusQuery(former?.policyId) }
}

/** The portability of the household's policy, then that of the job before. Whoever never had any isn't asked about. */
export function usePortabilityQueries() {
  const { present, past } = usePortability()
  return [present, past] as const
}

/** The record changes only when what it tells does. */
export function useClaimCase(): ClaimCase {
  const tpPartial = useFeatureFlags().isEnabled('tp_partial')
  const { policy, former, present, past } = usePortability()
  const portabilityBlock = present.data?.blockReimbursementsReason
  const formerBlock = past.data?.blockReimbursementsReason
  const formerEnd = former?.endDate
  const isOwnContract = policy?.contractType === 'individual'
  return useMemo(
    () => ({ tpPartial, portabilityBlock, formerBlock, formerEnd, isOwnContract }),
    [tpPartial, portabilityBlock, formerBlock, formerEnd, isOwnContract],
  )
}
