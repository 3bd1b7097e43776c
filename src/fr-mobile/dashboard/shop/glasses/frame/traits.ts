import type { EyewearFrame, EyewearTraitCategory } from '@/api-sdk/fr/glasses'

/** The categories worth offering as filters, with the traits that some of these frames have. */
export function keepTraitsUsedInCatalog(
  categorizedTraits: readonly EyewearTraitCategory[] = [],
  frames: readonly EyewearFrame[],
): EyewearTraitCategory[] {
  const used = new Set(frames.flatMap((frame) => frame.traits))
  return categorizedTraits
    .filter((category) => category.filterable)
    .map((category) => ({ ...category, traits: category.traits.filter(({ value }) => used.has(value)) }))
    .filter(({ traits }) => traits.length > 0)
}
