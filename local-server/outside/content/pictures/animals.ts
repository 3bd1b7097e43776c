// The animals that walkers wear. Each head is drawn round its middle, some 120 wide, and serves both pictures.
import { oval } from '../../../../src/design-system/pictures/character'
import { at, c, disc, line, shape, type Drawing } from './shapes'

// No token is brown: these lie between the dark and the light orange.
const brown = '#b5734a'
const darkBrown = '#8a4f2d'

/**
 * Calls draw with -1 for the left and 1 for the right and joins both strings. The drawing must
 * multiply each x by side and leave y alone; a shape without side would be painted twice on the
 * same spot.
 */
const both = (draw: (side: 1 | -1) => string) => draw(-1) + draw(1)

const eyes = (x: number, y: number) => both((side) => shape(oval(side * x, y, 5, 6), c.grey900))
const cheeks = (x: number, y: number) => both((side) => shape(oval(side * x, y, 8, 5), c.pink300))
/**
 * Two bows side by side: the first runs from x -11 to 0, the second on to 11, so they meet right
 * under the nose.
 */
const mouth = (y: number) => line(`M-11 ${y}q5 8 11 0q6 8 11 0`, 3.5, c.grey900)
/**
 * Here y is the height of the upper corners, not of the middle. The tip lies 11 lower: nose(5)
 * ends at 16, which leaves room for mouth(23).
 */
const nose = (y: number, fill: string) => shape(`M-9 ${y}q9-5 18 0q1 6-9 11q-10-5-9-11z`, fill)

/**
 * Later shapes cover earlier ones, so ears come before the face, which hides their roots, and the
 * eyes come after the fur they lie on. Keep each head centred on 0, 0, because at moves and scales
 * it from there.
 */
const heads = {
  loutre:
    both((side) => disc(side * 47, -24, 14, brown) + disc(side * 47, -23, 7, darkBrown)) +
    shape('M0-48C36-48 60-28 60 4C60 34 34 50 0 50C-34 50-60 34-60 4C-60-28-36-48 0-48Z', brown) +
    shape('M0 0C16-8 44 4 44 24C44 42 22 50 0 50C-22 50-44 42-44 24C-44 4-16-8 0 0Z', c.warning100) +
    eyes(27, -10) +
    nose(5, c.grey900) +
    mouth(23) +
    both((side) => line(`M${side * 32} 20l${side * 20}-3M${side * 32} 28l${side * 19} 4`, 2.5, darkBrown)),

  renard:
    both(
      (side) =>
        shape(
          `M${side * 12}-36Q${side * 34}-84 ${side * 52}-80Q${side * 64}-66 ${side * 56}-8z`,
          c.warning700,
        ) +
        shape(`M${side * 28}-38Q${side * 40}-66 ${side * 48}-64Q${side * 54}-54 ${side * 49}-20z`, c.grey900),
    ) +
    shape('M0-46C34-46 54-30 66 12C50 20 30 54 0 54C-30 54-50 20-66 12C-54-30-34-46 0-46Z', c.warning700) +
    shape('M0 22C14 2 40-2 66 12C50 20 30 54 0 54C-30 54-50 20-66 12C-40-2-14 2 0 22Z', c.white) +
    eyes(25, -6) +
    cheeks(40, 14) +
    nose(28, c.grey900) +
    line('M-8 44q8 5 16 0', 3.5, c.grey900),

  // From the side, for the sake of the beak.
  heron:
    line('M-30-10Q-62-2-84 34', 5, c.action900) +
    shape(oval(-14, 2, 38, 29), c.blue100) +
    shape('M18-12L84 6Q88 10 82 11L16 16Z', c.yellow500) +
    shape('M18 2L86 9Q87 11 82 11L16 16Z', c.yellow700) +
    shape('M20-14Q-4-36-34-22Q-60-8-74 20Q-48 10-36-2Q-14-16 20-6Z', c.action900) +
    shape(oval(2, 0, 5, 6), c.grey900) +
    shape(oval(-14, 13, 8, 5), c.pink300),

  lynx:
    both(
      (side) =>
        shape(
          `M${side * 10}-38Q${side * 34}-74 ${side * 47}-74Q${side * 58}-60 ${side * 54}-10z`,
          c.yellow300,
        ) +
        shape(
          `M${side * 28}-40Q${side * 38}-58 ${side * 45}-58Q${side * 51}-48 ${side * 47}-24z`,
          c.warning100,
        ) +
        shape(
          `M${side * 38}-70Q${side * 50}-87 ${side * 55}-87Q${side * 57}-74 ${side * 54}-56Z`,
          c.grey900,
        ) +
        shape(
          `M${side * 50}-6L${side * 78} 22L${side * 62} 24L${side * 68} 42L${side * 50} 42L${side * 48} 58L${side * 10} 46Z`,
          c.yellow100,
        ),
    ) +
    shape('M0-46C34-46 58-28 58 2C58 32 32 50 0 50C-32 50-58 32-58 2C-58-28-34-46 0-46Z', c.yellow300) +
    line('M0-38V-24M-16-35l3 12M16-35l-3 12', 6, c.warning500) +
    shape('M0 4C14-4 34 6 34 24C34 42 18 50 0 50C-18 50-34 42-34 24C-34 6-14-4 0 4Z', c.white) +
    eyes(26, -6) +
    cheeks(44, 14) +
    nose(10, c.pink500) +
    mouth(26),
}

