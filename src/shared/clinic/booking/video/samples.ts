import { sampleRoutes } from '@test/routes/samples'
import { videoSession } from './feature'

export const samples = sampleRoutes(videoSession, { ClinicMobileVideoSessionContainer: { sessionId: 's1' } })
