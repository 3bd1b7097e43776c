import { bodies, oval } from '../pictures/character'
import { lookUp } from '../pictures/lookUp'
import * as drawn from './glyphs.generated'
import type { laterGlyphs } from './laterGlyphs.generated'

export interface Glyph {
  line: string
  /** A pale area under the line. */
  tint?: string
  /** Ours are drawn on the character's canvas: as a stroke, or filled with the face cut out. */
  drawnAs?: 'stroke' | 'cutOut'
}
export type Glyphs = { [Name in ListedName]?: Glyph }

const face = (features: string, body = bodies.plimsy.fill): Glyph => ({
  line: body + features,
  drawnAs: 'stroke',
})
const openEyes = 'M36 45v3M64 45v3'
const openMouth = oval(50, 68, 6, 7)

const logoEye = (x: number) => `M${x - 3.5} 45a3.5 3.5 0 0 1 7 0v3a3.5 3.5 0 0 1 -7 0z`
const logoSmile = 'M33.5 64.5Q50 80.5 66.5 64.5a3.5 3.5 0 0 0 -5 -5Q50 71.5 38.5 59.5a3.5 3.5 0 0 0 -5 5z'

const firstGlyphs = {
  ...drawn.glyphs,
  KivoLogo: { line: bodies.plimsy.fill + logoEye(36) + logoEye(64) + logoSmile, drawnAs: 'cutOut' },
  KivoPlimsyHey: face('M29 48Q36 39 43 48M57 48Q64 39 71 48M38 61H62Q61 76 50 76Q39 76 38 61Z'),
  KivoPlimsyNoMouth: face(openEyes),
  KivoPlimsyOpenMouth: face(openEyes + openMouth),
  KivoPlimsySleeping: face('M29 49Q36 57 43 49M57 49Q64 57 71 49'),
  KivoZoraOpenMouth: face(openEyes + openMouth, bodies.eggy.fill),
  None: { line: '' },
} satisfies Record<string, Glyph>

const aliases = { work: 'Bag', location: 'MapLocation' } as const

export type ListedName = keyof typeof firstGlyphs | keyof typeof laterGlyphs
/** Servers also write the names in camelCase. */
export type IconName = ListedName | Uncapitalize<ListedName> | keyof typeof aliases

export const listedName = (name: string) =>
  (lookUp(aliases, name) ?? name.charAt(0).toUpperCase() + name.slice(1)) as ListedName

/** The icons of the first screens, and our own. */
export const glyphs: Glyphs = firstGlyphs
export const tabGlyphs: Glyphs = drawn.tabGlyphs
