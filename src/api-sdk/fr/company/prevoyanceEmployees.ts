// The employees whom a company's provident cover protects, for its administrators' web pages.
import { query, url, useApiQuery, useCamelCaseApi, type CallerOptions, type Id } from '../../core'

export const usePrevoyanceEmploymentParamsQuery = query((employmentId: Id) => ({
  key: ['PrevoyanceEmploymentParams', { employmentId }],
  get: url`/employments/${employmentId}/prevoyance_params`,
  rule: 'fixed',
}))

interface Listed {
  normalizedFullName: string
  companyDisplayName: string
}

export interface PrevoyanceEmployee extends Listed {
  /** Namesakes are told apart by their company. */
  displayName: string
}

/**
 * Counts every name first and labels afterwards, because the first of two namesakes can't be
 * recognised until the second is seen. A name found once stays as it is; 'A' found in companies X
 * and Y becomes 'A - (X)' and 'A - (Y)'.
 */
function nameApart(employees: Listed[]): PrevoyanceEmployee[] {
  const counts = new Map<string, number>()
  for (const { normalizedFullName: name } of employees) counts.set(name, (counts.get(name) ?? 0) + 1)
  return employees.map((employee) => {
    const { normalizedFullName: name, companyDisplayName } = employee
    return { ...employee, displayName: counts.get(name) === 1 ? name : `${name} - (${companyDisplayName})` }
  })
}

/** Those of all the companies in one list. */
export function usePrevoyanceEmployeesQuery<Out = PrevoyanceEmployee[]>(
  companyIds: readonly (Id | null | undefined)[],
  options?: CallerOptions<PrevoyanceEmployee[], Out>,
) {
  const api = useCamelCaseApi()
  const load = async () => {
    // Empty ids are dropped, so a company that isn't known yet causes no request.
    const paths = companyIds.filter(Boolean).map((id) => url<Listed[]>`/companies/${id}/prevoyance_employees`)
    // Names are compared after the lists are joined, since namesakes may be in different
    // companies. One failed request fails the whole list.
    return nameApart((await Promise.all(paths.map((path) => api.get(path)))).flat())
  }
  // The caller's options come first, so they can't replace shape or saved.
  return useApiQuery<PrevoyanceEmployee[], Out>(['prevoyanceEmployees', { companyIds }], load, {
    ...options,
    shape: [{ normalizedFullName: 'string', companyDisplayName: 'string', displayName: 'string' }],
    saved: false,
  })
}
