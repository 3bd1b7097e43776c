import type { Glyphs } from './glyphs'
import { laterGlyphs } from './laterGlyphs.generated'

/** The icons that no first screen shows. Gives nothing while they load, which only a browser has to wait for. */
export const useLaterGlyphs = (_isNeeded: boolean): Glyphs | undefined => laterGlyphs
