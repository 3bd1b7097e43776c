/*
 * Draws a switch for browsers as a track with a thumb that slides across it. `Switch` adds the
 * press, the role and the state around `SwitchMark`, which is the drawing alone. Neither keeps
 * state: a press reports the opposite of `value`, and the thumb moves once the caller passes the
 * new one.
 */
import { MotionView } from '../motion/MotionView'
import { PressArea } from '../press/PressArea'
import { animations } from '../tokens/animations'
import { withAlpha } from '../tokens/colorMath'
import { colors } from '../tokens/colors'
import { switchColors, type SwitchMarkProps, type SwitchProps } from './switchProps'

// The switch of react-native-web is 20 high and ignores `thumbColor` while it is on, so the phone's is drawn here.

export function Switch({ value = false, onChange, thumbColor, trackColor, ...area }: SwitchProps) {
  return (
    <PressArea
      {...area}
      role="switch"
      aria-checked={value}
      onPress={() => onChange?.(!value)}
      sx={{ width: track.width, borderRadius: track.borderRadius }}
    >
      <SwitchMark {...{ value, thumbColor, trackColor }} disabled={area.disabled} />
    </PressArea>
  )
}

export function SwitchMark({
  value,
  disabled,
  thumbColor = switchColors.thumbColor,
  trackColor,
}: SwitchMarkProps) {
  const side = value ? 'true' : 'false'
  // Each side falls back by itself, so a `trackColor` with only one of them keeps the default for
  // the other.
  const backgroundColor = trackColor?.[side] ?? switchColors.trackColor[side]
  return (
    <MotionView aria-hidden style={{ ...track, backgroundColor, opacity: disabled ? 0.5 : 1 }}>
      <MotionView
        style={{ ...thumb, backgroundColor: thumbColor, transform: [{ translateX: value ? 20 : 0 }] }}
      />
    </MotionView>
  )
}

/**
 * The padding leaves 51 - 4 = 47 for a thumb of 27, hence the `translateX` of 20 when on. These
 * numbers must change together, or the thumb stops short of the end or runs past it.
 */
const track = { width: 51, height: 31, borderRadius: 16, padding: 2, ...animations.$easeOut200 }
const thumb = {
  width: 27,
  height: 27,
  borderRadius: 14,
  boxShadow: `0px 2px 4px ${withAlpha(colors.grey800, 0.2)}`,
  ...animations.$easeOut200,
}
