// How many employees a company has, for its administrators' web pages.
import { keepPreviousData } from '@tanstack/react-query'
import { query, search, type CallerOptions, type Id } from '../../core'
import { employeesPage } from './employees'
import { usePaginatedQuery, type Page } from './paginatedQuery'

/** By status. Those of the company before stay on show while the next ones load. */
export const useCompanyEmployeeCountQuery = (
  companyId: Id | null | undefined,
  options: Omit<CallerOptions<Page, unknown>, 'select'> = {},
) =>
  usePaginatedQuery<unknown>(
    {
      queryKey: [{ companyId }, 'company_employee_count'],
      endpoint: employeesPage(companyId),
      filters: {},
    },
    {
      ...options,
      retry: options.retry ?? false,
      placeholderData: keepPreviousData,
      select: ({ meta }) => meta.counts,
    },
  )

const COUNTED = ['insured', 'unpaid_leave', 'fr_exempted', 'fr_invited', 'fr_ex_employee_invited_as_ani']

/** Of several companies together. */
export const useEmployeesCountQuery = query((companyIds: readonly Id[] | null | undefined) => ({
  key: [companyIds, 'employeesCount'],
  get: search('/companies/employees/count', { filter_type: COUNTED, company_ids: companyIds?.join(',') }),
  ready: Boolean(companyIds?.length),
}))
