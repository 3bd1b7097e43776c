// Glasses, each with the form that its name promises.
import type { EyewearFrame } from '../../../../src/api-sdk/fr/glasses'
import { oval } from '../../../../src/design-system/pictures/character'
import { formerFrame, frames } from '../../../fr/glasses/frames'
import { at, c, character, disc, line, moon, shape, stars, type Drawing } from './shapes'

/**
 * Only glass is required. The defaults are filled in where a form is read: width 18 in half,
 * glasses and the side view, bridge in glasses. Change the width in all three together.
 */
interface Form {
  /** The outline of one glass around 0, 0. The nose is on the left, the temple on the right. */
  glass: string
  /** The rim's width. */
  width?: number
  /** What else belongs to that half. */
  more?: (color: string) => string
  /** Where the rims are joined: above the middle, and how far it curves up. */
  bridge?: [y: number, rise: number]
}

/**
 * Shared by two of the forms and by the fallback for names without one.
 */
const round = oval(0, 0, 94)
/**
 * For parts that are a single filled outline: takes the path now and the colour when the frame is
 * drawn.
 */
const ear = (d: string) => (color: string) => shape(d, color)

/** By the frame's name. */
const forms: Record<string, Form> = {
  // Thick outside and thin inside, like the moon in its second week.
  Lune: { glass: round, width: 12, more: ear('M0-100A100 100 0 0 1 0 100A72 100 0 0 0 0-100Z') },
  Océan: {
    glass: 'M-94-66H110V20Q110 88 42 88H-26Q-94 88-94 20Z',
    // Six waves of 34 each: -94 + 6 * 34 is 110, exactly the top edge of the glass. Each t mirrors
    // the curve before it, so crest and trough alternate.
    more: (color) => line('M-94-70q17-34 34 0t34 0 34 0 34 0 34 0 34 0', 20, color),
  },
  Rivage: {
    glass: 'M-98-60Q-40-92 10-66T104-66Q112 70 6 78T-98-60Z',
    width: 8,
    // Repeats the upper edge of the glass, 28 thick over a rim of 8, for a heavy brow. If that
    // edge changes, this path has to follow.
    more: (color) => line('M-98-60Q-40-92 10-66T104-66', 28, color),
  },
  Plume: {
    glass: oval(0, 6, 92, 74),
    width: 8,
    more: (color) =>
      shape('M58-52Q74-104 136-116Q134-56 82-28Z', color) +
      line('M70-46L120-100M92-66l4-22M84-58l24-2', 4, c.whiteAlpha700),
  },
  Brise: {
    glass: oval(0, 0, 96, 70),
    width: 20,
    more: (color) => line('M84-40Q140-44 138-76T108-92T104-68', 12, color),
  },
  Aube: {
    glass: 'M-96 30A96 96 0 0 1 96 30Q96 74 0 74T-96 30Z',
    width: 9,
    more: (color) => line('M-62-66L-76-84M-22-86L-28-108M22-86L28-108M62-66L76-84', 9, color),
    bridge: [10, 20],
  },
  Fil: { glass: 'M-92-48H92Q98 52 70 52H-70Q-98 52-92-48Z', width: 7, bridge: [-30, 6] },
  Cosmos: {
    glass: oval(0, 0, 84),
    width: 20,
    // The arc has its centre in the middle of the glass. The rim ends at 84 + 10 = 94 and the arc
    // runs at 114, so a gap stays between them; the disc sits on the arc.
    more: (color) => line('M20-112A114 114 0 0 1 112-20', 6, color) + disc(86, -84, 17, color),
  },
  Galet: { glass: 'M-92 12C-92-46-46-72 10-70S104-40 100 4S50 74 0 72S-92 56-92 12Z', width: 26 },
  Iris: {
    glass: oval(-10, 4, 80, 72),
    width: 14,
    more: (color) => [20, -20, -60].map((turn) => petal(turn, color)).join(''),
  },
  Pinède: {
    glass: 'M-84-60H92L70 72H-52Z',
    width: 18,
    more: ear('M74-56L92-92H82L104-122L126-92H116L134-56Z'),
  },
  Dune: {
    glass: oval(0, 6, 92, 72),
    width: 16,
    more: ear('M-98 0Q-66-62-14-72T62-116Q58-78 82-52T102 8Q60-64 0-60T-98 0Z'),
  },
  Grenat: {
    glass: 'M-58-70H58L98-24L0 92L-98-24Z',
    width: 16,
    more: (color) => line('M-58-70L-30-44H30L58-70M-30-44L-98-24M30-44L98-24', 5, color),
  },
  Mistral: {
    glass: 'M-92-56Q10-74 116-72Q104 84 14 84T-92-56Z',
    width: 10,
    more: (color) => line('M-92-56Q10-74 150-88M-70-78Q10-96 128-112', 12, color),
    bridge: [-30, 8],
  },
  Noisette: {
    glass: 'M-90-20Q-90-76 0-76T90-20Q90 44 0 92Q-90 44-90-20Z',
    width: 18,
    more: ear('M-98-18Q-96-92 0-92T98-18Q76-50 50-40T0-44T-50-40T-98-18Z'),
  },
  Corail: {
    glass: oval(0, 0, 90, 80),
    width: 18,
    more: (color) => line('M70-56L106-104M88-80L84-112M90-82L126-84', 14, color),
  },
  // Dipped into the inkwell.
  Encre: { glass: 'M-88-72H94Q104 84 10 84T-88-72Z', width: 22 },
  Miel: { glass: 'M-50-86H50L98 0L50 86H-50L-98 0Z', width: 20 },
  Zénith: {
    glass: 'M-92-40L-60-74H60L92-40V40L60 74H-60L-92 40Z',
    width: 20,
    // Floats above the rim without touching it: the rim's top edge is at -84 and the disc ends at
    // -93.
    more: (color) => disc(0, -108, 15, color),
  },
  Atlas: { glass: 'M-92-72H92V72H-92Z', width: 16 },

  'Petit Ours': {
    glass: round,
    width: 24,
    more: (color) => disc(62, -98, 32, color) + disc(62, -98, 15, c.cream),
  },
  'Petit Renard': {
    glass: 'M-88-44Q0-84 92-60Q96 40 0 88Q-84 40-88-44Z',
    width: 22,
    more: (color) => shape('M22-70L104-142L112-40Z', color) + shape('M66-86L92-110L96-74Z', c.cream),
  },
  'Petite Baleine': {
    glass: oval(0, 4, 98, 78),
    width: 24,
    more: ear('M82-40Q104-70 102-94Q74-96 66-124Q98-132 112-108Q128-134 158-126Q152-96 124-92Q128-50 98-16Z'),
  },
  Comète: {
    glass: oval(0, 0, 84),
    width: 16,
    // Both tails end at 92, -84, and the star is painted over that point.
    more: (color) =>
      line('M-70-74Q0-124 92-84M-30-112Q30-128 92-84', 9, color) +
      at(106, -84, 3.6, shape('M0-9l3 6 6 3-6 3-3 6-3-6-6-3 6-3z', color)),
  },
  // A board in the air, with its wheels up.
  Skate: {
    glass: 'M-88-40H92Q92 66 40 66H-40Q-88 66-88-40Z',
    width: 14,
    // The wheels keep their yellow whatever the frame's colour is. The deck comes after them and
    // overlaps their lower edge by 2.
    more: (color) =>
      disc(-44, -82, 18, c.yellow300) +
      disc(60, -82, 18, c.yellow300) +
      line('M-90-54H100Q124-56 140-80', 24, color),
  },
  Doudou: {
    glass: oval(0, 10, 84, 78),
    width: 30,
    more: (color) =>
      at(
        44,
        -100,
        1,
        `<ellipse rx="24" ry="62" transform="rotate(18)" fill="${color}"/><ellipse rx="10" ry="40" transform="rotate(18)" fill="${c.cream}"/>`,
      ),
  },
}

