import { useCurrentUserId, type Id } from '@/api-sdk/core'
import { useEyewearUserEligibilityQuery } from '@/api-sdk/fr/eyewear'
import { useEyewearFrameQuery } from '@/api-sdk/fr/glasses'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useToday } from '@/foundation/today'
import { useGrownUps } from '../../../../shopping/glasses/useGrownUps'
import { useGlassesFamily } from '../../../../shopping/glasses/useGlassesFamily'

/** All that decides how an order begins. What the phone still knew may be out of date, so it isn't enough. */
export function useCheckoutFacts({ frameId, forKid = false }: { frameId: Id; forKid?: boolean }) {
  const today = useToday()
  const eligibility = useEyewearUserEligibilityQuery()
  const wanted = { enabled: eligibility.data?.canAccessStore === true }
  const frame = useEyewearFrameQuery(frameId, wanted)
  const family = useGlassesFamily(wanted)
  const { household, grownUpIds } = useGrownUps()
  const userId = useCurrentUserId()
  const policy = useUserPolicyQuery(userId)

  const queries = [eligibility, frame, family, household, policy]
  const isSettled = queries.every(({ isFetching, error }) => !isFetching && !error)
  const isKnown =
    isSettled && eligibility.data && frame.data && family.data && grownUpIds && policy.data !== undefined
  return {
    queries,
    isClosed: !eligibility.isFetching && !eligibility.error && eligibility.data?.canAccessStore === false,
    facts: isKnown
      ? {
          frame: frame.data,
          forKid: forKid || frame.data.forKid,
          policy: policy.data,
          eligibility: eligibility.data,
          family: family.data,
          grownUpIds,
          memberId: userId,
          today,
        }
      : undefined,
  }
}
