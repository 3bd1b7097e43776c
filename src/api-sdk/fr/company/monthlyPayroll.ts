// The sums of a month's payroll, which a company or its accountant declares on the insurer's web pages.
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id } from '../../core'
import { QueryKeyTag } from '../keys'

interface Asked {
  /** Of an accountant's mail. It comes before the company's id. */
  token?: string | null
  companyId?: Id | null
}

export const useCompanyMissingPayrollDataQuery = query(({ token, companyId }: Asked) => ({
  // Without a company, two accountants' links would share one entry.
  key: [QueryKeyTag.CompanyApi, companyId ? { companyId } : { token }, 'companyMissingPayrollData'],
  get: token
    ? url`/companies/missing_payroll_data_with_token`
    : url`/companies/${companyId}/missing_payroll_data`,
  body: token ? { token } : undefined,
}))

export const useCompanyMissingPayrollSummariesQuery = query((companyId: Id) => ({
  key: [{ companyId }, 'companyMissingPayrollSummaries'],
  get: url`/companies/${companyId}/missing_payroll_summaries`,
}))

export const useAddPayrollMonthlySummaryAsAccountantMutation = mutation({
  ifLost: 'unknown',
  send: (summary: object, { api }) =>
    api.post('/payroll_monthly_summaries', convertObjectKeysToSnakeCase(summary)),
  refresh: 'all',
  waits: true,
})

export const useAddPayrollMonthlySummaryMutation = mutation({
  ifLost: 'unknown',
  send: (
    { prevoyanceContractId, ...summary }: { prevoyanceContractId: Id; [field: string]: unknown },
    { api },
  ) =>
    api.post(
      url`/prevoyance_contracts/${prevoyanceContractId}/payroll_monthly_summaries`,
      convertObjectKeysToSnakeCase(summary),
    ),
  refresh: 'all',
  waits: true,
})