/**
 * Taken from the keys of heads, so a new head does not compile until looks has an entry for it,
 * and bodies as well. The exported list at the end is not checked like this and has to be extended
 * by hand.
 */
type Animal = keyof typeof heads

interface Look {
  /**
   * Fills the trunk in standing and the shoulders in portrait. The standing heron names its blues
   * itself, so a change of its fur here shows on its portrait only.
   */
  fur: string
  /** The scarf and the trainers. */
  wear: [light: string, dark: string]
  /** The middle of its face on a portrait, lower for who has long ears. */
  face: [x: number, y: number]
  ground: string
}

const looks: Record<Animal, Look> = {
  loutre: {
    fur: brown,
    wear: [c.teal300, c.teal500],
    face: [120, 112],
    ground: c.teal100,
  },
  renard: {
    fur: c.warning700,
    wear: [c.action300, c.action500],
    face: [120, 126],
    ground: c.action100,
  },
  heron: {
    fur: c.blue300,
    wear: [c.pink300, c.pink500],
    face: [116, 92],
    ground: c.pink100,
  },
  lynx: {
    fur: c.yellow300,
    wear: [c.positive300, c.positive500],
    face: [120, 128],
    ground: c.positive50,
  },
}

/**
 * The near colour is for the leg and arm painted last, the far one for those painted before them
 * and partly covered.
 */
type Limbs = [near: string, far: string]

/** Of those that walk upright, like people. */
const bodies: Record<Exclude<Animal, 'heron'>, { limbs: Limbs; belly: string; tail: string }> = {
  loutre: {
    limbs: [brown, darkBrown],
    belly: c.warning100,
    tail: line('M142 186Q190 196 204 164', 22, darkBrown),
  },
  renard: {
    limbs: [c.warning700, c.warning900],
    belly: c.white,
    tail:
      shape('M140 190C176 214 214 190 206 128C190 132 158 146 140 176Z', c.warning700) +
      shape('M206 128C190 132 178 138 168 146Q188 156 206 154Q208 142 206 128Z', c.white),
  },
  lynx: {
    limbs: [c.yellow300, c.yellow500],
    belly: c.white,
    tail: line('M144 184Q172 186 180 168', 18, c.yellow500) + line('M179 172L182 162', 18, c.grey900),
  },
}

/**
 * The toe points right: x runs from -13 to 29, and the sole ends 10 below y. With y 216 that gives
 * 226, the middle of the shadow, so the shoe stands on the ground.
 */
const shoe = (x: number, y: number, [light, dark]: Look['wear']) =>
  at(
    x,
    y,
    1,
    shape('M-12-12Q-2-16 8-12Q11-4 23-2Q29 0 29 6H-12Z', dark),
    line('M5-4l5-3M11-1l5-3', 2.5, c.white),
    shape('M-13 4H29Q29 10 24 10H-9Q-13 10-13 4Z', light),
  )

const shadow = shape(oval(122, 226, 66, 7), c.grey200)

