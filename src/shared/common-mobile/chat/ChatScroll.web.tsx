import { useEffect, useRef } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { NEAR_START, type ChatScrollProps } from './chatScrollProps'

/**
 * A browser knows no `maintainVisibleContentPosition`. But a reversed column counts its offset backwards from
 * its end, which does the same; it holds a single box, so the order inside stays as it is.
 */
export function ChatScroll({ sendingId, onNearStart, children }: ChatScrollProps) {
  const view = useRef<ScrollView>(null)

  useEffect(() => {
    if (sendingId) view.current?.scrollTo({ y: 0, animated: false })
  }, [sendingId])

  return (
    <ScrollView
      ref={view}
      style={styles.fromEnd}
      scrollEventThrottle={32}
      onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
        if (contentSize.height - layoutMeasurement.height + contentOffset.y < NEAR_START) onNearStart?.()
      }}
    >
      {children}
    </ScrollView>
  )
}

const styles = StyleSheet.create({ fromEnd: { flexDirection: 'column-reverse' } })
