import { glyphs, listedName, type IconName, type ListedName } from './glyphs'
import { laterGlyphs } from './laterGlyphs.generated'

// Not in the design system's index: it brings all icons along.

export const iconList = Object.keys({ ...glyphs, ...laterGlyphs }) as ListedName[]

/** For a name that comes from a server, before it is handed to an `Icon`. */
export const isIconNameValid = (name: unknown): name is IconName =>
  typeof name === 'string' && iconList.includes(listedName(name))
