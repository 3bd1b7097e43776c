// What a company has paid and still has to pay: only administrators' web pages ask for it.
import { query, search, url, type Id } from '../../core'

export const useCompanyBillingHistoryQuery = query((companyId: Id, type: string | undefined) => ({
  key: ['CompanyApi', { companyId, type }, 'companyBillingHistory'],
  get: search(url`/companies/${companyId}/billing_history`, { type }),
  shape: 'unknown',
  saved: false,
}))

export const useCompanyPrevoyanceBillingStatusQuery = query((companyId: Id) => ({
  key: ['companyPrevoyanceBillingStatus', companyId],
  get: url`/companies/${companyId}/prevoyance_billing_status`,
  shape: 'unknown',
  saved: false,
  own: { staleTime: Infinity, retry: false },
}))
