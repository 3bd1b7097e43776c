import { useCurrentUserId } from '@/api-sdk/core'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useToday } from '@/foundation/today'
import { getCoverPeriod, isCoveredOn } from './coverPeriod'
import { useOtherCovers } from './otherCovers'

/** The last day of a cover that ends before a stay to come, unless the member's next one may pay for it. */
export function useCoverEndBefore(careDate: string) {
  const { data: policy } = useUserPolicyQuery(useCurrentUserId())
  const otherCovers = useOtherCovers(policy?.id)
  const { lastDay } = getCoverPeriod(policy)
  const isToCome = careDate >= useToday()
  const mayGoOn = !otherCovers || otherCovers.some((cover) => isCoveredOn(careDate, cover))
  return lastDay !== undefined && lastDay < careDate && isToCome && !mayGoOn ? lastDay : undefined
}
