/*
 * Draws one dot of the row above the keypad. It holds no state: the keypad passes the type, and a
 * change of type fades the colour over 300 ms instead of switching it at once.
 */
import { MotionView, resolveColor, type MotionStyle } from '@/design-system'

export const PinCodeDotType = { Inactive: 0, Active: 1 } as const
export type PinCodeDotType = (typeof PinCodeDotType)[keyof typeof PinCodeDotType]

export function PinCodeDot({ type }: { type: PinCodeDotType }) {
  const backgroundColor = resolveColor(type === PinCodeDotType.Active ? 'action700' : 'grey300')
  return <MotionView style={{ ...dot, backgroundColor }} />
}

const dot: MotionStyle = {
  width: 12,
  height: 12,
  marginHorizontal: 16,
  borderRadius: 6,
  transitionProperty: 'backgroundColor',
  transitionDuration: 300,
  transitionTimingFunction: 'linear',
}
