import { useWindowDimensions } from 'react-native'

/**
 * From here on, what stands side by side is better read one under the other. On a narrow screen, that begins sooner, and on
 * the narrowest phones at once.
 */
export function useHasLargeLetters() {
  const { width, fontScale } = useWindowDimensions()
  return width <= 320 || fontScale >= Math.min(1.5, width / 260)
}
