// What the shop sells. Each brand keeps to its colours: the sea's and linen for Algue & Lin, indigo and orange for
// Dos Droit. A tile cuts its picture to a square, so nothing stands above or below that.
import { word } from './letters'
import { at, box, c, disc, line, moon, shape, spine, stars, type Drawing } from './shapes'

/**
 * The glow is the first shape, so the goods stand in front of it. Its centre is the middle of the
 * picture, 750 / 2 and 858 / 2, and with radius 310 it spans y 119 to 739.
 */
const product = (ground: string, glow: string, ...shapes: string[]): Drawing => [
  750,
  858,
  ground,
  disc(375, 429, 310, glow),
  ...shapes,
]
/**
 * The height follows from the width, so shadows of all sizes look equally flat: a half width of
 * 230 gives a half height of about 16. The centre is fixed at x 375, which suits goods in the
 * middle of a picture 750 wide.
 */
export const shadow = (y: number, halfWidth: number, fill: string) =>
  `<ellipse cx="375" cy="${y}" rx="${halfWidth}" ry="${halfWidth / 14}" fill="${fill}"/>`
/**
 * SVG applies the rotation first and the move second, so shapes turn about their own origin. The
 * other way round they would swing about the corner of the picture. Positive degrees turn
 * clockwise.
 */
const turned = (x: number, y: number, degrees: number, ...shapes: string[]) =>
  `<g transform="translate(${x} ${y}) rotate(${degrees})">${shapes.join('')}</g>`

/**
 * The width is set by hand and has to hold the word: "algue & lin" is 258 units long, which at
 * 1.08 and from x 4 ends near 283, within 296. The tall letters rise 40 units, so from baseline 47
 * they reach about y 3.8 and their stroke just stays inside.
 */
const logo = (text: string, width: number, color: string): Drawing => [
  width,
  64,
  c.transparent,
  word(text, 4, 47, 1.08, color),
]

/** Half of it is the sea. Some of them swim. */
const capsule = (x: number, y: number, degrees: number, swims = false) =>
  turned(
    x,
    y,
    degrees,
    swims ? shape('M44 0L82-26Q74 0 82 26Z', c.teal500) : '',
    box(-56, -25, 112, 50, 25, c.white),
    shape('M0-25H31A25 25 0 0 1 31 25H0Z', c.teal500),
    line('M-30-13H-8', 6, c.teal50),
    swims ? disc(-34, -4, 5, c.teal900) : '',
  )

/**
 * Eight arcs of 94 make 752, enough for the width of 750. The t commands mirror the arc before,
 * which turns one crest into crest and trough by turns. The fill goes down to the bottom edge, so
 * a lower wave must be painted after a higher one.
 */
const wave = (y: number, fill: string) =>
  shape(`M0 ${y}q47-34 94 0t94 0 94 0 94 0 94 0 94 0 94 0 94 0V858H0Z`, fill)

/**
 * Kept as a list, so that one picture can show it as it is and another can shrink and tilt it.
 * Positions are those of the full picture, centred on x 375. The seven ribs run from 264 to 264 +
 * 37 × 6 = 486, which leaves 42 on either side of the lid.
 */
const jar = [
  box(232, 290, 286, 410, 58, c.cream),
  shape('M460 290a58 58 0 0 1 58 58V642a58 58 0 0 1-58 58Z', c.yellow50),
  box(232, 400, 286, 222, 0, c.teal700),
  word('algue & lin', 266, 456, 0.74, c.cream),
  capsule(350, 536, -8, true),
  line('M262 592q18-14 36 0t36 0 36 0 36 0 36 0 36 0', 6, c.teal300),
  box(222, 196, 306, 104, 26, c.teal900),
  ...[0, 1, 2, 3, 4, 5, 6].map((index) => line(`M${264 + 37 * index} 222V274`, 6, c.teal700)),
]

/**
 * The colours that tell one tea from another; the rest of the box is shared. The side colour also
 * serves for the middle leaf.
 */
interface Herb {
  box: string
  side: string
  leaf: string
}
const verbena: Herb = { box: c.positive300, side: c.positive500, leaf: c.positive700 }
const lime: Herb = { box: c.yellow100, side: c.yellow300, leaf: c.yellow700 }

/**
 * The stem is at the origin and the tip 116 above it, so different degrees at nearly the same spot
 * spread the leaves like a fan.
 */
