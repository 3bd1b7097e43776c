import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { Dimensions, View, type ViewProps } from 'react-native'
import { lockGate } from '@/platform/lockGate'
import { useLatest } from '@/foundation/hooks'

interface Props extends ViewProps {
  /** Milliseconds between two measurements. */
  refreshDelay?: number
  onChange?(visible: boolean): void
}

function isWhollyInWindow(x: number, y: number, width: number, height: number) {
  const window = Dimensions.get('window')
  return (
    width > 0 && height > 0 && x >= 0 && y >= 0 && x + width <= window.width && y + height <= window.height
  )
}

/** Tells when it comes wholly into the window, and when it no longer is. A return to its screen is no change. */
export function InViewport({ refreshDelay = 300, onChange, ...viewProps }: Props) {
  const view = useRef<View>(null)
  const wasVisible = useRef(false)
  const report = useLatest(onChange)

  useFocusEffect(
    useCallback(() => {
      let isWatching = true
      let timer: ReturnType<typeof setTimeout> | undefined
      const measure = () =>
        view.current?.measureInWindow((...frame) => {
          if (!isWatching) return
          timer = setTimeout(measure, refreshDelay)
          const isVisible = isWhollyInWindow(...frame)
          // Nothing is seen behind the lock.
          if (isVisible === wasVisible.current || lockGate.isClosed()) return
          wasVisible.current = isVisible
          report.current?.(isVisible)
        })
      measure()
      return () => {
        isWatching = false
        clearTimeout(timer)
      }
    }, [refreshDelay, report]),
  )

  return <View {...viewProps} ref={view} collapsable={false} />
}