/**
 * Drawn to the right of the glass and turned about 0, 0, not about its own middle, so a turn
 * carries it along the rim. Negative turns go upwards: -60 brings the tip to about 69, -120.
 */
function petal(turn: number, color: string) {
  return `<path d="M70 0Q104-38 138 0Q104 38 70 0Z" transform="rotate(${turn})" fill="${color}"/>`
}
/**
 * For frames whose name has no form: a round glass with the default rim and bridge.
 */
const plain: Form = { glass: round }

/**
 * In these three the last two hex digits are the opacity: 1a is about 10%, 99 is 60% and e0 about
 * 88%.
 */
const SHADOW = '#0000001a'
const CLEAR = '#dce8f499'
const TINTED = '#2a2f3ae0'
/** Nothing may shine in front of a face. */
const BARE = c.whiteAlpha300

/** The second colour shines through below. */
const paintOf = (colorHex: string) => (colorHex.includes(',') ? 'url(#rim)' : colorHex)
/**
 * With one colour there is no second part, and nothing is defined. The gradient is measured in the
 * glass's coordinates, so rim and ornaments change colour at the same height: the upper colour
 * holds until y -8, since -60 + 0.4 * 130 is -8, and the lower one starts at 31.
 */
const gradient = ([above, below]: string[]) =>
  below
    ? `<linearGradient id="rim" gradientUnits="userSpaceOnUse" x1="0" y1="-60" x2="0" y2="70"><stop offset=".4" stop-color="${above}"/><stop offset=".7" stop-color="${below}"/></linearGradient>`
    : ''

