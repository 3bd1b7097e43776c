import { useState } from 'react'
import { isRefusal } from '@/api-sdk/core'

interface Answer {
  data: readonly unknown[] | undefined
  error: unknown
}

/** A list that couldn't be loaded may hold something: its screen then says so, and offers another try. */
export const mayHoldSome = ({ data, error }: Answer) =>
  data ? data.length > 0 : Boolean(error) && !isRefusal(error)

/** What has brought a tab keeps it until the app's end, or it could go while the member is in it. */
export function useKept(isThere: boolean) {
  const [wasThere, keep] = useState(isThere)
  if (isThere && !wasThere) keep(true)
  return isThere || wasThere
}
