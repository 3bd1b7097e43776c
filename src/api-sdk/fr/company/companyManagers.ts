// Who manages a company beside its administrators, whose web pages alone read and change it.
import { mutation, query, url, type Id, type Path, type Tools } from '../../core'
import { deleteOnce } from '../../core/deleteOnce'
import type { IfLost } from '../../core/mutation'

const useCompanyManagers = query((companyId: Id) => ({
  key: ['companyManagers', { companyId }],
  get: url`/companies/${companyId}/managers`,
}))
/** One result for each company, in order. */
export const useCompanyManagersQueries = useCompanyManagers.many

/** The companies that this person manages. */
export const useUserCompanyManagerAttributesQuery = query((userId: Id) => ({
  key: ['companyManagers', { userId }],
  get: url`/users/${userId}/company_manager_attributes`,
}))

/** The company and the person are given to the hook, and the write takes nothing. */
const managerWrite = (ifLost: IfLost, write: (tools: Tools, path: Path) => Promise<unknown>) =>
  function useManagerWrite(companyId: Id, userId: Id, options?: Parameters<ReturnType<typeof mutation>>[0]) {
    const useWrite = mutation({
      ifLost,
      send: (_, tools) => write(tools, url`/companies/${companyId}/managers/${userId}`),
      refresh: 'all',
      yields: true,
    })
    return useWrite(options)
  }
export const useGiveManagerAttributeMutation = managerWrite('again', ({ api }, path) => api.post(path))
export const useRemoveManagerAttributeMutation = managerWrite('settled', deleteOnce)
