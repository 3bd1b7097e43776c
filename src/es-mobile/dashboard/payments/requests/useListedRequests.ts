import { useMemo } from 'react'
import { useReimbursementRequestsQuery } from '@/api-sdk/es/claims'
import { useUserDependentsQuery } from '@/api-sdk/es/family'
import { useT } from '../../../typed'
import { listRequests } from './requests'

/** The list and a request's own screen both read this, so they agree on its title and its amounts. */
export function useListedRequests() {
  const t = useT()
  const query = useReimbursementRequestsQuery()
  const hasMultipleBeneficiaries = (useUserDependentsQuery().data?.length ?? 0) > 1
  const requests = useMemo(
    () => listRequests(query.data ?? [], hasMultipleBeneficiaries, t),
    [query.data, hasMultipleBeneficiaries, t],
  )
  return { query, requests }
}
