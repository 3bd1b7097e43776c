/*
 * Draws the box of a checkbox and the ring of a radio from the state they are given. Both start
 * from the same `outline` and apply the caller's `sx` last, which is how a control lays its
 * pressed, focused or disabled look over the usual colours.
 */
import { Box } from '../box/Box'
import type { Sx } from '../box/sx'
import { Icon } from '../icon/Icon'
import type { MotionStyle } from '../motion/motionStyle'
import { MotionView } from '../motion/MotionView'
import { colors } from '../tokens/colors'
import type { Color } from '../tokens/resolveColor'

// Marks are only drawn: the role, the state and the press belong to the control or the row that holds them.

interface MarkProps {
  checked?: boolean
  disabled?: boolean
  sx?: Sx
}

const outline: Sx = { width: 20, height: 20, borderWidth: 2, alignItems: 'center', justifyContent: 'center' }

export interface CheckboxMarkProps extends MarkProps {
  indeterminate?: boolean
  /** Fills the box whatever its state. */
  fill?: Color
  /** The tick grows from nothing as it appears. */
  growsIn?: boolean
}

export function CheckboxMark({ checked, indeterminate, disabled, fill, growsIn, sx }: CheckboxMarkProps) {
  // Either state fills the box, and `indeterminate` wins for the icon. `fill` changes the
  // background alone: an unticked box with a `fill` keeps its border and shows no tick.
  const isFilled = checked || indeterminate
  return (
    <Box
      aria-hidden
      sx={{
        ...outline,
        borderRadius: 8,
        borderWidth: isFilled ? 0 : 2,
        borderColor: disabled ? 'grey300' : 'grey500',
        backgroundColor: fill ?? (isFilled ? 'action500' : 'white'),
        ...sx,
      }}
    >
      {isFilled && (
        <Icon
          visual={indeterminate ? 'MinusAlt' : 'CheckAlt'}
          size="size16"
          color="white"
          sx={growsIn ? { enterStyle: { scale: 0 } } : undefined}
        />
      )}
    </Box>
  )
}

/**
 * The ring leaves 20 - 2 * 2 = 16 inside, so a dot of 12 has 2 free on each side. At a scale of
 * 1.8 it is 21.6 wide, so it shrinks into place from just beyond the ring.
 */
const dot: MotionStyle = {
  width: 12,
  height: 12,
  borderRadius: 6,
  transitionProperty: ['opacity', 'transform'],
  transitionDuration: 280,
  animationName: { from: { transform: [{ scale: 1.8 }] } },
  animationDuration: 280,
}

/**
 * The dot stays mounted and goes to an opacity of 0 when unchecked, so that it can fade out as
 * well as in.
 */
export function RadioMark({ checked, disabled, sx }: MarkProps) {
  const ring = checked ? 'action700' : 'grey500'
  return (
    <Box aria-hidden sx={{ ...outline, borderRadius: 12, borderColor: disabled ? 'grey300' : ring, ...sx }}>
      <MotionView
        style={{
          ...dot,
          backgroundColor: disabled ? colors.grey400 : colors.action500,
          opacity: checked ? 1 : 0,
          transform: [{ scale: checked ? 1 : 1.8 }],
        }}
      />
    </Box>
  )
}
