import { useEffect, useState } from 'react'
import { AccessibilityInfo, Platform, Text } from 'react-native'

/** Says its words once, when it appears. A phone is told; a browser reads the status region round it. */
export function Say({ words }: { words: string }) {
  const [said] = useState(words)
  useEffect(() => AccessibilityInfo.announceForAccessibility(said), [said])
  return Platform.OS === 'web' ? <Text>{said}</Text> : null
}
