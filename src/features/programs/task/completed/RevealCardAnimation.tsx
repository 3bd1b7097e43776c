import { useEffect, useRef, type ReactNode } from 'react'
import { View } from 'react-native'
import { easeOut, MotionView, PressArea, type MotionStyle } from '@/design-system'
import { moveFocus } from '@/platform/focus'

const FLIP_MS = 300
const turned = (rotateY: string) => ({ transform: [{ perspective: 800 }, { rotateY }] })

const half = { animationDuration: FLIP_MS / 2, animationFillMode: 'both' } satisfies MotionStyle
const away: MotionStyle = {
  ...half,
  position: 'absolute',
  pointerEvents: 'none',
  opacity: 0,
  animationName: { from: { ...turned('0deg'), opacity: 1 }, '99%': { ...turned('90deg'), opacity: 1 } },
  animationTimingFunction: 'ease-in',
}
const forth: MotionStyle = {
  ...half,
  animationName: { from: turned('-90deg'), to: turned('0deg') },
  animationDelay: FLIP_MS / 2,
  animationTimingFunction: easeOut,
}

interface Props {
  itemBack: ReactNode
  itemFront: ReactNode
  isFlipped: boolean
  onFlip?(): void
}

/** A card that turns over. What its front shows isn't there before. */
export function RevealCardAnimation({ itemBack, itemFront, isFlipped, onFlip }: Props) {
  const front = useRef<View>(null)
  const wasFlipped = useRef(isFlipped)
  useEffect(() => {
    // The button that was pressed is gone.
    if (isFlipped && !wasFlipped.current) moveFocus(front.current)
    wasFlipped.current = isFlipped
  }, [isFlipped])

  if (!isFlipped) return onFlip ? <PressArea onPress={onFlip}>{itemBack}</PressArea> : itemBack
  return (
    <View>
      <MotionView ref={front} tabIndex={-1} style={[{ outlineWidth: 0 }, forth]}>
        {itemFront}
      </MotionView>
      <MotionView aria-hidden style={away}>
        {itemBack}
      </MotionView>
    </View>
  )
}
