import type { ReactElement } from 'react'
import type { EyewearFrame, EyewearTestimonial } from '@/api-sdk/fr/glasses'
import type { EyewearUserEligibility } from '@/api-sdk/fr/eyewear'
import { Screen, Text } from '@/design-system'
import type { CampaignsByFrameId } from './campaigns'
import type { FrameGroups } from './groups'

interface Props {
  frames: readonly EyewearFrame[]
  groups: FrameGroups
  campaignsByFrameId: CampaignsByFrameId
  onFramePress(frame: EyewearFrame): void
  onTestimonialPress?(testimonial: EyewearTestimonial): void
  eligibility?: EyewearUserEligibility
  testimonials?: readonly EyewearTestimonial[]
  withSearchBySizeBanner?: boolean
  withFavorite?: boolean
  withEligibility?: boolean
  /** They scroll with the frames. */
  header?: ReactElement
  footer?: ReactElement
  /** How much of the list has been seen, from 0 to 1. */
  onScroll?(seen: { scrollPercent: number }): void
}

/** Frames two by two, with what stands between them. */
export function EyewearCatalog({ frames, header, footer, onFramePress }: Props) {
  return (
    <Screen.FlashList
      data={frames}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      renderItem={({ item }) => <Text onPress={() => onFramePress(item)}>{item.name}</Text>}
    />
  )
}
