export const FRESH_FOR = 300_000

/** Others book at the same time, so a calendar on screen is kept up to date. */
export const keptFresh = {
  staleTime: FRESH_FOR,
  refetchInterval: 30_000,
  refetchOnMount: 'always',
  refetchOnReconnect: 'always',
  retry: 3,
} as const
