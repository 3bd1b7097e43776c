// The flat shapes of which the editors' pictures are made, as SVG.
import {
  bodies,
  expressions,
  type Expression,
  type Shape,
} from '../../../../src/design-system/pictures/character'
import { colors } from '../../../../src/design-system/tokens/colors'

export const c = colors

export type Drawing = [width: number, height: number, ground: string, ...shapes: string[]]

const skin = c.warning300

export const shape = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`

export const line = (d: string, width: number, color: string) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`

export const disc = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`

export const box = (x: number, y: number, width: number, height: number, radius: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`

export const at = (x: number, y: number, scale: number, ...shapes: string[]) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${shapes.join('')}</g>`

/** Two waves of land, each from edge to edge of a picture that is 780 wide at most. */
export const hills = (y: number, back: string, front: string) =>
  shape(`M0 ${y}Q200 ${y - 60} 420 ${y}T780 ${y}V900H0Z`, back) +
  shape(`M0 ${y + 60}Q160 ${y + 90} 360 ${y + 50}T780 ${y + 60}V900H0Z`, front)

export const cloud = (x: number, y: number, fill: string) =>
  box(x, y, 110, 28, 14, fill) + box(x + 28, y - 18, 54, 44, 22, fill)

export const moon = (x: number, y: number, scale: number, fill: string) =>
  at(x, y, scale, shape('M12-40A42 42 0 1 0 40 12A34 34 0 0 1 12-40Z', fill))

export const stars = (fill: string, ...places: [x: number, y: number][]) =>
  places.map(([x, y]) => shape(`M${x} ${y - 9}l3 6 6 3-6 3-3 6-3-6-6-3 6-3z`, fill)).join('')

/** A run of vertebrae, 200 high, that bends as a spine does. */
export const spine = (fill: string) =>
  [0, 10, 15, 12, 3, -6, -8].map((x, index) => box(x - 20, index * 29, 40, 20, 9, fill)).join('')

interface Pose {
  head: [x: number, y: number]
  torso: string
  /** The arms and legs that lie behind the torso are a shade darker. */
  farArm?: string
  farLeg?: string
  arm: string
  leg: string
  top?: string
}

/** Somebody in an exercise: a head, and lines for the rest. */
export function person({ head: [x, y], torso, farArm, farLeg, arm, leg, top = c.action300 }: Pose) {
  return [
    farArm && line(farArm, 26, c.warning500),
    farLeg && line(farLeg, 44, c.action900),
    line(leg, 44, c.action700),
    line(torso, 78, top),
    line(arm, 26, skin),
    disc(x, y, 36, skin),
    shape(`M${x - 38} ${y + 4}a38 38 0 0 1 76 0q-38-34-76 0z`, c.grey900),
  ].join('')
}

/** The app's character, 100 × 100. */
export const character = (expression: Expression, body: string, edge: string, face: string) =>
  shape(bodies.plimsy.fill, body) +
  line(bodies.plimsy.fill, 3, edge) +
  expressions[expression]
    .map(({ fill, stroke }: Shape) => (fill ? shape(fill, face) : '') + (stroke ? line(stroke, 3, face) : ''))
    .join('')
