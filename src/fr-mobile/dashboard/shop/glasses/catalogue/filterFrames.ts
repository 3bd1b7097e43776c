import type { EyewearFrame, EyewearFrameSizes, EyewearTraitCategory } from '@/api-sdk/fr/glasses'

export interface EyewearCatalogFilters {
  /** Of the member's glasses, in millimetres. */
  frameWidth?: number
  traits: readonly string[]
}

export const NO_FILTERS: EyewearCatalogFilters = { traits: [] }

export const countFilters = ({ traits, frameWidth }: EyewearCatalogFilters) =>
  traits.length + (frameWidth ? 1 : 0)

/** From temple to temple, near enough. */
export const getFrameWidth = ({ lenseWidth, bridgeWidth }: EyewearFrameSizes) => 2 * lenseWidth + bridgeWidth

/** The member’s own size takes the place of those that its category offers. */
export const withFrameSizes = (
  filters: EyewearCatalogFilters,
  categories: readonly EyewearTraitCategory[],
  sizes: EyewearFrameSizes,
): EyewearCatalogFilters => {
  const offered = categories.find(({ type }) => type === 'fit')?.traits ?? []
  return {
    frameWidth: getFrameWidth(sizes),
    traits: filters.traits.filter((chosen) => !offered.some(({ value }) => value === chosen)),
  }
}

interface Asked {
  categorizedTraits: readonly EyewearTraitCategory[]
  frames: readonly EyewearFrame[]
  filters: EyewearCatalogFilters
  /** How much narrower or wider still fits, in millimetres. */
  sizeGap?: number
}

/** What has a chosen trait of every category that has one, and about the right width. */
export function filterFrames({ categorizedTraits, frames, filters, sizeGap = 10 }: Asked) {
  const { traits, frameWidth } = filters
  const chosen = categorizedTraits
    .map((category) => category.traits.filter(({ value }) => traits.includes(value)))
    .filter((values) => values.length > 0)
  return frames.filter(
    (frame) =>
      chosen.every((values) => values.some(({ value }) => frame.traits.includes(value))) &&
      (!frameWidth || (frame.sizes && Math.abs(getFrameWidth(frame.sizes) - frameWidth) <= sizeGap)),
  )
}
