import { isSameId, useCurrentUserId } from '@/api-sdk/core'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useAniStatusQuery, type AniStatus } from '@/api-sdk/fr/insurance/portability'
import { useIndexedUserStatesQuery } from '@/api-sdk/fr/insurance/userStates'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { mayStillBeClaimed } from './otherCovers'
import { findUnprovenMonth, policyIsAni } from './policyRules'
import { useMyCoverPeriod } from './useMyCoverPeriod'

/**
 * What has been proved after a job, and what is still missing. Nothing is asked while the job lasts. Whoever has left first
 * proves its end: until then the cover seems to be over.
 */
export const usePortability = (policy: Policy | null | undefined) =>
  useAniStatusQuery(policyIsAni(policy) || policy?.isEnded ? policy?.id : undefined)

/**
 * Whether the cover runs and yet pays nothing until proofs arrive. Whatever promises money asks; the insurance card shows
 * all the same.
 */
export function useIsCoverPaused() {
  const policy = useUserPolicyQuery(useCurrentUserId()).data
  const isHeldBack = Boolean(usePortability(policy).data?.blockReimbursementsReason)
  return useMyCoverPeriod(policy).state === 'running' && isHeldBack
}

const mayHoldBack = (status: AniStatus | null | undefined) =>
  status === undefined || Boolean(status?.blockReimbursementsReason)

/**
 * The cover that went on after the job before, for a member whose next one has begun, and may be over too. What was spent
 * under it may still wait for its proofs, or soon will: of several, it is the latest that does.
 */
export function useFormerPortability(policy: Policy | null | undefined) {
  const { former } = useIndexedUserStatesQuery(useCurrentUserId()).data.byStatus
  // A cover that waits for the proof of the job's end hasn't gone on yet, so only its own answer tells of the portability.
  const before = former.filter(
    (state) =>
      policy &&
      state.policyId &&
      !isSameId(state.policyId, policy.id) &&
      (state.isAni || (state.type === 'employee' && mayStillBeClaimed([state]))),
  )
  const ids = [...new Set(before.map(({ policyId }) => policyId))]
  const answers = useAniStatusQuery.many(ids)
  const latest =
    ids.find((_, index) => mayHoldBack(answers[index]?.data)) ??
    ids.find((_, index) => findUnprovenMonth(answers[index]?.data)) ??
    ids[0]
  return before.find(({ policyId }) => policyId === latest)
}
