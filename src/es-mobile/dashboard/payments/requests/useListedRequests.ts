import { useMemo } from 'react'
import { listedSoFar } from '@/api-sdk/core'
import { useReimbursementRequestsQuery } from '@/api-sdk/es/claims'
import { useUserDependentsQuery } from '@/api-sdk/es/family'
import { useT } from '../../../typed'
import { listRequests } from './requests'

/** The list and a request's own screen both read this, so they agree on its title and its amounts. */
export function useListedRequests() {
  const t = useT()
  const query = useReimbursementRequestsQuery()
  const isAlone = useUserDependentsQuery().data?.length === 1
  const requests = useMemo(() => listRequests(listedSoFar(query.data), !isAlone, t), [query.data, isAlone, t])
  return { query, requests }
}
