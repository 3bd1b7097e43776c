import { useContractInfoQuery } from '@/api-sdk/es/contract'
import { useToday } from '@/foundation/today'
import { useGetUserInsuranceProduct } from './enrollments'
import { isCoverToCome } from './isCoverToCome'

/** The first day of the member's health cover while it is still to come. Benefits alone are no cover. */
export function useCoverToCome() {
  const today = useToday()
  const { product } = useGetUserInsuranceProduct()
  const start = useContractInfoQuery().data?.coverageStartDate
  return product && isCoverToCome(start, today) ? start : undefined
}
