import { query, url, type Id } from '../core'

export interface VideoMeetingAccess {
  apiKey: string
  token: string
}

/** The token lets its bearer into the call: it is never saved, and each call asks for its own. */
export const useJoinVideoMeetingForMemberQuery = query(({ sessionId }: { sessionId: Id }) => ({
  key: ['useJoinVideoMeetingForMemberQuery', sessionId],
  get: url<VideoMeetingAccess>`/clinic/member_booking/sessions/${sessionId}/join`,
  body: {},
  shape: { apiKey: 'string', token: 'string' },
  saved: false,
  own: { gcTime: 0 },
}))
