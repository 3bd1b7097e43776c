import { sampleRoutes } from '@test/routes/samples'
import { upcomingSessions } from './feature'

export const samples = sampleRoutes(upcomingSessions, {
  UpcomingSession: { sessionId: 's1' },
  UpcomingSessionResolution: { sessionId: 's1' },
})
