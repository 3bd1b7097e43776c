import { useDependentsForReimbursementQuery } from '@/api-sdk/be/claims'
import { useDependentsQuery } from '@/api-sdk/be/family'
import type { BeDependent } from '@/api-sdk/be/records/family'
import { isSameId, useCurrentUserId, type Id, type QueryResult } from '@/api-sdk/core'

/**
 * For whom a member asks for money, declares a stay and sends papers: an adult for everybody on the policy, whoever
 * hides their care from whom, and a grown-up child for themselves alone.
 */
export function peopleToActFor(memberId: Id | null, family: BeDependent[]) {
  const own = family.find(({ user }) => isSameId(user.id, memberId))
  return own?.type === 'child' ? [own] : family
}

export function usePeopleToActFor() {
  const memberId = useCurrentUserId()
  return useDependentsQuery({}, { select: (family) => peopleToActFor(memberId, family) })
}

/** Likewise, but the insurer leaves out those whose care it doesn't pay for. */
export function usePeopleToClaimFor(options: { refetchOnMount?: false } = {}) {
  const memberId = useCurrentUserId()
  return useDependentsForReimbursementQuery({
    ...options,
    select: (family) => peopleToActFor(memberId, family),
  })
}

/** A saved list may lack somebody who was added since, so only a fresh one may skip the question for whom. */
export const mayLackSomebody = ({ data, isFetching, isFetchedAfterMount }: QueryResult<BeDependent[]>) =>
  data !== undefined && data.length < 2 && isFetching && !isFetchedAfterMount
