import { useEffect, useMemo, useState } from 'react'
import { AccessibilityInfo, Platform, useColorScheme, useWindowDimensions } from 'react-native'

const reduceMotion = () => AccessibilityInfo.isReduceMotionEnabled()
// A page can't know, and react-native-web always says yes.
const screenReader = async () => Platform.OS !== 'web' && AccessibilityInfo.isScreenReaderEnabled()

/** False until the system has answered. */
function useSystemSetting(
  read: () => Promise<boolean>,
  change: 'reduceMotionChanged' | 'screenReaderChanged',
) {
  const [isOn, setIsOn] = useState(false)
  useEffect(() => {
    read().then(setIsOn, () => {})
    const subscription = AccessibilityInfo.addEventListener(change, setIsOn)
    return () => subscription?.remove()
  }, [read, change])
  return isOn
}

export function useAccessibilityProperties() {
  const prefersReducedMotion = useSystemSetting(reduceMotion, 'reduceMotionChanged')
  const isScreenReaderEnabled = useSystemSetting(screenReader, 'screenReaderChanged')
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
