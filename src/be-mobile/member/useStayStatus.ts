import { useCallback } from 'react'
import type { JournalHospitalizationDeclaration } from '@/api-sdk/be/records/hospitalization'
import { usePeopleToActFor } from './forWhom'
import { useCoverEnd } from './useCoverEnd'
import { useLaterStart } from './useLaterStart'

/**
 * Gives the status of a declared stay as it holds for this member. Only "declared" is left of one that was accepted and may
 * lie after the last day of the cover, or before the first of a new one; and of one that waits for what others must send.
 */
export function useStayStatus() {
  const { mayEndBefore } = useCoverEnd()
  const laterStartOf = useLaterStart()
  const { data: people } = usePeopleToActFor()
  return useCallback(
    (stay: JournalHospitalizationDeclaration) => {
      const { status, plannedAt, insuranceProfileId } = stay
      const isAccepted = status === 'covered' || status === 'partially_covered'
      if (isAccepted && (mayEndBefore(plannedAt) || laterStartOf(stay))) return 'declared'
      // An adult also completes what they declared for somebody who has left the policy.
      const mayComplete =
        !people?.length ||
        people.some(
          ({ type, insuranceProfile }) => type !== 'child' || insuranceProfile?.id === insuranceProfileId,
        )
      return status === 'more_information_required' && !mayComplete ? 'declared' : status
    },
    [mayEndBefore, laterStartOf, people],
  )
}
export type StayStatus = ReturnType<ReturnType<typeof useStayStatus>>
