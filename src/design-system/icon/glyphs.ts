import { bodies, oval } from '../pictures/character'
import { lookUp } from '../pictures/lookUp'
import { glyphs } from './glyphs.generated'

export interface Glyph {
  line: string
  /** A pale area under the line. */
  tint?: string
  /** Ours are drawn on the character's canvas: as a stroke, or filled with the face cut out. */
  drawnAs?: 'stroke' | 'cutOut'
}

const face = (features: string, body = bodies.plimsy.fill): Glyph => ({
  line: body + features,
  drawnAs: 'stroke',
})
const openEyes = 'M36 45v3M64 45v3'
const openMouth = oval(50, 68, 6, 7)

const logoEye = (x: number) => `M${x - 3.5} 45a3.5 3.5 0 0 1 7 0v3a3.5 3.5 0 0 1 -7 0z`
const logoSmile = 'M33.5 64.5Q50 80.5 66.5 64.5a3.5 3.5 0 0 0 -5 -5Q50 71.5 38.5 59.5a3.5 3.5 0 0 0 -5 5z'

const icons = {
  ...glyphs,
  KivoLogo: { line: bodies.plimsy.fill + logoEye(36) + logoEye(64) + logoSmile, drawnAs: 'cutOut' },
  KivoPlimsyHey: face('M29 48Q36 39 43 48M57 48Q64 39 71 48M38 61H62Q61 76 50 76Q39 76 38 61Z'),
  KivoPlimsyNoMouth: face(openEyes),
  KivoPlimsyOpenMouth: face(openEyes + openMouth),
  KivoPlimsySleeping: face('M29 49Q36 57 43 49M57 49Q64 57 71 49'),
  KivoZoraOpenMouth: face(openEyes + openMouth, bodies.eggy.fill),
  None: { line: '' },
} satisfies Record<string, Glyph>

const aliases = { work: 'Bag', location: 'MapLocation' } as const

type ListedName = keyof typeof icons
/** Servers also write the names in camelCase. */
export type IconName = ListedName | Uncapitalize<ListedName> | keyof typeof aliases

export const iconList = Object.keys(icons) as ListedName[]

export function findGlyph(name: string | null | undefined, among: Record<string, Glyph> = icons) {
  if (!name) return undefined
  return lookUp(among, lookUp(aliases, name) ?? name.charAt(0).toUpperCase() + name.slice(1))
}

export const isIconNameValid = (name: unknown): name is IconName =>
  typeof name === 'string' && findGlyph(name) !== undefined
