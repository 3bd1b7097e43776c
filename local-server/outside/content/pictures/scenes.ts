/*
 * Draws the general pictures, 720 by 480, as lists of SVG strings under short names. The small
 * helpers set the size and the ground, and a scene adds its shapes from back to front, since SVG
 * has no other depth than the order of painting. Exercise scenes share one build: a pale disc, a
 * mat, then a person described by a head position and paths for trunk and limbs. Everything is put
 * together once, when the module loads. The programmes ask for pictures by some of the same names,
 * such as night and cat, so a renamed key has to be followed there.
 */
import {
  at,
  box,
  c,
  cloud,
  disc,
  hills,
  line,
  moon,
  person,
  shape,
  spine,
  stars,
  type Drawing,
} from './shapes'

/**
 * Puts the size and the ground in the first three places, where Drawing expects them; after those
 * come shapes alone.
 */
const cover = (ground: string, ...shapes: string[]): Drawing => [720, 480, ground, ...shapes]
/**
 * The floor is a strip from 410 to the lower edge at 480. It goes in before the other shapes, so
 * that things can stand on it: the saucer of the cup ends at 402 + 18 = 420 and overlaps the floor
 * by 10.
 */
const room = (wall: string, floor: string, ...shapes: string[]) =>
  cover(wall, box(0, 410, 720, 70, 0, floor), ...shapes)
/**
 * The mat runs from 90 to 630, centred on x 360, and its top is at 404. Poses are drawn to meet
 * it: the legs in the meditation end at y 382 and are 44 thick, so their underside is at 382 + 22
 * = 404. Moving the mat means moving those paths as well. It has to be painted before the person
 * who is on it.
 */
const mat = (color: string) => box(90, 404, 540, 16, 8, color)

/**
 * The largest disc comes first, since each smaller one would vanish beneath it. In the film scene
 * the outer ring reaches down to 240 + 120 = 360, and the hills painted afterwards hide its lower
 * rim, so the sun seems to stand behind the land.
 */
const sun = (x: number, y: number) =>
  disc(x, y, 120, c.pink50) + disc(x, y, 80, c.yellow100) + disc(x, y, 50, c.yellow300)

/**
 * One string, so it counts as a single shape in a scene. The positions are made for a picture 720
 * wide, and the hills must follow it to stay in front of the sky.
 */
const nightSky =
  moon(520, 130, 1.5, c.yellow100) + stars(c.action300, [130, 90], [260, 170], [390, 70], [640, 230])

/**
 * The path climbs 96 units, from 190 to 94. It bows left first, and the t command mirrors that bow
 * to the right, so it ends straight above its start. The cup's rim begins at 214, which leaves a
 * gap below the steam, and the two plumes at 320 and 390 lie evenly about the cup's middle at 355.
 */
const steam = (x: number) => line(`M${x} 190q-18-24 0-48t0-48`, 10, c.white)

