import type { EyewearFrame } from '@/api-sdk/fr/glasses'

interface Props {
  frame: EyewearFrame
  onToggle?(frame: EyewearFrame, isFavorite: boolean): void
}

/** The heart that puts a frame aside. */
export function EyewearFrameFavoriteToggle(_: Props) {
  return null
}
