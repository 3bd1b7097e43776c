import { oneBitPng } from '../../common/png'

type Point = [x: number, y: number]

/** Of an ellipse, in degrees, clockwise from the right. */
const arc = (x: number, y: number, width: number, height: number, from: number, to: number) =>
  Array.from({ length: 25 }, (_, step): Point => {
    const angle = ((from + ((to - from) * step) / 24) * Math.PI) / 180
    return [x + width * Math.cos(angle), y + height * Math.sin(angle)]
  })

const upright = (x: number): Point[] => [
  [x, -1],
  [x, 6],
]
const level = (y: number, from = -1, to = 6): Point[] => [
  [from, y],
  [to, y],
]

/** The middle of each stroke, in a square of five by five. Strokes are one thick, and cut at the square's edge. */
const letters: Record<string, Point[][]> = {
  C: [arc(2.5, 2.5, 2, 2, 30, 330)],
  D: [upright(0.5), [[0.5, 0.5], ...arc(2.5, 2.5, 2, 2, -90, 90), [0.5, 4.5]]],
  H: [upright(0.5), upright(4.5), level(2.5, 0.5, 4.5)],
  K: [
    upright(0.5),
    [
      [0.5, 3.5],
      [5, -0.5],
    ],
    [
      [2, 2.2],
      [5, 5.6],
    ],
  ],
  N: [
    upright(0.5),
    upright(4.5),
    [
      [0.5, 0.2],
      [4.5, 4.8],
    ],
  ],
  O: [arc(2.5, 2.5, 2, 2, 0, 360)],
  R: [
    upright(0.5),
    [[0.5, 0.5], ...arc(3.2, 1.75, 1.3, 1.25, -90, 90), [0.5, 3]],
    [
      [2.4, 3],
      [4.7, 5.7],
    ],
  ],
  S: [[...arc(2.5, 1.5, 2, 1, -30, -270), ...arc(2.5, 3.5, 2, 1, -90, 150)]],
  V: [
    [
      [0.3, -0.5],
      [2.5, 4.6],
      [4.7, -0.5],
    ],
  ],
  Z: [
    level(0.5),
    level(4.5),
    [
      [4.5, 0.5],
      [0.5, 4.5],
    ],
  ],
}
export const LETTERS = Object.keys(letters)

/** Points for each centimetre: the phone shows the picture one centimetre wide and one and a half high. */
const SCALE = 400
/** In centimetres. */
const heights: Record<string, number> = { 1: 0.87, 2: 0.55, 3: 0.44 }

function distance([x, y]: Point, [fromX, fromY]: Point, [toX, toY]: Point) {
  const [width, height] = [toX - fromX, toY - fromY]
  const along = ((x - fromX) * width + (y - fromY) * height) / (width ** 2 + height ** 2)
  const nearest = Math.max(0, Math.min(1, along))
  return Math.hypot(x - fromX - nearest * width, y - fromY - nearest * height)
}

const drawn = new Map<string, Uint8Array<ArrayBuffer>>()

/** One letter to read from three metres away, as a PNG. An unknown letter or size gives nothing. */
export function letterPicture(letter: string, size: string) {
  const strokes = letters[letter]
  const height = heights[size]
  if (!strokes || !height) return undefined

  const name = letter + size
  const isInk = (column: number, row: number) => {
    const unit = (height * SCALE) / 5
    const point: Point = [(column - SCALE * 0.5) / unit + 2.5, (row - SCALE * 0.75) / unit + 2.5]
    return (
      point.every((place) => place >= 0 && place <= 5) &&
      strokes.some((stroke) =>
        stroke.some((to, index) => index > 0 && distance(point, stroke[index - 1]!, to) <= 0.5),
      )
    )
  }
  const lines = () =>
    Array.from({ length: SCALE * 1.5 }, (_, row) => [
      0,
      ...Array.from({ length: SCALE / 8 }, (_byte, byte) =>
        [0, 1, 2, 3, 4, 5, 6, 7].reduce((bits, bit) => bits * 2 + (isInk(byte * 8 + bit, row) ? 0 : 1), 0),
      ),
    ])
  const picture = drawn.get(name) ?? oneBitPng(SCALE, lines())
  drawn.set(name, picture)
  return picture
}
