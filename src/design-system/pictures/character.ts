// The character's shapes, on a canvas of 100 × 100.

/** What is filled and what is only a line. */
export interface Shape {
  fill?: string
  stroke?: string
}

/**
 * Starts at the left end and draws two half arcs, there and back. `oval(36, 50, 4.5)` starts at
 * 31.5, runs 9 to the right and 9 back. Without `ry` it is a circle.
 */
export const oval = (x: number, y: number, rx: number, ry = rx) =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0z`

/**
 * `fill` is the silhouette, which also gets an outline; `stroke` is an extra line, such as the
 * baby's curl.
 */
export const bodies = {
  plimsy: { fill: 'M50 8C74 8 90 27 91 52C92 78 76 94 50 94C24 94 8 78 9 52C10 27 26 8 50 8Z' },
  eggy: { fill: 'M50 4C70 4 86 34 86 58C86 80 70 95 50 95C30 95 14 80 14 58C14 34 30 4 50 4Z' },
  baby: {
    fill: 'M50 22C72 22 86 38 86 58C86 80 71 94 50 94C29 94 14 80 14 58C14 38 28 22 50 22Z',
    stroke: 'M44 23C40 12 50 4 57 10C62 15 56 21 52 18',
  },
} satisfies Record<string, Shape>

export const cheeks = oval(26, 62, 6, 4) + oval(74, 62, 6, 4)

/**
 * `x` is the middle of the heart, whose tip is at y 56 and whose sides reach 6 either way.
 */
const heart = (x: number) => `M${x} 56l-6-6a4 4 0 0 1 6-5a4 4 0 0 1 6 5z`
/**
 * `x` is the left edge here, not the middle. A radius of 8 can't span 21, so SVG enlarges it to
 * 10.5 and the lens ends in a half circle.
 */
const lens = (x: number) => `M${x} 45h21v5a8 8 0 0 1 -21 0z`

/**
 * In `cool`, the bar from 44 to 56 overlaps the lenses, which end at 46 and start at 54, so no gap
 * shows.
 */
const eyes = {
  dot: { fill: oval(36, 50, 4.5) + oval(64, 50, 4.5) },
  up: { fill: oval(38, 44, 4.5) + oval(66, 44, 4.5) },
  wink: { fill: oval(36, 50, 4.5), stroke: 'M58 51Q64 45 70 51' },
  shut: { stroke: 'M30 50Q36 56 42 50M58 50Q64 56 70 50' },
  joy: { stroke: 'M30 52Q36 44 42 52M58 52Q64 44 70 52' },
  heart: { fill: heart(36) + heart(64) },
  glasses: {
    fill: oval(36, 50, 3) + oval(64, 50, 3),
    stroke: `${oval(36, 50, 10)}${oval(64, 50, 10)}M46 48Q50 45 54 48`,
  },
  cool: { fill: `${lens(25)}${lens(54)}M44 46h12v3h-12z` },
}

const mouths = {
  smile: { stroke: 'M42 64Q50 71 58 64' },
  open: { fill: 'M41 63H59Q58 76 50 76Q42 76 41 63Z' },
  flat: { stroke: 'M44 67H56' },
  o: { fill: oval(50, 68, 4) },
  sad: { stroke: 'M43 69Q50 64 57 69' },
}

/**
 * Each face is a list of parts that `Face` merges by fill and stroke. A face may leave out the
 * mouth, as `sleeping` and `silent` do.
 */
export const expressions = {
  happy: [eyes.dot, mouths.smile],
  winking: [eyes.wink, mouths.smile],
  wink: [eyes.wink, mouths.smile],
  blink: [eyes.shut, mouths.smile],
  zen: [eyes.shut, mouths.smile],
  laughing: [eyes.joy, mouths.open],
  pleased: [eyes.joy, mouths.smile],
  love: [eyes.heart, mouths.smile],
  think: [eyes.up, mouths.flat],
  look_up: [eyes.up, mouths.smile],
  sleepy: [eyes.shut, mouths.o],
  sleeping: [eyes.shut],
  smack: [eyes.wink, mouths.o],
  glasses: [eyes.glasses, mouths.smile],
  serious: [eyes.glasses, mouths.flat],
  cool: [eyes.cool, mouths.smile],
  open: [eyes.dot, mouths.open],
  silent: [eyes.dot],
  sad: [eyes.dot, mouths.sad],
} satisfies Record<string, Shape[]>

export type PlimsyVisual = keyof typeof bodies
export type Expression = keyof typeof expressions
