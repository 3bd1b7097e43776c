// The day's path leads over a hill: the top of a large circle, drawn on a canvas of 300 × 167.

export const WIDTH = 300
export const HEIGHT = 167
export const PATH_WIDTH = 14

/** The steps of a good day, at the far foot of the hill. */
const GOAL = 10_000
/** At both feet, the character's full hands still fit beside it. */
const HALF_WIDTH = 96
/** Of the circle, from the top of the hill to its foot, in degrees. */
export const HALF_TURN = 58

const radians = (degrees: number) => (degrees * Math.PI) / 180
export const RADIUS = HALF_WIDTH / Math.sin(radians(HALF_TURN))
export const CENTER = { x: WIDTH / 2, y: HEIGHT + RADIUS * Math.cos(radians(HALF_TURN)) }

/** Where the steps have led, in degrees from the top of the hill. */
export const turnOf = (steps: number) => HALF_TURN * (2 * Math.min(Math.max(steps / GOAL, 0), 1) - 1)

/** How far below the top of the hill that is. */
export const dropOf = (turn: number) => RADIUS * (1 - Math.cos(radians(turn)))

const pointAt = (degrees: number, center: typeof CENTER, radius = RADIUS) =>
  `${(center.x + radius * Math.sin(radians(degrees))).toFixed(1)} ${(center.y - radius * Math.cos(radians(degrees))).toFixed(1)}`

export const arc = (from: number, to: number, center = CENTER) =>
  `M${pointAt(from, center)}A${RADIUS} ${RADIUS} 0 0 1 ${pointAt(to, center)}`

const foot = pointAt(HALF_TURN - 3, CENTER, RADIUS + 4)
export const flag = { pole: `M${foot}v-52`, cloth: `M${foot}m0-52q8-5 16 0t16-1v20q-8 5-16 1t-16 0z` }
