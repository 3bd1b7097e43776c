import { useState } from 'react'
import { useContractInfoQuery } from '@/api-sdk/es/contract'
import { parseDate } from '@/foundation/dates'

const DAY_MS = 86_400_000

/** Without a contract, as for a visitor, it knows nothing. */
export function useGetMemberCoverageDetails() {
  const { data: contractInfo, isLoading: isInitialLoading } = useContractInfoQuery()
  const [now] = useState(Date.now)
  const start = contractInfo?.coverageStartDate
  const msToGo = start ? parseDate(start).getTime() - now : undefined
  return {
    isInitialLoading,
    contractInfo,
    isCoverageStarted: msToGo === undefined ? undefined : msToGo < 0,
    coverageStartInDays: msToGo === undefined ? undefined : Math.max(0, Math.floor(msToGo / DAY_MS)),
  }
}
