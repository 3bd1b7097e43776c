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
  const enabled = Boolean(former) || policyIsAni(policy)
  return { former, query: useAniStatusQuery(former?.policyId ?? policy?.id, { enabled }) }
}

/** The portability of the household's policy or, in the next job, of the one before. Whoever never had any isn't asked about. */
export const usePortabilityQuery = () => usePortability().query

/** The record changes only when what it tells does. */
export function useClaimCase(): ClaimCase {
  const tpPartial = useFeatureFlags().isEnabled('tp_partial')
  const { former, query } = usePortability()
  const portabilityBlock = query.data?.blockReimbursementsReason
  const portabilityEnd = former?.endDate
  return useMemo(
    () => ({ tpPartial, portabilityBlock, portabilityEnd }),
    [tpPartial, portabilityBlock, portabilityEnd],
  )
}
