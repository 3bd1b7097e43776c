import { useSyncExternalStore } from 'react'
import { delay } from '@/foundation/delay'
import type { Glyphs } from './glyphs'

let loaded: Glyphs | undefined
let isLoading = false
const waiting = new Set<() => void>()

/** Nobody can press "Try again" for an icon, so this goes on, ever more rarely, while one is missing. */
async function load() {
  if (isLoading) return
  isLoading = true
  for (let pause = 1000; !loaded && waiting.size; pause *= 2)
    await import('./laterGlyphs.generated').then(
      ({ laterGlyphs }) => (loaded = laterGlyphs),
      () => delay(pause),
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
