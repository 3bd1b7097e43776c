import { useEffect, useState, type ReactNode } from 'react'
import { MotionView, PressArea, type MotionStyle } from '@/design-system'

const shift = (translateX: number) => ({ transform: [{ translateX }] })
const TURN_MS = 100
const TURNS = 3
const shake: MotionStyle = {
  animationName: { from: shift(0), '25%': shift(-6), '75%': shift(6), to: shift(0) },
  animationDuration: TURN_MS,
  animationIterationCount: TURNS,
}

/** Shakes under a press, since what it holds can't be opened yet. Its words say so too, so it is no button. */
export function Shakeable({ children }: { children: ReactNode }) {
  const [isShaking, setIsShaking] = useState(false)
  useEffect(() => {
    if (!isShaking) return
    const timer = setTimeout(() => setIsShaking(false), TURNS * TURN_MS)
    return () => clearTimeout(timer)
  }, [isShaking])

  return (
    <PressArea role={null} tabIndex={-1} onPress={() => setIsShaking(true)}>
      <MotionView style={isShaking && shake}>{children}</MotionView>
    </PressArea>
  )
}
