import { useContractInfoQuery } from '@/api-sdk/es/contract'
import { formatDate } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { isCoverToCome } from '../../../../member/isCoverToCome'

/** What came before today's contract was paid by an earlier employer, whose name nobody tells. */
export function usePayingCompany(effectiveAt: string) {
  const { data: contract } = useContractInfoQuery()
  const start = contract?.coverageStartDate
  // Benefits may begin before the health cover.
  const hasBegun = !isCoverToCome(start, useToday())
  const isEarlier = hasBegun && isCoverToCome(start, formatDate(effectiveAt, 'yyyy-mm-dd'))
  return isEarlier ? undefined : contract?.companyName
}
