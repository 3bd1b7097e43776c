import { listedSoFar } from '@/api-sdk/core'
import { useReimbursementRequestsQuery } from '@/api-sdk/es/claims'
import { useContractInfoQuery } from '@/api-sdk/es/contract'
import { isEnrollmentInsurance, useGetUserEnrollments, type InsuranceAddOn } from '@/api-sdk/es/enrollments'
import { mayHoldSome, useKept } from './keptTabs'
import { useIsUnsent } from './Unsent'

/** One add-on pays no bill. One that is newer than the app may, and the member mustn't be sent away. */
const paysBack = (addOn: InsuranceAddOn) => addOn !== 'pec'

/** Whether today's cover pays anything back. Nothing while the contract isn't known. */
export function useMayClaim() {
  const { data: contract } = useContractInfoQuery()
  const covers = listedSoFar(useGetUserEnrollments().data).filter(isEnrollmentInsurance)
  // The phone keeps the last contract it was told, with its add-ons, also once the cover has ended.
  if (!covers.length) return false
  if (covers.some(({ type }) => type === 'kivo_dravo')) return true
  return contract?.options.some(({ type }) => paysBack(type))
}

/**
 * Claims outlast the cover that pays them, also one that has yet to leave the phone. A contract that couldn't be loaded
 * counts as yes, and one that is on its way doesn't yet: what it brings stays.
 */
export function useHasClaims() {
  const mayClaim = useMayClaim()
  const { isFetched } = useContractInfoQuery()
  const sent = useReimbursementRequestsQuery({ enabled: mayClaim === false })
  const isOneHere = useIsUnsent('claim')
  return useKept((mayClaim ?? isFetched) || isOneHere || mayHoldSome(sent))
}
