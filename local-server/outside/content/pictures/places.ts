// The common path over the Alps: its places, and the picture that opens it.
import { animals } from './animals'
import { at, box, c, cloud, disc, hills, line, shape, type Drawing } from './shapes'

/**
 * Gives a milestone its square of 240 by 240. The shapes are painted in the order given, so sky
 * and hills come first and whatever stands in front of them comes last.
 */
const place = (sky: string, ...shapes: string[]): Drawing => [240, 240, sky, ...shapes]

/**
 * The origin is near the foot of the trunk, so a pine grows upwards from where it is planted: at y
 * 208 and scale 0.9 the tip is 62 × 0.9 = 55.8 higher, at about 152. The trunk reaches 6 below the
 * origin before scaling.
 */
const pine = (x: number, y: number, scale = 1, fill: string = c.teal700) =>
  at(x, y, scale, box(-3, -18, 6, 24, 0, c.warning900), shape('M0-62L16-34H9L22-14H-22L-9-34H-16Z', fill))

/**
 * Counts the panes row by row: the remainder gives the column, the whole quotient the row. With 2
 * columns, index 3 is column 1 of row 1, so it lands at x + 14, y + 18. The panes come back joined
 * as one string because house adds its parts with +.
 */
const windows = (x: number, y: number, columns: number, rows: number, fill: string) =>
  Array.from({ length: columns * rows }, (_, index) =>
    box(x + 14 * (index % columns), y + 18 * Math.floor(index / columns), 7, 11, 2, fill),
  ).join('')

/**
 * The wall runs down to 210 whatever the top is, so houses of different heights share one street
 * line. The roof juts out by 3 on both sides and is 12 high: for x 10 and width 42 its eaves go
 * from 7 to 55 and its ridge from 13 to 49. Two columns of windows measure 14 + 7 = 21, hence the
 * 21 in the centring. The lowest row ends 59 below top, so a top beyond 151 would push panes out
 * of the wall.
 */
const house = (x: number, top: number, width: number, wall: string, roof: string) =>
  box(x, top, width, 210 - top, 0, wall) +
  shape(`M${x - 3} ${top}h${width + 6}l-6-12h${6 - width}z`, roof) +
  windows(x + (width - 21) / 2, top + 12, 2, 3, c.white)

/**
 * The three dashes have fixed x positions made for a picture 240 wide; y alone moves them. For 216
 * they lie at 216, 226 and 214.
 */
const waves = (y: number, color: string) => line(`M30 ${y}h34M104 ${y + 10}h46M176 ${y - 2}h30`, 5, color)

/**
 * Built around its middle, with the ground line at 6 below the origin, where the base and the door
 * both end. The roof comes after the walls because it overlaps their upper corners, and the door
 * after the base because it cuts through it.
 */
const chalet = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    scale,
    box(-34, -30, 68, 34, 0, c.warning500),
    box(-34, -6, 68, 12, 0, c.grey200),
    shape('M-48-26L0-62L48-26L44-18L0-50L-44-18Z', c.warning900),
    box(-22, -24, 12, 12, 2, c.yellow100),
    box(10, -24, 12, 12, 2, c.yellow100),
    box(-6, -22, 12, 28, 2, c.warning900),
  )

/**
 * Order matters inside a picture: in Lyon the river is painted after the houses and covers their
 * lowest 10 units. Some parts are fitted by number: in Chamonix the cable has come down to about
 * 106 at x 92, where the cabin's hanger starts at 107. The wide picture writes out its own size,
 * since place is square. It borrows three animals and drops their first three entries, width,
 * height and ground, which are not shapes. A missing avatar key would throw while this module
 * loads, because undefined cannot be spread into the call.
 */
