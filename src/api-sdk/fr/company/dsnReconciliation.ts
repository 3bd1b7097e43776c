// Whether what a company pays agrees with its payroll declarations (DSN): only administrators' web pages ask for it.
import { mutation, query, url, type Id } from '../../core'
import { QueryKeyTag } from '../keys'

/** The years that have declarations. */
export const useDsnYearsForReconciliation = query((companyId: Id) => ({
  key: ['DsnYearsForReconciliation', companyId],
  get: url`/reconciliation_tools/company/${companyId}/years_with_dsn`,
}))

/** Resolves to the address of the saved file. */
export const useDownloadDsnVsBillingReconciliationFile = mutation({
  ifLost: 'again',
  send: ({ companyId, year }: { companyId: Id; year: number }, { rawApi }) =>
    rawApi.fileDownload(url`/reconciliation_tools/company/${companyId}/dsn_vs_billing`, {
      queryParams: { year },
    }),
})

export const usePremiumDiscrepanciesQuery = query((companyId: Id) => ({
  key: [QueryKeyTag.CompanyApi, { companyId }, 'premiumDiscrepancies'],
  get: url`/companies/${companyId}/premium_discrepancies`,
}))
