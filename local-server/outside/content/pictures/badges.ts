/*
 * Draws round medals on ribbons, each in colour and in a grey, locked form. A badge is three
 * shades and a motif, the motif being finished SVG text in the medal's own 240 by 240 coordinates.
 * The small helpers build motifs, medal puts each on the same ribbons and discs, and the last step
 * names both forms after the badge's type. Everything is built once, when the module loads, and
 * the discs, edge and wreath share the middle 120, 112.
 */
import { at, c, character, disc, line, shape, type Drawing } from './shapes'

const SCALLOPS = 14

/** A disc with a wavy edge. */
function scalloped(radius: number, fill: string) {
  // Even steps lie on the radius, odd ones 13% further out as control points. A curve only goes
  // part of the way to its control point, so with radius 92 the bows reach about 97, not 104.
  const point = (step: number) => {
    const angle = (step * Math.PI) / SCALLOPS
    const reach = step % 2 ? radius * 1.13 : radius
    return `${(120 + reach * Math.sin(angle)).toFixed(1)} ${(112 - reach * Math.cos(angle)).toFixed(1)}`
  }
  // Each bow takes two steps, so 14 bows use 28 and the last ends at point(28), a full turn from
  // point(0).
  const bows = Array.from({ length: SCALLOPS }, (_, bow) => `Q${point(2 * bow + 1)} ${point(2 * bow + 2)}`)
  return shape(`M${point(0)}${bows.join('')}Z`, fill)
}

type Shades = [pale: string, light: string, strong: string]

const ribbons = (strong: string, dark: string) =>
  shape('M84 160L62 228L90 218L106 238L124 172Z', strong) +
  shape('M156 160L178 228L150 218L134 238L116 172Z', dark)

interface Badge {
  shades: Shades
  motif: string
}

/**
 * From the back to the front: the edge hides the tops of the ribbons, and each smaller disc leaves
 * a ring of the one below.
 */
const medal = ({ shades: [pale, light, strong], motif }: Badge): Drawing => [
  240,
  240,
  c.transparent,
  ribbons(light, strong),
  scalloped(92, strong),
  disc(120, 112, 78, light),
  disc(120, 112, 68, pale),
  motif,
]

const trainer = (upper: string, trim: string) =>
  at(
    120,
    128,
    1,
    shape('M-48-26Q-30-34-14-26Q-4-6 26-2Q50 2 50 18H-48Z', upper),
    shape('M-48-26Q-36-32-26-30Q-24-8-48-4Z', trim),
    line('M-8-12l14-8M4-3l14-8M18 3l12-8', 5, c.white),
    shape('M-52 14H52Q54 30 42 30H-42Q-54 30-52 14Z', c.white),
    line('M-44 23H44', 3, trim),
  )

/**
 * Here x and y are the middle; a star is 28 wide, so the three in a row, 30 apart, just clear each
 * other.
 */
const star = (x: number, y: number, fill: string) =>
  shape(`M${x} ${y - 14}l4 9 10 1-7 7 2 10-9-5-9 5 2-10-7-7 10-1z`, fill)
const starRows = {
  1: [[120, 72]],
  2: [
    [104, 72],
    [136, 72],
  ],
  3: [
    [90, 78],
    [120, 68],
    [150, 78],
  ],
} as const

const steps = (count: 1 | 2 | 3, shades: Shades, trim: string): Badge => ({
  shades,
  motif: starRows[count].map(([x, y]) => star(x, y, c.yellow500)).join('') + trainer(shades[2], trim),
})

const heart = (fill: string) => shape('M0 34C-46 4-44-34-18-34Q-4-34 0-20Q4-34 18-34C44-34 46 4 0 34Z', fill)
const berry = (x: number, y: number) =>
  at(x, y, 1, disc(0, 0, 15, c.action500), shape('M0-10l3 5 6 0-4 5 2 6-7-3-7 3 2-6-4-5 6 0z', c.action900))

