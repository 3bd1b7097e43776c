import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useState } from 'react'

const QUIET_MS = 300

/** True from the first pause in the requests. What the first screen doesn't need waits for it. */
export function useHasStartSettled() {
  const cache = useQueryClient()
  const [hasSettled, setHasSettled] = useState(false)

  useEffect(() => {
    if (hasSettled) return undefined
    let timer: ReturnType<typeof setTimeout> | undefined
    function watch() {
      if (!cache.isFetching()) timer ??= setTimeout(() => setHasSettled(true), QUIET_MS)
      else timer = void clearTimeout(timer)
    }
    watch()
    const stopWatching = cache.getQueryCache().subscribe(watch)
    return () => {
      stopWatching()
      clearTimeout(timer)
    }
  }, [cache, hasSettled])

  return hasSettled
}
