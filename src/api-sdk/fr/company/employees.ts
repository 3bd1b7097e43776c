// A company's employees, as its administrators' web pages read them.
import { keepPreviousData } from '@tanstack/react-query'
import { query, url, type CallerOptions, type Id } from '../../core'
import { EmployeeType } from '../enums/company'
import { QueryKeyTag } from '../keys'
import { usePaginatedQuery, type Filters, type Page } from './paginatedQuery'

export interface Employee {
  employeeType?: EmployeeType | null
}

/**
 * Builds one check for each type. A missing employee gives undefined, which equals no type, so the
 * answer is false and not an error.
 */
const is = (type: EmployeeType) => (employee?: Employee | null) => employee?.employeeType === type
export const isInsuredEmployee = is(EmployeeType.Insured)
export const isExemptedEmployee = is(EmployeeType.Exempted)
export const isInvitedEmployee = is(EmployeeType.Invited)

export const useEmployeeQuery = query((companyId: Id, userId: Id) => ({
  key: [QueryKeyTag.CompanyApi, { companyId }, 'employee', { userId }],
  get: url<Employee>`/companies/${companyId}/employees/${userId}`,
  shape: { 'employeeType?': 'string' },
  // Adds the company that was asked for, so that the result tells by itself where the person is
  // employed: asked with 801, it holds `companyId: 801`.
  pick: (employee) => ({ ...employee, companyId }),
  saved: false,
}))

/**
 * The page, the counts by status and the comparison after a lost invitation all read this one
 * path, so a change here reaches all three.
 */
export const employeesPage = (companyId: Id | null | undefined) =>
  url<Page>`/companies/${companyId}/paginated_employees`

/** The page before stays on show while the next one loads. */
export const usePaginatedEmployeesQuery = <Out = Page>(
  companyId: Id | null | undefined,
  filters: Filters | null = {},
  options: CallerOptions<Page, Out> = {},
) =>
  usePaginatedQuery<Out>(
    {
      queryKey: [{ companyId }, 'paginated_employees'],
      endpoint: employeesPage(companyId),
      filters,
    },
    {
      ...options,
      retry: options.retry ?? false,
      placeholderData: options.placeholderData ?? keepPreviousData,
    },
  )

/**
 * Kept private, as only its form for several companies is exported. Each company has its own cache
 * entry, so lists that overlap share theirs.
 */
const useAffiliationIssues = query((companyId: Id) => ({
  key: ['companies', companyId, 'affiliation_issues'],
  get: url`/companies/${companyId}/employees/affiliation_issues`,
}))
/** One result for each company, in order. */
export const useAffiliationIssuesQuery = useAffiliationIssues.many
