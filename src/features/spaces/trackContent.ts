import type { HealthSpace } from '@/api-sdk/content/spaces'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'

/** Tells analytics what of the space was pressed. */
export function useTrackContent({ id: spaceId }: Pick<HealthSpace, 'id'>) {
  const { trackEvent } = useTracking()
  return (contentId: string, contentType: string) =>
    trackEvent({ name: 'spaces_content_clicked', properties: { spaceId, contentId, contentType } })
}
