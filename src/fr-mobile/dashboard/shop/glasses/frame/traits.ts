import { EYEWEAR_KID_AGE_TRAITS, type EyewearFrame, type EyewearTraitCategory } from '@/api-sdk/fr/glasses'
import type { FrT } from '../../../../typed'

/** The categories worth offering as filters, with the traits that some of these frames have. */
export function keepTraitsUsedInCatalog(
  categorizedTraits: readonly EyewearTraitCategory[] = [],
  frames: readonly EyewearFrame[],
): EyewearTraitCategory[] {
  const used = new Set(frames.flatMap((frame) => frame.traits))
  return categorizedTraits
    .filter((category) => category.filterable)
    .map(({ type, filterable, label, traits }) => ({
      type,
      filterable,
      label,
      traits: traits.filter(({ value }) => used.has(value)),
    }))
    .filter(({ traits }) => traits.length > 0)
}

/** The age that a child's frame is made for: the first that it names. */
export function localizeAge(traits: readonly string[] | undefined, t: FrT) {
  const age = traits?.find((trait) => trait.startsWith('age_'))
  const known = EYEWEAR_KID_AGE_TRAITS.find((trait) => trait === age)
  return known && t(`eyewear:kids.${known}`)
}
