/*
 * Gathers the pictures of the walking challenge into one record, so that a single lookup by name
 * reaches them all. The animals, badges and places are spread in first and the two charity
 * pictures follow; on an equal key the later entry wins without a word, so keys must differ
 * between the sources.
 */
import { animals } from './animals'
import { badges } from './badges'
import { places } from './places'
import { at, box, c, cloud, disc, line, person, shape, type Drawing } from './shapes'

/**
 * It turns about a point inside its body, so a tilt keeps it in place: 72 degrees lays a bottle
 * almost flat on the sand. Neck and body overlap by 2, which leaves no seam.
 */
const bottle = (x: number, y: number, turn: number, fill: string) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${
    box(-9, -20, 18, 42, 7, fill) + box(-5, -32, 10, 14, 3, fill) + box(-6, -37, 12, 8, 3, c.white)
  }</g>`

/**
 * Five strokes leave the same centre, and their thickness and round ends make the arms.
 */
const starfish = (x: number, y: number, fill: string) =>
  line(`M${x} ${y}v-14M${x} ${y}l13-4M${x} ${y}l8 11M${x} ${y}l-8 11M${x} ${y}l-13-4`, 9, fill)

/** The walking challenge: avatars, badges, good causes and the places on the common path. */
export const walk: Record<string, Drawing> = {
  ...animals,
  ...badges,
  ...places,
  'charity-plages': [
    720,
    480,
    c.blue50,
    disc(560, 120, 74, c.yellow50),
    disc(560, 120, 48, c.yellow300),
    cloud(90, 80, c.white),
    cloud(330, 50, c.white),
    box(0, 190, 720, 200, 0, c.blue500),
    shape('M0 236q60-24 120 0t120 0 120 0 120 0 120 0 120 0V400H0Z', c.blue300),
    shape('M0 300Q180 254 380 300T720 286V480H0Z', c.white),
    shape('M0 318Q180 272 380 318T720 304V480H0Z', c.yellow100),
    // The sack, and what goes into it.
    shape('M470 436Q446 340 500 322H552Q606 340 582 436Z', c.teal500),
    shape('M494 324Q526 300 558 324L548 338H504Z', c.teal700),
    bottle(512, 306, -16, c.positive300),
    bottle(542, 304, 18, c.pink300),
    bottle(216, 424, 72, c.blue300),
    starfish(96, 400, c.warning500),
    starfish(654, 420, c.pink500),
    person({
      head: [300, 200],
      torso: 'M394 290Q376 264 344 264',
      farLeg: 'M398 300L440 350L424 424',
      leg: 'M384 302L372 362L384 430',
      farArm: 'M350 268L424 318L492 328',
      arm: 'M322 280L284 340L240 402',
      top: c.pink500,
    }),
  ],
  'charity-plages-logo': [
    240,
    240,
    c.transparent,
    disc(120, 120, 104, c.blue100),
    disc(120, 104, 40, c.yellow300),
    shape('M16 124q26-22 52 0t52 0 52 0 52 0A104 104 0 0 1 16 124Z', c.blue500),
    at(
      0,
      34,
      1,
      shape('M22 124q24-20 46 0t52 0 52 0 46 0A104 104 0 0 1 120 190 104 104 0 0 1 22 124Z', c.blue700),
    ),
  ],
}
