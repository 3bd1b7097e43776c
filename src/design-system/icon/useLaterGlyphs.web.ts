import { useSyncExternalStore } from 'react'
import type { Glyphs } from './glyphs'

let loaded: Glyphs | undefined
const waiting = new Set<() => void>()

function load(show: () => void) {
  waiting.add(show)
  import('./laterGlyphs.generated').then(
    ({ laterGlyphs }) => {
      loaded = laterGlyphs
      for (const showOne of waiting) showOne()
    },
    // Offline, the place stays empty until the next such icon tries again.
    () => {},
  )
  return () => void waiting.delete(show)
}
const dontLoad = () => () => {}

export const useLaterGlyphs = (isNeeded: boolean): Glyphs | undefined =>
  useSyncExternalStore(isNeeded && !loaded ? load : dontLoad, () => loaded)
