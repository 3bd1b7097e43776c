import { useEffect } from 'react'
import { Logger } from '@/foundation/logger'
import { volume } from '@/platform/volume'

const setLevel = (level: number) =>
  volume.set(level).catch((error) => Logger.warn('The volume could not be set', { error }))

/** Turns the phone up, from 0 to 1, so that it is heard across a room. It stays so unless it is to be restored. */
export function useAdjustVolume(
  level: number,
  { restoreOnUnmount = false }: { restoreOnUnmount?: boolean } = {},
) {
  useEffect(() => {
    const before = volume.read().catch(() => undefined)
    const isSet = before.then(() => setLevel(level))
    return () => {
      if (!restoreOnUnmount) return
      void isSet.then(async () => {
        const previous = await before
        if (previous !== undefined) await setLevel(previous)
      })
    }
  }, [level, restoreOnUnmount])
}
