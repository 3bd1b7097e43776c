import { useEffect, type ReactNode } from 'react'
import { AccessibilityInfo } from 'react-native'
import { Box, type Color } from '@/design-system'

interface Props {
  /** What a screen reader says as soon as it shows. */
  words: string
  backgroundColor?: Color
  children: ReactNode
}

/** Fills the screen between two steps of the test. */
export function Interlude({ words, backgroundColor = 'white', children }: Props) {
  // This speaks on phones. A browser announces the text by its role.
  useEffect(() => AccessibilityInfo.announceForAccessibility(words), [words])
  return (
    <Box role="alert" sx={{ flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor }}>
      {children}
    </Box>
  )
}
