import { isSameId, type Id } from '@/api-sdk/core'
import { useEyewearFrameQuery } from '@/api-sdk/fr/glasses'
import { useFrames } from './useFrames'

/** The whole catalogue takes longer than one frame, or may lack one that was sold until today. */
export function useFrame(frameId: Id) {
  const listed = useFrames().query.data?.find(({ id }) => isSameId(id, frameId))
  const query = useEyewearFrameQuery(frameId, { enabled: !listed })
  return { frame: listed ?? query.data, query }
}
