import { useContractInfoQuery, type ContractInfo } from '@/api-sdk/es/contract'
import { useToday } from '@/foundation/today'

/** The first day that a member may book, as "yyyy-mm-dd": today, or the later start of their cover. */
export function bookingStartDateFromContractInfo(
  contractInfo: Pick<ContractInfo, 'coverageStartDate'> | null | undefined,
  today: string,
) {
  const start = contractInfo?.coverageStartDate?.slice(0, 10)
  if (!start) return null
  return start > today ? start : today
}

/** Null for a visitor. Ask for no slots until it is known: they might lie before the cover starts. */
export function useBookingStartDate() {
  const today = useToday()
  const { data, isEnabled, isLoading, isFetched, refetch } = useContractInfoQuery()
  return {
    startDate: bookingStartDateFromContractInfo(data, today),
    isKnown: data !== undefined || !isEnabled,
    // After a failure, each new reader asks again. That mustn't bring a loader back.
    isLoading: isLoading && !isFetched,
    refetch,
  }
}
