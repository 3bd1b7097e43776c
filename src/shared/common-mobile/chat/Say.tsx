import { useState } from 'react'
import { Platform, Text } from 'react-native'
import { Announcement } from '@/design-system/typography/Announcement'

/** Says its words once, when it appears. A phone is told; a browser reads the status region round it. */
export function Say({ words }: { words: string }) {
  const [said] = useState(words)
  return Platform.OS === 'web' ? <Text>{said}</Text> : <Announcement>{said}</Announcement>
}
