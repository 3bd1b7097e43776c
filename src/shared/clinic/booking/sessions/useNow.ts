import { useState } from 'react'
import { useInterval } from '@/foundation/hooks'

/** The present moment, renewed every ten seconds. */
export function useNow() {
  const [now, setNow] = useState(Date.now)
  useInterval(() => setNow(Date.now()), 10_000)
  return now
}
