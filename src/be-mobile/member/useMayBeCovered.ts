import { useFlexbenInfoQuery, useHealthCoverageQuery } from '@/api-sdk/be/cover'
import type { Id } from '@/api-sdk/core'
import { useCoverEnd } from './useCoverEnd'

/**
 * Whether a person may be covered for this care, so that papers about it can be sent. After the end of the cover they may
 * be about the time before it, and while the choice of flexible benefits is on hold nothing is settled. Nothing while that
 * isn't known.
 */
export function useMayBeCovered(
  userId: Id | undefined,
  care: 'hospitalization' | 'dental' | 'severeIllness',
): boolean | undefined {
  const { hasEnded } = useCoverEnd()
  const { data: cover } = useHealthCoverageQuery(userId)
  const flexben = useFlexbenInfoQuery(userId)
  if (hasEnded || cover?.[care]) return true
  if (!cover || (!flexben.data && !flexben.isFetched)) return undefined
  return flexben.data?.isFlexbenCoverageOnHold === true
}