const leaf = (x: number, y: number, degrees: number, fill: string) =>
  turned(x, y, degrees, shape('M0 0Q-34-46 0-116Q34-46 0 0Z', fill), line('M0-8V-78', 4, c.cream))

/**
 * The corner is the top left one. The closed eyes cover 15 to 31 and 41 to 57 of a width of 72, so
 * the face sits in the middle.
 */
const teaTag = (x: number, y: number, fill: string) =>
  box(x, y, 72, 84, 10, c.cream) +
  // It has gone to bed already.
  line(`M${x + 15} ${y + 38}q8 8 16 0M${x + 41} ${y + 38}q8 8 16 0M${x + 30} ${y + 58}h12`, 5, fill)

/**
 * Two fields are renamed on the way in, because their own names would hide the box and leaf
 * functions called below. The string of the tea bag ends at 636, 300, the middle of the tag's
 * upper edge: 600 + 72 / 2.
 */
const teaBox = ({ box: front, side, leaf: green }: Herb) =>
  product(
    c.teal50,
    c.white,
    shadow(716, 230, c.teal100),
    shape('M516 250L572 286V690L516 714Z', side),
    shape('M206 250L262 214H572V286L516 250Z', c.teal900),
    box(206, 250, 310, 464, 10, front),
    box(206, 250, 310, 108, 0, c.teal700),
    word('algue & lin', 248, 320, 0.74, c.cream),
    disc(361, 522, 112, c.teal900),
    moon(402, 476, 0.7, c.yellow100),
    stars(c.teal300, [310, 470], [434, 560], [286, 540]),
    leaf(352, 626, -34, green),
    leaf(358, 626, 4, side),
    leaf(364, 626, 40, green),
    line('M470 250Q500 160 590 188T636 300', 5, c.grey500),
    teaTag(600, 300, c.teal700),
  )

/**
 * The edge is the larger outline and has to come first; the front, set inside it, leaves a rim
 * showing. Like the jar it is a list in full picture positions, which lets the chair reuse it: at
 * scale 0.517 its middle, 375, lands at 181 + 194 = 375 again.
 */
const cushion = (front: string, edge: string, seam: string) => [
  shape(
    'M190 236Q375 300 560 236Q622 224 626 290Q600 440 626 596Q622 664 560 650Q375 590 190 650Q128 664 124 596Q150 440 124 290Q128 224 190 236Z',
    edge,
  ),
  shape(
    'M196 256Q375 320 554 256Q602 246 604 296Q578 440 604 590Q602 638 554 628Q375 568 196 628Q148 638 146 590Q172 440 146 296Q148 246 196 256Z',
    front,
  ),
  line('M214 300Q286 322 318 324M214 584Q286 562 318 560', 8, seam),
  line('M536 300Q464 322 432 324M536 584Q464 562 432 560', 8, seam),
  // It knows whom it works for.
  at(372, 330, 1.18, spine(seam)),
  box(566, 470, 62, 34, 6, c.warning500),
  line('M584 487h26', 5, c.white),
]
const cushionPage = (front: string, edge: string, seam: string) =>
  product(c.action50, c.white, shadow(716, 240, c.action100), ...cushion(front, edge, seam))
/**
 * The fixed tuple lets the three colours be spread as the three arguments of a cushion. Their
 * order is front, edge, seam.
 */
const blue = [c.blue500, c.blue900, c.blue300] as const

/**
 * Draws the shaft and collar below the origin; the shapes passed in are placed relative to that
 * origin, come last and so cover the collar where they meet it.
 */
const headOf = (x: number, y: number, ...shapes: string[]) =>
  at(x, y, 1, box(-28, 34, 56, 52, 10, c.action900), box(-44, 20, 88, 26, 13, c.grey500), ...shapes)

/**
 * Within a picture the shadow comes before the thing that casts it. At sea the jar comes before
 * the waves, which hide its lower part, and the capsules come after them.
 */
