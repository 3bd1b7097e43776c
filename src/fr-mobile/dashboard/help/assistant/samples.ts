import { sampleRoutes } from '@test/routes/samples'
import { helpAssistant } from './feature'

export const samples = sampleRoutes(helpAssistant, {})
