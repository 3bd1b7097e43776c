import { useEffect, useState, type ReactNode } from 'react'
import { View } from 'react-native'

const SHIELD_MS = 300
/** In a browser, that second tap would also select the buttons' words. */
const up = { pointerEvents: 'none', userSelect: 'none' } as const

/**
 * Around buttons that appear where another one was just pressed: the second tap of a double tap must miss them.
 * Otherwise it would end the day that the first has begun. Where buttons stay and only change their meaning, `step`
 * tells when they do.
 */
export function Shield({ step = 0, children }: { step?: number; children: ReactNode }) {
  const [openStep, setOpenStep] = useState<number>()
  useEffect(() => {
    const timer = setTimeout(() => setOpenStep(step), SHIELD_MS)
    return () => clearTimeout(timer)
  }, [step])
  return <View style={openStep !== step && up}>{children}</View>
}
