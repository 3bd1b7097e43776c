import type { EyewearFrameSizes } from '@/api-sdk/fr/glasses'

interface Props {
  forKid: boolean
  sizes: EyewearFrameSizes
  traits: readonly string[]
  highlightSizes?: boolean
}

/** How large a frame is, and for whom. */
export function DimensionsDetailsHeader(_: Props) {
  return null
}