/**
 * The hanging end is painted first, so the band covers where it starts. The band is centred on x
 * 120, and whoever scales it has to bring that middle back: portrait uses 1.2 and -24, and 120 *
 * 1.2 - 24 is 120 again.
 */
const scarf = (y: number, [light, dark]: Look['wear']) =>
  shape(`M136 ${y}l22 34l-16 6l-18-36z`, dark) +
  shape(
    `M84 ${y - 8}Q120 ${y + 16} 156 ${y - 8}Q162 ${y + 8} 152 ${y + 12}Q120 ${y + 26} 88 ${y + 12}Q78 ${y + 8} 84 ${y - 8}Z`,
    light,
  )

/**
 * Far leg and shoe come first, so that the near ones pass in front. Only the top of a leg varies;
 * both end at y 210, inside the shoes, which reach up to about 204.
 */
const legs = (width: number, top: number, [near, far]: Limbs, wear: Look['wear']) => [
  line(`M134 ${top}L146 210`, width, far),
  shoe(144, 216, wear),
  line(`M106 ${top}L98 210`, width, near),
  shoe(96, 216, wear),
]

/** On its way, in trainers. */
function standing(animal: keyof typeof bodies): Drawing {
  // The order of the list is the order of painting: tail, legs and far arm go behind the trunk,
  // the near arm in front of it. The scarf hides the join at the throat, and the head comes last,
  // over the scarf.
  const { fur, wear } = looks[animal]
  const { limbs, belly, tail } = bodies[animal]
  return [
    240,
    240,
    c.transparent,
    shadow,
    tail,
    ...legs(20, 180, limbs, wear),
    line('M146 140Q168 150 172 168', 17, limbs[1]),
    shape(
      'M120 106C150 106 158 134 158 160C158 186 144 198 120 198C96 198 82 186 82 160C82 134 90 106 120 106Z',
      fur,
    ),
    shape(
      'M120 124C138 124 142 142 142 162C142 182 134 192 120 192C106 192 98 182 98 162C98 142 102 124 120 124Z',
      belly,
    ),
    line('M92 138Q72 148 66 164', 17, limbs[0]),
    scarf(120, wear),
    at(120, 76, 0.82, heads[animal]),
  ]
}

/**
 * Uses the coordinates of the heron's head, so it needs the same place and scale as the head it
 * belongs to, or the two come apart.
 */
const neck = line('M-26 10Q-42 50-14 92', 30, c.blue100)

const standingHeron: Drawing = [
  240,
  240,
  c.transparent,
  shadow,
  ...legs(7, 160, [c.yellow500, c.yellow700], looks.heron.wear),
  shape('M64 128L30 176L90 172Z', c.action900),
  shape('M60 128Q96 92 140 110Q166 124 156 152Q146 178 112 178Q66 176 60 128Z', c.blue300),
  at(128, 44, 0.72, neck),
  shape('M60 126Q92 106 122 128Q134 150 108 164Q70 170 46 158Q64 148 60 126Z', c.blue500),
  at(34, 34, 0.68, scarf(96, looks.heron.wear)),
  at(128, 44, 0.72, heads.heron),
]

/** Head and shoulders, for a round or a rounded frame. */
function portrait(animal: Animal): Drawing {
  // The shoulders run down to y 250, past the edge at 240, so no gap shows below. The heron is
  // scaled by 1.1 instead of 1.2 because its head is wider: from plume to beak it spans about -84
  // to 88, which lands between x 24 and 213.
  const { fur, wear, face, ground } = looks[animal]
  return [
    240,
    240,
    ground,
    shape('M120 172C176 172 196 200 200 250H40C44 200 64 172 120 172Z', fur),
    animal === 'heron' ? at(...face, 1.1, neck) : '',
    at(-24, 62, 1.2, scarf(112, wear)),
    at(...face, animal === 'heron' ? 1.1 : 1.2, heads[animal]),
  ]
}

export const animals: Record<string, Drawing> = {
  'avatar-loutre': standing('loutre'),
  'avatar-loutre-portrait': portrait('loutre'),
  'avatar-renard': standing('renard'),
  'avatar-renard-portrait': portrait('renard'),
  'avatar-heron': standingHeron,
  'avatar-heron-portrait': portrait('heron'),
  'avatar-lynx': standing('lynx'),
  'avatar-lynx-portrait': portrait('lynx'),
}
