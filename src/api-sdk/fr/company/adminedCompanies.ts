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

/** Refreshes all of them, which the tag "companyApi" doesn't. */
export const ADMINED_COMPANIES_KEY = ['CompanyApi']

interface Administered {
  userId: Id | null | undefined
  companyId: Id | null | undefined
}

export const adminedCompany = (userId: Id | null | undefined, companyId: Id | null | undefined) =>
  url<AdminedCompany>`/users/${userId}/admined_companies/${companyId}`

const useAdministered = query(({ userId, companyId }: Administered) => ({
  key: getAdminedCompanyCacheKey(companyId ?? ''),
  get: adminedCompany(userId, companyId),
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
export function useAdminedCompanyQueries<Out = AdminedCompany>(
  companyIds: readonly Id[] = [],
  options?: CallerOptions<AdminedCompany, Out>,
) {
  const userId = useCurrentUserId()
  return useAdministered.many<Out>(
    companyIds.map((companyId) => ({ userId, companyId })),
    { ...options, staleTime: Infinity },
  )
}
