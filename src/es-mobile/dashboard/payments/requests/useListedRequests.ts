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
  const { data: family } = useUserDependentsQuery()
  const ownName = family?.length === 1 ? family[0]?.user.firstName : undefined
  const requests = useMemo(() => listRequests(listedSoFar(query.data), ownName, t), [query.data, ownName, t])
  return { query, requests }
}
