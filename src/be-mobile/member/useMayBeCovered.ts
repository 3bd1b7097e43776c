import { useFlexbenInfoQuery, useHealthCoverageQuery } from '@/api-sdk/be/cover'
import type { Id } from '@/api-sdk/core'
import { useCoverEnd } from './useCoverEnd'

/**
 * Whether a person may be covered for this care, so that papers about it can be sent. After the end of the cover they may
 * be about the time before it, also while nobody can tell that end; and while the choice of flexible benefits is on hold
 * nothing is settled. Nothing while the answers are on their way.
 */
export function useMayBeCovered(
  userId: Id | undefined,
  care: 'hospitalization' | 'dental' | 'severeIllness' | 'assistanceAbroad',
) {
  const { isAwaited, mayHaveEnded } = useCoverEnd()
  const cover = useHealthCoverageQuery(userId)
  const flexben = useFlexbenInfoQuery(userId)
  const missing = [cover, flexben].filter(({ data }) => !data)
  const isOnHold = flexben.data?.isFlexbenCoverageOnHold
  const isUnsettled = mayHaveEnded || (missing.length ? undefined : isOnHold)
  const mayBeCovered = cover.data?.[care] || (isAwaited ? undefined : isUnsettled)
  return {
    cover: cover.data,
    mayBeCovered,
    isOnHold,
    hasFailed: missing.some(({ error }) => error),
    retry: () => Promise.all(missing.map(({ refetch }) => refetch())),
  }
}
