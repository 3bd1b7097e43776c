import { sampleRoutes } from '@test/routes/samples'
import { triage } from './feature'

export const samples = sampleRoutes(triage, { HealthTopicLiveOrChatSelector: { topic: 'stress' } })
