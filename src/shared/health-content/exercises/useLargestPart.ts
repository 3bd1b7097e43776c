import { useEffect, useRef } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useLatest } from '@/foundation/hooks'
import { useDatoContentProgressState } from '../progress/contentProgress'
import { getProgressKey } from '../progress/storedProgress'

interface Exercise {
  __typename: string
  id: string
}

/**
 * Files the largest part that was ever done: an exercise always starts at its beginning, which takes nothing back.
 * `onLeave` gets the largest part of this time, once, whatever the way out.
 */
export function useLargestPart({ __typename, id }: Exercise, part: number, onLeave?: (part: number) => void) {
  const [map, update] = useDatoContentProgressState(useCurrentUserId())
  const filed = map?.[getProgressKey(__typename, id)]?.progressPct ?? 0
  // A whole per cent at a time: each writing is heard all over the app.
  const progressPct = Math.floor(part * 100) / 100
  useEffect(() => {
    if (progressPct > filed) update({ contentType: __typename, contentId: id, progressPct })
  }, [progressPct, filed, update, __typename, id])

  const largest = useRef(0)
  useEffect(() => void (largest.current = Math.max(largest.current, part)), [part])
  const latest = useLatest(onLeave)
  useEffect(() => () => latest.current?.(largest.current), [latest])
}
