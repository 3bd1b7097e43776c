import { createContext, use } from 'react'
import type { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'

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

export const VideoContext = createContext<VideoSession | null>(null)

export function useVideoContext() {
  const session = use(VideoContext)
  if (!session) throw new Error('The video context has to set')
  return session
}