/** What covers and thumbnails show. */
export const scenes: Record<string, Drawing> = {
  film: cover(
    c.action100,
    sun(360, 240),
    cloud(80, 110, c.white),
    cloud(540, 80, c.white),
    hills(330, c.teal300, c.teal500),
  ),
  night: cover(c.action900, nightSky, hills(360, c.action700, '#1a1a80')),
  window: room(
    c.action50,
    c.warning100,
    box(210, 60, 300, 280, 20, c.white),
    box(226, 76, 268, 248, 10, c.action700),
    moon(410, 160, 1, c.yellow100),
    stars(c.action300, [270, 130], [320, 250]),
    box(354, 76, 12, 248, 0, c.white),
    box(190, 336, 340, 20, 10, c.white),
    shape('M150 40h90q0 180-50 320h-40z', c.action100),
    shape('M570 40h-90q0 180 50 320h40z', c.action100),
  ),
  cup: room(
    c.yellow50,
    c.warning300,
    steam(320),
    steam(390),
    line('M470 260q70 0 60 56t-80 44', 22, c.warning500),
    shape('M230 226h250v80q0 104-104 104h-42q-104 0-104-104z', c.warning500),
    box(230, 214, 250, 26, 13, c.warning900),
    box(190, 402, 330, 18, 9, c.white),
  ),
  back: cover(
    c.pink50,
    disc(360, 250, 210, c.pink100),
    shape('M190 480q-10-200 70-236l64-24h72l64 24q80 36 70 236z', c.action500),
    box(328, 160, 64, 90, 30, c.warning500),
    disc(360, 130, 62, c.grey900),
    at(356, 262, 1, spine(c.action100)),
  ),
  breathing: cover(
    c.teal50,
    disc(360, 240, 190, c.teal100),
    disc(360, 240, 130, c.teal300),
    disc(360, 240, 70, c.teal500),
    line('M90 190h150q40 0 40-36t-36-32', 12, c.white),
    line('M60 250h250', 12, c.white),
    line('M420 300h170q40 0 40 36t-36 30', 12, c.white),
  ),
  meditation: cover(
    c.action100,
    disc(360, 220, 180, c.pink50),
    mat(c.action300),
    person({
      head: [360, 130],
      torso: 'M360 220V310',
      farLeg: 'M400 352L270 382',
      leg: 'M320 352L450 382',
      farArm: 'M398 212L440 290L424 346',
      arm: 'M322 212L280 290L296 346',
      top: c.pink500,
    }),
  ),
  cat: cover(
    c.teal50,
    disc(360, 240, 190, c.teal100),
    mat(c.teal300),
    person({
      head: [532, 264],
      torso: 'M240 270Q350 160 462 252',
      farArm: 'M482 260L496 394',
      farLeg: 'M262 290L276 386H200',
      leg: 'M236 290V386H150',
      arm: 'M458 264V394',
      top: c.teal500,
    }),
  ),
  lunge: cover(
    c.yellow50,
    disc(360, 240, 190, c.yellow100),
    mat(c.yellow300),
    person({
      head: [350, 84],
      torso: 'M350 170V262',
      farLeg: 'M340 290L262 382H160',
      leg: 'M356 290H462V384H486',
      farArm: 'M372 164L420 230L450 264',
      arm: 'M336 164L380 236L440 262',
      top: c.action300,
    }),
  ),
  neck: cover(
    c.action50,
    disc(360, 230, 190, c.action100),
    shape('M170 480q0-130 110-150h160q110 20 110 150z', c.action500),
    box(322, 240, 76, 120, 36, c.warning500),
    at(
      376,
      176,
      2.1,
      disc(0, 0, 38, c.warning300),
      shape('M-40 4a40 40 0 0 1 78-10q-42-22-60 10l-4 20q-14-6-14-20z', c.grey900),
    ),
    line('M230 130q24-64 90-84', 12, c.action300),
    shape('M306 24l44 14-30 34z', c.action300),
  ),
  desk: cover(
    c.teal50,
    disc(360, 230, 190, c.teal100),
    box(450, 270, 210, 16, 8, c.warning500),
    box(620, 280, 16, 130, 6, c.warning500),
    box(560, 160, 14, 100, 6, c.grey800),
    box(580, 256, 20, 14, 0, c.grey800),
    box(210, 210, 18, 150, 9, c.grey400),
    box(214, 340, 170, 18, 9, c.grey400),
    box(290, 350, 16, 60, 0, c.grey400),
    box(60, 406, 600, 10, 5, c.teal300),
    person({
      head: [296, 98],
      torso: 'M294 184V280',
      leg: 'M300 314H416V386H440',
      arm: 'M300 180L350 256H460',
      top: c.teal500,
    }),
  ),
  lift: cover(
    c.warning50,
    disc(360, 230, 190, c.warning100),
    mat(c.warning300),
    box(440, 290, 120, 112, 10, c.warning500),
    box(490, 290, 20, 50, 0, c.warning300),
    person({
      head: [340, 120],
      torso: 'M322 208L280 296',
      leg: 'M272 316L390 320L340 386H372',
      arm: 'M340 204L400 290L446 340',
      top: c.action300,
    }),
  ),
  clock: cover(
    c.action50,
    disc(360, 240, 150, c.action500),
    disc(360, 240, 124, c.white),
    line('M360 240V160M360 240L412 270', 16, c.action900),
  ),
  phone: cover(
    c.pink50,
    disc(360, 240, 180, c.pink100),
    box(270, 70, 180, 340, 30, c.action900),
    box(284, 96, 152, 288, 14, c.action700),
    moon(356, 236, 1.1, c.yellow100),
  ),
  nap: cover(
    c.yellow50,
    disc(540, 130, 60, c.yellow300),
    box(120, 240, 480, 120, 40, c.teal500),
    box(90, 290, 540, 100, 40, c.teal700),
    box(150, 214, 170, 84, 36, c.white),
    box(150, 384, 24, 40, 8, c.grey800),
    box(546, 384, 24, 40, 8, c.grey800),
  ),
  notebook: cover(
    c.pink50,
    disc(360, 240, 190, c.pink100),
    box(230, 90, 260, 310, 20, c.white),
    box(230, 90, 40, 310, 16, c.pink500),
    line('M310 170H440M310 220H440M310 270H390', 12, c.grey300),
    at(470, 320, 1, line('M0 0L70-130', 26, c.yellow500), shape('M-13-4l24 12-22 22z', c.grey900)),
  ),
  talk: cover(
    c.action50,
    box(150, 100, 320, 150, 50, c.action500),
    shape('M210 230v70l70-60z', c.action500),
    box(290, 230, 290, 130, 50, c.white),
    shape('M520 340v64l-70-56z', c.white),
    ...[240, 310, 380].map((x) => disc(x, 175, 14, c.white)),
  ),
}
