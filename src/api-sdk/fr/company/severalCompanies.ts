// What administrators' web pages read of several companies as one answer.
import { useApiQuery, useCamelCaseApi, type CallerOptions, type Id, type Path } from '../../core'

interface SeveralCompanies<Answer> {
  queryKey: readonly unknown[]
  companyIds: readonly Id[]
  pathOf: (companyId: Id) => Path<Answer>
}

export type SeveralCompaniesOptions = CallerOptions<unknown[]>

/** One answer for each company, in order. It fails when one of them does. */
export function useSeveralCompaniesQuery<Answer>(
  { queryKey, companyIds, pathOf }: SeveralCompanies<Answer>,
  { enabled = true, ...options }: SeveralCompaniesOptions = {},
  join: (answers: Answer[]) => unknown[] = (answers) => answers,
) {
  const api = useCamelCaseApi()
  const load = async () => join(await Promise.all(companyIds.map((companyId) => api.get(pathOf(companyId)))))
  return useApiQuery(queryKey, load, {
    ...options,
    shape: ['unknown'],
    saved: false,
    enabled: enabled && companyIds.length > 0,
  })
}