/**
 * Shadow, glass, gleam, rim, ornament, from back to front. For two colours, color is a reference
 * to the gradient and not a hex value, so more may only use it as a paint.
 */
function half({ name, colorHex }: EyewearFrame, tint: string) {
  const { glass, width = 18, more } = forms[name] ?? plain
  const color = paintOf(colorHex)
  return [
    gradient(colorHex.split(',')),
    at(0, 10, 1, line(glass, width, SHADOW)),
    shape(glass, tint),
    tint === BARE ? '' : line('M-40 10L0-34M-18 28L38-34', 9, c.whiteAlpha700),
    line(glass, width, color),
    more?.(color),
  ].join('')
}

/** Around 0, 0 and about 500 wide. */
function glasses(frame: EyewearFrame, tint: string) {
  // The bridge is a curve whose control point lies rise above its ends, so it climbs half of that:
  // by default from -24 to -37. It is painted first and its ends vanish under the rims. Math.max
  // keeps it at 8 where the rim is thinner, as with Fil at 7.
  const { width = 18, bridge: [y, rise] = [-24, 26] } = forms[frame.name] ?? plain
  const right = half(frame, tint)
  return [
    line(`M-36 ${y}Q0 ${y - rise} 36 ${y}`, Math.max(width, 8), paintOf(frame.colorHex)),
    `<g transform="translate(128)">${right}</g>`,
    `<g transform="translate(-128) scale(-1 1)">${right}</g>`,
  ].join('')
}

const views: Record<string, (frame: EyewearFrame, tint: string) => string[]> = {
  // At 1.15 the glasses are about 575 wide, which leaves a margin on both sides of the 700.
  front: (frame, tint) => [c.transparent, at(350, 325, 1.15, glasses(frame, tint))],
  // The temple takes the first colour only, cut out as # and six digits. It lies at y 250 and
  // below, far past the gradient's end at 70, where the gradient would give nothing but the second
  // colour.
  side: (frame, tint) => [
    c.transparent,
    line('M130 250H520Q590 250 616 350', forms[frame.name]?.width ?? 18, frame.colorHex.slice(0, 7)),
    `<g transform="translate(116 290) scale(-.3 1.1)">${half(frame, tint)}</g>`,
  ],
  // Somebody wears them, at their hour.
  model: (frame) => [
    c.action900,
    moon(90, 110, 1.5, c.yellow100),
    stars(c.action300, [210, 50], [60, 250], [640, 330], [500, 40], [600, 190]),
    at(10, 30, 6.8, character('happy', c.positive300, c.positive500, c.positive900)),
    at(350, 362, 0.96, glasses(frame, BARE)),
  ],
}

/** Each frame's pictures, by the names that it gives them. */
export const framePictures: Record<string, Drawing> = Object.fromEntries(
  [...frames, formerFrame].flatMap((frame) =>
    frame.images.map(({ type, isClipOn, smallUri }): [string, Drawing] => {
      // A type without a view yields an empty list, and so a transparent picture without shapes
      // instead of an error.
      const [ground = c.transparent, ...shapes] = views[type]?.(frame, isClipOn ? TINTED : CLEAR) ?? []
      return [smallUri, [700, 600, ground, ...shapes]]
    }),
  ),
)
