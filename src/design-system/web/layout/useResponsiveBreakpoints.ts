/*
 * Compares the window's width with every breakpoint, again on each change of its size.
 */
import { useWindowDimensions } from 'react-native'
import { breakpoints } from '../../tokens/sizes'
import type { Breakpoint } from '../css/cssUtils'

/** For each breakpoint, whether the window is narrower. */
export function useResponsiveBreakpoints() {
  const { width } = useWindowDimensions()
  // Strictly less: a window exactly as wide as the breakpoint isn't narrower.
  const entries = Object.entries(breakpoints).map(([name, from]) => [name, width < from])
  return Object.fromEntries(entries) as Record<Breakpoint, boolean>
}
