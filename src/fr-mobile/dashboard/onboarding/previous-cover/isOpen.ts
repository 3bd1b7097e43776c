import type { QueryResult } from '@/api-sdk/core'

/** Whether the answer may still come: by itself, or with another try. A contract may also name no prices. */
export const isOpen = ({ data, isLoading, error }: QueryResult<unknown>) =>
  data === undefined && (isLoading || error !== null)
