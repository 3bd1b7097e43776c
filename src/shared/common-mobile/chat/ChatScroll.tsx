import { useEffect, useRef } from 'react'
import { ScrollView, StyleSheet, type NativeScrollEvent } from 'react-native'
import { NEAR_START, type ChatScrollProps } from './chatScrollProps'

const NEAR_END = 80
// The first child stands above all that is added, so it can't hold the place.
const keepPlace = { minIndexForVisible: 1 }

export function ChatScroll({ sendingId, onNearStart, children }: ChatScrollProps) {
  const view = useRef<ScrollView>(null)
  const place = useRef({ y: 0, isAtEnd: true })

  useEffect(() => {
    if (!sendingId) return
    place.current.isAtEnd = true
    view.current?.scrollToEnd({ animated: false })
  }, [sendingId])

  function stayAtEnd() {
    if (place.current.isAtEnd) view.current?.scrollToEnd({ animated: false })
  }

  function follow({ contentOffset: { y }, contentSize, layoutMeasurement }: NativeScrollEvent) {
    const isNearEnd = contentSize.height - layoutMeasurement.height - y < NEAR_END
    // Only a move upwards leaves the end: content that grows during a scroll doesn't.
    place.current = { y, isAtEnd: isNearEnd || (place.current.isAtEnd && y >= place.current.y) }
    if (y < NEAR_START) onNearStart?.()
  }

  return (
    <ScrollView
      ref={view}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={keepPlace}
      scrollEventThrottle={32}
      onScroll={({ nativeEvent }) => follow(nativeEvent)}
      onLayout={stayAtEnd}
      onContentSizeChange={stayAtEnd}
    >
      {children}
    </ScrollView>
  )
}

const styles = StyleSheet.create({ content: { flexGrow: 1, justifyContent: 'flex-end' } })
