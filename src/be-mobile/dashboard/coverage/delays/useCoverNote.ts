import { useCurrentOrLastCoverageInfoQuery } from '@/api-sdk/be/cover'
import type { WaitingPeriod } from '@/api-sdk/be/records/cover'
import type { BeDependent } from '@/api-sdk/be/records/family'
import { useToday } from '@/foundation/today'
import { coverageHasEnded, firstDayOfCover, noCoverage } from '../../../member/coverageStatus'
import { useT } from '../../../typed'
import { isFutureDependent, isWaitingPeriodActive } from './delays'

/**
 * Says in a few words why a person isn't covered today, or not fully when their waiting period is given. Nothing while
 * they are: the member's own cover ends for the whole family, and everybody's begins on a day of their own.
 */
export function useCoverNote(person?: Pick<BeDependent, 'startDate'>, waitingPeriod?: WaitingPeriod | null) {
  const t = useT()
  const today = useToday()
  const { data: info } = useCurrentOrLastCoverageInfoQuery()
  const startDate = firstDayOfCover(person, info)
  if (noCoverage(info)) return t('app:coverage.note.none')
  if (coverageHasEnded(info, today)) return t('app:coverage.note.ended', { date: info?.coverageEndDate })
  if (isFutureDependent({ startDate }, today)) return t('app:coverage.note.later', { date: startDate })
  if (isWaitingPeriodActive(waitingPeriod, today))
    return t('app:coverage.note.waiting', { date: waitingPeriod?.endDate })
  return undefined
}
