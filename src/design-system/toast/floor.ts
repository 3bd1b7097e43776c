import { useEffect, useId, useState, useSyncExternalStore } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { useIsRouteFocused } from '../screen/surroundings'

/** The heights of the bars at the foot of the screen in front. They stand on one another. */
const bars = new Map<string, number>()
const listeners = new Set<() => void>()

function setBar(id: string, height: number) {
  if (height) bars.set(id, height)
  else bars.delete(id)
  listeners.forEach((listener) => listener())
}

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** Gives the `onLayout` of a bar at the foot of a screen, which toasts must then leave uncovered. */
export function useKeepToastsAbove() {
  const id = useId()
  const isInFront = useIsRouteFocused()
  const [height, setHeight] = useState(0)
  useEffect(() => {
    if (!isInFront) return
    setBar(id, height)
    return () => setBar(id, 0)
  }, [id, isInFront, height])
  return ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height)
}

export const useToastFloor = () =>
  useSyncExternalStore(subscribe, () => [...bars.values()].reduce((sum, height) => sum + height, 0))
