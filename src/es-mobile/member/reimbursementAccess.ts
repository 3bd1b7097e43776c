import { useSelector } from 'react-redux'
import { useReimbursementRequestsQuery } from '@/api-sdk/es/claims'
import { useContractInfoQuery } from '@/api-sdk/es/contract'
import type { InsuranceAddOn } from '@/api-sdk/es/enrollments'
import type { EsState } from '../store/esStore'
import { useEnrollmentTypes } from './enrollments'

const PAYING_BACK: InsuranceAddOn[] = ['reimbursements', 'pharmacy', 'physio_nutrition', 'optical']

/** Whether today's cover pays anything back. Nothing while the contract isn't known. */
export function useMayClaim() {
  const { data: contract } = useContractInfoQuery()
  const hasDravo = useEnrollmentTypes().includes('kivo_dravo')
  return hasDravo || contract?.options.some(({ type }) => PAYING_BACK.includes(type))
}

/** Claims outlast the cover that pays them, also one that has yet to leave the phone. */
export function useHasClaims() {
  const mayClaim = useMayClaim()
  const { data: sent } = useReimbursementRequestsQuery({ enabled: mayClaim === false })
  const isOneHere = useSelector(({ fileUploads }: EsState) =>
    fileUploads.some(({ kind }) => kind === 'claim'),
  )
  return mayClaim || isOneHere || Boolean(sent?.length)
}
