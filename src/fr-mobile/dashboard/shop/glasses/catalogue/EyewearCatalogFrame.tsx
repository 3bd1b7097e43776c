import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import type { CampaignsByFrameId } from './campaigns'
import type { FrameGroups } from './groups'
import { EyewearFrameThumbnail } from '../frame/EyewearFrameThumbnail'

export const ESTIMATED_HEIGHT = 240

interface Props {
  frame: EyewearFrame
  groups: FrameGroups
  campaignsByFrameId: CampaignsByFrameId
  /** It has its row to itself. */
  isPromoted: boolean
  withFavorite: boolean
  onPress(frame: EyewearFrame): void
}

/** A frame among others, in the colours that it comes in. */
export function EyewearCatalogFrame({ frame }: Props) {
  return <EyewearFrameThumbnail frame={frame} />
}
