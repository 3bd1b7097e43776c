import { useEffect, useState } from 'react'
import { AccessibilityInfo, Platform } from 'react-native'

/** False until the system has answered. A page can't know, and react-native-web always says yes. */
export function useScreenReader() {
  const [isOn, setIsOn] = useState(false)
  useEffect(() => {
    if (Platform.OS === 'web') return
    AccessibilityInfo.isScreenReaderEnabled().then(setIsOn, () => {})
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsOn)
    return () => subscription?.remove()
  }, [])
  return isOn
}
