// The collective labour agreements (CCN) that a company can fall under: for administrators' web pages.
import { orNull, query, url } from '../../core'

export const useCCNsQuery = query(() => ({
  key: ['ccns', 'all'],
  get: url<unknown[] | null>`/ccns`,
  shape: orNull(['unknown']),
  pick: (agreements) => agreements ?? [],
  saved: false,
}))

export const useCCNDetailQuery = query((code: string | null | undefined) => ({
  key: ['useCCNDetailQuery', 'ccns', { code }],
  get: url`/ccns/code/${code}`,
}))
