// The companies that the signed-in administrator runs: only administrators' web pages ask for them.
import { query, url, useCurrentUserId, type CallerOptions, type Id } from '../../core'
import { getAdminedCompanyCacheKey } from '../keys'
import { companyShape, type Company } from '../records/company'

/** A bank account from which a company may pay. */
export interface BillingIban {
  id: number
  iban: string
}

export interface AdminedCompany extends Company {
  authorizedBillingIbans?: BillingIban[]
  currentBillingIban?: BillingIban | null
}

interface Administered {
  userId: Id | null | undefined
  companyId: Id | null | undefined
}

const useAdministered = query(({ userId, companyId }: Administered) => ({
  key: getAdminedCompanyCacheKey(companyId ?? ''),
  get: url<AdminedCompany>`/users/${userId}/admined_companies/${companyId}`,
  shape: companyShape,
  saved: false,
}))

export function useAdminedCompanyQuery<Out = AdminedCompany>(
  companyId: Id | null | undefined,
  options?: CallerOptions<AdminedCompany, Out>,
) {
  return useAdministered<Out>({ userId: useCurrentUserId(), companyId }, options)
}

/** One result for each company, in order. They share the entries above, but don't turn stale by age. */
export function useAdminedCompanyQueries(
  companyIds: readonly Id[] = [],
  options?: CallerOptions<AdminedCompany>,
) {
  const userId = useCurrentUserId()
  return useAdministered.many(
    companyIds.map((companyId) => ({ userId, companyId })),
    { ...options, staleTime: Infinity },
  )
}
