import { useMemo } from 'react'
import { useColorScheme, useWindowDimensions } from 'react-native'
import { useReducedMotion, useScreenReader } from '@/design-system'

export function useAccessibilityProperties() {
  const prefersReducedMotion = useReducedMotion()
  const isScreenReaderEnabled = useScreenReader()
  const colorScheme = useColorScheme()
  const { fontScale } = useWindowDimensions()
  return useMemo(
    () => ({
      a11y_prefers_reduced_motion: prefersReducedMotion,
      a11y_mobile_is_screen_reader_enabled: isScreenReaderEnabled,
      a11y_prefers_color_scheme: colorScheme === 'light' || colorScheme === 'dark' ? colorScheme : null,
      a11y_mobile_font_scale: fontScale,
    }),
    [prefersReducedMotion, isScreenReaderEnabled, colorScheme, fontScale],
  )
}
