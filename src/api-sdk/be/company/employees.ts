// A company's employees, as its administrators' web pages list, correct and end their employment.
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id } from '../../core'
import { employeesPageQuery, orNoEmployee } from '../../common/employeesPage'

export const useAllEmployeesQuery = employeesPageQuery('last')

interface Employee {
  companyId: Id | null | undefined
  employmentId: Id | null | undefined
}

/** Null when the company has no such employee. */
export const useEmployeeQuery = query(({ companyId, employmentId }: Employee) => ({
  key: ['useEmployeeQuery', { companyId }, { employmentId }],
  get: url`/companies/${companyId}/employees/${employmentId}`,
  recover: orNoEmployee,
}))

/** What the contract gives an employee and their family, and who pays. */
export const useEmployeeContractInfoQuery = query(
  ({ companyId, userId }: { companyId: Id | null | undefined; userId: Id | null | undefined }) => ({
    key: ['useEmployeeContractInfoQuery', { companyId, userId }],
    get: url`/companies/${companyId}/employees/${userId}/contract_info`,
  }),
)

/** Changes the reference under which the company's payroll knows the employee. */
export const useEmployeeMutation = mutation({
  ifLost: 'again',
  send: ({ companyId, employmentId, payrollId }: Employee & { payrollId: string }, { api }) =>
    api.patch(url`/companies/${companyId}/employees/${employmentId}`, { payroll_id: payrollId }),
  refresh: 'all',
  waits: true,
})

export const useTerminateEmploymentMutation = mutation({
  ifLost: 'unknown',
  async send({ companyId, ...fields }: { companyId: Id; [field: string]: unknown }, { api }) {
    await api.post(url`/companies/${companyId}/terminate_employment`, convertObjectKeysToSnakeCase(fields))
  },
  refresh: 'all',
  waits: true,
})
