import { useCallback } from 'react'
import { addMonths, hasEnded, parseDate } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import type { SevereIllness } from '@/api-sdk/be/records/severeIllness'
import type { IllnessStatus } from '../formats/statuses'
import { useMayActFor } from './forWhom'
import { useCoverEnd } from './useCoverEnd'

/** A specialist may have no time before, and without a new report the recognition lapses. */
const MONTHS_TO_RENEW = 2

type Recognition = Pick<SevereIllness, 'insuranceProfileId'> & Partial<Pick<SevereIllness, 'endDate'>>

/**
 * Gives how a recognition stands, by its last day if it has one. Nothing once the cover may have ended, which would pay for
 * the care. Only whoever may send the new report is asked to renew it, and only while the cover goes on.
 */
export function useIllnessStatus() {
  const today = useToday()
  const { mayEndBefore } = useCoverEnd()
  const mayActFor = useMayActFor()
  return useCallback(
    ({ endDate, insuranceProfileId: patientId }: Recognition): IllnessStatus | undefined => {
      if (mayEndBefore(today)) return undefined
      if (endDate && hasEnded(endDate, today)) return 'ended'
      const isEnding = endDate && parseDate(endDate) < addMonths(parseDate(today), MONTHS_TO_RENEW)
      const mayRenew = mayActFor(({ insuranceProfile }) => !patientId || insuranceProfile?.id === patientId)
      return isEnding && mayRenew && !mayEndBefore(endDate) ? 'ending' : 'recognised'
    },
    [today, mayEndBefore, mayActFor],
  )
}
