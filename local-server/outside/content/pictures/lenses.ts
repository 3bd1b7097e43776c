// Contact lenses and what they lie in. Opale & fils keeps to the colours of the sky, Lunea to those of the night.
import { word } from './letters'
import { shadow } from './products'
import { box, c, disc, line, moon, shape, stars, type Drawing } from './shapes'

/**
 * The white disc, from 55 to 695, is always behind the shapes, so these have to stand out against
 * white as well as against the ground.
 */
const picture = (ground: string, ...shapes: string[]): Drawing => [
  750,
  750,
  ground,
  disc(375, 375, 320, c.white),
  ...shapes,
]

/** Seen from the front, as it lies in the eye: a rim, an iris and a gleam. */
const lens = (x: number, y: number, radius: number, rim: string, iris: string, pupil: string) =>
  disc(x, y, radius, rim) +
  disc(x, y, radius * 0.82, iris) +
  disc(x, y, radius * 0.36, pupil) +
  disc(x - radius * 0.3, y - radius * 0.34, radius * 0.13, c.white)

/**
 * ink is written on the lid and has to be readable there; the strip for the name is white in both
 * boxes.
 */
interface Box {
  front: string
  side: string
  lid: string
  ink: string
}
const sky: Box = { front: c.blue100, side: c.blue300, lid: c.blue900, ink: c.white }
const night: Box = { front: c.action700, side: c.action900, lid: c.action100, ink: c.action900 }

/**
 * The scene is not clipped. Lid and name strip are painted over it and hide what reaches above 274
 * or below 516, but at the sides it has to keep between 132 and 572 by itself. The name takes the
 * lid's colour only if that is blue900; the night box has a pale lid, so its dark front colour is
 * used on the white strip.
 */
const lensBox = (
  { front, side, lid, ink }: Box,
  [maker, makerX]: [string, number],
  [name, nameX]: [string, number],
  ...scene: string[]
) =>
  shadow(610, 250, c.grey200) +
  shape('M572 196L628 226V580L572 606Z', side) +
  box(132, 196, 440, 410, 12, front) +
  scene.join('') +
  box(132, 196, 440, 78, 12, lid) +
  word(maker, makerX, 246, 0.74, ink) +
  box(132, 516, 440, 90, 12, c.white) +
  word(name, nameX, 572, 0.86, lid === c.blue900 ? lid : front)

/**
 * Returns a list that the caller spreads into picture, while lensBox returns one string. The label
 * colour serves the cap and the name alike, and the waves take the liquid's colour, so the bath
 * matches the bottle.
 */
const bottle = (liquid: string, label: string, [name, x]: [string, number]) => [
  shadow(668, 150, c.grey200),
  box(318, 84, 114, 92, 18, label),
  line('M344 104V156M375 104V156M406 104V156', 6, c.whiteAlpha500),
  shape(
    'M324 176H426V206Q510 226 510 306V624Q510 664 470 664H280Q240 664 240 624V306Q240 226 324 206Z',
    liquid,
  ),
  box(240, 330, 270, 210, 0, c.white),
  word(name, x, 400, 0.86, label),
  // Somebody is having a bath.
  lens(375, 478, 44, c.blue300, c.blue100, c.blue900),
  line('M268 512q14-12 28 0t28 0M426 512q14-12 28 0t28 0', 6, liquid),
  line('M272 300Q274 262 304 248', 12, c.whiteAlpha700),
]

/**
 * Scenes use the coordinates of the whole picture, not of the box. In the first, five waves of 74
 * and one of 70 make 440, the width of the front; they cover the sun below about 452 and end at
 * 520, under the strip. The rings of the multifocal lens go from the largest to the smallest, as
 * each would hide those inside it.
 */
export const lenses: Record<string, Drawing> = {
  // The sun is one of them.
  'lenses-azur-1-day': picture(
    c.blue50,
    lensBox(
      sky,
      ['opale & fils', 166],
      ['azur 1-day', 166],
      lens(352, 424, 104, c.yellow300, c.yellow100, c.warning500),
      line('M352 300V288M246 350L236 342M458 350L468 342', 10, c.yellow300),
      shape('M132 452q37-26 74 0t74 0 74 0 74 0 74 0 70 0V520H132Z', c.blue500),
    ),
  ),
  'lenses-horizon-toric': picture(
    c.action50,
    lensBox(
      night,
      ['lunea', 166],
      ['horizon toric', 166],
      stars(c.yellow100, [190, 318], [262, 366], [510, 420], [470, 306]),
      moon(236, 448, 0.5, c.yellow100),
      lens(392, 400, 92, c.action300, c.action100, c.action900),
      // An astigmatic eye needs its lens the right way up.
      line('M392 292V306M392 494V508M284 400H298M486 400H500', 8, c.yellow300),
    ),
  ),
  'lenses-azur-multifocal': picture(
    c.blue50,
    lensBox(
      sky,
      ['opale & fils', 166],
      ['azur multifocal', 166],
      ...[
        [94, c.blue500],
        [74, c.blue100],
        [54, c.blue500],
        [34, c.white],
      ].map(([radius, fill]) => disc(352, 396, Number(radius), String(fill))),
      disc(352, 396, 14, c.blue900),
      // Near, a book; far, a hill.
      line(
        'M156 448Q176 434 196 448V400Q176 386 156 400ZM196 448Q216 434 236 448V400Q216 386 196 400',
        6,
        c.blue900,
      ),
      shape('M464 452L508 382L552 452Z', c.blue900),
    ),
  ),
  'lenses-solution-claire': picture(c.teal50, ...bottle(c.teal300, c.teal700, ['claire', 318])),
  'lenses-solution-bleue': picture(c.blue50, ...bottle(c.blue500, c.blue900, ['bleue', 322])),
}
