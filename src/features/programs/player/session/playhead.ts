import { useSyncExternalStore } from 'react'
import type { ExerciseProgress } from './progress'

/**
 * Holds where a session stands, outside of React: only what shows a part of it is drawn again when it moves.
 * While a seek is under way, its target shows.
 */
export function createPlayhead(start: ExerciseProgress) {
  const listeners = new Set<() => void>()
  let progress = start
  let target: ExerciseProgress | undefined
  const tell = () => listeners.forEach((listener) => listener())
  return {
    shown: () => target ?? progress,
    isSeeking: () => target !== undefined,
    report(next: ExerciseProgress) {
      progress = next
      if (!target) tell()
    },
    /** Without a target the film counts again. */
    aim(next: ExerciseProgress | undefined) {
      target = next
      tell()
    },
    subscribe(listener: () => void) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
  }
}
export type Playhead = ReturnType<typeof createPlayhead>

/** `select` gives a plain value, and the caller is drawn again only when that changes. */
export const usePlayhead = <Value extends string | number | boolean>(
  playhead: Playhead,
  select: (shown: ExerciseProgress) => Value,
) => useSyncExternalStore(playhead.subscribe, () => select(playhead.shown()))
