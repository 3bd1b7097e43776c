import { useContractInfoQuery } from '@/api-sdk/es/contract'
import { formatDate } from '@/foundation/dates'
import { isCoverToCome } from '../../../../member/isCoverToCome'

/** What came before today's contract was paid by an earlier employer, whose name nobody tells. */
export function usePayingCompany(effectiveAt: string) {
  const { data: contract } = useContractInfoQuery()
  const isEarlier = isCoverToCome(contract?.coverageStartDate, formatDate(effectiveAt, 'yyyy-mm-dd'))
  return isEarlier ? undefined : contract?.companyName
}
