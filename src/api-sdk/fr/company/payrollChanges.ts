// What changes in a company's payroll each month: only administrators' web pages read and acknowledge it.
import type { QueryClient } from '@tanstack/react-query'
import { mutation, query, search, url, type Id } from '../../core'
import { useSeveralCompaniesQuery, type SeveralCompaniesOptions } from './severalCompanies'

export const COMPANY_PAYROLL_SUMMARIES_KEY = 'companyPayrollSummaries'

export const useCompanyPayrollChangesQuery = query((companyId: Id, month: string | undefined) => ({
  key: ['companyPayrollChanges', { companyId, month }],
  get: search(url`/companies/${companyId?.toString()}/payroll_changes`, { month }),
  ready: Boolean(month),
}))

/** One answer for each company, in order. It fails when one of them does. */
export const useCompanyPayrollSummariesQuery = (
  companyIds: readonly Id[] = [],
  options?: SeveralCompaniesOptions,
) =>
  useSeveralCompaniesQuery(
    {
      queryKey: [COMPANY_PAYROLL_SUMMARIES_KEY, { companyIds }],
      companyIds,
      pathOf: (companyId) => url`/companies/${companyId.toString()}/payroll_changes/company_summary`,
    },
    options,
  )

/** Its data are null until they are there. */
export function useCompanyPayrollSummaryQuery(companyId: Id | null | undefined) {
  const summaries = useCompanyPayrollSummariesQuery(companyId?.toString() ? [companyId] : [])
  return { ...summaries, data: summaries.data?.[0] ?? null }
}

export const useContractPayrollSummaryQuery = query((contractId: Id) => ({
  key: ['contractPayrollSummary', { contractId }],
  get: url`/contracts/${contractId?.toString()}/payroll_changes/contract_summary`,
}))

interface Acknowledgement {
  /** The health contract that the changes belong to. */
  contractId: Id
  payrollChangeIds: Id[]
  companyId: Id
  month: string
}

/** The company's changes of that month, and every summary, also one of several companies. */
const keysOf = ({ companyId, contractId, month }: Acknowledgement, cache: QueryClient) => [
  useCompanyPayrollChangesQuery.getKey(companyId, month),
  useContractPayrollSummaryQuery.getKey(contractId),
  ...cache
    .getQueryCache()
    .findAll({ predicate: ({ queryKey }) => queryKey.includes(COMPANY_PAYROLL_SUMMARIES_KEY) })
    .map(({ queryKey }) => queryKey),
]

const acknowledgement = (step: 'acks' | 'unacks') =>
  mutation({
    ifLost: 'again',
    async send(changes: Acknowledgement, { api, cache }) {
      // An answer that has left before the change would show the former state.
      await Promise.all(keysOf(changes, cache).map((queryKey) => cache.cancelQueries({ queryKey })))
      return api.post(url`/contracts/${changes.contractId}/payroll_changes/${step}`, {
        payroll_change_ids: changes.payrollChangeIds,
      })
    },
    refresh: (changes, { cache }) => keysOf(changes, cache),
    waits: true,
  })
export const useAcknowledgePayrollChangesMutation = acknowledgement('acks')
export const useUnacknowledgePayrollChangesMutation = acknowledgement('unacks')

interface PayrollExport {
  companyId: Id
  month: string
  exportType: string
  format: string
}

/** Resolves to the address of the saved file. */
export const useDownloadPayCsvMutation = mutation({
  ifLost: 'again',
  send: ({ companyId, month, exportType, format }: PayrollExport, { rawApi }) =>
    rawApi.fileDownload(url`/companies/${companyId}/payroll_changes/export`, {
      queryParams: { month, export_type: exportType, format },
    }),
})
