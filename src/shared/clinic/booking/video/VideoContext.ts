import type { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { neededContext } from '@/foundation/neededContext'

export interface VideoSession {
  bookingSessionId: string
  opentokSessionId: string
  member: { firstName?: string | null; lastName?: string | null }
  expert: { fullName: string; firstName: string; pictureUrl?: string | null }
  startsAt: Date
  endsAt: Date
  sessionType: TherapistBookingSessionType
  nPastNormalSessionsWithExpert?: number | null
}

export const [VideoContext, useVideoContext] = neededContext<VideoSession>('The video context has to set')
