export type CubicBezier = readonly [number, number, number, number]
export const easeOut: CubicBezier = [0, 0, 0.2, 1]

const transition = (transitionDuration: number) => ({ transitionDuration, transitionTimingFunction: easeOut })

/** The named transitions: for `animation` in `sx`, or to spread into the style of a `MotionView`. */
export const animations = {
  $easeOut200: transition(200),
  ANext: transition(120),
  TooltipNext: transition(120),
}
export type AnimationName = keyof typeof animations
