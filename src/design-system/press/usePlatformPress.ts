import { useState } from 'react'
import type { PressableProps } from 'react-native'
import { minimumTouchSize } from '../tokens/sizes'

export type UsePlatformPress = (
  props: PressableProps,
) => Pick<PressableProps, 'hitSlop' | 'onLayout' | 'onKeyDown' | 'dataSet'>

const missing = (length: number) => Math.max(0, (minimumTouchSize - length) / 2)

/** Widens the touch area of a drawing that is smaller than a finger. */
export const usePlatformPress: UsePlatformPress = ({ hitSlop, onLayout }) => {
  const [sideways, setSideways] = useState(0)
  const [upright, setUpright] = useState(0)
  return {
    hitSlop: hitSlop ?? { left: sideways, right: sideways, top: upright, bottom: upright },
    onLayout(event) {
      setSideways(missing(event.nativeEvent.layout.width))
      setUpright(missing(event.nativeEvent.layout.height))
      onLayout?.(event)
    },
  }
}
