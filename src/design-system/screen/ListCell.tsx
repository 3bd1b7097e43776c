import { useLayoutEffect, useRef, type RefObject } from 'react'
import { View, type ViewProps } from 'react-native'
import { useReadingOrder } from './useReadingOrder'

/**
 * A browser reports a layout a moment late, to the handler that it saw before. The row may be gone by then,
 * and the list throws on an index that it no longer has.
 */
export function ListCell({
  onLayout,
  index,
  ...rest
}: ViewProps & { index: number; ref: RefObject<View | null> }) {
  useReadingOrder(rest.ref, index)
  const handler = useRef(onLayout)
  useLayoutEffect(() => {
    handler.current = onLayout
    return () => (handler.current = undefined)
  }, [onLayout])
  return <View {...rest} onLayout={(event) => handler.current?.(event)} />
}
