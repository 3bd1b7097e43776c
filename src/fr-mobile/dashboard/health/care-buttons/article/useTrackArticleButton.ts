import type { PreventionArticleRecord } from '@/api-sdk/content/prevention'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'

/** What the buttons below an article read of it. */
export type ArticleOfButtons = Pick<PreventionArticleRecord, 'id' | 'trackingName'>

export function useTrackArticleButton({ trackingName }: ArticleOfButtons) {
  const { trackEvent } = useTracking()
  return (name: string, segment?: string | null) =>
    trackEvent({ name: 'button_clicked', properties: { name, content: trackingName, segment } })
}
