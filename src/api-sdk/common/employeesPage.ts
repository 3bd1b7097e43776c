// Company administrators' web pages list the employees of several companies at once.
import { keepPreviousData } from '@tanstack/react-query'
import { query, type CallerOptions, type Id, type RequestError } from '../core'
import { toSnakeCase } from '../core/caseConversion'

export interface EmployeesPage {
  /** Without any, nothing is asked. */
  companyIds: readonly Id[] | undefined
  cursor?: number
  limit?: number
  filterKeywords?: readonly string[]
  filterContracts?: readonly string[]
  filterStatuses?: readonly string[]
  /** A field of the employee, in either case. */
  sortBy?: string
  sortDirection?: string
}

const WITHOUT_EMPLOYEE = 901

/** What stands for an employee whom the company doesn't have. */
export function orNoEmployee(error: RequestError) {
  if (error.kivocode === WITHOUT_EMPLOYEE) return null
  throw error
}

/** A country's hook of one page. Its server takes the companies before or after the other parameters. */
export function employeesPageQuery(companiesStand: 'first' | 'last') {
  const usePage = query((page: EmployeesPage) => {
    const { companyIds, filterKeywords, filterContracts, filterStatuses } = page
    const cursor = page.cursor ?? 0
    const limit = page.limit || 20
    const sortBy = toSnakeCase(page.sortBy || 'last_name')
    const sortDirection = toSnakeCase(page.sortDirection || 'asc')

    // A list that is given but empty is sent too: it asks for employees without any of these.
    const params: [string, readonly Id[] | Id | undefined][] = [
      ['cursor', cursor],
      ['limit', limit],
      ['filter_keywords', filterKeywords],
      ['sort_by', sortBy],
      ['sort_direction', sortDirection],
      ['filter_statuses', filterStatuses],
      ['filter_contracts', filterContracts],
    ]
    params.splice(companiesStand === 'first' ? 0 : params.length, 0, ['company_ids', companyIds])
    const given = params.flatMap(([name, value]) => (value === undefined ? [] : [[name, String(value)]]))
    return {
      key: [
        'useAllEmployeesQuery',
        { companyIds },
        { cursor, limit },
        { filterKeywords },
        { filterContracts },
        { filterStatuses },
        { sortBy },
        { sortDirection },
      ],
      get: { text: `/companies/employees?${new URLSearchParams(given)}`, ready: Boolean(companyIds?.length) },
      own: { staleTime: 30_000 },
    }
  })

  /** The page before stays on show while the next one loads. */
  return <Out = unknown>(page: EmployeesPage, options?: CallerOptions<unknown, Out>) =>
    usePage<Out>(page, { ...options, placeholderData: keepPreviousData })
}
