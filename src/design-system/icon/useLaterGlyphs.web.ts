import { useSyncExternalStore } from 'react'
import { delay } from '@/foundation/delay'
import type { Glyphs } from './glyphs'

let loaded: Glyphs | undefined
let isLoading = false
const waiting = new Set<() => void>()

/** Nobody is told of a missing icon, so this tries for as long as one waits. */
async function load() {
  if (isLoading) return
  isLoading = true
  while (!loaded && waiting.size)
    await import('./laterGlyphs.generated').then(
      ({ laterGlyphs }) => (loaded = laterGlyphs),
      () => delay(3000),
    )
  isLoading = false
  for (const show of waiting) show()
}

function wait(show: () => void) {
  waiting.add(show)
  void load()
  return () => void waiting.delete(show)
}
const dontWait = () => () => {}

export const useLaterGlyphs = (isNeeded: boolean): Glyphs | undefined =>
  useSyncExternalStore(isNeeded && !loaded ? wait : dontWait, () => loaded)
