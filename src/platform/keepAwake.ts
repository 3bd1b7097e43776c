import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake'
import { useEffect, useId } from 'react'

/** Keeps the screen from going dark for as long as `isNeeded`. Where the system refuses, it may go dark. */
export function useKeepAwake(isNeeded: boolean) {
  const tag = useId()
  useEffect(() => {
    if (!isNeeded) return
    const release = activateKeepAwakeAsync(tag).then(
      () => () => deactivateKeepAwake(tag),
      () => () => {},
    )
    return () => void release.then((stop) => stop())
  }, [isNeeded, tag])
}
