import { useMemo } from 'react'
import { listedSoFar } from '@/api-sdk/core'
import { useEyewearFramesQuery } from '@/api-sdk/fr/glasses'

/** All frames, by one request: those for adults, and those for children. */
export function useFrames({ enabled }: { enabled?: boolean } = {}) {
  const query = useEyewearFramesQuery({ withOutOfStock: true, withKids: true, enabled })
  const frames = query.data
  const divided = useMemo(
    () => ({
      adultFrames: listedSoFar(frames).filter(({ forKid }) => !forKid),
      kidFrames: listedSoFar(frames).filter(({ forKid }) => forKid),
    }),
    [frames],
  )
  return { ...divided, query }
}
