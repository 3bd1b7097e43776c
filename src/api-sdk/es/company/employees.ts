// A company's employees, as its administrators' web pages list, correct and export them.
import { employeesPageQuery, orNoEmployee } from '../../common/employeesPage'
import { mutation, query, url, type Id } from '../../core'
import { refreshingWrite } from './refreshingWrite'
import { writeAbout } from './writeAbout'

export const useAllEmployeesQuery = employeesPageQuery('first')

/** Of all these companies together, in whatever order they are given. */
export const useEmployeesCountQuery = query(({ companyIds }: { companyIds: readonly Id[] | undefined }) => {
  const ids = (companyIds ?? []).map(String).sort()
  return {
    key: ['useEmployeesCountQuery', { companyIds: ids }],
    // The commas between the ids stand as they are.
    get: {
      text: `/companies/employees_count?company_ids=${ids.map(encodeURIComponent).join()}`,
      ready: ids.length > 0,
    },
  }
})

interface Employee {
  companyId: Id | null | undefined
  employeeOnboardingId: Id | null | undefined
}

/** Null when the company has no such employee. */
export const useEmployeeQuery = query(({ companyId, employeeOnboardingId }: Employee) => ({
  key: ['useEmployeeQuery', { companyId }, { employeeOnboardingId }],
  get: url`/companies/${companyId}/employees/${employeeOnboardingId}`,
  recover: orNoEmployee,
}))

/** Changes the reference under which the company's payroll knows the employee. */
export const useEmployeeMutation = mutation({
  ifLost: 'again',
  send: ({ companyId, employeeOnboardingId, payrollId }: Employee & { payrollId: string }, { api }) =>
    api.patch(url`/companies/${companyId}/employees/${employeeOnboardingId}`, { payroll_id: payrollId }),
  refresh: 'all',
})

/** Resolves to the address of the saved file. */
export const useDownloadEmployeeMutation = writeAbout(({ companyIds }: { companyIds: readonly Id[] }) =>
  refreshingWrite('again', (_: void, { rawApi }) =>
    rawApi.fileDownload('/companies/employees/csv', {
      queryParams: { company_ids: companyIds.join(',') },
      bustCache: true,
    }),
  ),
)
