import { useEffect, useState, type ReactNode } from 'react'
import { View } from 'react-native'

const SHIELD_MS = 300
/** In a browser, that second tap would also select the buttons' words. */
const up = { pointerEvents: 'none', userSelect: 'none' } as const

/**
 * Around buttons that appear where another one was just pressed: the second tap of a double tap must miss them.
 * Otherwise it would end the day that the first has begun.
 */
export function Shield({ children }: { children: ReactNode }) {
  const [isUp, setIsUp] = useState(true)
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), SHIELD_MS)
    return () => clearTimeout(timer)
  }, [])
  return <View style={isUp && up}>{children}</View>
}
