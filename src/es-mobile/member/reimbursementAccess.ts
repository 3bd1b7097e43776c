import { useContractInfoQuery } from '@/api-sdk/es/contract'
import type { InsuranceAddOn } from '@/api-sdk/es/enrollments'
import { useEnrollmentTypes } from './enrollments'

const PAYING_BACK: InsuranceAddOn[] = ['reimbursements', 'pharmacy', 'physio_nutrition', 'optical']

export function useUserEnrolledInsuranceAddOns() {
  const { data, isLoading } = useContractInfoQuery()
  const addOns = data?.options.map(({ type }) => type) ?? []
  return { isLoading, addOns, isEnrolledTo: (type: InsuranceAddOn) => addOns.includes(type) }
}

export function useHasAccessToReimbursements() {
  const { isEnrolledTo } = useUserEnrolledInsuranceAddOns()
  return useEnrollmentTypes().includes('kivo_dravo') || PAYING_BACK.some(isEnrolledTo)
}
