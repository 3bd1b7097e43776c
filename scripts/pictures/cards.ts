/*
 * Draws pictures as SVG text, for the cards by name and for one card about berries and coins.
 * Small functions return fragments of SVG, `picture` joins them on a coloured ground, and nothing
 * is drawn until the text is shown. What comes later in a list of shapes is painted over what
 * comes before, so the order of arguments is part of each drawing. The motifs that are used more
 * than once are drawn around their own origin and then moved, turned or scaled into place.
 */
import {
  at,
  box,
  c,
  character,
  cloud,
  disc,
  hills,
  line,
  shape,
  stars,
} from '../../local-server/outside/content/pictures/shapes'

/**
 * The drawings hold plain numbers that assume this size: 360 and 150, the centre of most of them,
 * are half of 720 and 300. A change here resizes the ground but leaves the shapes where they are.
 */
const WIDTH = 720
const HEIGHT = 300

/**
 * The ground is a box over the full size and comes first, or it would hide the shapes. The viewBox
 * equals the width and height, so one unit is one pixel at the picture's own size. A disc of
 * radius 190 around y 150 reaches from -40 to 340, and its top and bottom are cut off there. The
 * namespace is what lets the text stand alone as an SVG file.
 */
const picture = (ground: string, ...shapes: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 ${WIDTH} ${HEIGHT}">${box(0, 0, WIDTH, HEIGHT, 0, ground)}${shapes.join('')}</svg>\n`

/**
 * Only x is moved, so the heights are those of the card: the legs end at 254, just inside the
 * floor that starts at 250. A flip of -1 mirrors the chair about its own x. The back starts at
 * -58, which gives 178 for the chair at 236 and 542 for the mirrored one at 484, so the two face
 * each other across the table.
 */
const armchair = (x: number, flip: 1 | -1, seat: string, back: string) =>
  `<g transform="translate(${x} 0) scale(${flip} 1)">${[
    box(-58, 118, 44, 116, 22, back),
    box(-50, 180, 112, 54, 18, seat),
    box(24, 164, 44, 34, 17, back),
    line('M-36 234V254M46 234V254', 9, c.grey800),
  ].join('')}</g>`

/**
 * Each petal starts at the origin and points up to y -88, and the rotation turns it about that
 * origin, so the caller has to move the flower into place. Eight petals stand 45 degrees apart,
 * which is why the second ring of the flower on the pink card is turned by 22.5: its petals fall
 * between those of the first. Five petals stand 72 degrees apart.
 */
const petals = (count: number, fill: string) =>
  Array.from(
    { length: count },
    (_, index) =>
      `<path transform="rotate(${(360 / count) * index})" d="M0 0C-34-30-26-74 0-88 26-74 34-30 0 0Z" fill="${fill}"/>`,
  ).join('')

/**
 * The upper left corner is at x and y and the tip hangs 34 lower, so a flag at 70, 38 ends at 88,
 * 72. The heights on the birthday card follow the sagging line by hand and have to change along
 * with it.
 */
const flag = (x: number, y: number, fill: string) => shape(`M${x} ${y}h36l-18 34z`, fill)

/** In the colours of the emoji, which stands for berries everywhere else. */
const berry = (x: number, y: number, radius: number, isNear: boolean) =>
  at(
    x,
    y,
    radius / 60,
    disc(0, 0, 60, isNear ? '#8d65c5' : '#6b438b'),
    at(12, -16, 0.36, petals(5, isNear ? '#bca4eb' : '#aa7de5'), disc(0, 0, 52, '#533566')),
  )

/**
 * Drawn for a radius of 50 and scaled from there, so 44 gives a factor of 0.88. The darker disc
 * lies 6 units lower and shows below the bright one as the coin's edge, which makes a coin reach
 * 56 units down instead of 50.
 */
const coin = (x: number, y: number, radius: number) =>
  at(
    x,
    y,
    radius / 50,
    disc(0, 6, 50, c.yellow700),
    disc(0, 0, 50, c.yellow300),
    disc(0, 0, 38, c.yellow100),
    line('M16-16a22 22 0 1 0 0 32M-26-6H6M-26 7H6', 8, c.yellow700),
  )

/**
 * The stem end is the origin and the tip is 104 units above it. The turn is in degrees about the
 * stem end, to the right when positive, so -52, 0 and 48 spread three leaves like a fan from one
 * point.
 */
const leaf = (turn: number, fill: string) =>
  `<path transform="rotate(${turn})" d="M0 0Q-34-46 0-104Q34-46 0 0Z" fill="${fill}"/>`

/** The covers of the cards on the health tab. The cross of a card lies over the upper right corner. */
export const cards: Record<string, string> = {
  default: picture(
    c.action50,
    disc(360, 150, 84, c.yellow50),
    disc(360, 150, 54, c.yellow300),
    cloud(130, 90, c.white),
    cloud(490, 70, c.white),
    hills(210, c.teal100, c.teal300),
  ),
  contact_lenses: picture(
    c.blue50,
    disc(360, 150, 190, c.blue100),
    box(286, 140, 148, 34, 17, c.action300),
    disc(270, 156, 70, c.action500),
    disc(270, 156, 50, c.white),
    disc(450, 156, 70, c.teal500),
    disc(450, 156, 50, c.white),
    disc(270, 156, 32, c.blue100),
    disc(450, 156, 32, c.blue100),
    line('M252 152q4-14 18-16M432 152q4-14 18-16', 7, c.white),
    shape('M360 44q22 28 22 44a22 22 0 0 1-44 0q0-16 22-44z', c.blue500),
  ),
  eyewear_journey: picture(
    c.yellow50,
    disc(360, 150, 190, c.yellow100),
    line('M222 120L176 106M498 120L544 106', 16, c.action900),
    box(222, 96, 122, 104, 46, c.white),
    box(376, 96, 122, 104, 46, c.white),
    line('M250 170L296 116M404 170L450 116', 10, c.blue100),
    ...[222, 376].map(
      (x) =>
        `<rect x="${x}" y="96" width="122" height="104" rx="46" fill="none" stroke="${c.action700}" stroke-width="16"/>`,
    ),
    line('M344 138q16-14 32 0', 14, c.action700),
  ),
  therapy_journey: picture(
    c.pink50,
    disc(360, 140, 190, c.pink100),
    box(0, 250, WIDTH, 50, 0, c.warning100),
    armchair(236, 1, c.action300, c.action500),
    armchair(484, -1, c.teal300, c.teal500),
    box(342, 212, 36, 40, 8, c.warning500),
    line('M360 212V160M360 196q-24-4-28-28M360 186q24-4 28-28', 8, c.positive700),
    box(284, 58, 84, 46, 23, c.white),
    shape('M300 92v26l24-18z', c.white),
    box(372, 84, 70, 40, 20, c.action100),
    shape('M424 112v24l-22-16z', c.action100),
  ),
  subscribe_option: picture(
    c.teal50,
    disc(360, 150, 190, c.teal100),
    line('M360 150V232q0 24 24 24t24-22', 13, c.action900),
    shape(
      'M222 164a138 122 0 0 1 276 0q-23-22-46 0-23-22-46 0-23-22-46 0-23-22-46 0-23-22-46 0-23-22-46 0z',
      c.action500,
    ),
    shape('M314 164q0-86 46-122 46 36 46 122-23-22-46 0-23-22-46 0z', c.action300),
    line('M360 42V28', 13, c.action900),
    disc(486, 212, 34, c.positive500),
    line('M486 197V227M471 212H501', 9, c.white),
  ),
  referral: picture(
    c.action50,
    disc(360, 150, 190, c.action100),
    at(170, 128, 1.2, character('happy', c.positive300, c.positive500, c.positive900)),
    at(430, 128, 1.2, character('pleased', c.warning100, c.warning300, c.warning900)),
    box(300, 152, 120, 92, 10, c.pink300),
    box(290, 130, 140, 34, 8, c.pink500),
    box(350, 130, 20, 114, 0, c.white),
    line('M360 128q-48-4-42-32 24-20 42 32 18-52 42-32 6 28-42 32', 9, c.pink500),
  ),
  birthday_campaign: picture(
    c.yellow50,
    line('M0 22Q280 92 600 20T760 0', 4, c.grey300),
    flag(70, 38, c.pink300),
    flag(170, 54, c.teal300),
    flag(270, 58, c.action300),
    flag(370, 52, c.yellow300),
    flag(470, 39, c.pink300),
    box(210, 262, 300, 14, 7, c.grey200),
    box(240, 186, 240, 78, 14, c.pink300),
    shape(
      'M240 200q0-14 14-14h212q14 0 14 14v22q-20 22-40 0-20 22-40 0-20 22-40 0-20 22-40 0-20 22-40 0-20 22-40 0z',
      c.white,
    ),
    ...[300, 360, 420].flatMap((x, index) => [
      box(x - 5, 146, 10, 42, 4, [c.action300, c.teal500, c.action300][index] ?? c.action300),
      shape(`M${x} 114q14 18 0 28-14-10 0-28z`, c.warning500),
    ]),
  ),
  woman_health_campaign: picture(
    c.pink50,
    disc(360, 150, 190, c.pink100),
    line('M360 178V300M360 262q-46-2-56-42M360 276q46-2 56-42', 10, c.positive700),
    at(
      360,
      136,
      1.04,
      petals(8, c.pink300),
      `<g transform="rotate(22.5) scale(.7)">${petals(8, c.pink500)}</g>`,
    ),
    disc(360, 136, 20, c.yellow300),
    stars(c.white, [180, 90], [230, 210], [520, 190], [130, 170]),
  ),
  shop_nutrition: picture(
    c.teal50,
    disc(360, 150, 190, c.teal100),
    at(360, 150, 1, leaf(-52, c.positive500), leaf(0, c.positive700), leaf(48, c.positive500)),
    disc(296, 138, 40, c.warning500),
    line('M296 98q2-14 14-20', 7, c.positive900),
    disc(424, 142, 36, c.pink500),
    line('M424 106q-2-14-12-18', 7, c.positive900),
    shape('M232 158H488Q482 250 400 262H320Q238 250 232 158Z', c.action500),
    shape('M232 158H488L486 180H234Z', c.action300),
    box(306, 258, 108, 14, 7, c.action700),
    at(360, 214, 0.62, shape('M0 34C-46 4-44-34-18-34Q-4-34 0-20Q4-34 18-34C44-34 46 4 0 34Z', c.white)),
  ),
}

/** Berries become money: the card that leads from the walk to the shop. */
export const berriesWithCoins = picture(
  c.warning50,
  disc(360, 150, 190, c.yellow50),
  coin(236, 208, 44),
  berry(318, 190, 58, true),
  berry(414, 204, 46, true),
  berry(366, 112, 52, false),
  coin(492, 214, 36),
  coin(468, 118, 40),
  berry(252, 118, 34, false),
  stars(c.yellow300, [150, 90], [168, 236], [560, 80], [580, 190]),
)
