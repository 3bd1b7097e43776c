// What a company has paid and still has to pay: only administrators' web pages ask for it.
import { query, search, url, type Id } from '../../core'

export const useCompanyBillingHistoryQuery = query((companyId: Id, type: string | undefined) => ({
  key: ['CompanyApi', { companyId, type }, 'companyBillingHistory'],
  get: search(url`/companies/${companyId}/billing_history`, { type }),
}))

export const useCompanyPrevoyanceBillingStatusQuery = query((companyId: Id) => ({
  key: ['companyPrevoyanceBillingStatus', companyId],
  get: url`/companies/${companyId}/prevoyance_billing_status`,
  own: { staleTime: Infinity, retry: false },
}))