export const products: Record<string, Drawing> = {
  'brand-algue-et-lin': logo('algue & lin', 296, c.teal700),
  'brand-dos-droit': logo('dos droit', 260, c.action900),

  'product-magnesium': product(c.teal50, c.white, shadow(704, 190, c.teal100), ...jar),
  // From above, on a saucer. One of them is late.
  'product-magnesium-capsules': product(
    c.teal50,
    c.white,
    disc(375, 443, 300, c.teal100),
    disc(375, 429, 300, c.cream),
    disc(375, 429, 244, c.yellow100),
    at(
      375,
      429,
      1.3,
      ...[0, 1, 2, 3, 4].map((index) => {
        // Steps of a sixth of a circle, in radians as Math.cos wants them. Indexes 0 to 4 fill
        // five of the six places, so the one at 300 degrees, upper right, stays empty.
        const turn = (index * Math.PI) / 3
        // The same angle in degrees, as SVG wants it, less 90 so that a capsule lies along the
        // ring instead of pointing outwards. Index 1 sits at about 59, 102 and is turned by -30.
        return capsule(118 * Math.cos(turn), 118 * Math.sin(turn), index * 60 - 90)
      }),
      capsule(0, 0, -24, true),
    ),
  ),
  'product-magnesium-sea': product(
    c.blue50,
    c.white,
    disc(566, 220, 58, c.yellow300),
    turned(40, -60, 5, at(60, 60, 0.84, ...jar)),
    wave(520, c.teal300),
    wave(590, c.teal500),
    wave(690, c.teal700),
    capsule(196, 640, 6, true),
    capsule(500, 660, -6, true),
    capsule(330, 742, 0, true),
  ),

  'product-tea': teaBox(verbena),
  'product-tea-lime': teaBox(lime),
  'product-tea-cup': product(
    c.action100,
    c.action50,
    moon(560, 200, 1.2, c.yellow300),
    // The steam snores.
    line('M300 300h44l-44 48h44M380 210h62l-62 66h62', 12, c.white),
    shadow(716, 240, c.action300),
    line('M524 450q96-6 88 76t-118 70', 28, c.teal700),
    shape('M180 410H540V520Q540 690 400 690H320Q180 690 180 520Z', c.teal500),
    `<ellipse cx="360" cy="410" rx="180" ry="34" fill="${c.teal700}"/>`,
    `<ellipse cx="360" cy="414" rx="156" ry="24" fill="${c.positive500}"/>`,
    line('M256 420Q230 440 250 500', 5, c.cream),
    teaTag(214, 500, c.teal700),
  ),

  'product-massage': product(
    c.action50,
    c.white,
    shadow(716, 170, c.action100),
    box(352, 380, 124, 330, 50, c.action900),
    box(374, 470, 80, 200, 36, c.action700),
    box(262, 236, 340, 180, 76, c.action500),
    box(540, 236, 62, 180, 31, c.action900),
    line('M330 276H490', 10, c.action300),
    box(214, 276, 64, 100, 14, c.grey500),
    disc(168, 326, 64, c.warning500),
    disc(148, 304, 14, c.warning300),
    disc(414, 430, 20, c.warning500),
    word('dos droit', 330, 360, 0.74, c.white),
    // It is at work.
    line('M78 262Q58 326 78 390M46 236Q14 326 46 416', 10, c.action300),
  ),
  'product-massage-heads': product(
    c.action50,
    c.white,
    box(135, 189, 480, 480, 60, c.action700),
    ...[
      [255, 309],
      [495, 309],
      [255, 549],
      [495, 549],
    ].map(([x = 0, y = 0]) => disc(x, y, 98, c.action900)),
    headOf(255, 292, disc(0, -18, 50, c.warning500), disc(-16, -34, 11, c.warning300)),
    headOf(495, 292, box(-62, -46, 124, 66, 20, c.warning500), line('M-40-30H0', 8, c.warning300)),
    headOf(255, 532, line('M-34-46V-18Q-34 6 0 6T34-18V-46', 30, c.warning500)),
    headOf(
      495,
      532,
      shape('M-38 22Q-34-60 0-68Q34-60 38 22Z', c.warning500),
      line('M-12-30V-4', 8, c.warning300),
    ),
  ),

  'product-cushion-grey': cushionPage(c.grey300, c.grey600, c.grey100),
  'product-cushion-blue': cushionPage(...blue),
  'product-cushion-chair': product(
    c.action50,
    c.white,
    shadow(736, 210, c.action100),
    box(225, 130, 300, 400, 70, c.action900),
    box(245, 150, 260, 360, 56, c.action700),
    at(181, 262, 0.517, ...cushion(...blue)),
    box(345, 570, 60, 110, 0, c.grey500),
    box(190, 530, 370, 74, 37, c.action900),
    line('M375 676L240 716M375 676L510 716M375 676V722', 20, c.grey800),
    ...[240, 375, 510].map((x) => disc(x, 726, 18, c.grey900)),
  ),
}
