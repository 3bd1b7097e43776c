import { useMemo } from 'react'
import { useLatest } from '@/foundation/hooks'
import { useNotificationPermission } from '@/shared/common-mobile/notifications/useNotificationPermission'
import { useTracking, type TrackingData } from '@/shared/common-mobile/tracking/TrackingProvider'
import type { HealthProgram } from '../program/HealthProgram'
import { useProgramStatus } from '../program/useProgramStatus'
import { useGetRecommendationLevelForProgram } from '../program/useRecommendedPrograms'

interface ProgramEvent {
  name: string
  /** They win over what every event tells of its programme. */
  properties?: TrackingData
  /** It becomes a message to the member, with pictures. */
  keepAddresses?: boolean
}

/** Sends a programme's events, also to Customer.io. The sender stays the same from render to render. */
export function useProgramTracking(program: HealthProgram) {
  const { trackEvent } = useTracking()
  const { getProgramStatus } = useProgramStatus()
  const getRecommendationLevel = useGetRecommendationLevelForProgram()
  const { notificationPermission } = useNotificationPermission()

  const baseProperties = useLatest(() => ({
    programId: program.id,
    programSlug: program.slug,
    programStatus: getProgramStatus(program),
    recommendationLevel: getRecommendationLevel(program),
    matchingSegmentSlugs: program.matchingSegmentSlugs.join(),
    notificationPermission,
    isCustomProgram: program.isCustom,
  }))

  return useMemo(
    () => ({
      trackProgramEvent: ({ name, properties, keepAddresses }: ProgramEvent) =>
        trackEvent({
          name,
          properties: { ...baseProperties.current(), ...properties },
          options: { sendToCustomerIo: true, ...(keepAddresses && { keepAddresses }) },
        }),
    }),
    [trackEvent, baseProperties],
  )
}
