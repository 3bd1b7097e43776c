// The bank accounts that a company pays from: only administrators' web pages ask for them. What they sign for one
// is the same mandate as a member's (individual/signedDocuments.ts).
import { forCurrentUser, mutation, query, url, useCurrentUserId, type Id } from '../../core'
import { getAdminedCompanyCacheKey, QueryKeyTag } from '../keys'
import { companyShape } from '../records/company'
import { adminedCompany, useAdminedCompanyQuery, type AdminedCompany } from './adminedCompanies'

const authorizedIbans = (company: AdminedCompany) => company.authorizedBillingIbans

export const useAuthorizedBillingIbansQuery = (companyId: Id | null | undefined) =>
  useAdminedCompanyQuery(companyId, { select: authorizedIbans })

const currentIbanKey = (companyId: Id | null | undefined) => [{ companyId }, 'currentBillingIban']

const currentIban = (userId: Id | null | undefined, companyId: Id | null | undefined) => ({
  get: adminedCompany(userId, companyId),
  shape: companyShape,
  pick: (company: AdminedCompany) => company.currentBillingIban,
  saved: false as const,
  // A signature changes it without a word to the page.
  own: { staleTime: 0 },
})

export const useCurrentBillingIbanQuery = forCurrentUser(
  query((userId: Id, companyId: Id) => ({
    key: currentIbanKey(companyId),
    ...currentIban(userId, companyId),
  })),
)

const useListedBillingIban = query(({ userId, companyId }: { userId: Id | null; companyId: Id }) => ({
  key: [...currentIbanKey(companyId), userId],
  ...currentIban(userId, companyId),
}))

/** One result for each company, in order. */
export function useCurrentBillingIbanQueries(companyIds: readonly Id[] = []) {
  const userId = useCurrentUserId()
  return useListedBillingIban.many(companyIds.map((companyId) => ({ userId, companyId })))
}

interface NewBillingIban {
  companyId: Id
  billingIban: string
  /** Whether the company pays from it at once. */
  forceCurrent?: boolean
}

export const useSetBillingIbanMutation = mutation({
  ifLost: 'again',
  send: ({ companyId, billingIban, forceCurrent }: NewBillingIban, { api }) =>
    api.post(url`/ibans/${companyId}/set_company_iban`, { iban: billingIban, force_current: forceCurrent }),
  refresh: ({ companyId }) => [
    [QueryKeyTag.CompanyApi],
    getAdminedCompanyCacheKey(companyId),
    currentIbanKey(companyId),
  ],
  waits: true,
  yields: true,
})
