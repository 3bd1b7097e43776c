import { useCallback } from 'react'
import type { JournalHospitalizationDeclaration } from '@/api-sdk/be/records/hospitalization'
import { hasEnded } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { knownStayStatus, type StayStatus } from '../formats/statuses'
import { usePatient, usePeopleToActFor } from './forWhom'
import { useCoverEnd } from './useCoverEnd'
import { useHasLeftPolicy } from './useHasLeftPolicy'
import { useLaterStart } from './useLaterStart'
import { useMayBeCovered } from './useMayBeCovered'

const isAccepted = (status: string | undefined) => status === 'covered' || status === 'partially_covered'

/**
 * Gives the status of a declared stay as it holds for this member. Only "declared" is left of one that was accepted and lies
 * after the last day of the cover, before the first of a new one, or after the patient has left the policy; and of one
 * that waits for what others must send.
 */
export function useStayStatus() {
  const { isAwaited, mayEndBefore } = useCoverEnd()
  const laterStartOf = useLaterStart()
  const hasLeft = useHasLeftPolicy()
  const { data: people } = usePeopleToActFor()
  return useCallback(
    (stay: JournalHospitalizationDeclaration): StayStatus => {
      const { status, plannedAt, insuranceProfileId } = stay
      const isAfterCover = !isAwaited && mayEndBefore(plannedAt)
      if (isAccepted(status) && (isAfterCover || laterStartOf(stay) || hasLeft(stay))) return 'declared'
      // An adult also completes what they declared for somebody who has left the policy.
      const mayComplete =
        !people?.length ||
        people.some(
          ({ type, insuranceProfile }) => type !== 'child' || insuranceProfile?.id === insuranceProfileId,
        )
      return status === 'more_information_required' && !mayComplete ? 'declared' : knownStayStatus(status)
    },
    [isAwaited, mayEndBefore, laterStartOf, hasLeft, people],
  )
}

/**
 * What the patient's present cover makes of an accepted stay that is still to come. A new employer's may hold no hospital
 * stays, nor this year's choice of benefits: the stay is then "declared" and no more. That choice may also be on hold.
 */
export function usePresentCoverOf(stay: JournalHospitalizationDeclaration | undefined) {
  const today = useToday()
  const patient = usePatient(stay?.insuranceProfileId)
  const isPromised = isAccepted(stay?.status) && !!stay?.plannedAt && !hasEnded(stay.plannedAt, today)
  const patientId = isPromised ? patient?.user.id : undefined
  const { cover, mayBeCovered, isOnHold } = useMayBeCovered(patientId, 'hospitalization')
  return {
    coverWithoutIt: mayBeCovered === false ? cover : undefined,
    onHoldFor: isOnHold ? patientId : undefined,
  }
}

/** For what draws one stay. Nothing without it. */
export function useStatusOf(stay: JournalHospitalizationDeclaration | undefined): StayStatus | undefined {
  const statusOf = useStayStatus()
  const { coverWithoutIt } = usePresentCoverOf(stay)
  return coverWithoutIt ? 'declared' : stay && statusOf(stay)
}
