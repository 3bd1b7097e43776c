import { useSyncExternalStore } from 'react'
import { AccessibilityInfo } from 'react-native'
import { observable } from '@/foundation/observable'

const isReduced = observable(false)

void AccessibilityInfo.isReduceMotionEnabled().then((reduced) => isReduced.set(Boolean(reduced)))
AccessibilityInfo.addEventListener('reduceMotionChanged', isReduced.set)

/** True when the member has asked the system for less motion: then nothing may loop or slide. */
export const useReducedMotion = () => useSyncExternalStore(isReduced.subscribe, isReduced.get)
