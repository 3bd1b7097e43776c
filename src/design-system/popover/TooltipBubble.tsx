/*
 * Draws a tooltip in two passes, because its place depends on its own size. The first box is
 * invisible and reports its layout; `placeTooltip` then works out the position, and a second box
 * appears there. The trigger's rectangle must be in window coordinates, since it is compared with
 * the window's width.
 */
import { useState, type ReactNode } from 'react'
import { useWindowDimensions, type LayoutRectangle } from 'react-native'
import { Box } from '../box/Box'
import { statusBarHeight } from '../tokens/metrics'

type Size = Pick<LayoutRectangle, 'width' | 'height'>

const DISTANCE = 8
const ARROW = 12

/** Centred above the trigger, or below it where there is no room, and never past the window's sides. */
export function placeTooltip(trigger: LayoutRectangle, { width, height }: Size, windowWidth: number) {
  const middle = trigger.x + trigger.width / 2
  const above = trigger.y - DISTANCE - height
  // For a trigger at y 10 and a height of 32, `above` is -30, so the bubble goes below.
  const isAbove = above >= statusBarHeight + DISTANCE
  // The left limit is applied last and wins if both can't be met. With a middle of 370, a width of
  // 200 and a window of 390, `left` is 182 instead of 270.
  const left = Math.max(DISTANCE, Math.min(middle - width / 2, windowWidth - DISTANCE - width))
  return {
    bubble: { left, top: isAbove ? above : trigger.y + trigger.height + DISTANCE },
    arrow: { left: middle - left - ARROW / 2, top: isAbove ? height - ARROW + 4 : -4 },
  }
}

export function TooltipBubble({
  id,
  trigger,
  children,
}: {
  id: string
  trigger: LayoutRectangle
  children: ReactNode
}) {
  const windowWidth = useWindowDimensions().width
  const [size, setSize] = useState<Size>()
  // The placed box reports its layout too, but its key stays the same, so it isn't replaced again.
  const place = size && placeTooltip(trigger, size, windowWidth)
  return (
    <Box
      // A new box once it is placed, which fades in.
      key={place ? 'placed' : 'measured'}
      id={id}
      role="tooltip"
      accessible
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      sx={{
        position: 'absolute',
        paddingHorizontal: '$px12',
        paddingVertical: '$px8',
        borderRadius: '$px8',
        backgroundColor: '$grey900',
        pointerEvents: 'auto',
        ...(place ? { animation: 'TooltipNext', enterStyle: { opacity: 0 } } : { opacity: 0 }),
      }}
      style={[{ maxWidth: Math.min(400, windowWidth - 2 * DISTANCE) }, place?.bubble]}
    >
      <Box
        sx={{
          position: 'absolute',
          width: ARROW,
          height: ARROW,
          rotate: '45deg',
          backgroundColor: '$grey900',
        }}
        style={place?.arrow}
      />
      {children}
    </Box>
  )
}
