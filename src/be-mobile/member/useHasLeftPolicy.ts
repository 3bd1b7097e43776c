import { useCallback } from 'react'
import { useDependentsQuery } from '@/api-sdk/be/family'
import { hasEnded } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import type { WhoseStay } from './useLaterStart'

/**
 * Whether the patient has left the policy, or didn't come along to a new employer's: then nothing promises them a stay or
 * care to come. A stay that is over belonged to the cover that they had. False while the family isn't known.
 */
export function useHasLeftPolicy() {
  const today = useToday()
  const { data: family } = useDependentsQuery({})
  return useCallback(
    ({ plannedAt, insuranceProfileId }: WhoseStay) => {
      if (!insuranceProfileId || !family?.length || (plannedAt && hasEnded(plannedAt, today))) return false
      return family.every(({ insuranceProfile: other }) => other && other.id !== insuranceProfileId)
    },
    [family, today],
  )
}
