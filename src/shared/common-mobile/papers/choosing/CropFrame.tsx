import { useRef, type KeyboardEvent } from 'react'
import { View, type GestureResponderEvent } from 'react-native'
import { Box, PressArea, type Sx } from '@/design-system'
import type { Crop, Size } from '@/platform/pictureSize'
import { CORNERS, moveCorner, nearestCorner, type Corner } from './crop'
import { useT } from './typed'

/** How far beyond the picture a finger still finds a corner. */
export const REACH = 24
const STEP = 0.02
const ARROWS: Record<string, [number, number] | undefined> = {
  ArrowLeft: [-STEP, 0],
  ArrowRight: [STEP, 0],
  ArrowUp: [0, -STEP],
  ArrowDown: [0, STEP],
}

interface Props extends Size {
  crop: Crop
  onChange(crop: Crop): void
}

/** Lies over a picture of the given size. The nearest corner follows a drag or a tap; a focused one, the arrow keys. */
export function CropFrame({ width, height, crop, onChange }: Props) {
  const t = useT()
  const held = useRef<{ corner: Corner; left: number; top: number }>(undefined)

  function grab(event: GestureResponderEvent) {
    const { pageX, pageY, locationX, locationY } = event.nativeEvent
    const [x, y] = [locationX - REACH, locationY - REACH]
    held.current = { corner: nearestCorner(crop, x / width, y / height), left: pageX - x, top: pageY - y }
    follow(event)
  }

  function follow({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    if (!held.current) return
    const { corner, left, top } = held.current
    onChange(moveCorner(crop, corner, (pageX - left) / width, (pageY - top) / height))
  }

  function handle(corner: Corner) {
    const [across, down] = CORNERS[corner]
    const nudge = (x: number, y: number) =>
      onChange(moveCorner(crop, corner, crop[across] + x, crop[down] + y))
    function followKey(event: KeyboardEvent) {
      const step = ARROWS[event.key]
      if (!step) return
      event.preventDefault()
      nudge(...step)
    }
    return (
      <PressArea
        key={corner}
        aria-label={t(`commonMobile:documentPicker.editor.corner.${corner}`)}
        sx={knob}
        style={{ left: crop[across] * width - 12, top: crop[down] * height - 12 }}
        onKeyDown={followKey}
        onPress={() => nudge(across === 'left' ? STEP : -STEP, down === 'top' ? STEP : -STEP)}
      />
    )
  }

  const cutOff = {
    borderLeftWidth: crop.left * width,
    borderTopWidth: crop.top * height,
    borderRightWidth: (1 - crop.right) * width,
    borderBottomWidth: (1 - crop.bottom) * height,
  }
  return (
    <>
      <Box sx={{ position: 'absolute', inset: 0, borderColor: 'rgba(0, 0, 0, 0.5)' }} style={cutOff}>
        <Box sx={{ flex: 1, borderWidth: 2, borderColor: 'action' }} />
      </Box>
      {(Object.keys(CORNERS) as Corner[]).map(handle)}
      <View
        testID="crop-area"
        style={surface}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={grab}
        onResponderMove={follow}
      />
    </>
  )
}

const surface = { position: 'absolute', inset: -REACH, userSelect: 'none', touchAction: 'none' } as const
const knob: Sx = {
  position: 'absolute',
  width: 24,
  height: 24,
  borderRadius: 12,
  borderWidth: 3,
  borderColor: 'white',
  backgroundColor: 'action',
}
