import { useCurrentUserId } from '@/api-sdk/core'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import type { PecRequest } from '@/api-sdk/fr/records/policy'
import { useToday } from '@/foundation/today'
import { getCoverPeriod, isCoveredOn } from './coverPeriod'
import { useOtherCovers } from './otherCovers'

type Stay = Pick<PecRequest, 'careDate' | 'careEndDate'>

/** The last day of a cover that ends before a stay that isn't over, unless the member's next one may pay for it. */
export function useCoverEndBefore({ careDate, careEndDate }: Stay) {
  const { data: policy } = useUserPolicyQuery(useCurrentUserId())
  const otherCovers = useOtherCovers()
  const { lastDay } = getCoverPeriod(policy)
  const today = useToday()
  const isOver = !!careEndDate && careEndDate < today
  const mayGoOn = !otherCovers || otherCovers.some((cover) => isCoveredOn(careDate, cover))
  return lastDay !== undefined && lastDay < careDate && !isOver && !mayGoOn ? lastDay : undefined
}
