import { lookUp } from '../pictures/lookUp'
import { monochromes, type ColorName, type Monochrome } from '../tokens/colors'

/** In place of the three hues that are too pale to read on their own tint. */
const stronger: Partial<Record<Monochrome, ColorName>> = {
  warning: 'warning700HighContrast',
  pink: 'pink700HighContrast',
  blue: 'blue900',
}

/** Names also come from servers: an unknown one is grey. */
export function tintOf(name: Monochrome, highContrast = false) {
  const tint = lookUp(monochromes, name) ?? monochromes.informative
  const strong = highContrast && lookUp(stronger, name)
  return strong ? { ...tint, titleColor: strong, iconColor: strong } : tint
}
