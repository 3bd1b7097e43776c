import { useMemo } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useAniStatusQuery } from '@/api-sdk/fr/insurance/portability'
import { isOnIndividualContract } from '@/api-sdk/fr/insurance/userStateRules'
import { useUserStatesQuery } from '@/api-sdk/fr/insurance/userStates'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useFormerPortability, usePortability } from '../usePortability'
import { useMyCoverPeriod } from '../useMyCoverPeriod'
import { portabilityBlockOf, unprovenEndOf } from '../policyRules'
import type { ClaimCase } from './stage'

function usePortabilities() {
  const policy = useInsuranceProfileQuery(useCurrentUserId()).data?.currentPolicy
  const former = useFormerPortability(policy)
  return { policy, former, present: usePortability(policy), past: useAniStatusQuery(former?.policyId) }
}

/** The portability of the household's policy, then that of the job before. */
export function usePortabilityQueries() {
  const { present, past } = usePortabilities()
  return [present, past] as const
}

/** The record changes only when what it tells does. */
export function useClaimCase(): ClaimCase {
  const tpPartial = useFeatureFlags().isEnabled('tp_partial')
  const { policy, former, present, past } = usePortabilities()
  const portabilityBlock = portabilityBlockOf(present.data)
  const formerBlock = portabilityBlockOf(past.data)
  const formerEnd = former?.endDate
  const unprovenEnd = unprovenEndOf(policy, present.data, useMyCoverPeriod(policy).lastDay)
  const after = unprovenEnd ?? (formerBlock && !former?.isAni ? formerEnd : undefined)
  const before = unprovenEnd ? undefined : policy?.startDate
  const block = unprovenEnd ? portabilityBlock : formerBlock
  // The present cover may be a company's, and an earlier claim still wait for the premiums of a contract before it.
  const states = useUserStatesQuery(useCurrentUserId(), false, false).data
  return useMemo(
    () => ({
      tpPartial,
      portabilityBlock,
      unproven: after ? { after, before, block } : undefined,
      formerBlock,
      formerEnd,
      ownContracts: states?.filter(isOnIndividualContract),
    }),
    [tpPartial, portabilityBlock, after, before, block, formerBlock, formerEnd, states],
  )
}
