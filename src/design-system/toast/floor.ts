import { useEffect, useId, useState, useSyncExternalStore } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { observable } from '@/foundation/observable'
import { useIsRouteFocused } from '../screen/surroundings'

/** The heights of the bars at the foot of the screen in front. They stand on one another. */
const bars = observable<ReadonlyMap<string, number>>(new Map())

function setBar(id: string, height: number) {
  const heights = new Map(bars.get())
  if (height) heights.set(id, height)
  else heights.delete(id)
  bars.set(heights)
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
  useSyncExternalStore(bars.subscribe, () =>
    [...bars.get().values()].reduce((sum, height) => sum + height, 0),
  )
