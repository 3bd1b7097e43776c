// One page of a company's long lists, and what it filters by: only administrators' web pages ask for them.
import type { QueryKey } from '@tanstack/react-query'
import { query, type Path } from '../../core'
import { toSnakeCase } from '../../core/caseConversion'

export type Filters = Record<string, unknown>

/** What is nested stands under its own name. No is sent as an empty value, and whatever is empty isn't sent. */
function toPairs(name: string, value: unknown): [string, string][] {
  if (value === null || value === undefined || value === '') return []
  if (Array.isArray(value)) return value.flatMap((element) => toPairs(name, element))
  if (typeof value === 'object')
    return Object.entries(value).flatMap(([inner, field]) => toPairs(inner, field))
  const text = typeof value === 'boolean' ? (value ? 'True' : '') : String(value)
  return [[toSnakeCase(name), text]]
}

export const toQueryText = (filters?: Filters | null) => new URLSearchParams(toPairs('', filters)).toString()

export interface Page {
  meta: { counts?: unknown }
}

interface PaginatedList {
  /** Names the list. The filters follow it. */
  queryKey: QueryKey
  endpoint: Path<Page>
  filters?: Filters | null
}

export const usePaginatedQuery = query(({ queryKey, endpoint, filters }: PaginatedList) => ({
  key: [...queryKey, filters],
  get: { ...endpoint, text: `${endpoint.text}?${toQueryText(filters)}` },
  shape: { meta: {} },
  saved: false,
}))