export const places: Record<string, Drawing> = {
  'milestone-lyon': place(
    c.pink50,
    disc(190, 54, 22, c.yellow300),
    shape('M0 150Q70 84 150 104T240 130V240H0Z', c.positive300),
    // The basilica on its hill.
    box(84, 62, 56, 48, 0, c.white),
    shape('M80 64L112 44L144 64Z', c.grey300),
    box(74, 44, 16, 66, 0, c.grey100),
    box(134, 44, 16, 66, 0, c.grey100),
    shape('M72 46h20l-10-16zM132 46h20l-10-16z', c.teal500),
    shape('M104 110V92a8 8 0 0 1 16 0V110Z', c.grey400),
    house(10, 142, 42, c.warning300, c.warning900),
    house(52, 126, 40, c.pink300, c.warning900),
    house(92, 138, 44, c.yellow300, c.warning900),
    house(136, 128, 40, c.warning100, c.warning900),
    house(176, 144, 48, c.pink300, c.warning900),
    box(0, 200, 240, 40, 0, c.blue500),
    waves(216, c.blue300),
  ),
  'milestone-annecy': place(
    c.blue50,
    disc(66, 58, 20, c.yellow300),
    shape('M-10 150L58 84L96 116L154 48L250 150Z', c.action300),
    shape('M154 48L178 74L162 70L152 82L142 72L131 75Z', c.white),
    shape('M0 150Q50 116 120 138T240 126V170H0Z', c.teal500),
    box(0, 148, 240, 92, 0, c.blue300),
    waves(172, c.blue100),
    waves(222, c.blue100),
    shape('M118 92V182H66Q74 128 118 92Z', c.white),
    shape('M126 106Q164 140 162 182H126Z', c.pink500),
    line('M122 86V190', 5, c.warning900),
    shape('M60 190H176Q168 212 146 212H88Q68 212 60 190Z', c.warning700),
  ),
  'milestone-chamonix': place(
    c.blue100,
    cloud(14, 40, c.white),
    shape('M-20 190L56 92L84 112L140 42Q152 32 164 42L196 84L212 78L270 190Z', c.action300),
    shape('M104 88L140 42Q152 32 164 42L196 84L180 98L164 84L148 106L130 88L116 100Z', c.white),
    shape('M56 92L72 104L62 118L52 108L38 116Z', c.white),
    shape('M0 182Q70 150 140 178T240 166V240H0Z', c.white),
    shape('M0 212Q90 188 240 214V240H0Z', c.blue50),
    line('M-10 84L250 140', 4, c.grey800),
    line('M92 107V124', 5, c.grey800),
    box(64, 122, 56, 44, 14, c.negative500),
    box(70, 130, 20, 16, 5, c.blue50),
    box(94, 130, 20, 16, 5, c.blue50),
    pine(30, 208, 0.9),
    pine(206, 214, 1.1),
    pine(172, 204, 0.7, c.teal500),
  ),
  'milestone-aoste': place(
    c.warning50,
    disc(176, 62, 24, c.yellow300),
    shape('M-10 170L46 92L92 140L150 78L250 170Z', c.action100),
    shape('M150 78L174 100L156 98L148 108L128 101Z', c.white),
    shape('M0 178Q100 148 240 176V240H0Z', c.positive500),
    shape('M92 240Q112 212 106 196H134Q138 212 158 240Z', c.yellow100),
    // The Roman arch before the town.
    shape('M52 84H188V204H152V146A32 32 0 0 0 88 146V204H52Z', c.warning300),
    box(44, 72, 152, 18, 3, c.warning500),
    box(54, 60, 132, 14, 3, c.warning300),
    box(44, 196, 52, 12, 2, c.warning500),
    box(144, 196, 52, 12, 2, c.warning500),
    ...[60, 76, 156, 172].map((x) => box(x, 96, 8, 98, 3, c.warning100)),
    line('M92 146A28 28 0 0 1 148 146', 7, c.warning500),
  ),
  'milestone-zermatt': place(
    c.action100,
    disc(58, 60, 20, c.white),
    cloud(-34, 112, c.white),
    // The mountain that leans.
    shape('M20 196L104 82L118 38Q126 24 138 34L152 70L176 112L222 200Z', c.action500),
    shape('M126 196L136 104L122 78L132 30Q138 32 140 40L152 70L176 112L222 200Z', c.action700),
    shape('M104 82L118 38Q126 24 138 34L152 70L142 88L134 76L124 98L114 84L102 100Z', c.white),
    shape('M0 186Q120 150 240 184V240H0Z', c.positive300),
    shape('M0 214Q100 192 240 218V240H0Z', c.positive500),
    chalet(84, 208, 0.95),
    pine(166, 212, 0.95),
    pine(196, 220, 1.15),
    pine(24, 214, 0.9),
  ),

  'challenge-alpes': [
    720,
    480,
    c.blue100,
    disc(590, 96, 62, c.yellow50),
    disc(590, 96, 40, c.yellow300),
    cloud(70, 84, c.white),
    cloud(420, 52, c.white),
    shape('M-40 330L110 150L176 214L300 66Q312 54 324 66L440 200L520 130L760 330V400H-40Z', c.action300),
    shape('M300 66Q312 54 324 66L388 140L352 130L330 160L306 132L276 156L252 124Z', c.white),
    shape('M110 150L150 189L126 186L110 206L94 184L74 193Z', c.white),
    shape('M520 130L566 168L536 166L518 186L498 164L480 165Z', c.white),
    hills(318, c.teal300, c.positive300),
    shape(
      'M470 480Q420 440 520 420T560 376Q500 366 520 344L532 345Q528 362 590 372T560 428Q500 446 590 480Z',
      c.yellow100,
    ),
    pine(60, 392, 1.3),
    pine(112, 376, 1, c.teal500),
    pine(656, 410, 1.5),
    pine(610, 362, 0.8, c.teal500),
    ...(['loutre', 'renard', 'lynx'] as const).map((name, index) =>
      at(130 + 118 * index, 268 + 8 * (index % 2), 0.8, ...(animals[`avatar-${name}`]?.slice(3) as string[])),
    ),
  ],
}
