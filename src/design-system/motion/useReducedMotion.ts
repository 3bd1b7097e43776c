import { useSyncExternalStore } from 'react'
import { AccessibilityInfo } from 'react-native'

let isReduced = false
const listeners = new Set<() => void>()

function update(reduced: boolean) {
  if (reduced === isReduced) return
  isReduced = reduced
  for (const listener of listeners) listener()
}

void AccessibilityInfo.isReduceMotionEnabled().then((reduced) => update(Boolean(reduced)))
AccessibilityInfo.addEventListener('reduceMotionChanged', update)

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** True when the member has asked the system for less motion: then nothing may loop or slide. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, () => isReduced)
