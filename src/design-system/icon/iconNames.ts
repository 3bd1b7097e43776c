import { glyphs, listedName, type IconName, type ListedName } from './glyphs'
import { laterNames } from './laterNames.generated'

// The later ones by name alone: a browser loads their drawings only once a page needs one.
export const iconList = [...Object.keys(glyphs), ...laterNames] as ListedName[]

/** For a name that comes from a server, before it is handed to an `Icon`. */
export const isIconNameValid = (name: unknown): name is IconName =>
  typeof name === 'string' && iconList.includes(listedName(name))
