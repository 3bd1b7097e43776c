import { MotionView, resolveColor, type Color, type MotionStyle } from '@/design-system'

interface Props {
  color: Color
  /** How far it reaches beyond the tile, on every side. */
  distance: number
  width: number
  radius: number
  isPulsing?: boolean
}

const PULSE_MS = 2000

const pulse: MotionStyle = {
  animationName: { from: { transform: [{ scale: 0.99 }] }, to: { transform: [{ scale: 1.04 }] } },
  animationDuration: PULSE_MS,
  // It begins at its own size.
  animationDelay: -0.3 * PULSE_MS,
  animationTimingFunction: 'ease-in-out',
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
}

/** A line round a tile. */
export const Ring = ({ color, distance, width, radius, isPulsing = false }: Props) => (
  <MotionView
    style={[
      {
        position: 'absolute',
        inset: -distance,
        borderColor: resolveColor(color),
        borderWidth: width,
        borderRadius: radius,
        pointerEvents: 'none',
      },
      isPulsing && pulse,
    ]}
  />
)
