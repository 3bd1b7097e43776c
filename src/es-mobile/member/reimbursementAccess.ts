import { useContractInfoQuery } from '@/api-sdk/es/contract'
import type { InsuranceAddOn } from '@/api-sdk/es/enrollments'
import { useEnrollmentTypes } from './enrollments'

const PAYING_BACK: InsuranceAddOn[] = ['reimbursements', 'pharmacy', 'physio_nutrition', 'optical']

/** False while the contract isn't known. */
export function useHasAccessToReimbursements() {
  const { data: contract } = useContractInfoQuery()
  const isPaidBack = contract?.options.some(({ type }) => PAYING_BACK.includes(type)) === true
  return useEnrollmentTypes().includes('kivo_dravo') || isPaidBack
}