const digits = {
  first: 'M-8-12L2-20V20',
  second: 'M-12-10Q-10-20 0-20Q12-20 12-9Q12 0-12 20H13',
  third: 'M-12-15Q-6-20 0-20Q11-20 11-10Q11-1-2-1Q13-1 13 9Q13 20 0 20Q-8 20-13 14',
}

/** A leaf of the wreath, by its angle from the top. */
function leaf(angle: number, fill: string) {
  // Angle 50 gives about 158, 80 and a turn of 112; -50 gives the mirror image on the left,
  // because the sign also turns the extra 62 round.
  const [x, y] = [50 * Math.sin((angle * Math.PI) / 180), -50 * Math.cos((angle * Math.PI) / 180)]
  const turn = angle + Math.sign(angle) * 62
  return `<ellipse rx="6" ry="13" transform="translate(${(120 + x).toFixed(1)} ${(112 + y).toFixed(1)}) rotate(${turn})" fill="${fill}"/>`
}

const league = (place: keyof typeof digits, shades: Shades): Badge => ({
  shades,
  motif:
    [50, 82, 114, 146].map((angle) => leaf(angle, shades[1]) + leaf(-angle, shades[1])).join('') +
    at(120, 110, 1.25, line(digits[place], 10, shades[2])),
})

const flame = (fill: string) =>
  shape('M2-52Q8-28 26-12Q42 4 38 24Q32 48 0 48Q-32 48-38 22Q-40 2-24-14Q-22-2-12 2Q-16-28 2-52Z', fill)

const badgesByType: Record<string, Badge> = {
  steps_10k: steps(1, [c.teal50, c.teal300, c.teal500], c.teal700),
  steps_20k: steps(2, [c.action50, c.action300, c.action500], c.action700),
  steps_30k: steps(3, [c.pink50, c.pink300, c.pink500], c.pink900),
  charity_donation: {
    shades: [c.pink50, c.pink300, c.pink500],
    motif: at(120, 112, 1.35, heart(c.pink500)) + berry(104, 114) + berry(136, 114) + berry(120, 90),
  },
  colleague_invite: {
    shades: [c.blue50, c.blue300, c.blue500],
    motif:
      at(58, 78, 0.7, character('happy', c.positive300, c.positive500, c.positive900)) +
      at(112, 78, 0.7, character('pleased', c.warning100, c.warning300, c.warning900)),
  },
  leaderboard_first: league('first', [c.yellow50, c.yellow300, c.yellow700]),
  leaderboard_second: league('second', [c.grey50, c.grey300, c.grey600]),
  leaderboard_third: league('third', [c.warning50, c.warning300, c.warning500]),
  streak_7_days: {
    shades: [c.yellow50, c.warning300, c.warning500],
    motif: at(120, 106, 1.05, flame(c.warning700)) + at(120, 125, 0.6, flame(c.yellow300)),
  },
}

/** In greys, as light and dark as the colours were. */
const greyed = (motif: string) =>
  motif.replace(/#[0-9a-f]{6}/gi, (color) => {
    // Skips the # and reads two hex digits per channel. Colours written in another form are not
    // matched and keep their hue.
    const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((start) =>
      parseInt(color.slice(start, start + 2), 16),
    )
    // The weights add up to 10, so 10 * 255 brings the result to between 0 and 1. For #ff709b it
    // is 1592 / 2550, about 0.62, hence grey400.
    const lightness = (3 * red + 6 * green + blue) / 2550
    return lightness < 0.4 ? c.grey500 : lightness < 0.72 ? c.grey400 : lightness < 0.9 ? c.grey300 : c.white
  })

export const badges: Record<string, Drawing> = Object.fromEntries(
  Object.entries(badgesByType).flatMap(([type, badge]) => [
    [`badge-${type}`, medal(badge)],
    [`badge-${type}-locked`, medal({ shades: [c.grey50, c.grey100, c.grey200], motif: greyed(badge.motif) })],
  ]),
)
