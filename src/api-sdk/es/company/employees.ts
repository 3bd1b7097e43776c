// A company's employees, as its administrators' web pages list, correct and export them.
import { employeesPageQuery } from '../../common/employeesPage'
import { mutation, query, search, url, type Id } from '../../core'
import { refreshingWrite } from './refreshingWrite'

export const useAllEmployeesQuery = employeesPageQuery('first')

interface Companies {
  companyIds: readonly Id[]
}

/** Of all these companies together, in whatever order they are given. */
export const useEmployeesCountQuery = query(({ companyIds }: Companies) => {
  const ids = companyIds.map(String).sort()
  return {
    key: ['useEmployeesCountQuery', { companyIds: ids }],
    get: search('/companies/employees_count', { company_ids: ids.join(',') }),
    shape: 'unknown',
    ready: ids.length > 0,
    saved: false,
  }
})

interface Employee {
  companyId: Id
  employeeOnboardingId: Id
}

const WITHOUT_EMPLOYEE = 901

/** Null when the company has no such employee. */
export const useEmployeeQuery = query(({ companyId, employeeOnboardingId }: Employee) => ({
  key: ['useEmployeeQuery', { companyId }, { employeeOnboardingId }],
  get: url`/companies/${companyId}/employees/${employeeOnboardingId}`,
  shape: 'unknown',
  saved: false,
  recover(error) {
    if (error.kivocode === WITHOUT_EMPLOYEE) return null
    throw error
  },
}))

/** Changes the reference under which the company's payroll knows the employee. */
export const useEmployeeMutation = mutation({
  send: ({ companyId, employeeOnboardingId, payrollId }: Employee & { payrollId: string }, { api }) =>
    api.patch(url`/companies/${companyId}/employees/${employeeOnboardingId}`, { payroll_id: payrollId }),
  refresh: 'all',
})

/** Resolves to the address of the saved file. */
export function useDownloadEmployeeMutation(
  { companyIds }: Companies,
  options?: Parameters<ReturnType<typeof refreshingWrite>>[0],
) {
  const useDownload = refreshingWrite((_, { rawApi }) =>
    rawApi.fileDownload('/companies/employees/csv', {
      queryParams: { company_ids: companyIds.join(',') },
      bustCache: true,
    }),
  )
  return useDownload(options)
}
